/*
 * Works out when a unit could enter a neighbouring point and leaves the answer in the Step fields
 * of the shared battle.Path.Pui. checkStep and askForCellTime set the duration and direction of
 * the step; askForState adds the turning delay and settles the simple cases; waitForPoint then
 * reads the claims on the point, or on the whole area of a skirted unit. A StepTick of -1 means
 * that no tick was found. Callers need StepObstacled as well as the return value, as 0 can come
 * with an obstacle noted. The traveller and the walker's own fields in Pui must be filled
 * beforehand.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>When may a unit enter a cell? The question that planning asks most.</summary>
public static partial class PathAct
{
    /// <summary>Asks for a whole step to a point on the map, between two cells or two cross-cells.</summary>
    private static sbyte checkStep(Battle battle, Unit un, byte state, int x, int y, int octant)
    {
        PathUnitInfo pui = battle.Path.Pui;
        PathTraveller traveller = battle.Path.traveller;
        // The given state and octant don't serve here: checkObstacle reads the air layer for low
        // fliers, and a later fast response stage needs the step measured from the exact offset in
        // the cell.
        if (traveller.FliesLow || pui.FastResponseStage is not (FastResponse.NONE or FastResponse.INIT_STEP))
        {
            return checkObstacle(battle, un, x, y, pui.Cross, true);
        }

        // Start and target are both cells or both cross-cells, so the full ticks of the octant
        // count and nothing is halved as in setStepShape.
        pui.StepDuration = traveller.stepTicks(octant, PointGrid.passOf(state));
        pui.StepOrient = octant * 45;
        return askForState(battle, un, state, x, y, pui.Cross);
    }

    /// <summary>
    /// Fills the step state for the step from the walker into the point at (x, y), a cell or its cross-cell.
    /// Returns 1 when the step is obstacled by the terrain, which everybody knows from the map, or by something in a
    /// cell that the alliance of the unit has uncovered, else 0.
    /// </summary>
    private static sbyte askForCellTime(Battle battle, Unit un, int x, int y, bool cross)
    {
        byte state = battle.Path.traveller.Points.stateOf(x, y, cross);
        // The shape has to come first: askForState compares StepOrient with the present direction,
        // and waitForPoint needs StepDuration to find overlaps.
        setStepShape(battle, PointGrid.passOf(state), x, y, cross);
        return askForState(battle, un, state, x, y, cross);
    }

    private static sbyte askForState(Battle battle, Unit un, byte state, int x, int y, bool cross)
    {
        PathUnitInfo pui = battle.Path.Pui;
        PathTraveller traveller = battle.Path.traveller;
        int ideal = pui.Tick;
        if (pui.Orient != pui.StepOrient)
        {
            ideal += calcRotateDelay(un, pui, pui.StepOrient);
        }

        // Pui is shared from step to step, so the results are reset before waitForPoint changes
        // just those that apply.
        pui.StepTickIdeal = ideal;
        pui.StepTick = ideal;
        pui.StepDelay = 0;
        pui.StepObstacled = Path.OBSTACLED_NONE;
        pui.StepWall = null;
        // The terrain is known to everybody, so this refusal returns 1 without a look at the fog.
        if (!traveller.canPass(state))
        {
            pui.StepTick = -1;
            pui.StepObstacled = Path.OBSTACLED_STOP;
            return 1;
        }

        // The quick answer covers a single point, so a skirted unit has its area asked even when
        // the middle is free.
        return traveller.Points.isFreeAt(x, y, cross, ideal) && !traveller.Skirted
            ? (sbyte)0
            : waitForPoint(battle, un, state, x, y, cross);
    }

    /// <summary>Asks when a point that somebody stands on or has claimed will be free.</summary>
    private static sbyte waitForPoint(Battle battle, Unit un, byte state, int x, int y, bool cross)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        PathTraveller traveller = path.traveller;
        int ideal = pui.StepTickIdeal;
        CellWait wait;
        wait.Tick = ideal;
        wait.Duration = pui.StepDuration;
        // A walking unit with no turning delay would lose its stride by waiting. One that turns
        // too far has its stop counted in calcRotateDelay already.
        wait.InStride = ideal == pui.Tick && pui.Walk;
        wait.SameRoute = false;
        wait.Stuck = false;
        if (traveller.Skirted)
        {
            waitForSkirtArea(battle, un, x, y, ref wait);
        }
        else if (PointGrid.isFixed(state))
        {
            wait.Tick = -1;
        }
        else if (traveller.Points.ringOf(x, y, cross) is { } ring)
        {
            waitForRing(path, un, ring, false, ref wait);
        }

        pui.StepTick = wait.Tick;
        if (wait.Tick != -1)
        {
            pui.StepDelay = wait.Tick - ideal;
        }

        // A negative period sets no limit. With an ideal tick of 100, a period of 2 and a speed of
        // 10, tick 120 is accepted and 121 is too late.
        bool tooLate = pui.StepWaitPeriod >= 0 && wait.Tick > ideal + pui.StepWaitPeriod * un.SpeedCurr;
        if (wait.Tick == -1 || tooLate)
        {
            pui.StepObstacled = Path.OBSTACLED_STOP;
            // Caravans at the same route position keep the ideal tick although the stop stays
            // noted. This goes before the stuck case and wins when both hold.
            if (wait.SameRoute)
            {
                pui.StepTick = ideal;
                return 0;
            }

            if (wait.Stuck)
            {
                pui.StepTick = ideal;
                pui.StepObstacled = Path.OBSTACLED_CANCEL;
                return 0;
            }
        }

        // A wall of another alliance is reported in StepWall in place of an obstacle. StepTick
        // isn't set again, so it stays -1 for a unit without a skirt.
        if (PointGrid.isFixed(state) && !path.WallsAreObstacle
            && pointAt(battle, x, y, cross).Dynamic is Wall wall && wall.Alliance != un.Alliance)
        {
            pui.StepWall = wall;
            pui.StepObstacled = Path.OBSTACLED_NONE;
            return 0;
        }

        // An occupant in the fog, unless it is a building, isn't given away by the return value;
        // StepObstacled still tells of it.
        bool isUnseen = PointGrid.isOccupied(state) && !PointGrid.isBuilding(state) && bitAt(traveller.Fog, x, y) == 0;
        if (isUnseen || pui.StepObstacled == Path.OBSTACLED_NONE)
        {
            return 0;
        }

        return bitAt(traveller.Dark, x, y);
    }

    private static void setStepShape(Battle battle, sbyte pass, int x, int y, bool cross)
    {
        PathUnitInfo pui = battle.Path.Pui;
        PathTraveller traveller = battle.Path.traveller;
        int dx = x - pui.X;
        int dy = y - pui.Y;
        if (pui.FastResponseStage is not (FastResponse.NONE or FastResponse.INIT_STEP))
        {
            pui.StepDuration = calcStepDuration(battle, dx, dy, pui.Dx, pui.Dy, cross, traveller.speedOn(pass));
            pui.StepOrient = calcStepOrient(battle.MiscData, dx, dy, pui.Dx, pui.Dy, cross);
            return;
        }

        int octant = getCellSwitchOrient(battle.MiscData, dx, dy, pui.Cross, cross);
        int duration = traveller.stepTicks(octant, pass);
        // Between a cell and a cross-cell lies half a diagonal, so 15 ticks become 7.
        pui.StepDuration = pui.Cross == cross ? duration : duration / 2;
        pui.StepOrient = octant * 45;
    }

    /// <summary>What a walking unit loses when it has to stop for an occupied cell.</summary>
    private static int calcRestartPenalty(Unit un, PathUnitInfo pui)
    {
        // The turn counts here even within the 90 degrees that are free in motion, because a
        // halted unit has to turn on the spot.
        UnitStateType state = un.UnType.States[0];
        return calcRotateDuration(state, pui.StepOrient - pui.Orient) + stopTicks(un, state, pui);
    }

    /// <summary>Later ticks may meet reservations that were passed before, so the area is asked until nothing moves.</summary>
    private static void waitForSkirtArea(Battle battle, Unit un, int x, int y, ref CellWait wait)
    {
        int before;
        do
        {
            // Both area searches return at the first change of the tick. Each change moves it
            // later or to -1, so the loop ends once a full pass leaves it alone.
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
        // The three by three cells around the point, cut off at the edge of the map.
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

                // Skirts may overlap on the outer cells, but in the middle cell even the skirt of
                // another unit is waited for.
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
        // The cross-cell of a cell lies at its upper right corner, so these four are the corners
        // of the cell at (x, y). None lies beyond it, which is why the upper bounds need no check.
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
        int own = path.traveller.Party;
        // Here the last holder alone decides: it lets the unit pass and the tick stands, or it
        // blocks without an end.
        if (ring.isSettled(wait.Tick))
        {
            Dynamic last = ring.LastHolder;
            if (last != null && !letsPass(last, own, passSkirts))
            {
                noteObstacle(un, last, ref wait);
                wait.Tick = -1;
            }

            return;
        }

        path.traveller.HasWaited = true;
        int[] from = ring.SchedTickFrom;
        int[] to = ring.SchedTickTo;
        int i = ring.SchedFrom;
        // Claims are sorted by first tick, so the walk can stop at the first that starts after the
        // step. The limit moves along with the tick: after a wait from 100 to 121 with a duration
        // of 10, claims up to 131 are looked at.
        while (i != ring.SchedTo && from[i] <= wait.Tick + wait.Duration)
        {
            int entry = i;
            i = nextSlot(ring, i);
            if (to[entry] >= 0 && to[entry] < wait.Tick)
            {
                continue;
            }

            Dynamic holder = ring.SchedUnit[entry];
            if (letsPass(holder, own, passSkirts))
            {
                continue;
            }

            noteObstacle(un, holder, ref wait);
            if (to[entry] == -1)
            {
                wait.Tick = -1;
                return;
            }

            int restart = wait.InStride ? calcRestartPenalty(un, path.Pui) : 0;
            // The restart is charged once and matters for short waits: at tick 100, a claim up to
            // 101 and a restart of 6 give 106, not 102.
            wait.Tick = Math.Max(to[entry] + 1, wait.Tick + restart);
            wait.InStride = false;
        }
    }

    private static bool letsPass(Dynamic holder, int own, bool passSkirts) =>
        partyOf(holder) == own || (passSkirts && holder.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_SKIRT);

    private static void noteObstacle(Unit un, Dynamic holder, ref CellWait wait)
    {
        if (un.WalkState != 0 && !un.Caravan)
        {
            return;
        }

        // A placeholder may have no unit behind it, and the lines below would fail on null.
        if (holder.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_DUMMY)
        {
            return;
        }

        Unit other = unitOf(holder);
        // One stuck holder is enough for the whole search, whereas SameRoute follows the last
        // caravan met.
        wait.Stuck |= un.WalkState == 0 && isStuck(other);
        if (other.Caravan && un.Caravan)
        {
            wait.SameRoute = other.RoutePos == un.RoutePos;
        }
    }

    /// <summary>Without a path, away from its goal and out of reach: waiting for such a unit is in vain.</summary>
    private static bool isStuck(Unit un) =>
        un.PathPos >= un.PathLen && un.Undergo < un.Distance && (un.X != un.ObjX || un.Y != un.ObjY);

    private static bool isFixed(Dynamic occupant) => occupant != null && !isMobile(occupant);

    internal static bool isMobile(Dynamic holder) => holder.DynCategory
        is DynamicCategory.DYNAMIC_CATEGORY_UNIT
        or DynamicCategory.DYNAMIC_CATEGORY_DUMMY
        or DynamicCategory.DYNAMIC_CATEGORY_SKIRT;

    /// <summary>The unit behind a mobile holder; none for a placeholder that a side has put down.</summary>
    private static Unit unitOf(Dynamic holder) =>
        holder.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_UNIT ? (Unit)holder : ((Dummy)holder).Unit;

    /// <summary>A unit, its placeholder and its skirt have one number.</summary>
    internal static int partyOf(Dynamic holder) => holder.Id % Battle.DUMMY_ID_DIAP;

    /// <summary>
    /// Each int holds 32 cells along x: x = 37 is bit 5 of word 1.
    /// </summary>
    private static sbyte bitAt(int[][] layer, int x, int y) => (sbyte)((layer[x >> 5][y] >> (x & 31)) & 1);

    /// <summary>
    /// Passed by reference through the whole search, so that each ring starts from the tick that
    /// the rings before it have left.
    /// </summary>
    private struct CellWait
    {
        public int Tick;
        public int Duration;
        public bool InStride;
        public bool SameRoute;
        public bool Stuck;
    }
}
