/*
 * Advances a building through construction and upgrades, one tick per call, and gives its side
 * what a finished level brings. Both tick methods raise TickConstr, report progress against a
 * duration from constructionTicks and, on the last tick, set the building active, apply its level
 * and end in endProcess. A building that is created built follows the same level rules, but
 * createBuilding calls calcAfterConstrParams1 and calcAfterConstrParams2 apart, so that the view
 * learns of the building in between. A tick on a paused building resumes it, so one that is to
 * stay paused must not be ticked.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BuildingAct
{
    /// <summary>One tick of construction of a building that is powered and connected.</summary>
    public static void processConstruction(Battle battle, Building bu)
    {
        // The normal time is needed even for a fast building, because resumeConstruction may
        // convert its progress to this scale.
        int duration = constructionTicks(bu.BuType.Levels[bu.Upg], bu.ConstrAcc);
        if (bu.ConstrPaused)
        {
            resumeConstruction(battle, bu, duration);
        }

        bu.TickConstr++;
        // Checked only after the resume, which may have cleared Deploy. If it is still set, the
        // side's fixed time replaces the normal one, and ConstrAcc has no effect.
        if (bu.Deploy)
        {
            duration = bu.Side.DeployConstrTime;
        }

        battle.CommandAdd.addCommandBuildingProgress(bu, Battle.progress(bu.TickConstr, duration));
        if (bu.TickConstr >= duration)
        {
            completeConstruction(battle, bu);
        }
    }

    /// <summary>One tick of the upgrade to the next level.</summary>
    public static void processUpgrade(Battle battle, Building bu)
    {
        if (bu.ConstrPaused)
        {
            bu.ConstrPaused = false;
            battle.CommandAdd.addCommandBuildingProgressResume(bu, BuildingType.BU_CONSTR_NORMAL);
        }

        bu.TickConstr++;
        // The time is that of the level being built, so a level above Upg must exist; Upg itself
        // changes only on completion.
        int duration = constructionTicks(bu.BuType.Levels[bu.Upg + 1], bu.ConstrAcc);
        battle.CommandAdd.addCommandBuildingProgress(bu, Battle.progress(bu.TickConstr, duration));
        if (bu.TickConstr < duration)
        {
            return;
        }

        bu.State = Building.STATE_ACTIVE;
        calcAfterConstrParams(battle, bu, bu.Upg, (sbyte)(bu.Upg + 1), true);
        battle.CommandAdd.addCommandBuildingProcessCompleted(bu);
        BattleAct.addCommandBuildingHealthChanged(battle, bu, bu.Life);
        endProcess(battle, bu);
    }

    /// <summary>Takes the building to a level: its life grows in proportion, or by the difference during a repair.</summary>
    /// <param name="isUpg">The old level has been counted as a prerequisite already.</param>
    public static void calcAfterConstrParams1(Battle battle, Building bu, sbyte upgOld, sbyte upgNew, bool isUpg)
    {
        List<BuildingLevelType> levels = bu.BuType.Levels;
        if (upgOld < upgNew)
        {
            int before = levels[upgOld].Life;
            int after = levels[upgNew].Life;
            bu.Upg = upgNew;
            // With 500 life before and 800 after, a building at 250 goes to 400, keeping its half;
            // under repair it goes to 250 + 300 = 550.
            bu.Life = bu.Repair != null ? bu.Life + after - before : IntMath.Div(after * bu.Life, before);
        }

        // Each level counts once, since destroyBuilding takes back levels 0 to Upg. An upgrade
        // from 1 to 2 adds level 2 only; creation at level 2 adds 0, 1 and 2.
        for (int i = isUpg ? upgOld + 1 : upgOld; i <= upgNew; i++)
        {
            bu.Side.BuContrib[levels[i].Kind]++;
        }
    }

    /// <summary>Lets the side profit from the level that the building has reached.</summary>
    public static void calcAfterConstrParams2(Battle battle, Building bu)
    {
        SideAct.verifyBuEnergySupply(battle, bu.Side, bu);
        applyToSide(battle, bu);
    }

    public static void calcAfterConstrParams(Battle battle, Building bu, sbyte upgOld, sbyte upgNew, bool isUpg)
    {
        calcAfterConstrParams1(battle, bu, upgOld, upgNew, isUpg);
        calcAfterConstrParams2(battle, bu);
    }

    /// <summary>Gives free slots to planes that have none, as long as there are any.</summary>
    public static void offerAirportSlots(Battle battle, Building airport)
    {
        foreach (AirportSlot slot in airport.AirportSlots)
        {
            // A free slot that finds no plane ends the search, as the later slots would find none
            // either.
            if (slot.Free && !findPlaneForSlot(battle, airport, slot))
            {
                return;
            }
        }
    }

    /// <summary>
    /// constrAcc is in tenths of the normal speed: 300 ticks become 200 with 15, and stay 300 with
    /// 10 or with 0, which means no acceleration. Divisions round down.
    /// </summary>
    internal static int constructionTicks(BuildingLevelType level, int constrAcc)
    {
        int ticks = level.TimeConstr * Battle.CONSTRUCTION_HASTE / 10;
        return constrAcc > 0 ? ticks * 10 / constrAcc : ticks;
    }

    /// <summary>Once the time of fast construction is over, a paused one goes on at the normal pace.</summary>
    private static void resumeConstruction(Battle battle, Building bu, int duration)
    {
        bu.ConstrPaused = false;
        sbyte kind = constructionKind(false, bu.Deploy);
        if (bu.Deploy && battle.GlobalTick >= bu.Side.DeployUntilTick)
        {
            int deployTicks = bu.Side.DeployConstrTime;
            bu.Deploy = false;
            // Keeps the share of work done when the scale changes: 5 of 20 fast ticks become 50 of
            // 200 normal ones.
            bu.TickConstr = IntMath.Div(duration * bu.TickConstr, deployTicks);
            // The view is still told of a fast construction if the normal ticks left fit into the
            // fast time. In the example 150 are left against 20, so it is told of a normal one.
            kind = constructionKind(false, deployTicks >= duration - bu.TickConstr);
        }

        battle.CommandAdd.addCommandBuildingProgressResume(bu, kind);
    }

    private static void completeConstruction(Battle battle, Building bu)
    {
        BattleSide side = bu.Side;
        bu.State = Building.STATE_ACTIVE;
        bu.Think = (sbyte)(battle.GlobalTick + 1);
        SideAct.verifyBuEnergySupply(battle, side, bu);
        side.BuContrib[bu.BuType.Levels[bu.Upg].Kind]++;
        applyToSide(battle, bu);
        if (bu.BuType.Type == BuildingType.BU_TYPE_CONSTR_YARD)
        {
            SideAct.verifyAllBuildingConnection(battle, side);
        }
        else if (bu.BuType.Type == BuildingType.BU_TYPE_AIRPORT)
        {
            StrategyInfo.checkAndOfferPlane(battle, bu);
        }

        countBuilding(battle, bu, GAICommandCounter.COUNTER_BU_CONSTR);
        side.StatBuildingsConstr++;
        battle.CommandAdd.addCommandBuildingProcessCompleted(bu);
        endProcess(battle, bu);
    }

    private static void endProcess(Battle battle, Building bu)
    {
        SideAct.verifyRedeployHQConstructionEnd(battle, bu.Side, bu);
        // Cleared so that the acceleration of this process does not carry over to the next
        // upgrade.
        bu.ConstrAcc = 0;
    }

    private static void applyToSide(Battle battle, Building bu)
    {
        switch (bu.BuType.Type)
        {
            case BuildingType.BU_TYPE_HQ:
                SideAct.setHQUnits(battle, bu.Side);
                SideAct.setIncomeAndSupplyLimit(battle, bu.Side);
                break;
            case BuildingType.BU_TYPE_SUPPLY_DEPOT:
                SideAct.setIncomeAndSupplyLimit(battle, bu.Side);
                break;
            case BuildingType.BU_TYPE_AIRPORT:
                offerAirportSlots(battle, bu);
                break;
        }
    }

    /// <summary>Raises the counters of the owner that wait for an event of buildings like this one.</summary>
    private static void countBuilding(Battle battle, Building bu, sbyte what) =>
        BattleAct.countEvent(battle, bu.Side, what, bu.BuType.Id, bu.BuType.Category);
}
