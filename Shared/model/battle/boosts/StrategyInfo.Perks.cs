/*
 * Hands out the perks of a side's strategy during a battle: free infantry, planes and a
 * construction site, changed prices and a spell of guaranteed energy. The free perks set a flag in
 * the StrategyInfo of the side once they are used, so further calls do nothing.
 * checkAndInitEnergyEnsure notes the buildings and the end of the guarantee, and
 * checkAndEnergyEnsureEffect answers from them. Price changes keep no flag, so the caller must ask
 * for them only once.
 */
using com.stonecrow.common;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>What the strategy of a side grants it in a battle. Every perk is used once.</summary>
public partial class StrategyInfo
{
    private const int TicksOfSecond = 10;

    /// <summary>Gives every side that has the perk its free infantry.</summary>
    public static void checkAndOfferInfantry(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            battleSideUseInfantry(battle, side);
        }
    }

    public static void battleSideUseInfantry(Battle battle, BattleSide side)
    {
        StrategyInfo info = side.StrategyInfo;
        // The perk is marked as used only when a unit type was found, so a side that still lacks a
        // headquarters or a fitting type can get it on a later call.
        if (info.FreeInfantryOneLevel && !info.CreateInfantryOneLevel && findFirstOwned(side, info.InfantryIds) is { } unType)
        {
            createUnits(battle, side, unType, info.InfantryNum, side.Hqs[0].RallyX, side.Hqs[0].RallyY);
            info.CreateInfantryOneLevel = true;
        }
    }

    /// <summary>Gives a side its free planes when it has completed an airport.</summary>
    public static void checkAndOfferPlane(Battle battle, Building bu)
    {
        BattleSide side = bu.Side;
        StrategyInfo info = side.StrategyInfo;
        if (info.FreePlaneTwoLevel && !info.CreatePlaneTwoLevel && findFirstOwned(side, info.PlaneTwoIds) is { } second)
        {
            createUnits(battle, side, second, info.PlaneTwoNum, side.Hqs[0].X, side.Hqs[0].Y);
            info.CreatePlaneTwoLevel = true;
        }

        // Independent of the planes above, so one call can grant both.
        if (info.FreePlaneThreeLevel && !info.CreatePlaneThreeLevel && findFirstOwned(side, info.PlaneThreeIds) is { } third)
        {
            createUnits(battle, side, third, info.PlaneThreeNum, side.Hqs[0].X, side.Hqs[0].Y);
            info.CreatePlaneThreeLevel = true;
        }
    }

    /// <summary>After the free construction site has been placed, the next ones have a price.</summary>
    public static void checkFreeConstructionSite(BattleSide side, BuildingType buType)
    {
        StrategyInfo info = side.StrategyInfo;
        if (buType.Id == info.ConstructionSiteId && info.FreeConstructionSite && !info.BuildFreeConstructionSite)
        {
            info.BuildFreeConstructionSite = true;
            // Writes into the type itself, so the price holds for each later site that uses it.
            buType.Levels[0].Price = info.ConstructionSiteDefaultPrice;
        }
    }

    /// <summary>Changes the prices of buildings or units.</summary>
    public static void checkStrategyIncreaseCost(BattleSide side)
    {
        SkillEffection change = side.StrategyInfo.IncreaseCost;
        // Takes exactly two numbers, the kind and the amount. Without a change, or with another
        // length, the prices stay.
        if (change?.ValueArray is not [int kind, int amount])
        {
            return;
        }

        if (change.Type == SkillEffection.TYPE_BLD_ID)
        {
            foreach (BuildingType buType in findTargets(side.BuTypes, change.TargetArray))
            {
                foreach (BuildingLevelType level in buType.Levels)
                {
                    // Starts from the current price, so a second call would add up: 100 raised by
                    // 10 percent twice is 121.
                    level.Price = SkillEffection.computeStrategyValue(level.Price, amount, kind);
                }
            }
        }
        else if (change.Type == SkillEffection.TYPE_UNIT_ID)
        {
            foreach (UnitType unType in findTargets(side.UnTypes, change.TargetArray))
            {
                unType.Price = SkillEffection.computeStrategyValue(unType.Price, amount, kind);
            }
        }
    }

    /// <summary>Starts the energy guarantee with the first building that it covers.</summary>
    public void checkAndInitEnergyEnsure(Building bu, Building[] buildings, int tick)
    {
        if (EnergyEnsure == null || EnergyEnsureEffected || !EnergyEnsureBuildingIds.Contains(bu.BuType.Id))
        {
            return;
        }

        // The covered buildings are fixed at this moment, and ones built later aren't included.
        // Empty slots are skipped.
        foreach (Building covered in buildings)
        {
            if (covered != null && EnergyEnsureBuildingIds.Contains(covered.BuType.Id))
            {
                EnergyEnsureRealBuildingIds.Add(covered.Id);
            }
        }

        if (EnergyEnsureRealBuildingIds.Count > 0)
        {
            EnergyEnsureEffected = true;
            // A Duration of 30 started at tick 500 ends at 500 + 30 * 10 = 800, and tick 800
            // itself still counts.
            EnergyEnsureStopTick = tick + EnergyEnsure.Duration * TicksOfSecond;
        }
    }

    /// <summary>Whether a building has guaranteed energy.</summary>
    public bool checkAndEnergyEnsureEffect(int tick, Building bu) =>
        EnergyEnsure != null && EnergyEnsureStopTick >= tick && EnergyEnsureRealBuildingIds.Contains(bu.Id);

    /// <summary>The first of the types that the side has. Without a headquarters it gets none.</summary>
    private static UnitType findFirstOwned(BattleSide side, OrderedSet<int> ids)
    {
        // Callers rely on this check when they read side.Hqs[0] afterwards.
        if (side.Hqs is not [{ BuType.Type: BuildingType.BU_TYPE_HQ }, ..])
        {
            return null;
        }

        // The order of the ids is the order of preference: with ids 5 and 9 and only 9 owned, 9 is
        // taken.
        foreach (int id in ids)
        {
            if (side.UnTypes.TryGetValue(id, out UnitType unType))
            {
                return unType;
            }
        }

        return null;
    }

    private static void createUnits(Battle battle, BattleSide side, UnitType unType, int count, int x, int y)
    {
        for (int i = 0; i < count; i++)
        {
            UnitAct.createUnit(battle, null, side, unType, x, y, true, 0, false, -1, null);
        }
    }

    private static IEnumerable<T> findTargets<T>(OrderedDictionary<int, T> types, int[] targets)
    {
        // Ids that the side doesn't have are dropped. targets mustn't be null, and an id listed
        // twice comes out twice, so its price would change twice.
        if (targets is [SkillEffection.TARGET_ALL, ..])
        {
            return types.Values;
        }

        return targets.Where(types.ContainsKey).Select(id => types[id]);
    }
}
