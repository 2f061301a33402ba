/*
 * Rebuilds what the view shows of a side after a battle was read from its saved state, by sending
 * commands that lead from nothing to the present state. initSnapshot sends buildings, missiles,
 * walls, units and planned mines, then the figures that only the own side gets, and last the
 * interface commands. postInitSnapshot must follow once initSnapshot has run for all sides,
 * because a weapon may aim at an object of another side. The battle state is mostly read here;
 * what changes is the Shown mark of mines and the list of redeploy boost amounts.
 */
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

/// <summary>Tells the view of a side in a battle that was read from its saved state.</summary>
public sealed partial class BattleSide
{
    public void initSnapshot(Battle battle)
    {
        foreach (BuildingType type in BuTypes.Values)
        {
            type.initSnapshot();
        }

        foreach (GAICommandMarkGround mark in GaiCommandMarkGroundsForSnapshot)
        {
            mark.doCommandAdd(battle);
        }

        if (GaiCommandTimerForSnapShot.Hidden == GAICommandTimer.SHOWN)
        {
            GaiCommandTimerForSnapShot.doCommandAdd(battle, this, battle.Timer);
        }

        // True for allies as well as for the own side, and for everyone when GlobalVisible is set.
        // Otherwise buildings and walls fall back on the visibility stored for the own alliance.
        bool visible = battle.OwnSide.Alliance == Alliance || battle.CommandAdd.GlobalVisible;
        foreach (Building bu in Buildings)
        {
            // Slots may be empty or hold a building whose life has run out; neither is sent.
            if (bu != null && bu.Life > 0)
            {
                restoreBuilding(battle, bu, visible);
            }
        }

        // Runs after the buildings, so the view already has the silo that the missile belongs to.
        // The counter goes to the own side alone, not to allies.
        foreach (Building silo in Missiles)
        {
            battle.CommandAdd.addCommandBuildingNuclearMissileReady(silo, true);
            if (this == battle.OwnSide)
            {
                battle.CommandAdd.addCommandNuclearCounter(silo, true);
            }
        }

        foreach (Wall wall in Walls)
        {
            if (wall.Life > 0)
            {
                restoreWall(battle, wall, visible);
            }
        }

        foreach (Unit un in Units)
        {
            if (un != null && un.Life > 0)
            {
                restoreUnit(battle, un, visible);
            }
        }

        if (visible)
        {
            foreach (MineLayingSet set in MineLayingSets)
            {
                foreach (MineLaying laying in set.Mines)
                {
                    showPlannedMine(battle, laying);
                }
            }
        }

        // Must come before restoreOwnSide, which sends the amounts from this list.
        initRedeployBoostAmounts(battle);
        if (this == battle.OwnSide)
        {
            restoreOwnSide(battle);
        }

        // These come last because they act on buildings and units that the view must already have.
        // Each is null if there is nothing to repeat. Hiding runs before showing, so the show has
        // the last word where both name the same thing.
        UiSwitcherPerformed?.execute(battle);
        GaiHideBuildings?.execute(battle);
        GaiShowBuildings?.execute(battle);
        GaiHideUnits?.execute(battle);
        GaiShowUnits?.execute(battle);
    }

    /// <summary>Turns and aims the weapons, once the view knows every target.</summary>
    public void postInitSnapshot(Battle battle)
    {
        foreach (Building bu in Buildings)
        {
            if (bu == null || bu.Life <= 0 || bu.Weapons == null)
            {
                continue;
            }

            foreach (Weapon weapon in bu.Weapons)
            {
                battle.CommandAdd.addCommandBuildingWeaponRotate(bu, weapon, weapon.Orient);
                // The weapon of a nuclear silo is turned like the others, but its target is not
                // sent.
                if (weapon.Obj != null && bu.BuType.Type != BuildingType.BU_TYPE_NUCLEAR_SILO)
                {
                    BuildingAct.addCommandBuildingWeaponTargeting(battle, bu, weapon, weapon.Obj);
                }
            }
        }

        foreach (Unit un in Units)
        {
            if (un == null || un.Life <= 0 || un.Weapons == null)
            {
                continue;
            }

            foreach (Weapon weapon in un.Weapons)
            {
                battle.CommandAdd.addCommandUnitWeaponRotate(un, weapon, weapon.Orient);
                if (weapon.Obj != null)
                {
                    UnitAct.addCommandUnitWeaponTargeting(battle, un, weapon, weapon.Obj);
                }
            }
        }
    }

