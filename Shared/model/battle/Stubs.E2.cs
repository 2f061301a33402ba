/*
 * Covers the economy, building checks, boosts, redeployment and nuclear launch calls of a battle
 * side in SideAct, and a few strategy calls in StrategyInfo. The void methods are empty and return
 * normally, while those with a return type throw NotImplementedException. There is no shared
 * state: an activate call leaves nothing behind for its deactivate call to undo, and the calc and
 * process methods do not feed one another. A caller that mixes both kinds runs through the void
 * calls and stops at the first one that returns a value.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    /// <summary>
    /// Leaves the gold of the side as it was whatever checkLimit says: grantGold(battle, side, 100,
    /// false) and the same call with true both just return.
    /// </summary>
    public static void grantGold(Battle battle, BattleSide side, int gold, bool checkLimit)
    {
    }

    public static void processGold(Battle battle, BattleSide side)
    {
    }

    public static void setIncomeAndSupplyLimit(Battle battle, BattleSide side)
    {
    }

    public static void calcIncomeRate(Battle battle, BattleSide side)
    {
    }

    public static void calcUpkeep(Battle battle, BattleSide side)
    {
    }

    public static void calcEnergySupply(Battle battle, BattleSide side)
    {
    }

    public static void calcEnergyDemand(Battle battle, BattleSide side)
    {
    }

    /// <summary>
    /// The verify prefix does not tell what a method gives back: this one is void and returns
    /// quietly, while verifyContribution and verifyBarracksAmount are bool and throw.
    /// </summary>
    public static void verifyBuEnergySupply(Battle battle, BattleSide side, Building bu)
    {
    }

    public static void verifyBuEnergyDemand(Battle battle, BattleSide side, Building bu)
    {
    }

    /// <summary>
    /// Throws instead of yielding false, so an if built on this call runs neither its branch nor
    /// its else.
    /// </summary>
    public static bool verifyContribution(Battle battle, BattleSide side, BuildingLevelType level, BuildingType buType) => throw new NotImplementedException();

    public static bool verifyBarracksAmount(Battle battle, BattleSide side, BuildingLevelType level, BuildingType buType) => throw new NotImplementedException();

    public static void addCommandSideBarracks(Battle battle, BattleSide side)
    {
    }

    public static bool isPlayer(BattleSide side) => throw new NotImplementedException();

    public static void calcKillBonus(Battle battle, Building bu, BattleSide side)
    {
    }

    /// <summary>
    /// The compiler picks between this overload and the Building one by the declared type of the
    /// second argument, not by the runtime object. A value held in a variable of a common base type
    /// needs a cast before the call compiles.
    /// </summary>
    public static void calcKillBonus(Battle battle, Unit un, BattleSide side)
    {
    }

    public static bool verifyHQConnection(Battle battle, BattleSide side, int x, int y) => throw new NotImplementedException();

    public static bool verifyCellsConnection(Battle battle, BattleSide side, BuildingType buType, int x, int y) => throw new NotImplementedException();

    public static bool verifyBuildingConnection(Battle battle, BattleSide side, BuildingType buType, int x, int y) => throw new NotImplementedException();

    /// <summary>
    /// Does not go through verifyBuildingConnection, so this call returns although that one throws
    /// for a single position.
    /// </summary>
    public static void verifyAllBuildingConnection(Battle battle, BattleSide side)
    {
    }

    public static void setHQUnits(Battle battle, BattleSide side)
    {
    }

    /// <summary>
    /// Needs no Battle, unlike activateBoost and deactivateBoost, and deducts cost from nothing.
    /// </summary>
    public static void spendBoost(BattleSide side, BoostType type, int cost)
    {
    }

    /// <summary>
    /// No result code comes back because the call throws. A caller that validates first does not
    /// get as far as performBoost or activateBoost unless it catches the exception.
    /// </summary>
    public static sbyte validateBoost(Battle battle, BattleSide side, BoostType type) => throw new NotImplementedException();

    public static short performBoost(Battle battle, BattleSide side, BoostType type) => throw new NotImplementedException();

    /// <summary>
    /// Does not dispatch on type: the separate activate methods for attack, armor, speed and so on
    /// are left uncalled and have to be called directly.
    /// </summary>
    public static void activateBoost(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void deactivateBoost(Battle battle, BattleSide side)
    {
    }

    /// <summary>
    /// speedInit is an int but the return type holds only -128 to 127, so a result computed from it
    /// needs a cast; unchecked, 200 would become -56.
    /// </summary>
    public static sbyte getBoostSpeed(Battle battle, int speedInit, short effect) => throw new NotImplementedException();

    public static void validateBoostBlink(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostAttack(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    /// <summary>
    /// Receives no effect value, so the caller cannot say here which strength was given on
    /// activation. Calling it twice, or with no activation before it, changes nothing.
    /// </summary>
    public static void deactivateBoostAttack(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void activateBoostArmor(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    public static void deactivateBoostArmor(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void activateBoostSpeed(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    public static void deactivateBoostSpeed(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void activateBoostSight(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    public static void deactivateBoostSight(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void activateBoostRange(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    public static void deactivateBoostRange(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void activateBoostRegen(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    public static void deactivateBoostRegen(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void activateBoostTrain(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    public static void deactivateBoostTrain(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void activateBoostEnergyRegen(Battle battle, BattleSide side, BoostType type, short effect)
    {
    }

    public static void deactivateBoostEnergyRegen(Battle battle, BattleSide side, BoostType type)
    {
    }

    /// <summary>
    /// From here to activateBoostRedeployAccelerate the signatures carry no BoostType, unlike the
    /// group from attack to energy regeneration, so a call cannot move between the groups without
    /// changing its arguments.
    /// </summary>
    public static void activateBoostFlight(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostFlight(Battle battle, BattleSide side)
    {
    }

    /// <summary>
    /// Lacks the word Boost that its neighbours have, so a text search for activateBoost misses
    /// this method and its deactivate counterpart.
    /// </summary>
    public static void activateContainerCapture(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateContainerCapture(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostAttackBu(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostAttackBu(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostArmorBu(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostArmorBu(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostSightBu(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostSightBu(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostRangeBu(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostRangeBu(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostRegenBu(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostRegenBu(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostConstr(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostConstr(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostAntiaviaInc(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostAntiaviaInc(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostAviaDecr(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostAviaDecr(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostAntiaviaRange(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostAntiaviaRange(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostIncome(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostIncome(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostEnergyGen(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostEnergyGen(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostXp(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostXp(Battle battle, BattleSide side)
    {
    }

    public static void activateBoostRedeploySupply(Battle battle, BattleSide side, short effect)
    {
    }

    public static void deactivateBoostRedeploySupply(Battle battle, BattleSide side)
    {
    }

    /// <summary>
    /// SideAct has no deactivate method for this one or for activateBoostRedeployAccelerate, though
    /// it has one for activateBoostRedeploySupply. Code that pairs the calls by name must allow for
    /// that.
    /// </summary>
    public static void activateBoostRedeployHQ(Battle battle, BattleSide side, short effect)
    {
    }

    public static void activateBoostRedeployAccelerate(Battle battle, BattleSide side, short effect)
    {
    }

    public static void processRedeploy(Battle battle, BattleSide side)
    {
    }

    /// <summary>
    /// Yields neither a Building nor null, since the exception comes first; the void redeploy calls
    /// that take a building get none from here.
    /// </summary>
    public static Building placeBuilding(Battle battle, BattleSide side, BuildingType buType, int x, int y, short angle, int constrAcc) => throw new NotImplementedException();

    public static void verifyRedeployHQConstructionEnd(Battle battle, BattleSide side, Building bu)
    {
    }

    public static int verifyRedeploySupplyConstruction(Battle battle, BattleSide side, BuildingType buType) => throw new NotImplementedException();

    public static void adjustRedeploySupplyConstruction(Battle battle, BattleSide side, BuildingType buType)
    {
    }

    public static void redeploySupplyCommandAdd(Battle battle, BattleSide side)
    {
    }

    public static void redeployBoostAmountAdd(Battle battle, BattleSide side, BoostType type)
    {
    }

    public static void processRedeployBoostAmount(Battle battle, BattleSide side)
    {
    }

    public static void nuclearLaunchStart(Battle battle, BattleSide side, int x, int y)
    {
    }

    public static int calcNuclearLaunchDuration(Weapon rocket, int nuclearFlightTime) => throw new NotImplementedException();

    /// <summary>
    /// Argument count selects the overload: a lone Battle picks this one, a Weapon with an int
    /// picks the other. Both throw, and neither calls the other.
    /// </summary>
    public static int calcNuclearLaunchDuration(Battle battle) => throw new NotImplementedException();

    public static bool validateNuclearTargeting(Battle battle, BattleSide side, int x, int y) => throw new NotImplementedException();

    public static void addBuildingDestroyed(Battle battle, BattleSide side, Building bu)
    {
    }

    public static void addGAICommandTimer(BattleSide side, int tick, int stringId, sbyte color)
    {
    }

    public static void removeGAICommandTimer(BattleSide side)
    {
    }

    public static void addGAICommandMarkGround(BattleSide side, GAICommandMarkGround comm)
    {
    }

    /// <summary>
    /// Identifies the mark by id, while the add method takes the whole command object. As the add
    /// stores nothing, an unknown id passes as quietly as a known one.
    /// </summary>
    public static void removeGAICommandMarkGround(BattleSide side, int id)
    {
    }
}

public partial class StrategyInfo
{
    /// <summary>
    /// StrategyInfo is not a static class, but this method is static, so it is called on the type
    /// and has no instance to read settings from.
    /// </summary>
    public static void checkAndOfferInfantry(Battle battle)
    {
    }

    public static void battleSideUseInfantry(Battle battle, BattleSide side)
    {
    }

    public static void checkAndOfferPlane(Battle battle, Building bu)
    {
    }

    public static void checkFreeConstructionSite(BattleSide side, BuildingType buType)
    {
    }

    public static void checkStrategyIncreaseCost(BattleSide side)
    {
    }
}
