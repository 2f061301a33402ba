/*
 * Takes sides out of a battle because they surrender, flee or cheat. doCheat and setSideSurrender
 * share one path: giveUp writes the new state, the reason is recorded, checkWinConditions judges
 * the battle, and retireAfterSurrender sends results to the sides concerned if it still goes on.
 * That order matters, since each step reads what the one before has written. In a slow surrender
 * the state goes into Surrender instead of Alive, and settleSurrender copies it over once the
 * outcome is known. setSideSurrender also divides the gold of a surrendering side among its
 * allies.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.entities.battle.descriptions;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>
    /// The time from the moment only one alliance is left until its win is announced; giveUpSlowly
    /// picks one of the two by the battle's version.
    /// </summary>
    private const int WarningShort = 1 * TicksOfMinute;
    private const int WarningLong = 5 * TicksOfMinute;

    /// <summary>
    /// Treats a command that could not be executed as cheating by the side that sent it.
    /// </summary>
    public static void setCommandCheat(Battle battle, AIComm comm) => setSideCheat(
        battle, battle.Sides[comm.SideId], AFTER_SURRENDER_TRUE, BattleStatistics.CHEAT_REASON_COMMAND_EXECUTE_ERROR);

    /// <summary>Takes a side that cheated out of the battle.</summary>
    public static void setSideCheat(Battle battle, BattleSide side, sbyte afterSurrender, sbyte cheatReason)
    {
        // Set even if the side has already given up and doCheat then changes nothing.
        side.Achievements.CheatCount = 1;
        doCheat(battle, side, afterSurrender, cheatReason);
    }

    /// <summary>
    /// Like setSideSurrender with ALIVE_CHEAT, but no gold is touched and the allies are told of a
    /// share of 0.
    /// </summary>
    public static void doCheat(Battle battle, BattleSide side, sbyte afterSurrender, sbyte cheatReason)
    {
        BattleAlliance al = battle.Alliances[side.Alliance];
        if (!giveUp(battle, al, side, BattleAlliance.ALIVE_CHEAT))
        {
            return;
        }

        // Before the sides retire, because their results take over the reason from battle.Points.
        recordCheat(battle, cheatReason);
        checkWinConditions(battle, afterSurrender);
        foreach (BattleSide s in al.Sides)
        {
            retireAfterSurrender(battle, side, s, afterSurrender);
        }

        if (isSingleSideSurrender(battle) && side != battle.OwnSide)
        {
            battle.CommandAdd.addCommandAllySurrender(side.Id, 0);
        }
    }

    /// <summary>Lets a side surrender, flee or be marked; its gold goes to its allies when it surrenders.</summary>
    /// <param name="alive">The new state of the side.</param>
    public static void setSideSurrender(Battle battle, BattleSide side, sbyte alive, sbyte afterSurrender, sbyte cheatReason)
    {
        BattleAlliance al = battle.Alliances[side.Alliance];
        if (!giveUp(battle, al, side, alive))
        {
            return;
        }

        int gold = 0;
        switch (alive)
        {
            case BattleAlliance.ALIVE_FLEE:
                battle.Points.Reason = BattleFinishReason.Flee;
                break;
            case BattleAlliance.ALIVE_CHEAT:
                recordCheat(battle, cheatReason);
                break;
            case BattleAlliance.ALIVE_SURRENDER:
                // Set before the share is worked out, so that the side does not count as its own
                // heir.
                side.Fail = true;
                side.SurrenderTick = battle.GlobalTick;
                battle.Points.Reason = BattleFinishReason.Surrender;
                // Only a surrender hands gold on; after fleeing or cheating the amount stays 0 and
                // so does the share.
                gold = side.Gold;
                break;
        }

        checkWinConditions(battle, afterSurrender);
        int share = calcShare(al, side, gold);
        foreach (BattleSide s in al.Sides)
        {
            if (battle.Logger.DebugOn)
            {
                battle.Logger.debug($"profile: {s.ProfileId} state: {s.Alive} getAliveBu:{s.AliveBu}  isFail: {s.Fail}");
            }

            handOver(battle, side, s, gold, share);
            retireAfterSurrender(battle, side, s, afterSurrender);
        }

        if (isSingleSideSurrender(battle) && side != battle.OwnSide)
        {
            // The own player learns the share only as an ally who has not failed himself;
            // otherwise -1 is sent.
            bool ally = !battle.OwnSide.Fail && side.Alliance == battle.OwnSide.Alliance;
            battle.CommandAdd.addCommandAllySurrender(side.Id, ally ? share : -1);
        }
    }

    /// <summary>
    /// Gives the side, or without single surrender its whole alliance, the new state. False when nobody was left to
    /// give up.
    /// </summary>
    private static bool giveUp(Battle battle, BattleAlliance al, BattleSide side, sbyte alive)
    {
        // With single surrender only the side itself changes, without it each ally that still may.
        bool single = isSingleSideSurrender(battle);
        bool changed = false;
        foreach (BattleSide s in al.Sides)
        {
            if ((single && s != side) || !mayGiveUp(battle, s))
            {
                continue;
            }

            changed = true;
            if (battle.SlowSurrender)
            {
                giveUpSlowly(battle, s, alive);
            }
            else
            {
                s.Alive = alive;
            }
        }

        // Comes after the loop because isAllianceAlive has to see the new states. With single
        // surrender the alliance falls only with its last living side; in a slow surrender outside
        // missions it is not marked here at all.
        bool alliance = battle.Pve || (!battle.SlowSurrender && (!single || !isAllianceAlive(al)));
        if (alliance && al.Alive == BattleAlliance.ALIVE_OK)
        {
            al.Alive = alive;
            // True even if no side changed, since the alliance itself did.
            return true;
        }

        return changed;
    }

    /// <summary>
    /// A side in play may give up once. One in the unknown state may do so only if no player
    /// controls it, and any other state is final, which makes a repeated call harmless.
    /// </summary>
    private static bool mayGiveUp(Battle battle, BattleSide side)
    {
        if (side.Alive == BattleAlliance.ALIVE_OK)
        {
            return !battle.SlowSurrender || side.Surrender == BattleAlliance.ALIVE_OK;
        }

        return side.Alive == BattleAlliance.ALIVE_UNKNOWN && !SideAct.isPlayer(side);
    }

    /// <summary>The side plays on, but once only one alliance is left the others are told when the battle will end.</summary>
    private static void giveUpSlowly(Battle battle, BattleSide side, sbyte alive)
    {
        // Set first, because checkAliveAlliance leaves out sides with a surrender.
        side.Surrender = alive;
        if (checkAliveAlliance(battle) >= 0)
        {
            int warning = battle.Version >= RulesSince.ShortWarning ? WarningShort : WarningLong;
            battle.SlowSurrenderWarnTick = battle.GlobalTick + warning;
        }
    }

    /// <summary>
    /// Surrender itself stays set, so calling this again changes nothing.
    /// </summary>
    private static void settleSurrender(BattleSide side)
    {
        if (side.Surrender != BattleAlliance.ALIVE_OK)
        {
            side.Alive = side.Surrender;
        }
    }

    /// <summary>
    /// Keeps the reason for the results and logs it as an error together with the battle's id.
    /// </summary>
    private static void recordCheat(Battle battle, sbyte cheatReason)
    {
        battle.Points.Reason = BattleFinishReason.Cheat;
        battle.Points.CheatReason = cheatReason;
        battle.Logger.error($"CheatReason: {cheatReason}, battleId: {battle.Id}");
    }

    private static void retireAfterSurrender(Battle battle, BattleSide side, BattleSide s, sbyte afterSurrender)
    {
        bool concerned = s == side || !isSingleSideSurrender(battle);
        // If the winner is known by now, the end of the battle brings the results for everyone, so
        // nobody retires singly.
        bool goesOn = !battle.Pve && battle.WinAlliance == Battle.WIN_ALLIANCE_UNKNOWN;
        if (concerned && goesOn && afterSurrender != AFTER_SURRENDER_CRC_CHEAT)
        {
            retire(battle, s, battle.Points.Reason);
        }
    }

    /// <summary>What each ally still in the battle gets; a side shares its gold only once.</summary>
    internal static int calcShare(BattleAlliance al, BattleSide side, int gold)
    {
        // A side that has shared before gives nothing, even if it has gold again.
        if (gold == 0 || side.GiveResourceTimes >= 1)
        {
            return 0;
        }

        int heirs = 0;
        foreach (BattleSide s in al.Sides)
        {
            heirs += s.Fail ? 0 : 1;
        }

        // The remainder is lost: 1000 among three heirs gives 333 each. The lower limit of 1
        // avoids a division by zero when nobody is left.
        int share = gold / Math.Max(heirs, 1);
        // A share rounded down to 0 does not use up the one time a side may share.
        if (share > 0)
        {
            side.GiveResourceTimes++;
        }

        return share;
    }

    /// <summary>
    /// Runs for each side of the alliance. Failed sides are passed over, among them the one that
    /// has just surrendered, so the branch for the side itself serves fleeing and cheating.
    /// </summary>
    private static void handOver(Battle battle, BattleSide side, BattleSide s, int gold, int share)
    {
        if (s.Fail)
        {
            return;
        }

        if (s == side)
        {
            s.calcGold(battle, 0);
            battle.Logger.warning($"profile: {s.ProfileId} get gold: {s.Gold}");
        }
        else if (gold != 0)
        {
            s.calcGold(battle, s.Gold + share);
            battle.Logger.warning($"profile: {s.ProfileId} get gold: {share}pre gold:{s.Gold}");
        }
    }
}
