using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class SideAct
{
    private const int PauseBetweenUpgrades = 5;
    private const int NormalHaste = 10;

    /// <summary>Places the new headquarters of a side and starts its upgrades, up to the level that was promised.</summary>
    public static void processRedeploy(Battle battle, BattleSide side)
    {
        RedeployHQ redeploy = side.RedeployInfo.RedeployHq;
        if (redeploy is not { Active: true } || battle.GlobalTick < redeploy.TickNextUpg)
        {
            return;
        }

        Building bu = redeploy.Bu;
        if (bu == null)
        {
            Building old = redeploy.BuOld;
            redeploy.Bu = placeBuilding(battle, side, old.BuType, old.X, old.Y, old.Angle, redeploy.Accelerate);
            redeploy.Active = redeploy.Bu != null;
            if (redeploy.Active)
            {
                redeploy.Bu.ConstrAcc = (sbyte)redeploy.Accelerate;
            }
        }
        else if (bu.Upg >= redeploy.Level || bu.Life < 1)
        {
            redeploy.Active = false;
        }
        else if (bu.State == Building.STATE_ACTIVE)
        {
            startUpgrade(battle, bu, redeploy.Accelerate);
            bu.ConstrAcc = (sbyte)redeploy.Accelerate;
        }
    }

    /// <summary>Starts the construction of a building and moves units off its site. Absent when the site is taken.</summary>
    public static Building placeBuilding(
        Battle battle, BattleSide side, BuildingType buType, int x, int y, short angle, int constrAcc)
    {
        var units = new List<Unit>();
        var jumps = new List<Unit>();
        if (!isSiteFree(battle, buType, x, y) || !collectUnitsOnSite(battle, buType, x, y, units, jumps))
        {
            return null;
        }

        BuildingAct.checkCrosscellsForUnits(battle, x, y, buType, units, jumps);
        int slot = BuildingAct.createBuilding(
            battle, side, buType, x, y, 0, angle, Building.STATE_BUILDING, 0, false, 0, constrAcc);
        if (slot < 0)
        {
            return null;
        }

        if (units.Count + jumps.Count > 0)
        {
            BuildingAct.clearUnitsAfterBuSet(battle, x, y, buType, units, jumps);
        }

        return side.Buildings[slot];
    }

    /// <summary>Plans the next step after the new headquarters has reached a level.</summary>
    public static void verifyRedeployHQConstructionEnd(Battle battle, BattleSide side, Building bu)
    {
        RedeployHQ redeploy = side.RedeployInfo.RedeployHq;
        if (redeploy is not { Active: true } || redeploy.Bu != bu)
        {
            return;
        }

        if (bu.Upg < redeploy.Level)
        {
            redeploy.TickNextUpg = battle.GlobalTick + PauseBetweenUpgrades;
        }
        else
        {
            redeploy.Active = false;
        }
    }

    /// <summary>The acceleration at which the side may replace a lost building of the type for free, 0 when it may not.</summary>
    public static int verifyRedeploySupplyConstruction(Battle battle, BattleSide side, BuildingType buType)
    {
        RedeploySupply redeploy = side.RedeployInfo.RedeploySupply;
        return redeploy is { Amount: > 0 } && redeploy.Types.GetValueOrDefault(buType) > 0 ? redeploy.Accelerate : 0;
    }

    /// <summary>Books a free replacement that was allowed.</summary>
    public static void adjustRedeploySupplyConstruction(Battle battle, BattleSide side, BuildingType buType)
    {
        RedeploySupply redeploy = side.RedeployInfo.RedeploySupply;
        redeploy.Amount--;
        redeploy.Types[buType]--;
        if (side == battle.OwnSide)
        {
            redeploySupplyCommandAdd(battle, side);
        }
    }

    /// <summary>Tells the view which buildings can be replaced for free.</summary>
    public static void redeploySupplyCommandAdd(Battle battle, BattleSide side)
    {
        RedeploySupply redeploy = side.RedeployInfo.RedeploySupply;
        battle.CommandAdd.addCommandBuildingRedeployAmountSet(redeploy.Amount);
        bool any = false;
        foreach ((BuildingType buType, int lost) in redeploy.Types)
        {
            int count = Math.Min(lost, redeploy.Amount);
            battle.CommandAdd.addCommandBuildingRedeployPrototypeCountSet(buType, count);
            any |= count > 0;
        }

        battle.CommandAdd.addCommandSideButtonBuildBlink(side, any);
    }

    /// <summary>Registers a boost that redeploys, so that its card can show what it would give.</summary>
    public static void redeployBoostAmountAdd(Battle battle, BattleSide side, BoostType type)
    {
        int position = Array.FindIndex(type.Act, act => act is BoostType.ACT_REDEPLOY_HQ or BoostType.ACT_REDEPLOY_SUPPLY);
        if (position < 0 || side.RedeployBoostAmounts.Exists(amount => amount.Type.Id == type.Id))
        {
            return;
        }

        side.RedeployBoostAmounts.Add(new RedeployBoostAmount
        {
            Type = type,
            Act = type.Act[position],
            Effect = type.Effects[battle.BoostStep][position],
            Amount = 1,
        });
    }

    /// <summary>Tells the view what the redeploy boosts of a side would give now.</summary>
    public static void processRedeployBoostAmount(Battle battle, BattleSide side)
    {
        if (side.RedeployBoostAmounts.Count == 0)
        {
            return;
        }

        Building fallen = side.HqDestroyed;
        bool hq = side.RedeployInfo.RedeployHq == null && fallen != null
            && isSiteFree(battle, fallen.BuType, fallen.X, fallen.Y);
        int supply = side.RedeployInfo.RedeploySupply == null ? countRecentlyDestroyed(battle, side) : 0;
        foreach (RedeployBoostAmount card in side.RedeployBoostAmounts)
        {
            int amount = card.Act == BoostType.ACT_REDEPLOY_HQ ? (hq ? 1 : 0) : Math.Min(card.Effect, supply);
            if (amount != card.Amount)
            {
                card.Amount = amount;
                battle.CommandAdd.addCommandSideBoostActivation(side, card.Type, amount);
            }
        }
    }

    /// <summary>Starts the next level of an active building without a price.</summary>
    /// <param name="accelerate">In tenths of the normal speed; 0 is normal too.</param>
    internal static void startUpgrade(Battle battle, Building bu, int accelerate)
    {
        int duration = bu.BuType.Levels[bu.Upg + 1].TimeConstr * Battle.CONSTRUCTION_HASTE / NormalHaste;
        if (accelerate > 0)
        {
            duration = duration * NormalHaste / accelerate;
        }

        bu.TickConstr = 0;
        bu.State = Building.STATE_UPGRADE;
        battle.CommandAdd.addCommandBuildingUpgrade(bu, battle.GlobalTick, duration);
        battle.CommandAdd.addCommandBuildingProgress(bu, 0);
    }

    /// <summary>Whether no building or wall stands on a footprint or along its four sides. Beyond the map nothing does.</summary>
    private static bool isSiteFree(Battle battle, BuildingType buType, int x, int y)
    {
        for (int i = x - 1; i <= x + buType.W; i++)
        {
            for (int j = y - 1; j <= y + buType.H; j++)
            {
                bool corner = !isIn(i, x, buType.W) && !isIn(j, y, buType.H);
                if (!corner && CheckAndCalc.isInside(battle.Map, i, j)
                    && battle.Map.Cells[j][i].Dynamic?.DynCategory is DYNAMIC_CATEGORY_BUILDING or DYNAMIC_CATEGORY_WALL)
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>Collects the units in the way of a building. False when something else is.</summary>
    private static bool collectUnitsOnSite(
        Battle battle, BuildingType buType, int x, int y, List<Unit> units, List<Unit> jumps)
    {
        for (int i = x - 1; i < x + buType.W; i++)
        {
            for (int j = y - 1; j < y + buType.H; j++)
            {
                bool inColumns = isIn(i, x, buType.W);
                bool inRows = isIn(j, y, buType.H);
                if ((!inColumns && !inRows) || !CheckAndCalc.isInside(battle.Map, i, j))
                {
                    continue;
                }

                BattleCell cell = battle.Map.Cells[j][i];
                if (inColumns && inRows && !BuildingAct.checkCellForUnit(battle, cell, units, jumps, true))
                {
                    return false;
                }

                if (battle.FeaturesForPathfinding)
                {
                    BuildingAct.checkCellForUnit(battle, cell, units, jumps, false);
                }
            }
        }

        return true;
    }

    private static bool isIn(int at, int from, int length) => at >= from && at < from + length;

    /// <summary>
    /// Counts without dropping the older ones from the list: only the client whose side it is asks, and the list is the same
    /// for everybody.
    /// </summary>
    private static int countRecentlyDestroyed(Battle battle, BattleSide side)
    {
        int count = 0;
        foreach (BuildingDestroyed destroyed in side.SupplyDestroyed)
        {
            count += isRecent(battle, destroyed) ? 1 : 0;
        }

        return count;
    }

    private static bool isRecent(Battle battle, BuildingDestroyed destroyed) =>
        destroyed.Tick >= battle.GlobalTick - BattleSide.REDEPLOY_PERIOD;
}
