/*
 * Runs the battle forward. process calls the stages in a fixed order, starting with preProcess
 * (scripts, time limits, fog, resetting the sides) and ending with judge, then raises GlobalTick.
 * Orders come in through performCommand, which also keeps the idle and order counters of their
 * side. The stages share no data but the Battle itself, so each one sees what the earlier ones
 * left there. init or initSnapshot must have run first.
 */
using com.stonecrow.vyr.entities.battle.aicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>
    /// Ten ticks make a second, so 10 minutes are 6000 ticks.
    /// </summary>
    private const int TicksOfMinute = 600;

    /// <summary>
    /// Advances a battle by one tick. Every client runs the same ticks, so the order of the stages, and of the sides
    /// and objects within them, is part of the result.
    /// </summary>
    public static void process(Battle battle)
    {
        battle.Profiler.beginMethod("process");
        // Comes first because it sets the sides' Alive back to unknown, and the later stages and
        // judge have to work on the fresh values.
        timed(battle, "preProcess", preProcess);
        captureChestsAndCheckPoints(battle);
        announceLaunches(battle);
        timed(battle, "shotsAct", shotsAct);
        timed(battle, "sideIncome", sideIncome);
        if (battle.EvacList.Count > 0)
        {
            checkEvacuation(battle);
        }

        timed(battle, "unitsThink", unitsThink);
        timed(battle, "buildingsThink", buildingsThink);
        timed(battle, "wallsThink", wallsThink);
        timed(battle, "unitsRotateAndMove", unitsRotateAndMove);
        timed(battle, "weaponsRotate", weaponsRotate);
        FlagAct.processFlags(battle);
        timed(battle, "shotsFly", shotsFly);
        timed(battle, "checkWinConditions", judge);
        // Raised only after the last stage, so that tests such as tick == 0 or tick % interval
        // mean the same tick throughout.
        battle.GlobalTick++;
        battle.Profiler.endMethod("process");
    }

    /// <summary>Applies an order and returns its result code; a refused one counts as an action of its side too.</summary>
    public static short performCommand(Battle battle, AIComm comm)
    {
        short result = comm.execute(battle);
        // The order has been executed by now; an unknown side only means that there are no
        // counters to update.
        if (!battle.Sides.TryGetValue(comm.SideId, out BattleSide side))
        {
            return result;
        }

        // Digests, verification and lag reports are not deeds of a player, so they must not
        // restart the idle time or take back the warning.
        if (comm is not (AICommCRC or AICommVerify or AICommExecutionLags))
        {
            side.IdleFrom = battle.GlobalTick;
            side.PushWarning = false;
        }

        if (comm.ToBeCalculated)
        {
            side.CommandsSent++;
        }

        return result;
    }

    /// <summary>
    /// Sections may nest, as preProcess times its own parts within its section, so begin and end
    /// have to use the same name.
    /// </summary>
    private static void timed(Battle battle, string section, Action<Battle> stage)
    {
        battle.Profiler.beginMethod(section);
        stage(battle);
        battle.Profiler.endMethod(section);
    }

    private static void preProcess(Battle battle)
    {
        int tick = battle.GlobalTick;
        if (battle.ChangeStep && calcBoostStep(battle))
        {
            battle.CommandAdd.addCommandBoostStep(battle.BoostStep);
        }

        if (tick == 0 && !battle.Pve)
        {
            grantOpeningGold(battle);
        }

        // Tick 0 is left out explicitly, since 0 is a multiple of any interval.
        if (tick >= 1 && IntMath.Mod(tick, battle.CrcCalcInterval) == 0)
        {
            calcCRCNew(battle);
        }

        // Scripts act before the behaviour trees, which therefore decide on a battle the scripts
        // have already changed in this tick.
        timed(battle, "gai", runScripts);
        timed(battle, "behaviortree", BehaviorAct.process);
        if (tick == 0)
        {
            calcBaseDistance(battle);
            // Taken after scripts and trees, so the saved position covers the random numbers they
            // drew in tick 0. openBattle sends Verify one tick later.
            battle.Verify.Randompos2 = battle.RandomPos;
        }
        else if (tick == 1)
        {
            openBattle(battle);
        }

        checkTimeLimits(battle);
        timed(battle, "fog", lookAround);
        timed(battle, "preProcess2", prepareSides);
    }

    private static void grantOpeningGold(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            battle.Logger.debug($"process 0 profileId : {side.ProfileId}, getDeployRes: {side.DeployRes}");
            side.calcGold(battle, side.DeployRes);
        }

        foreach (BattleSide side in battle.SidesOrdered)
        {
            battle.Logger.debug(
                $"process 1 profileId : {side.ProfileId}, gold: {side.Gold}, side.getSkillResInit(): {side.SkillResInit}");
            side.calcGold(battle, side.Gold * (side.SkillResInit + 100) / 100);
            battle.Logger.debug($"process 2 profileId : {side.ProfileId}, gold: {side.Gold}");
        }
    }

    private static void runScripts(Battle battle)
    {
        // Called in each tick; the flag is true only on multiples of GAI_INTERVAL, tick 0
        // included.
        GAIAct.process(battle, battle.GlobalTick % Battle.GAI_INTERVAL == 0);
        GAIAct.processConstructionSchedules(battle);
    }

    private static void openBattle(Battle battle)
    {
        battle.CommandAdd.addCommandVerify(battle.Verify);
        if (battle.RolloutDialogs)
        {
            GAIAct.rolloutDialogs(battle);
        }

        if (battle.ChangeStep)
        {
            battle.CommandAdd.addCommandBoostStep(0);
        }

        StrategyInfo.checkAndOfferInfantry(battle);
    }

    private static void checkTimeLimits(Battle battle)
    {
        int tick = battle.GlobalTick;
        int known = battle.SlowSurrenderWarnTick;
        // At this very tick the full span is left, so the minutes need no rounding. A battle
        // loaded later gets its rounded rest from initSnapshot.
        if (known > 0 && tick == known)
        {
            battle.CommandAdd.addCommandWinPvP(getSlowSurrenderMinutes(battle));
        }

        // With DurationMax 10 this is met once, at tick 6000, and reports 0 minutes left.
        if (battle.DurationMax >= 1 && tick == battle.DurationMax * TicksOfMinute)
        {
            calcActivity(battle, 0);
        }
        else if (battle.DurationWarn != null && (known == 0 || tick < known))
        {
            // A slow surrender sets its own end, so these warnings stop once its warning tick is
            // reached. The first match ends the search, and a minute listed twice is reported
            // once.
            foreach (int minutes in battle.DurationWarn)
            {
                if (tick == (battle.DurationMax - minutes) * TicksOfMinute)
                {
                    calcActivity(battle, minutes);
                    return;
                }
            }
        }
    }

    private static void lookAround(Battle battle)
    {
        FogAct.processFogOpeners(battle);
        // A cycle of four ticks spreads the work: ground fog at 0, 4, 8, air fog at 2, 6, 10, and
        // only the openers on odd ticks. Chests and check points follow clearFog directly, so they
        // are judged by the new fog.
        int phase = battle.GlobalTick & 3;
        if (phase == 0)
        {
            FogAct.clearFog(battle);
            BonusChestAct.processChestsVisible(battle);
            CheckPointAct.processCheckPointVisible(battle);
        }
        else if (phase == 2)
        {
            FogAct.clearFogAir(battle);
        }
    }

    /// <summary>From here on a side has to be found alive again in this tick.</summary>
    private static void prepareSides(Battle battle)
    {
        int tick = battle.GlobalTick;
        foreach (BattleSide side in battle.SidesOrdered)
        {
            // Only a side that counted as alive is put back to unknown; other results, such as a
            // defeat, stay as they are.
            if (side.Alive == BattleAlliance.ALIVE_OK)
            {
                side.Alive = BattleAlliance.ALIVE_UNKNOWN;
            }

            // Lacking a headquarters is also checked anew, so this state is not final either.
            if (side.AliveBu is BattleAlliance.ALIVE_OK or BattleAlliance.ALIVE_NO_HQ)
            {
                side.AliveBu = BattleAlliance.ALIVE_UNKNOWN;
            }

            // The comparison is <=, so a boost whose end tick has already gone by is still ended.
            if (side.BoostActive != null && side.BoostActive.Tick <= tick)
            {
                SideAct.deactivateBoost(battle, side);
            }

            SideAct.processRedeploy(battle, side);
            if (side == battle.OwnSide)
            {
                SideAct.processRedeployBoostAmount(battle, side);
            }

            if (tick == side.StrategyInfo.IncreaseCostTimeTick)
            {
                StrategyInfo.checkStrategyIncreaseCost(side);
            }
        }

        SideAct.validateBoostBlink(battle, battle.OwnSide);
    }

    private static void captureChestsAndCheckPoints(Battle battle)
    {
        // Searching is done only at intervals, while the capture below goes on in each tick with
        // what the last search found.
        if (battle.GlobalTick % Battle.CHEST_SEARCH_INTERVAL == 0)
        {
            BonusChestAct.searchChests(battle);
            CheckPointAct.searchCheckPoints(battle);
        }

        BonusChestAct.captureChests(battle);
        CheckPointAct.captureCheckPoints(battle);
    }

    private static void announceLaunches(Battle battle)
    {
        List<NuclearLaunchDetection> launches = battle.LaunchesDetectTick;
        // The index moves only when an entry stays. After RemoveAt the next entry has slipped into
        // place i: with A due and B waiting, removing A puts B at 0, where it is looked at next.
        for (int i = 0; i < launches.Count;)
        {
            NuclearLaunchDetection launch = launches[i];
            if (launch.Tick > battle.GlobalTick)
            {
                i++;
                continue;
            }

            // A launch that is not Ok leaves the list at its tick without a word to the view.
            if (launch.Ok)
            {
                battle.CommandAdd.addCommandBuildingNuclearLaunchDetected(
                    launch.Bu, launch.X, launch.Y, launch.Tick + battle.OwnSide.NuclearDetectDelay);
            }

            launches.RemoveAt(i);
        }
    }

    private static void judge(Battle battle)
    {
        if (battle.ProgressBarFlags is { Removed: false })
        {
            flagProgress(battle);
        }

        // A winner once found is not judged again, but processWinTick below still runs in each
        // tick.
        if (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN)
        {
            checkWinConditions(battle, AFTER_SURRENDER_FALSE);
        }

        processWinTick(battle);
        if (!isSingleSideSurrender(battle))
        {
            return;
        }

        // Sides that prepareSides set to unknown and that nothing has settled since are taken as
        // alive here; otherwise they would carry the unknown state into the next tick.
        foreach (BattleSide side in battle.SidesOrdered)
        {
            if (side.Alive == BattleAlliance.ALIVE_UNKNOWN)
            {
                side.Alive = BattleAlliance.ALIVE_OK;
            }
        }
    }
}
