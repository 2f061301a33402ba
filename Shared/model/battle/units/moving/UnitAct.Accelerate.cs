/*
 * Works out how far a unit is drawn from its evenly timed step while it starts, brakes or turns.
 * accelerate advances AccelPos by one per call and writes VisualDx, VisualDy and, in a turn,
 * VisualDo; the helpers supply the run-up, a vector pointing backwards, from the present or the
 * former heading.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>
    /// Steps have no speed of their own: a unit that starts lags further and further behind its step, up to half
    /// the way of its run-up, and catches up when it brakes. Returns whether it turns on the move.
    /// </summary>
    private static bool accelerate(Battle battle, Unit un)
    {
        // A length of 1 makes pos 1 equal to the whole way, so the braking lag is gone in a single
        // tick.
        bool stopsInCell = battle.FeaturesForPathfinding && un.AccelStage == AccelerateStage.BREAK && un.FastResponseStage == FastResponse.BEFORE_MOVE;
        int length = stopsInCell ? 1 : un.stateType().Accelerate;
        if (length < 1 || un.AccelStage == AccelerateStage.GO)
        {
            return false;
        }

        if (un.AccelStage == AccelerateStage.STAND)
        {
            un.putAccelStage(AccelerateStage.ACCELERATE, 0);
        }

        un.AccelPos++;
        int pos = un.AccelPos;
        // The lag grows by shrinking amounts: with length 4, whole is 10 and done runs 4, 7, 9,
        // 10. At pos equal to length both agree, so the lag ends without a rounding rest.
        int whole = length * (length + 1) / 2;
        int done = pos * (2 * length + 1 - pos) / 2;
        Offset run = calcRunUp(battle, un, length);
        var lag = new Offset(run.X / 2, run.Y / 2);
        bool turns = un.AccelStage == AccelerateStage.TURN;
        if (turns)
        {
            // Blends from the lag of the old heading to that of the new one, while the angle fades
            // evenly: a difference of 90 with length 4 leaves 67, 45, 22, 0.
            Offset before = calcRunUpBeforeTurn(battle, un, length);
            before = new Offset(before.X / 2, before.Y / 2);
            un.VisualDo = (short)(CheckAndCalc.calcDOrient(un.Orient, un.VisualOrientFrom) * (length - pos) / length);
            un.VisualDx = before.X + done * (lag.X - before.X) / whole;
            un.VisualDy = before.Y + done * (lag.Y - before.Y) / whole;
        }
        else
        {
            int dx = done * lag.X / whole;
            int dy = done * lag.Y / whole;
            un.VisualDx = un.AccelStage == AccelerateStage.BREAK ? lag.X - dx : dx;
            un.VisualDy = un.AccelStage == AccelerateStage.BREAK ? lag.Y - dy : dy;
        }

        if (pos >= length)
        {
            un.putAccelStage(un.AccelStage == AccelerateStage.BREAK ? AccelerateStage.STAND : AccelerateStage.GO, 0);
        }

        return turns;
    }

    /// <summary>The way back over a number of steps at the present pace.</summary>
    private static Offset calcRunUp(Battle battle, Unit un, int length) => un.StepCountUnusual
        ? new Offset(
            -IntMath.Div(length * un.WalkDx, un.StepCount),
            -IntMath.Div(length * un.WalkDy, un.StepCount))
        : scaledStep(battle, (un.Orient + 180) % 360 / 45, IntMath.Div(length * 100, un.StepCount));

    /// <summary>
    /// Headings off the 45-degree grid, and fast responses, go by vector and speed. The rest use
    /// the tick table, whose row depends on whether the octant is odd, that is diagonal.
    /// </summary>
    private static Offset calcRunUpBeforeTurn(Battle battle, Unit un, int length)
    {
        int back = (un.VisualOrientFrom + 180) % 360;
        if (un.FastResponseStage != FastResponse.NONE || un.VisualOrientFrom % 45 != 0)
        {
            Offset way = CheckAndCalc.calcVector(battle.MiscData, 100, back);
            return new Offset(IntMath.Div(way.X * length, un.SpeedCurr), IntMath.Div(way.Y * length, un.SpeedCurr));
        }

        int octant = back / 45;
        sbyte ticks = battle.MiscData[Battle.step_count + (octant & 1)][un.SpeedCurr];
        return scaledStep(battle, octant, IntMath.Div(length * 100, ticks));
    }

    /// <summary>
    /// The table holds eight x parts followed by eight y parts, so octant must be 0 to 7.
    /// </summary>
    private static Offset scaledStep(Battle battle, int octant, int scale)
    {
        sbyte[] cells = battle.MiscData[Battle.dir_cells];
        return new Offset(cells[octant] * scale, cells[octant + 8] * scale);
    }
}