    private void restoreBuilding(Battle battle, Building bu, bool visible)
    {
        CommandAdd add = battle.CommandAdd;
        sbyte own = battle.OwnSide.Alliance;
        int tick = battle.GlobalTick;
        // Despite its name, constructed means that the building is still being built, and upgraded
        // that an upgrade is still running.
        bool constructed = bu.State == Building.STATE_BUILDING;
        bool upgraded = bu.State == Building.STATE_UPGRADE;
        int duration = 0;
        if (constructed)
        {
            // A deployed building takes the fixed time of the side; the others take the time of
            // their level, adjusted by ConstrAcc.
            duration = bu.Deploy ? DeployConstrTime : BuildingAct.constructionTicks(bu.BuType.Levels[bu.Upg], bu.ConstrAcc);
        }
        else if (upgraded)
        {
            // Upg still holds the old level while the upgrade runs, so the time comes from the
            // next one.
            duration = BuildingAct.constructionTicks(bu.BuType.Levels[bu.Upg + 1], bu.ConstrAcc);
        }

        // TickConstr counts the ticks already worked, so subtracting it gives a start tick: on
        // tick 1000 with 200 done, the view is told 800. A building that is not under construction
        // is created with the current tick and duration 0.
        BuildingAct.addCommandBuildingCreate(
            battle, bu, 0, BuildingAct.constructionKind(!constructed, bu.Deploy), bu.Energy == 0, bu.Connected == 0,
            constructed ? tick - bu.TickConstr : tick, constructed ? duration : 0,
            visible ? Building.VISIBLE_TRUE : bu.Visible[own], bu.UpgFogged[own]);
        // An upgrading building was finished once, so the view gets its completion first and the
        // upgrade on top of it.
        if (bu.State == Building.STATE_ACTIVE || upgraded)
        {
            add.addCommandBuildingProcessCompleted(bu);
        }

        if (upgraded)
        {
            add.addCommandBuildingUpgrade(bu, tick - bu.TickConstr, duration);
        }

        if (constructed || upgraded)
        {
            // Progress goes out before the pause, so that a paused building stops at the right
            // point.
            add.addCommandBuildingProgress(bu, Battle.progress(bu.TickConstr, duration));
            if (bu.ConstrPaused)
            {
                add.addCommandBuildingProgressPause(bu);
            }
        }

        restoreHealth(battle, bu);
        restoreTraining(add, bu);
    }

    private void restoreWall(Battle battle, Wall wall, bool visible)
    {
        // Walls follow the path of buildings but have no upgrade or pause here, and their time
        // comes from level 0 even when deployed.
        bool constructed = wall.State == Building.STATE_BUILDING;
        int duration = constructed ? wall.WallType.Levels[0].TimeConstr : 0;
        BuildingAct.addCommandBuildingCreate(
            battle, wall, 0, BuildingAct.constructionKind(!constructed, wall.Deploy), false, wall.Connected == 0,
            constructed ? battle.GlobalTick - wall.TickConstr : battle.GlobalTick, duration,
            visible ? Building.VISIBLE_TRUE : wall.Visible[battle.OwnSide.Alliance], 0);
        if (wall.State == Building.STATE_ACTIVE)
        {
            battle.CommandAdd.addCommandBuildingProcessCompleted(wall);
        }
        else if (constructed)
        {
            battle.CommandAdd.addCommandBuildingProgress(wall, Battle.progress(wall.TickConstr, duration));
        }

        restoreHealth(battle, wall);
    }

