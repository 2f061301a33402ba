/*
 * Gives a battle its entry points for construction, army and attack steps. The void methods here
 * change nothing, whatever they are given, and the three that promise a value throw
 * NotImplementedException, so no caller gets a null to work with. None calls another: running the
 * version of a step for the whole battle doesn't reach its overload for one side.
 */
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class GAIAct
{
    public static void processBuildings(Battle battle)
    {
    }

    public static void processConstructionSchedules(Battle battle)
    {
    }

    public static void processConstructionSchedules(Battle battle, BattleSide side)
    {
    }

    public static void checkConstructionBreak(Battle battle, BattleSide side, int baseNo)
    {
    }

    public static void constructionTickRecalc(Battle battle, ConstructionSchedule sched)
    {
    }

    public static void processArmy(Battle battle)
    {
    }

    public static void processAttack(Battle battle)
    {
    }

    public static void orderUnits(Battle battle, BattleSide side, GAICommandArmySet army)
    {
    }

    public static void orderUnits(Battle battle, BattleSide side, int baseNo, GAIUnitSet[] units)
    {
    }

    /// <summary>
    /// Throws even for an empty attacks array, because no argument is looked at.
    /// </summary>
    public static GAIAttackInfo getAttack(Battle battle, GAIInfoBase b, GAIAttackInfo[] attacks, int type) => throw new NotImplementedException();

    public static void fighterAttack(Battle battle, int baseNo)
    {
    }

    public static void bomberAttack(Battle battle, int baseNo)
    {
    }

    public static void bomberAttack(Battle battle, BattleSide side, int baseNo)
    {
    }

    public static void nuclearAttack(Battle battle)
    {
    }

    public static void nuclearAttack(Battle battle, BattleSide side)
    {
    }

    /// <summary>
    /// Takes the route as a command, while sendFighterToRoute takes a PatrolRoute. The conversion
    /// between the two is createPatrolRoute, which throws.
    /// </summary>
    public static void sendFightersToRoute(Battle battle, Unit[] units, int baseNo, GAICommandRoute route)
    {
    }

    public static PatrolRoute createPatrolRoute(GAICommandRoute route) => throw new NotImplementedException();

    public static void sendFighterToRoute(Battle battle, Unit un, PatrolRoute pr)
    {
    }

    public static Building getBuildingForAttack(Battle battle, BattleSide side) => throw new NotImplementedException();

    public static void callToArms(Battle battle, int baseNo, int x, int y)
    {
    }
}
