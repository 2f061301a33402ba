using com.stonecrow.vyr.entities.gai;
using static com.stonecrow.vyr.entities.DynamicCategory;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    /// <summary>Lets a building fall whose life the caller has set to -1, and takes from the side what it gave.</summary>
    /// <param name="manualRemove">Its owner gave it up.</param>
    /// <param name="shooter">What the view shows as the cause; may be absent.</param>
    public static void destroyBuilding(Battle battle, Building bu, bool manualRemove, IShooter shooter)
    {
        BattleSide side = bu.Side;
        eraseFromHash(battle, bu);
        SideAct.calcEnergySupply(battle, side);
        SideAct.calcEnergyDemand(battle, side);
        for (int i = 0; bu.State != Building.STATE_BUILDING && i <= bu.Upg; i++)
        {
            side.BuContrib[bu.BuType.Levels[i].Kind]--;
        }

        endFunction(battle, bu);
        side.Barracks.Remove(bu);
        GAIInfo info = battle.Info;
        if (info.Side > 0 && side.Id == info.Side && bu.Base is >= 0 and < GAIInfo.BASES_ALIVE_COUNT)
        {
            info.BasesAlive[bu.Base] = standsAny(side, bu.Base);
        }

        bu.FlagShoot = 0;
        if (side.ConstructionSchedules != null)
        {
            GAIAct.checkConstructionBreak(battle, side, bu.Base);
        }

        if (!battle.Pve && manualRemove && !standsAny(side, -1))
        {
            side.RemovedLastBuilding = true;
        }

        bu.Destroyed = true;
        battle.CommandAdd.addCommandBuildingDestroy(bu, destroyKind(manualRemove), shooter);
    }

    /// <summary>One tick in the wreck of a building.</summary>
    public static void processDying(Battle battle, Building bu)
    {
        bu.Life--;
        if (bu.Life < -Battle.DIE_LENGTH)
        {
            eraseBuilding(battle, bu);
        }
    }

    /// <summary>Frees the cells and the slot of a building that has left the hash already.</summary>
    public static void eraseBuilding(Battle battle, Building bu)
    {
        bu.Life = 0;
        clearBuildingFromMap(battle, bu);
        bu.Side.BuCount--;
        battle.Dynamics.Remove(bu.Id);
        checkBuDestroyedAndErase(battle, bu);
        bu.erase();
    }

    public static void clearBuildingFromMap(Battle battle, Building bu) =>
        freeFootprint(battle, bu.X, bu.Y, bu.BuType.W, bu.BuType.H);

    /// <summary>Frees the corner of a cell from what was a building or wall, unless another one that stands touches it.</summary>
    public static void tryCleanCrossOnBuWallErase(Battle battle, int x, int y)
    {
        BattleCellBasic corner = battle.Map.Cells[y][x].Crosscell;
        if (corner.Dynamic?.DynCategory is DYNAMIC_CATEGORY_BUILDING or DYNAMIC_CATEGORY_WALL
            && !isBuiltUp(battle, x, y) && !isBuiltUp(battle, x, y + 1)
            && !isBuiltUp(battle, x + 1, y) && !isBuiltUp(battle, x + 1, y + 1))
        {
            corner.Dynamic = null;
        }
    }

    /// <summary>Has the view remove a building or wall, whose end it may not have seen.</summary>
    public static void checkBuDestroyedAndErase(Battle battle, IBuilding bu)
    {
        if (bu.CreatedOnClient && !bu.Destroyed)
        {
            battle.CommandAdd.addCommandBuildingDestroy(bu, Building.DESTROY_SILENT, null);
        }

        addCommandBuildingErase(battle, bu);
    }

    /// <summary>Tells the view that a building or wall it knows is gone.</summary>
    public static void addCommandBuildingErase(Battle battle, IBuilding bu)
    {
        if (bu.CreatedOnClient)
        {
            battle.CommandAdd.addCommandBuildingErase(bu);
            bu.CreatedOnClient = false;
        }
    }

    internal static sbyte destroyKind(bool manualRemove) =>
        manualRemove ? Building.DESTROY_REMOVE : Building.DESTROY_NORMAL;

    private static bool isBuiltUp(Battle battle, int x, int y) =>
        CheckAndCalc.isInside(battle.Map, x, y) && battle.Map.Cells[y][x].Dynamic is IBuilding { Life: > 0 };

    /// <summary>Whether a building of the side stands, with a base from 0 only of that base.</summary>
    private static bool standsAny(BattleSide side, int baseNo)
    {
        foreach (Building bu in side.Buildings)
        {
            if (bu is { Life: > 0 } && (baseNo < 0 || bu.Base == baseNo))
            {
                return true;
            }
        }

        return false;
    }

    private static void endFunction(Battle battle, Building bu)
    {
        BattleSide side = bu.Side;
        switch (bu.BuType.Type)
        {
            case BuildingType.BU_TYPE_HQ:
                side.Hqs.Remove(bu);
                SideAct.setHQUnits(battle, side);
                SideAct.setIncomeAndSupplyLimit(battle, side);
                side.Fail = true;
                side.MasterBuildingDestoryTick = battle.GlobalTick;
                shareGold(battle, side);
                break;
            case BuildingType.BU_TYPE_CONSTR_YARD:
                SideAct.verifyAllBuildingConnection(battle, side);
                side.Constryards.Remove(bu);
                break;
            case BuildingType.BU_TYPE_SUPPLY_DEPOT:
                SideAct.setIncomeAndSupplyLimit(battle, side);
                break;
            case BuildingType.BU_TYPE_AIRPORT:
                evacuateSlots(battle, bu);
                break;
            default:
                endProduction(battle, bu);
                break;
        }
    }

    /// <summary>The allies still in battle get what the fallen side has, which keeps it as well.</summary>
    private static void shareGold(Battle battle, BattleSide fallen)
    {
        BattleAlliance alliance = battle.Alliances[fallen.Alliance];
        int share = BattleAct.calcShare(alliance, fallen, fallen.Gold);
        foreach (BattleSide side in alliance.Sides)
        {
            battle.Logger.debug(
                $"profile: {side.ProfileId} state: {side.Alive} getAliveBu:{side.AliveBu} isFail: {side.Fail}");
            if (side != fallen && fallen.Gold != 0 && !side.Fail)
            {
                side.calcGold(battle, side.Gold + share);
                battle.Logger.debug($"profile: {side.ProfileId} get gold: {share}");
            }

            if (side == battle.OwnSide)
            {
                battle.CommandAdd.addCommandBuildingHQDestroy(fallen.Id, side.Fail ? 0 : share);
            }
        }
    }

    private static void endProduction(Battle battle, Building bu)
    {
        if (bu.CurrTrain != null)
        {
            clearUnitTrain(battle, bu, false);
        }

        if (bu.CurrMoveOut != null)
        {
            clearUnitMoveOut(battle, bu);
        }

        if (bu.NuclearMissile != null)
        {
            destroyNuclearMissile(battle, bu);
        }
    }
}