    private static void restoreHealth(Battle battle, IBuilding bu)
    {
        if (bu.Repair != null)
        {
            battle.CommandAdd.addCommandBuildingRepair(bu, battle.GlobalTick, bu.Repair.Tick);
        }

        // Sent for full health too, so the view does not depend on what the create command
        // assumed.
        BattleAct.addCommandBuildingHealthChanged(battle, bu, bu.Life);
    }

    private static void restoreTraining(CommandAdd add, Building bu)
    {
        // The unit in training is held apart from Queue, so it is queued as one, started and given
        // its progress before the rest. With one in training and an element of 3 waiting, the view
        // gets 1 and then 3.
        if (bu.CurrTrain != null)
        {
            add.addCommandBuildingPutInTrainQueue(bu, bu.CurrTrain, 1);
            add.addCommandBuildingStartTrain(bu, bu.CurrTrain);
            add.addCommandBuildingTrainProgress(bu, Battle.progress(bu.TickTrain, bu.CurrTrain.TimeTrain));
        }

        if (bu.Queue != null)
        {
            foreach (QueueElement element in bu.Queue)
            {
                add.addCommandBuildingPutInTrainQueue(bu, element.UnType, element.Count);
            }
        }

        // Only a building whose first level lists barracks has a rally point; the pattern also
        // turns away a null list. Silos are left out even if they have one.
        if (bu.BuType.Levels[0].Barracks is { Count: > 0 } && bu.BuType.Type != BuildingType.BU_TYPE_NUCLEAR_SILO)
        {
            add.addCommandBuildingRallyPoint(bu, bu.RallyX, bu.RallyY);
        }
    }

    private void restoreUnit(Battle battle, Unit un, bool visible)
    {
        CommandAdd add = battle.CommandAdd;
        int tick = battle.GlobalTick;
        UnitAct.addCommandUnitCreate(battle, un, null);
        UnitAct.setVisibility(battle, un, true);
        // Narrower than visible: the tasks of allied units are not sent unless GlobalVisible is
        // set.
        if (this == battle.OwnSide || add.GlobalVisible)
        {
            add.addCommandUnitTask(un, un.TaskVisual);
        }

        if ((un.Flag & Unit.FLAG_JUMP) != 0 && un.StepCur > 0)
        {
            add.addCommandUnitJumpStart(un);
            // JumpDelay is taken off at both ends of the jump. With JumpLength 40 and a delay of
            // 5, the flight lasts 30 steps and covers StepCur 6 to 35, so step 20 is sent as 15 of
            // 30. Outside that range only the start of the jump is sent.
            int length = un.JumpLength - 2 * JumpDelay;
            if (JumpDelay < un.StepCur && un.StepCur <= length + JumpDelay)
            {
                add.addCommandUnitJump(un, un.XVisual, un.YVisual, un.StepCur - JumpDelay, length);
            }
        }

        restoreMode(add, un, tick);
        // The last tick still counts as shielded. The test against zero keeps an unset value from
        // passing on tick 0.
        if (un.ShieldUntilTick > 0 && un.ShieldUntilTick >= tick)
        {
            add.addCommandUnitUnderShieldOn(un);
        }

        if (un.BuffUntilTick > 0 && un.BuffUntilTick >= tick)
        {
            add.addCommandUnitUnderBuffOn(un);
        }

        restoreMineTask(battle, un, visible);
    }

    private static void restoreMode(CommandAdd add, Unit un, int tick)
    {
        bool changing = (un.Flag & Unit.FLAG_MODE_CHANGE) != 0;
        // A unit on its way into the mode. The offset is zero or negative once the action lies in
        // the past: a last action on tick 990 gives -9 on tick 1000.
        if (un.State == Unit.STATE_USUAL && changing && un.SiegeStage == Unit.SIEGE_STAGE_TRANSFORM)
        {
            add.addCommandUnitSiegeOn(un, un.LastActionTick + 1 - tick);
        }

        // A unit in the special state that is changing mode again is not shown as settled in it.
        if (un.State != Unit.STATE_SPECIAL || changing)
        {
            return;
        }

        // Offset 0 stands for a finished change. The effect of the unit type follows, and types
        // not named below get nothing more.
        add.addCommandUnitSiegeOn(un, 0);
        switch (un.UnType.Type)
        {
            case UnitType.UNIT_TYPE_SHIELD:
                add.addCommandUnitShieldOn(un);
                break;
            case UnitType.UNIT_TYPE_BUFF:
                add.addCommandUnitBuffOn(un);
                break;
            case UnitType.UNIT_TYPE_FOG:
                add.addCommandUnitFoggerOn(un, un.VisibleFogger);
                break;
        }
    }

