/*
 * Works out the tick at which the walker in battle.Path.Pui can take a step and leaves the answer
 * in the Step properties of that object, so each query overwrites the one before. askForCellTime
 * first fixes the shape of the step, then the turn, then pushes the tick behind the reservations
 * that others hold in the schedule rings. One CellWait, passed by reference, carries the tick
 * through the waitFor and ask helpers; -1 in it means that no waiting helps. Units met on the way
 * gather in path.ObstacleUnits, which the verdict at the end reads.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>When may a unit enter a cell? The question that planning asks most.</summary>
public static partial class PathAct
{
    /// <summary>
    /// Fills the step state for the step from the walker into the cell at (x, y), or into its cross-cell.
    /// Returns 1 when the step is obstacled and the alliance of the unit has uncovered the cell, else 0.
    /// </summary>
    internal static sbyte askForCellTime(Battle battle, Unit un, BattleCell cell, int x, int y, bool cross)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        BattleCellBasic target = cross ? cell.Crosscell : cell;
        // Has to come first: it sets StepOrient, from which the turn is calculated, and
        // StepDuration, which the wait below needs.
        setStepShape(battle, un, pui, target.Pass, x, y, cross);

        UnitStateType state = un.UnType.States[0];
        int rotateDelay = calcRotateDelay(un, state, pui, pui.StepOrient);
        int ideal = pui.Tick + rotateDelay;
        pui.StepTickIdeal = ideal;
        pui.StepTick = ideal;
        pui.StepDelay = 0;
        pui.StepObstacled = Path.OBSTACLED_NONE;
        pui.StepWall = null;
        BattleAlliance alliance = battle.Alliances[un.Alliance];
        if (!canPass(state, target.Pass))
        {
            pui.StepTick = -1;
            pui.StepObstacled = Path.OBSTACLED_STOP;
            return bitAt(alliance.Dark, x, y);
        }

        bool skirted = isSkirted(un);
        // An unskirted unit touches the target alone, so nothing there means no wait. A skirted
        // one must go on, because its neighbour cells may be taken.
        if (target.Dynamic == null && target.CellSched == null && !skirted)
        {
            return 0;
        }

        // The list lives on the shared path; units left from an earlier query would otherwise
        // count in hasStuckUnit.
        path.ObstacleUnits.Clear();
        CellWait wait = new() { Tick = ideal, Duration = pui.StepDuration, InStride = rotateDelay == 0 && pui.Walk };
        if (skirted)
        {
            waitForSkirtArea(battle, un, x, y, ref wait);
        }
        else
        {
            waitForCell(battle, un, target, ref wait);
        }

        pui.StepTick = wait.Tick;
        if (wait.Tick != -1)
        {
            pui.StepDelay = wait.Tick - ideal;
        }

        // A negative StepWaitPeriod lifts the limit. With ideal 100, period 2 and SpeedCurr 10,
        // tick 120 is still accepted and 121 is too late.
        bool tooLate = pui.StepWaitPeriod >= 0 && wait.Tick > ideal + pui.StepWaitPeriod * un.SpeedCurr;
        if (wait.Tick == -1 || tooLate)
        {
            pui.StepObstacled = Path.OBSTACLED_STOP;
            // A caravan unit at the same route position is in the way: the mark stays STOP, but
            // the step gets its ideal tick back and is not reported to the caller.
            if (wait.SameRoute)
            {
                pui.StepTick = ideal;
                return 0;
            }

            if (un.WalkState == 0 && hasStuckUnit(path.ObstacleUnits))
            {
                pui.StepTick = ideal;
                pui.StepObstacled = Path.OBSTACLED_CANCEL;
                return 0;
            }
        }

        Dynamic occupant = target.Dynamic;
        if (occupant != null)
        {
            if (occupant.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_WALL
                && occupant.Alliance != un.Alliance && !path.WallsAreObstacle)
            {
                // The wall is handed over as something to deal with, not as an obstacle. StepTick
                // is not reset and stays -1 where the wall itself ended the wait, so StepWall has
                // to be read along with it.
                pui.StepWall = (Wall)occupant;
                pui.StepObstacled = Path.OBSTACLED_NONE;
                return 0;
            }

            // An occupant other than a building, on a cell whose Fog bit is 0, is not reported:
            // the result is 0 even when StepObstacled says STOP.
            if (occupant.DynCategory != DynamicCategory.DYNAMIC_CATEGORY_BUILDING && bitAt(alliance.Fog, x, y) == 0)
            {
                return 0;
            }
        }

        return pui.StepObstacled == Path.OBSTACLED_NONE ? (sbyte)0 : bitAt(alliance.Dark, x, y);
    }

    private static void setStepShape(Battle battle, Unit un, PathUnitInfo pui, sbyte pass, int x, int y, bool cross)
    {
        sbyte[][] misc = battle.MiscData;
        int dx = x - pui.X;
        int dy = y - pui.Y;
        int speed = stepSpeed(un, pui, pass);
        // Outside stages 0 and -1, pui.Dx and pui.Dy also shape the step; in those two stages the
        // octant alone decides.
        if (pui.FastResponseStage is not (0 or -1))
        {
            pui.StepDuration = calcStepDuration(battle, dx, dy, pui.Dx, pui.Dy, cross, speed);
            pui.StepOrient = calcStepOrient(misc, dx, dy, pui.Dx, pui.Dy, cross);
            return;
        }

        int octant = getCellSwitchOrient(misc, dx, dy, pui.Cross, cross);
        int duration = stepTicks(misc, octant, speed);
        // A step between a cell and a cross-cell takes half the ticks, rounded down, so 7 becomes
        // 3. Octant 3 gives an orientation of 135 degrees.
        pui.StepDuration = pui.Cross == cross ? duration : duration / 2;
        pui.StepOrient = octant * 45;
    }

    /// <summary>What a walking unit loses when it has to stop for an occupied cell.</summary>
    private static int calcRestartPenalty(Unit un, PathUnitInfo pui)
    {
        UnitStateType state = un.UnType.States[0];
        // Reads the StepOrient of the current step, so setStepShape must have run before.
        return calcRotateDuration(state, pui.StepOrient - pui.Orient) + stopTicks(un, state, pui);
    }

    private static void waitForCell(Battle battle, Unit un, BattleCellBasic target, ref CellWait wait)
    {
        if (isFixed(target.Dynamic))
        {
            wait.Tick = -1;
        }
        else if (target.CellSched != null)
        {
            waitForRing(battle.Path, un, target.CellSched, false, ref wait);
        }
    }

    /// <summary>Later ticks may meet reservations that were passed before, so the area is asked until nothing moves.</summary>
    private static void waitForSkirtArea(Battle battle, Unit un, int x, int y, ref CellWait wait)
    {
        int before;
        do
        {
            // If the cells move the tick from 50 to 60, they are asked again with 60. Cross-cells
            // get their turn only after a pass over the cells that moved nothing, and the loop
            // ends when neither moves the tick or it becomes -1.
            before = wait.Tick;
            askSkirtCells(battle, un, x, y, ref wait);
            if (wait.Tick == before && battle.FeaturesForPathfinding)
            {
                askSkirtCrosscells(battle, un, x, y, ref wait);
            }
        }
        while (wait.Tick != -1 && wait.Tick != before);
    }

    private static void askSkirtCells(Battle battle, Unit un, int x, int y, ref CellWait wait)
    {
        BattleMap map = battle.Map;
        int before = wait.Tick;
        // Covers the three by three cells around the target, cut off at the map edges: x = 0
        // leaves columns 0 and 1.
        for (int cx = Math.Max(x - 1, 0); cx <= x + 1 && cx < map.MapW; cx++)
        {
            for (int cy = Math.Max(y - 1, 0); cy <= y + 1 && cy < map.MapH; cy++)
            {
                BattleCell cell = map.Cells[cy][cx];
                if (isFixed(cell.Dynamic))
                {
                    wait.Tick = -1;
                    return;
                }

                if (cell.CellSched == null)
                {
                    continue;
                }

                // Skirts may overlap on the neighbour cells, but the centre cell must be free of
                // foreign skirts too.
                waitForRing(battle.Path, un, cell.CellSched, cx != x || cy != y, ref wait);
                if (wait.Tick != before)
                {
                    return;
                }
            }
        }
    }

    private static void askSkirtCrosscells(Battle battle, Unit un, int x, int y, ref CellWait wait)
    {
        int before = wait.Tick;
        // The cross-cells at x - 1 and x, y - 1 and y surround the cell; x and y lie on the map,
        // so only the lower bound needs a check.
        for (int cx = Math.Max(x - 1, 0); cx <= x; cx++)
        {
            for (int cy = Math.Max(y - 1, 0); cy <= y; cy++)
            {
                BattleCrosscell ring = battle.Map.Cells[cy][cx].Crosscell.CellSched;
                if (ring == null)
                {
                    continue;
                }

                waitForRing(battle.Path, un, ring, true, ref wait);
                if (wait.Tick != before)
                {
                    return;
                }
            }
        }
    }

    /// <summary>Moves the tick behind every reservation of other units that the step would overlap.</summary>
    private static void waitForRing(Path path, Unit un, BattleCrosscell ring, bool passSkirts, ref CellWait wait)
    {
        int[] from = ring.SchedTickFrom;
        int[] to = ring.SchedTickTo;
        int own = partyOf(un);
        int i = ring.SchedFrom;
        // Stopping at the first later start relies on entries sorted by SchedTickFrom. One pass is
        // enough for a ring, since the tick only grows and entries left behind stay behind.
        while (i != ring.SchedTo && from[i] <= wait.Tick + wait.Duration)
        {
            int entry = i;
            i = nextSlot(ring, i);
            if (to[entry] >= 0 && to[entry] < wait.Tick)
            {
                continue;
            }

            Dynamic holder = ring.SchedUnit[entry];
            if (partyOf(holder) == own
                || (passSkirts && holder.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_SKIRT))
            {
                continue;
            }

            // Noted before the open end is checked, so that a holder that never leaves can still
            // be recognised as stuck or as a caravan companion.
            noteObstacle(path, un, holder, ref wait);
            if (to[entry] == -1)
            {
                wait.Tick = -1;
                return;
            }

            int restart = wait.InStride ? calcRestartPenalty(un, path.Pui) : 0;
            // With tick 100, a reservation up to 107 and a restart of 12 ticks, the result is 112,
            // not 108. The penalty is paid once, as the unit stands after the first wait.
            wait.Tick = Math.Max(to[entry] + 1, wait.Tick + restart);
            wait.InStride = false;
        }
    }

    private static void noteObstacle(Path path, Unit un, Dynamic holder, ref CellWait wait)
    {
        if (holder.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_DUMMY)
        {
            // A placeholder may have no unit behind it, so it delays the step but adds nothing to
            // the list.
            return;
        }

        Unit other = unitOf(holder);
        path.ObstacleUnits.Add(other);
        if (other.Caravan && un.Caravan)
        {
            // Overwritten by each further caravan unit, so the last one noted decides.
            wait.SameRoute = other.RoutePos == un.RoutePos;
        }
    }

    /// <summary>A unit without a path, away from its goal and out of reach: waiting for it is in vain.</summary>
    private static bool hasStuckUnit(List<Unit> units)
    {
        for (int i = 0; i < units.Count; i++)
        {
            Unit un = units[i];
            if (un.PathPos >= un.PathLen && un.Undergo < un.Distance && (un.X != un.ObjX || un.Y != un.ObjY))
            {
                return true;
            }
        }

        return false;
    }

    private static bool isFixed(Dynamic occupant) => occupant != null && !isMobile(occupant);

    private static bool isMobile(Dynamic holder) => holder.DynCategory
        is DynamicCategory.DYNAMIC_CATEGORY_UNIT
        or DynamicCategory.DYNAMIC_CATEGORY_DUMMY
        or DynamicCategory.DYNAMIC_CATEGORY_SKIRT;

    /// <summary>The unit behind a mobile holder; none for a placeholder that a side has put down.</summary>
    private static Unit unitOf(Dynamic holder) =>
        holder.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_UNIT ? (Unit)holder : ((Dummy)holder).Unit;

    /// <summary>A unit, its placeholder and its skirt have one number.</summary>
    private static int partyOf(Dynamic holder) => holder.Id % Battle.DUMMY_ID_DIAP;

    /// <summary>
    /// Each int holds 32 cells along x: for x = 37, y = 4 it is bit 5 of layer[1][4]. The final
    /// mask drops the copies of the sign bit that the shift brings in.
    /// </summary>
    private static sbyte bitAt(int[][] layer, int x, int y) => (sbyte)((layer[x >> 5][y] >> (x & 31)) & 1);

    private struct CellWait
    {
        public int Tick;
        public int Duration;
        public bool InStride;
        public bool SameRoute;
    }
}
