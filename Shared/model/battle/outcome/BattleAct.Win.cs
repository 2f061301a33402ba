/*
 * Decides who has won and brings the battle to its end. checkWinConditions judges losses, quests
 * and surviving alliances, then stores WinAlliance and a delay in WinTick; processWinTick counts
 * that down and finally fills and reports the results. Timeouts and slow surrenders skip the delay
 * through processWinActions. While the winner is open, processWinTick also sends sides that have
 * lost their own results. WinAlliance is the shared switch: until it is set sides can still lose
 * and retire, afterwards only the end is left to carry out. Idle players are watched on the way.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>
    /// In ticks: idle times are measured only when GlobalTick is a multiple of this.
    /// </summary>
    private const int IdleWatchInterval = 10;
    /// <summary>
    /// Idle longer than this, a player gets a warning; longer than IdleFlight, he is recorded as
    /// having fled.
    /// </summary>
    private const int IdleWarning = 3 * TicksOfMinute;
    private const int IdleFlight = 5 * TicksOfMinute;
    /// <summary>
    /// A profile with this value in TeamMemberRecord is neither warned nor recorded as fled for
    /// being idle.
    /// </summary>
    private const int FullTeam = 3;
    /// <summary>
    /// The State reported for a side that idled too long; adjustState may still replace it when the
    /// results are filled.
    /// </summary>
    private const int StateIdle = 2;

    /// <summary>Judges losses, quests and the winner; an outcome, once fixed, is never judged again.</summary>
    /// <param name="afterSurrender">One of the AFTER_SURRENDER constants.</param>
    public static void checkWinConditions(Battle battle, sbyte afterSurrender)
    {
        if (battle.WinAlliance != Battle.WIN_ALLIANCE_UNKNOWN)
        {
            return;
        }

        // All alliances are judged before a winner is sought, so that the search sees the losses
        // and quest states of this same pass.
        foreach (BattleAlliance al in battle.Alliances)
        {
            checkAlliance(battle, al);
        }

        sbyte winner = checkWinAlliance(battle);
        if (winner == Battle.WIN_ALLIANCE_UNKNOWN)
        {
            // Quests of single sides are judged only while the battle stays open.
            checkSideQuests(battle);
            return;
        }

        // A cancelled battle is stored below as well, but no alliance is marked as winner.
        if (winner >= 0)
        {
            battle.Alliances[winner].Alive = BattleAlliance.ALIVE_WIN;
        }

        battle.WinAlliance = winner;
        battle.WinTick = calcWinDelay(battle, winner, afterSurrender);
        if (afterSurrender == AFTER_SURRENDER_FALSE && battle.Pve)
        {
            battle.PveJustEnded = true;
        }
    }

    /// <summary>The index of the alliance that has won, or one of the WIN_ALLIANCE constants.</summary>
    public static sbyte checkWinAlliance(Battle battle)
    {
        // The search for a winner also drives the idle watch, so calling it has effects beyond its
        // result.
        if (battle.GlobalTick % IdleWatchInterval == 0)
        {
            watchIdleSides(battle);
        }

        // In a slow surrender the battle is cancelled once the last side has lost or given up. The
        // surrenders become final here, as nobody is left to play on.
        if (battle.SlowSurrender && checkAliveAlliance(battle) == Battle.WIN_ALLIANCE_CANCEL)
        {
            foreach (BattleSide side in battle.SidesOrdered)
            {
                settleSurrender(side);
            }

            return Battle.WIN_ALLIANCE_CANCEL;
        }

        sbyte result = Battle.WIN_ALLIANCE_UNKNOWN;
        for (sbyte i = 0; i < battle.Alliances.Length; i++)
        {
            BattleAlliance al = battle.Alliances[i];
            if (al.Alive == BattleAlliance.ALIVE_OK && hasWonByQuests(al))
            {
                // Marked at once, so the quests need not be judged again on a later call.
                al.Alive = BattleAlliance.ALIVE_WIN;
            }

            if (al.Alive == BattleAlliance.ALIVE_WIN)
            {
                // If several alliances have won in the same pass, the one with the lowest index is
                // taken.
                return i;
            }

            // Observers, which have a DeathTick, no longer count as contenders. With alliance 0 in
            // play and alliance 1 an observer, 0 wins.
            if (al.Alive == BattleAlliance.ALIVE_OK && al.DeathTick == 0)
            {
                if (result != Battle.WIN_ALLIANCE_UNKNOWN)
                {
                    // A second alliance still in play leaves the winner open.
                    return Battle.WIN_ALLIANCE_UNKNOWN;
                }

                result = i;
            }
        }

        return result;
    }

    /// <summary>
    /// The index of the only alliance with sides that still play, or one of the WIN_ALLIANCE constants: cancelled for
    /// none, unknown for several.
    /// </summary>
    public static sbyte checkAliveAlliance(Battle battle)
    {
        sbyte result = Battle.WIN_ALLIANCE_CANCEL;
        foreach (BattleSide side in battle.SidesOrdered)
        {
            // Passes over sides that are out and further sides of the alliance already found.
            // Living sides of alliances 0, 0 and 1 give unknown; without the last one the result
            // is 0.
            if (side.Alive < BattleAlliance.ALIVE_OK || side.Surrender != BattleAlliance.ALIVE_OK || side.Alliance == result)
            {
                continue;
            }

            if (result != Battle.WIN_ALLIANCE_CANCEL)
            {
                return Battle.WIN_ALLIANCE_UNKNOWN;
            }

            result = side.Alliance;
        }

        return result;
    }

    /// <summary>Whether a side of the alliance has neither lost nor given up.</summary>
    public static bool isAllianceAlive(BattleAlliance al)
    {
        foreach (BattleSide side in al.Sides)
        {
            if (side.Alive >= 0 && side.Surrender >= 0)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Counts down to the end of a decided battle, or to the notice of a side that has lost.</summary>
    public static void processWinTick(Battle battle)
    {
        // Checked first, because a slow surrender ends at its own tick, whether or not a winner
        // has been stored.
        if (battle.SlowSurrenderTick > 0 && battle.GlobalTick >= battle.SlowSurrenderTick)
        {
            processSlowSurrenderWinActions(battle);
        }
        else if (battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN)
        {
            // Stops once the winner is known, since the final results then reach these players
            // too.
            countLostSides(battle);
        }
        else if (battle.WinTick >= 1 && --battle.WinTick == 0)
        {
            battleSets(battle);
            deactivateSides(battle);
        }
    }

    /// <summary>Ends the battle at once.</summary>
    public static void processWinActions(Battle battle)
    {
        // The results are filled again on each call, while the report below goes out only once.
        // That matters after a slow surrender, where processWinTick can come here on several
        // ticks.
        BattleAlliance winner = fillResults(battle);
        if (!battle.EndReported)
        {
            reportEnd(battle, winner);
        }

        deactivateSides(battle);
    }

    /// <summary>
    /// Ends a slow surrender in favour of the alliance still standing. WinAlliance has to be stored
    /// first, because the results take the winner from it and make open surrenders final.
    /// </summary>
    public static void processSlowSurrenderWinActions(Battle battle)
    {
        battle.WinAlliance = checkAliveAlliance(battle);
        processWinActions(battle);
    }

    /// <summary>Announces the winner once a slow surrender has made him known, and tells whether it did.</summary>
    public static bool aiCommWinPVPActions(Battle battle)
    {
        // Without a warning tick there is no slow surrender to announce; before that tick the
        // announcement has to wait.
        if (battle.SlowSurrenderWarnTick <= 0 || battle.GlobalTick < battle.SlowSurrenderWarnTick)
        {
            return false;
        }

        // Only tells the winner: neither WinAlliance nor the results change, and the battle goes
        // on.
        battle.CommandAdd.addCommandBattleFinished(getWinner(battle, checkAliveAlliance(battle)));
        return true;
    }

    /// <summary>The last living alliance of bots alone; absent when players face each other.</summary>
    public static BattleAlliance getBotAllianceForWinButton(Battle battle)
    {
        BattleAlliance bots = null;
        bool players = false;
        foreach (BattleAlliance al in battle.Alliances)
        {
            if (!hasPlayer(al))
            {
                // A fallen bot alliance keeps the candidate found before it.
                bots = al.Alive == BattleAlliance.ALIVE_OK ? al : bots;
            }
            else if (players)
            {
                return null;
            }
            else
            {
                players = true;
            }
        }

        return bots;
    }

    /// <summary>How long a battle goes on after its winner is known; larger maps take longer.</summary>
    public static int getSlowSurrenderMinutes(Battle battle) => battle.Map.MapW switch
    {
        <= 50 => 3,
        <= 60 => 4,
        _ => 5,
    };

    /// <summary>Ends the battle at once and without a winner.</summary>
    public static void cancelBattle(Battle battle, BattleFinishReason reason)
    {
        // Replaces any winner already stored. Winner and reason have to be set before battleSets,
        // which reads both for the report.
        battle.WinAlliance = Battle.WIN_ALLIANCE_CANCEL;
        battle.Points.Reason = reason;
        battleSets(battle);
        deactivateSides(battle);
    }

    /// <summary>Fills the results of the battle and hands them over.</summary>
    public static void battleSets(Battle battle) => reportEnd(battle, fillResults(battle));

    /// <summary>
    /// Applies losses before quests, so an alliance that loses in this pass can no longer complete
    /// a quest in it.
    /// </summary>
    private static void checkAlliance(Battle battle, BattleAlliance al)
    {
        foreach (Loss l in al.Losses)
        {
            // Asked before each loss because the one before may have ended the alliance.
            if (al.Alive != BattleAlliance.ALIVE_OK)
            {
                break;
            }

            checkLossCondition(battle, al, l);
        }

        foreach (Loss l in al.LossesToOb)
        {
            if (al.Alive != BattleAlliance.ALIVE_OK)
            {
                break;
            }

            checkLossToObCondition(battle, al, l);
        }

        if (al.Alive != BattleAlliance.ALIVE_OK)
        {
            return;
        }

        foreach (Quest q in al.Quests)
        {
            // Completed or failed quests keep their state and are not judged again.
            if (q.State == Quest.STATE_PROGRESS)
            {
                checkQuest(battle, al, q.Side, q);
            }
        }
    }

    /// <summary>
    /// Sides that have lost or given up are passed over. The null tells checkQuest that the quest
    /// belongs to a side and not to an alliance.
    /// </summary>
    private static void checkSideQuests(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            if (side.Alive != BattleAlliance.ALIVE_OK)
            {
                continue;
            }

            foreach (Quest q in side.Quests)
            {
                if (q.State == Quest.STATE_PROGRESS)
                {
                    checkQuest(battle, null, side, q);
                }
            }
        }
    }

    /// <summary>
    /// The value for WinTick, in calls of processWinTick. Only a regular win gets the alliance's
    /// own delay, or WIN_DELAY if that is below 1.
    /// </summary>
    private static short calcWinDelay(Battle battle, sbyte winner, sbyte afterSurrender)
    {
        switch (afterSurrender)
        {
            case AFTER_SURRENDER_FALSE when winner >= 0:
                short delay = battle.Alliances[winner].WinDelay;
                return delay >= 1 ? delay : Battle.WIN_DELAY;
            case AFTER_SURRENDER_CRC_CHEAT when !battle.Pve:
                return Battle.CRC_CHEAT_DELAY;
            default:
                // Not 0, because processWinTick ignores a WinTick of 0 and the battle would not be
                // ended there.
                return 1;
        }
    }

    /// <summary>The order of the quests counts: an open one that has to be done too hides a later one that would win alone.</summary>
    private static bool hasWonByQuests(BattleAlliance al)
    {
        // Stays false if no quest is needed for winning, so an alliance without quests does not
        // win by them.
        bool won = false;
        foreach (Quest q in al.Quests)
        {
            // All quests of this kind are needed together, while one completed exclusive quest is
            // enough. An exclusive one that is complete wins if it stands before an open inclusive
            // one, but not behind it.
            if (q.Obligatory == Quest.OBLIGATORY_WIN_INCLUSIVE)
            {
                if (q.State != Quest.STATE_COMPLETE)
                {
                    return false;
                }

                won = true;
            }
            else if (q.Obligatory == Quest.OBLIGATORY_WIN_EXCLUSIVE && q.State == Quest.STATE_COMPLETE)
            {
                return true;
            }
        }

        return won;
    }

    /// <summary>Marks players who order nothing for a long time; that alone never ends a battle.</summary>
    private static void watchIdleSides(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            int idle = battle.GlobalTick - side.IdleFrom;
            // IdleTime holds the longest idle stretch, so a shorter one is passed over: after 300
            // ticks, only a stretch of 301 or more counts again. A side whose master building has
            // fallen is no longer measured.
            if (!SideAct.isPlayer(side) || side.MasterBuildingDestoryTick != 0 || idle <= side.IdleTime)
            {
                continue;
            }

            side.IdleTime = idle;
            // Unwatched sides still keep their IdleTime, which goes into the statistics.
            bool watched = battle.BattleType == BattleTypes.RANKING && side.Hqs.Count > 0
                && !(battle.TeamMemberRecord.TryGetValue(side.ProfileId, out int team) && team == FullTeam);
            if (watched)
            {
                warnIdleSide(battle, side);
            }
        }
    }

    private static void warnIdleSide(Battle battle, BattleSide side)
    {
        // The two flags make the warning and the flight happen once per side, although IdleTime
        // goes on growing.
        if (side.IdleTime > IdleWarning && !side.PushWarning)
        {
            battle.CommandAdd.addCommandIdle(side.Id, 0);
            side.PushWarning = true;
            battle.Logger.info("addCommandIdle 1 True");
        }

        if (side.IdleTime > IdleFlight && !side.PushHung)
        {
            // Both values only appear in the results; Alive is left alone, so the side stays in
            // the battle.
            side.Flee = true;
            side.State = StateIdle;
            battle.Logger.info(
                $"Battle ended since it is idle too long send success ({side.IdleTime}). globalTick: {battle.GlobalTick}" +
                $" Battle id = {battle.Id}, side: {side.Id}, profile: {side.ProfileId}");
            side.PushHung = true;
        }
    }

    private static void countLostSides(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            // A delay of 40 runs out on the fortieth call. Sides that had already surrendered were
            // given 0 and are not told twice.
            if (side.Alive == BattleAlliance.ALIVE_LOST && side.LostTick > 0 && --side.LostTick == 0)
            {
                retire(battle, side, BattleFinishReason.None);
            }
        }
    }

    /// <summary>Takes a side out of a battle that goes on, and gives a player his results.</summary>
    private static void retire(Battle battle, BattleSide side, BattleFinishReason reason)
    {
        side.Active = false;
        if (SideAct.isPlayer(side))
        {
            // A separate object, so that the reason for this one player does not overwrite the
            // battle's own results.
            var points = new PvPBattleResults { Reason = reason };
            setPvPBattleResults(battle, points);
            battle.CommandAdd.addCommandSideLoss(side, points);
        }
    }

    /// <summary>
    /// The last step of each ending, after the results have been filled and reported.
    /// </summary>
    private static void deactivateSides(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            side.Active = false;
        }
    }

    /// <summary>
    /// The type of battle.Points decides between mission and player results. The winner is returned
    /// for the report, and is null if there is none.
    /// </summary>
    private static BattleAlliance fillResults(Battle battle)
    {
        if (battle.Points is PvEBattleResults mission)
        {
            setPvEBattleResults(battle, mission);
            return mission.Winner;
        }

        var points = (PvPBattleResults)battle.Points;
        setPvPBattleResults(battle, points);
        return points.Winner;
    }

    /// <summary>
    /// Expects filled results, since the commands carry battle.Points. EndReported is set for
    /// processWinActions, which then does not report a second time.
    /// </summary>
    private static void reportEnd(Battle battle, BattleAlliance winner)
    {
        battle.EndReported = true;
        battle.CommandAdd.addCommandBattleFinished(winner);
        if (battle.Points is PvEBattleResults mission)
        {
            battle.CommandAdd.addCommandPvEBattleFinish(mission);
        }
        else
        {
            battle.CommandAdd.addCommandPvPBattleFinish((PvPBattleResults)battle.Points);
        }
    }

    private static BattleAlliance getWinner(Battle battle, sbyte index) => index >= 0 ? battle.Alliances[index] : null;

    /// <summary>
    /// One player is enough; an alliance without sides counts as bots.
    /// </summary>
    private static bool hasPlayer(BattleAlliance al)
    {
        foreach (BattleSide side in al.Sides)
        {
            if (SideAct.isPlayer(side))
            {
                return true;
            }
        }

        return false;
    }
}