    private void restoreMineTask(Battle battle, Unit un, bool visible)
    {
        CommandAdd add = battle.CommandAdd;
        MineLaying laying = un.MineLayingCurr;
        // The work is shown only if the unit stands on the very cell of the mine and its task has
        // an end tick of zero or more.
        if (un.Task == Unit.TASK_MINE_LAYING && laying != null && laying.X == un.X && laying.Y == un.Y
            && un.TaskUntilTick >= 0)
        {
            add.addCommandUnitMineLay(un);
            if (visible)
            {
                showPlannedMine(battle, laying);
            }
        }

        Mine detected = un.MineDetected;
        // Without a current mine the method ends here, so the list of MinesDetected is not looked
        // at either.
        if (detected == null)
        {
            return;
        }

        if (un.Task == Unit.TASK_MINE_DETECTING && detected.X == un.X && detected.Y == un.Y && un.TaskUntilTick >= 0)
        {
            add.addCommandUnitSweep(un);
        }

        if (!visible)
        {
            return;
        }

        foreach (Mine mine in un.MinesDetected)
        {
            // The list can hold mines that are no longer on the map, so a mine counts only while
            // its cell still refers to the same object. Cells are indexed by row first.
            if (battle.Map.Cells[mine.Y][mine.X].Mine == mine)
            {
                add.addCommandMineCreate(mine, true);
                add.addCommandMineVisible(mine, FogAct.isSet(battle.Alliances[Alliance].Fog, mine.X, mine.Y));
                mine.Shown = true;
            }
        }
    }

    private static void showPlannedMine(Battle battle, MineLaying laying)
    {
        // False marks a mine that is only planned; mines that lie on the map are sent with true.
        battle.CommandAdd.addCommandMineCreate(laying.Mine, false);
        laying.Mine.Shown = true;
    }

    private void restoreOwnSide(Battle battle)
    {
        CommandAdd add = battle.CommandAdd;
        if (DeployUntilTick > battle.GlobalTick)
        {
            add.addCommandSideDeployModeChanged(this, true, DeployUntilTick);
        }

        // The stored values are sent as they are, without passing through the calc methods of the
        // side.
        add.addCommandSideGold(this, Gold);
        add.addCommandSideIncome(this, Income);
        add.addCommandSideIncomeUpkeeped(this, IncomeUpkeeped);
        add.addCommandSideEnergySupply(this, EnergySupply);
        add.addCommandSideEnergyDemand(this, EnergyDemand);
        // Tick is the end of the boost, so one that ends on the current tick is no longer sent.
        // StartTick lets the view place itself within the running time.
        if (BoostActive != null && BoostActive.Tick > battle.GlobalTick)
        {
            add.addCommandSideBoostApply(this, BoostActive.Type, BoostActive.StartTick, BoostActive.Tick, false);
        }

        if (BoostBonusPerc > 0)
        {
            add.addCommandSideBoostBonus(this, BoostBonusPerc);
        }

        add.addCommandSideUnits(this, Cp, HQUnitsTotal);
        SideAct.addCommandSideBarracks(battle, this);
        if (RedeployInfo.RedeploySupply != null)
        {
            SideAct.redeploySupplyCommandAdd(battle, this);
        }

        foreach (RedeployBoostAmount amount in RedeployBoostAmounts)
        {
            add.addCommandSideBoostActivation(this, amount.Type, amount.Amount);
        }

        foreach (BattleObjective objective in Objectives)
        {
            add.addCommandObjective(objective.Id, objective.Type, objective.StrId, objective.State, false);
        }
    }
}
