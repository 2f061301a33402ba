/*
 * Rates how hard two alliances attacked and settles the battle at its time limit; measuring base
 * distances and evacuating units are separate jobs beside that. calcActivity gets a score in
 * thousandths per alliance from calcScore, spreads the two with widenLead and stores them in the
 * Points of the sides, where calcPoints reads them for the results. With no minutes left, the same
 * call passes the winner to endByTimeout, which ends the battle through processWinActions.
 * checkEvacuation walks EvacList and drops a zone as soon as evacuate reports it done.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>
    /// Ten thousandths are one percent, so the percentages shown differ by at least 1. Scores of
    /// 500 and 497 would both show as 50; widened to 507 and 497 they show as 51 and 50.
    /// </summary>
    private const int LeastLead = 10;

    /// <summary>Remembers where the bases lie and how far apart the two most distant ones are.</summary>
    public static void calcBaseDistance(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            Building bu = side.Buildings[0];
            if (bu == null)
            {
                // Marks a side without a base, which the pair loop below then leaves out;
                // StatBaseY keeps its old value.
                side.StatBaseX = -1;
                continue;
            }

            Offset center = CheckAndCalc.buildingCenter(bu);
            side.StatBaseX = center.X;
            side.StatBaseY = center.Y;
        }

        // Stays 0 when fewer than two sides have a base.
        int span = 0;
        foreach (BattleSide a in battle.SidesOrdered)
        {
            foreach (BattleSide b in battle.SidesOrdered)
            {
                if (a != b && a.StatBaseX >= 0 && b.StatBaseX >= 0)
                {
                    span = Math.Max(span, CheckAndCalc.calcDistance(battle, a.StatBaseX - b.StatBaseX, a.StatBaseY - b.StatBaseY));
                }
            }
        }

        battle.BaseDistance = span;
    }

    /// <summary>
    /// Measures which of two alliances attacked more. Before the time limit the players are told; at the limit, with no
    /// minutes left, the more active one wins.
    /// </summary>
    public static void calcActivity(Battle battle, int minutesLeft)
    {
        if (battle.AllianceCount != 2)
        {
            return;
        }

        int first = calcScore(battle.Alliances[0], out int firstWeight);
        int second = calcScore(battle.Alliances[1], out int secondWeight);
        sbyte winner = Battle.WIN_ALLIANCE_CANCEL;
        // With both scores at 0 nobody wins, and the lead is not widened either.
        if (Math.Max(first, second) >= 1)
        {
            // On equal scores the larger sum of dividers wins; if those are equal too, the second
            // alliance does.
            bool firstWins = first != second ? first > second : firstWeight > secondWeight;
            winner = (sbyte)(firstWins ? 0 : 1);
            if (firstWins)
            {
                widenLead(ref first, ref second);
            }
            else
            {
                widenLead(ref second, ref first);
            }
        }

        foreach (BattleSide side in battle.SidesOrdered)
        {
            side.Points = side.Alliance == 0 ? first : second;
        }

        // A negative value only refreshes the Points above, with neither a message nor an end.
        if (minutesLeft >= 1)
        {
            bool ownFirst = battle.OwnSide.Alliance == 0;
            battle.CommandAdd.addCommandBattleEndsSoon(
                minutesLeft, calcPercent(ownFirst ? first : second), calcPercent(ownFirst ? second : first));
        }
        else if (minutesLeft == 0)
        {
            endByTimeout(battle, winner);
        }
    }

    /// <summary>Takes units that have reached their evacuation zone off the list, and if the zone says so off the map.</summary>
    public static void checkEvacuation(Battle battle)
    {
        // The index stands still after a removal, because the next zone has moved into the freed
        // place.
        for (int i = 0; i < battle.EvacList.Count;)
        {
            if (evacuate(battle, battle.EvacList[i]))
            {
                battle.EvacList.RemoveAt(i);
            }
            else
            {
                i++;
            }
        }
    }

    /// <summary>The mean share of its attack score that the sides of an alliance earned, without open bots.</summary>
    private static int calcScore(BattleAlliance al, out int weight)
    {
        weight = 0;
        int sum = 0;
        int count = 0;
        foreach (BattleSide side in al.Sides)
        {
            if (side.PlayerType == BattleSide.PLAYER_TYPE_BOT_OPEN)
            {
                continue;
            }

            if (side.StatAttackScoreDivider >= 1)
            {
                // Multiplied before dividing, or the integer division would lose the fraction: 300
                // of 400 gives 750.
                sum += side.StatAttackScoreSum * Permille / side.StatAttackScoreDivider;
            }

            weight += side.StatAttackScoreDivider;
            // A side with no divider still counts and pulls the mean down: 750 and 0 give 375.
            count++;
        }

        return IntMath.Div(sum, count);
    }

    /// <summary>The winner leads visibly, but never with more than the full score.</summary>
    private static void widenLead(ref int winner, ref int loser)
    {
        int missing = LeastLead - (winner - loser);
        if (missing <= 0)
        {
            return;
        }

        // From at most 990 the winner can gain up to 10 and still stay within 1000. Above that the
        // loser drops instead: 995 against 990 becomes 995 against 985.
        if (winner <= Permille - LeastLead)
        {
            winner += missing;
        }
        else
        {
            loser -= missing;
        }
    }

    /// <summary>
    /// Rounds up, so a score of 1 shows as 1 percent, not 0.
    /// </summary>
    private static int calcPercent(int score) => (score + 9) / 10;

    private static void endByTimeout(Battle battle, sbyte winner)
    {
        if (battle.WinAlliance != Battle.WIN_ALLIANCE_UNKNOWN)
        {
            return;
        }

        battle.Points.Reason = BattleFinishReason.Timeout;
        // Here the alliance still standing wins, not the more active one.
        if (battle.SlowSurrenderTick >= 1)
        {
            processSlowSurrenderWinActions(battle);
            return;
        }

        battle.WinAlliance = winner;
        processWinActions(battle);
    }

    /// <summary>True when nobody is left to wait for.</summary>
    private static bool evacuate(Battle battle, Evacuation zone)
    {
        List<Unit> units = zone.Units.Units;
        // The flags run parallel to the units by index, so units that joined since the last check
        // get theirs first.
        while (zone.Evacuated != null && zone.Evacuated.Count < units.Count)
        {
            zone.Evacuated.Add(false);
        }

        bool done = !zone.Units.Incomplete;
        for (int i = 0; i < units.Count; i++)
        {
            Unit un = units[i];
            // Dead units and those already counted do not hold the zone open.
            if (un.Life < 1 || isEvacuated(zone, units, i))
            {
                continue;
            }

            // The far edges are outside: X 10 with W 5 covers 10 to 14.
            bool inside = un.X >= zone.X && un.Y >= zone.Y && un.X < zone.X + zone.W && un.Y < zone.Y + zone.H;
            // A unit due for removal must also have finished its step.
            if (!inside || (zone.Remove && un.StepCur != 0))
            {
                done = false;
                continue;
            }

            // Marked before counting, so a later check does not count the unit again.
            if (zone.Evacuated != null)
            {
                zone.Evacuated[i] = true;
            }
            else
            {
                un.Evacuated = true;
            }

            UnitAct.countUnit(battle, un.Side, GAICommandCounter.COUNTER_EVACUATE, un.UnType);
            if (zone.Remove)
            {
                UnitAct.countUnit(battle, un.Side, GAICommandCounter.COUNTER_EVAC_REMOVE, un.UnType);
                UnitAct.startUnitDying(battle, un, -1, null, null);
                UnitAct.eraseUnit(battle, un);
            }
        }

        return done;
    }

    /// <summary>Units may join the pick after its zone is done.</summary>
    private static bool isEvacuated(Evacuation zone, List<Unit> units, int i) =>
        zone?.Evacuated == null ? units[i].Evacuated : i < zone.Evacuated.Count && zone.Evacuated[i];
}
