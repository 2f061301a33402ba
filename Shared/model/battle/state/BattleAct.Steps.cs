/*
 * Advances three parts of the battle by one tick: the boost step, the gold of the sides and the
 * flag race. The public methods work on the Battle they are given and keep nothing between calls.
 * Gold and flag changes go to the view as commands through battle.CommandAdd, while calcBoostStep
 * only signals its change by the result.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    private const int GoldReportInterval = 8;

    /// <summary>Enters the next step of the boosts when its tick has come, and tells whether it did.</summary>
    public static bool calcBoostStep(Battle battle)
    {
        int[] times = battle.BoostStepTime;
        if (battle.BoostStep + 1 == times.Length)
        {
            return false;
        }

        for (int i = 1; i < times.Length; i++)
        {
            // The tick must match exactly, so a tick on which this does not run loses its step.
            // With times 0, 600 and 1200, tick 600 enters step 1.
            if (times[i] == battle.GlobalTick)
            {
                battle.BoostStep = (sbyte)i;
                return true;
            }
        }

        return false;
    }

    public static void sideIncome(Battle battle)
    {
        foreach (BattleSide side in battle.SidesOrdered)
        {
            if (side.IncomeRate > 0)
            {
                SideAct.processGold(battle, side);
            }

            // GoldChanged stays set until a tick divisible by 8, so changes in between go out as
            // one report.
            if (battle.GlobalTick % GoldReportInterval == 0 && side.GoldChanged)
            {
                battle.CommandAdd.addCommandSideGold(side, side.Gold);
                side.GoldChanged = false;
            }
        }
    }

    /// <summary>Advances the race for flags. Once the bar is full, the leader pushes the other one back.</summary>
    public static void flagProgress(Battle battle)
    {
        ProgressBarFlags bar = battle.ProgressBarFlags;
        int velocity1 = battle.Alliances[0].Flags.Count;
        int velocity2 = battle.Alliances[1].Flags.Count;
        bool changed = velocity1 != bar.Velocity1 || velocity2 != bar.Velocity2;
        bar.Velocity1 = velocity1;
        bar.Velocity2 = velocity2;
        // Equal flags alone do not stop the bar: 2 against 2 still fill the room that is left.
        bool stands = velocity1 == velocity2 && (velocity1 == 0 || bar.Position1 + bar.Position2 >= bar.Amount);
        if (!stands)
        {
            advance(bar);
        }

        // A change is sent even if the bar stands, so that the view learns the new velocities.
        if (changed || !stands)
        {
            battle.CommandAdd.addCommandProgressBarFlagsUpdate(bar.Position1, bar.Position2, velocity1, velocity2);
        }
    }

    private static void advance(ProgressBarFlags bar)
    {
        int free = bar.Amount - bar.Position1 - bar.Position2;
        if (bar.Velocity1 + bar.Velocity2 <= free)
        {
            bar.Position1 += bar.Velocity1;
            bar.Position2 += bar.Velocity2;
            return;
        }

        bool firstLeads = bar.Velocity1 > bar.Velocity2;
        int lead = IntMath.Abs(bar.Velocity1 - bar.Velocity2);
        if (firstLeads)
        {
            bar.Position1 += lead;
        }
        else
        {
            bar.Position2 += lead;
        }

        // With Amount 100, positions 60 and 37 and velocities 3 and 1, the lead gives 62 and the
        // last free point goes to the first: 63 and 37.
        free -= lead;
        if (free > 0)
        {
            bar.Position1 += (free + 1) / 2;
            bar.Position2 += free / 2;
        }
        else if (firstLeads)
        {
            // The cap at Amount keeps the other position from falling below zero.
            bar.Position1 = Math.Min(bar.Position1, bar.Amount);
            bar.Position2 = bar.Amount - bar.Position1;
        }
        else
        {
            bar.Position2 = Math.Min(bar.Position2, bar.Amount);
            bar.Position1 = bar.Amount - bar.Position2;
        }
    }
}
