/*
 * Builds up and repairs the opponent's bases after the plans in battle.Gai. processBuildings goes
 * through the bases that are alive and not resting, followPlan walks the due entries, and workOn
 * either upgrades the building that stands on the entry's cell or constructs a new one. No
 * position in the plan is stored: entries are checked against the map from the start on each pass.
 * placeBuilding stands apart and serves orders of the script.
 */
using com.stonecrow.vyr.entities.gai;

namespace com.stonecrow.vyr.entities.battle;

public static partial class GAIAct
{
    private enum Progress
    {
        /// <summary>
        /// Nothing keeps the plan from going on to the next entry.
        /// </summary>
        None,
        Made,
        /// <summary>
        /// The entry can't be built now and, after the start, holds back those behind it.
        /// </summary>
        Barred,
    }

    /// <summary>
    /// Works on the building plans of the opponent. At the start all that is due stands at once; later every base begins
    /// one thing at a time, in the order of its plan, and so also replaces what was lost.
    /// </summary>
    public static void processBuildings(Battle battle)
    {
        GAIInfo info = battle.Info;
        for (int i = 0; i < battle.Gai.Buildings.Count; i++)
        {
            if (isBaseAlive(info, i) && battle.GlobalTick >= info.Bases[i].Postpone)
            {
                followPlan(battle, battle.Sides[info.Side], i);
            }
        }
    }

    /// <summary>Puts up a building on the order of the script, and remembers it as the one meant for its cell.</summary>
    internal static void placeBuilding(
        Battle battle, BattleSide side, int typeId, int x, int y, sbyte level, short angle, sbyte state, sbyte baseNo)
    {
        BuildingType type = BattleAct.getEntity(battle, side.BuTypes, typeId, side);
        List<Unit> units = [], jumps = [];
        // The units on the site must be collected before the building takes the cells, and are
        // moved only once it really stands. A negative slot means it wasn't created.
        BuildingAct.collectUnits(battle, x, y, type, units, jumps);
        int slot = BuildingAct.createBuilding(battle, side, type, x, y, level, angle, state, baseNo, false, 0, 0);
        if (slot >= 0)
        {
            BuildingAct.clearUnitsAfterBuSet(battle, x, y, type, units, jumps);
            side.RecordBuildingId(x, y, side.Buildings[slot].Id);
        }
    }

    private static void followPlan(Battle battle, BattleSide side, int baseNo)
    {
        List<GAIBuilding> plan = battle.Gai.Buildings[baseNo].Buildings;
        // The entries must be sorted by tick, as the first one in the future ends the loop. With
        // ticks 0, 500 and 300, the third would wait until 500.
        for (int i = 0; i < plan.Count && plan[i].Tick <= battle.GlobalTick; i++)
        {
            Progress progress = workOn(battle, side, baseNo, i);
            if (progress == Progress.Made)
            {
                markBuilt(battle, baseNo, i);
            }

            if (progress != Progress.None && battle.GlobalTick != 0)
            {
                return;
            }
        }
    }

    private static Progress workOn(Battle battle, BattleSide side, int baseNo, int pos)
    {
        GAIBuildingsBase plan = battle.Gai.Buildings[baseNo];
        GAIBuilding entry = plan.Buildings[pos];
        // An entry is either a construction itself or an upgrade that refers to one by its id and
        // takes the cell from there.
        GAIBuildingConstr place = entry as GAIBuildingConstr ?? plan.Constrs[entry.Id];
        if (battle.Map.Cells[place.Y][place.X].Dynamic is Building bu && bu.Side == side)
        {
            return raiseLevel(battle, bu, entry.Level);
        }

        // An upgrade whose building is gone does nothing. The construction entry has to replace
        // the building first.
        return entry == place ? construct(battle, side, baseNo, pos, place) : Progress.None;
    }

    private static Progress raiseLevel(Battle battle, Building bu, sbyte level)
    {
        if (bu.Upg >= level || !isUpgradable(bu))
        {
            return Progress.None;
        }

        if (battle.GlobalTick != 0)
        {
            startUpgrade(battle, bu);
            return Progress.Made;
        }

        // At tick 0 the upgrade is completed at once, by one level per entry. It returns None, so
        // Built stays unset for this entry.
        BuildingAct.calcAfterConstrParams(battle, bu, bu.Upg, (sbyte)(bu.Upg + 1), true);
        battle.CommandAdd.addCommandBuildingUpgrade(
            bu, battle.GlobalTick, BuildingAct.constructionTicks(bu.BuType.Levels[bu.Upg], 0));
        battle.CommandAdd.addCommandBuildingProcessCompleted(bu);
        BattleAct.addCommandBuildingHealthChanged(battle, bu, bu.Life);
        return Progress.None;
    }

    /// <summary>Its headquarters the opponent of a mission has only once.</summary>
    private static Progress construct(Battle battle, BattleSide side, int baseNo, int pos, GAIBuildingConstr place)
    {
        BuildingType type = BattleAct.getEntity(battle, side.BuTypes, place.TypeId, side);
        bool opening = battle.GlobalTick == 0;
        bool lost = battle.Pve && type.Type == BuildingType.BU_TYPE_HQ;
        // A barred headquarters stays barred, so the entries behind it are no longer reached. The
        // connection is not checked at the start, when buildings may be placed in any order.
        if (!opening && (lost || !SideAct.verifyCellsConnection(battle, side, type, place.X, place.Y)))
        {
            return Progress.Barred;
        }

        var site = new BuildingSite(battle, type, place.X, place.Y);
        // An unfit site is an error of the plan at any time. An occupied one is an error only at
        // the start; later it may become free, so the entry is tried again on the next pass.
        if (site.Unfit || (site.Occupied && opening))
        {
            throw new StoneCrowGAIException(describe(site.Unfit ? "Unproper" : "Occupied", baseNo, pos, place));
        }

        if (site.Occupied)
        {
            return Progress.None;
        }

        // Later buildings begin at level 0 and under construction. Further passes find them on
        // their cell and raise them to the level of the entry.
        sbyte level = opening ? place.Level : (sbyte)0;
        sbyte state = opening ? Building.STATE_ACTIVE : Building.STATE_BUILDING;
        site.build(side, level, place.Angle, state, (sbyte)baseNo, false);
        return Progress.Made;
    }

    /// <summary>After something was built again the base rests.</summary>
    private static void markBuilt(Battle battle, int baseNo, int pos)
    {
        GAIInfoBase info = battle.Info.Bases[baseNo];
        // The first time only sets the mark. A second time means a loss was made good, and
        // processBuildings then skips the whole base until Postpone.
        if (info.Built[pos])
        {
            info.Postpone = battle.GlobalTick + GAIInfo.RECONSTRUCTION_INTERVAL;
        }

        info.Built[pos] = true;
    }

    /// <summary>
    /// Upg is an index into Levels, so with three levels the last upgrade starts at 1 and leads to
    /// 2.
    /// </summary>
    private static bool isUpgradable(Building bu) =>
        bu.Life > 0 && bu.State == Building.STATE_ACTIVE && bu.Upg + 1 < bu.BuType.Levels.Count;

    private static void startUpgrade(Battle battle, Building bu)
    {
        SideAct.startUpgrade(battle, bu, 0);
        SideAct.verifyBuEnergyDemand(battle, bu.Side, bu);
    }
}
