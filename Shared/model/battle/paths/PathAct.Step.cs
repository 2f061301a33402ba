/*
 * Measures single steps, tells what blocks them and starts them. Planning comes in through
 * checkObstacle, which hands ground units to askForCellTime and judges low fliers here by the air
 * layer, with its results in battle.Path.Pui. Walking comes in through checkNextCellAndDummy,
 * which checks the terrain, claims the next point with a placeholder or skirt, and then writes
 * direction, way and ticks into the unit. Both sides share the helpers for octants, durations and
 * terrain. Lengths are in hundredths of a cell, and a cross-cell lies 50 to the right of and 50
 * above its cell.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>Single steps: their direction and duration, what stands in their way, and their start.</summary>
public static partial class PathAct
{
    /// <summary>The octant of a step between neighbouring points, which may be cells or cross-cells.</summary>
    public static sbyte getCellSwitchOrient(sbyte[][] miscData, int dx, int dy, bool crossFrom, bool crossTo)
    {
        if (crossFrom == crossTo)
        {
            // Offsets from -1 to 1 map to the entries 0 to 8: (-1, -1) gives 0, (0, 0) gives 4 and
            // (1, -1) gives 6. Points further apart would read a wrong entry or none.
            return miscData[Battle.offset_to_dir][dx * 3 + dy + 4];
        }

        // The offsets count cells, not places: from a cell to its own cross-cell is (0, 0) and
        // leads right and up, while the way back is also (0, 0) but leads left and down.
        return crossTo
            ? (dx, dy) switch
            {
                (0, 0) => ORIENT_RIGHT_UP,
                (-1, 0) => ORIENT_LEFT_UP,
                (-1, -1) => ORIENT_LEFT_DOWN,
                (0, -1) => ORIENT_RIGHT_DOWN,
                _ => ORIENT_RIGHT,
            }
            : (dx, dy) switch
            {
                (1, 1) => ORIENT_RIGHT_UP,
                (0, 1) => ORIENT_LEFT_UP,
                (0, 0) => ORIENT_LEFT_DOWN,
                (1, 0) => ORIENT_RIGHT_DOWN,
                _ => ORIENT_RIGHT,
            };
    }

    /// <summary>The exact orientation of a step that starts at an offset inside its cell.</summary>
    public static int calcStepOrient(sbyte[][] miscData, int dx, int dy, int cellDxFrom, int cellDyFrom, bool crossTo)
    {
        // The way runs from the offset in the old cell to the middle of the new point: one cell to
        // the right into a cross-cell, from an offset of 20, makes 130.
        int half = crossTo ? 50 : 0;
        return CheckAndCalc.calcOrient(miscData, dx * 100 + half - cellDxFrom, dy * 100 + half - cellDyFrom);
    }

    /// <summary>The ticks of such a step, at least 1.</summary>
    public static int calcStepDuration(Battle battle, int dx, int dy, int cellDxFrom, int cellDyFrom, bool crossTo, int speed)
    {
        int half = crossTo ? 50 : 0;
        int distance = CheckAndCalc.calcDistance(battle, dx * 100 + half - cellDxFrom, dy * 100 + half - cellDyFrom);
        // The 50 rounds to the nearest tick: a distance of 150 at 7 ticks a cell gives 1100 and so
        // 11 ticks. A distance of 5 gives 85, which is raised to 1 tick.
        int hundredths = distance * battle.MiscData[Battle.step_count][speed] + 50;
        return hundredths >= 100 ? hundredths / 100 : 1;
    }

    /// <summary>The ticks to turn, the short way round.</summary>
    private static int calcRotateDuration(UnitStateType state, int dOrient)
    {
        if (dOrient == 0)
        {
            return 0;
        }

        int degrees = IntMath.Abs(dOrient);
        // From 0 to 315 degrees is a turn of 45, not 315. This holds for differences up to 360.
        if (degrees > 180)
        {
            degrees = 360 - degrees;
        }

        // A started tick counts in full: 45 degrees at 20 a tick take 3 ticks.
        return IntMath.Div(degrees + state.Rotate - 1, state.Rotate);
    }

    /// <summary>The ticks lost before a step in a direction can begin.</summary>
    private static int calcRotateDelay(Unit un, PathUnitInfo pui, int orient)
    {
        // A walking unit takes turns within about a quarter circle in motion. For a sharper one it
        // has to stop first, so stopTicks is added below.
        if (pui.Walk && CheckAndCalc.isAngleBetween(orient, pui.Orient - 90, pui.Orient + 90))
        {
            return 0;
        }

        UnitStateType state = un.UnType.States[0];
        int turning = calcRotateDuration(state, orient - pui.Orient);
        return pui.Walk ? turning + stopTicks(un, state, pui) : turning;
    }

    /// <summary>0 when a step into the point is free, 1 when it is obstacled, 2 outside the map.</summary>
    public static sbyte checkObstacle(Battle battle, Unit un, int x, int y, bool cross, bool calcPath)
    {
        // This must precede every lookup, as the cells and bit layers are indexed without a check
        // of their own.
        if (!isOnMap(battle.Map, x, y))
        {
            return 2;
        }

        PathTraveller traveller = battle.Path.traveller;
        // With calcPath the caller has prepared the traveller for this unit already; otherwise it
        // may still describe another one.
        if (!calcPath)
        {
            traveller.prepare(battle, un);
        }

        if (!traveller.FliesLow)
        {
            return askForCellTime(battle, un, x, y, cross);
        }

        BattleCell cell = battle.Map.Cells[y][x];
        // The step is filled in before the occupant is looked at, so that a free cell leaves a
        // complete result too. For low fliers the cross argument plays no part.
        if (calcPath)
        {
            initStepParams(battle, cell.Pass, x, y);
        }

        Dynamic occupant = cell.Air;
        if (occupant == null || isFarAndDark(battle, un, x, y) || checkObstacleDyn(battle, un, x, y, occupant) == 0)
        {
            return 0;
        }

        if (calcPath)
        {
            battle.Path.Pui.StepTick = -1;
        }

        return 1;
    }

    /// <summary>1 when what flies at the point blocks an air unit, 0 when it will give way.</summary>
    public static sbyte checkObstacleDyn(Battle battle, Unit un, int x, int y, Dynamic dyn)
    {
        if (dyn.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_WALL)
        {
            return dyn.Alliance != un.Alliance && !battle.Path.WallsAreObstacle ? (sbyte)0 : (sbyte)1;
        }

        // In the fog a building still blocks, while anything else counts as free and so doesn't
        // betray itself.
        if (bitAt(battle.Alliances[un.Alliance].Fog, x, y) == 0)
        {
            return dyn.DynCategory == DynamicCategory.DYNAMIC_CATEGORY_BUILDING ? (sbyte)1 : (sbyte)0;
        }

        // What is neither mobile nor backed by a unit, such as a placeholder put down by a side,
        // can't give way and blocks.
        Unit other = isMobile(dyn) ? unitOf(dyn) : null;
        if (other == null)
        {
            return 1;
        }

        return other != un && blocksFlight(battle, un, other, x, y) ? (sbyte)1 : (sbyte)0;
    }

    private static bool blocksFlight(Battle battle, Unit un, Unit other, int x, int y)
    {
        // Giving way is left to units of the same alliance that still have distance to cover, and
        // isn't counted on when the unit has ObjClose set.
        if (un.ObjClose || other.Alliance != un.Alliance || other.Undergo >= other.Distance)
        {
            return true;
        }

        int towards = CheckAndCalc.calcOrient(battle.MiscData, x - un.X, y - un.Y);
        // The other flies straight towards this unit, for example at 270 when the cell lies at 90.
        // It blocks only when near; in other directions it blocks once this unit has waited long
        // enough.
        if (other.Orient == (towards + 180) % 360)
        {
            return CheckAndCalc.calcDistanceSight(battle.MiscData, un.X, un.Y, other.X, other.Y) <= 2;
        }

        return un.WaitForMoving >= 2 * un.SpeedCurr;
    }

    private static bool isOnMap(BattleMap map, int x, int y) => x >= 0 && y >= 0 && x < map.MapW && y < map.MapH;

    /// <summary>The unit moves from cell to cell in the air, where only other air units are in its way.</summary>
    internal static bool fliesLow(Unit un) =>
        un.Occupation == Unit.OCCUPATION_AIR_HELICOPTER || un.UnType.Spec == UnitType.SPEC_AIR;

    /// <summary>
    /// Neighbouring cells are checked even in the dark; further ones count as free until the
    /// alliance has uncovered them.
    /// </summary>
    private static bool isFarAndDark(Battle battle, Unit un, int x, int y) =>
        bitAt(battle.Alliances[un.Alliance].Dark, x, y) == 0 && (IntMath.Abs(x - un.X) > 1 || IntMath.Abs(y - un.Y) > 1);

    /// <summary>Air units neither turn nor wait on their way.</summary>
    private static void initStepParams(Battle battle, sbyte pass, int x, int y)
    {
        PathUnitInfo pui = battle.Path.Pui;
        // The table has entries for neighbours only, so the cell must be at most one away from the
        // walker in x and y.
        int octant = battle.MiscData[Battle.offset_to_dir][(x - pui.X) * 3 + y - pui.Y + 4];
        pui.StepDuration = battle.Path.traveller.stepTicks(octant, pass);
        pui.StepOrient = octant * 45;
        pui.StepObstacled = Path.OBSTACLED_NONE;
        pui.StepWall = null;
        pui.StepDelay = 0;
        pui.StepTickIdeal = pui.Tick;
        pui.StepTick = pui.Tick;
    }

    /// <summary>
    /// Claims the next point of the path and sets the step up: 0 ready, 1 the point is held, 2 the terrain
    /// refuses the unit, 3 the area of its skirt is blocked. A refusal changes nothing.
    /// </summary>
    public static sbyte checkNextCellAndDummy(Battle battle, Unit un)
    {
        // PathPos has to point at a step that is left in the path, as it isn't compared with
        // PathLen here.
        int x = un.Path[0][un.PathPos];
        int y = un.Path[1][un.PathPos];
        bool cross = un.Cross[un.PathPos];
        BattleCellBasic target = pointAt(battle, x, y, cross);
        if (!canPass(un.UnType.States[0], target.Pass))
        {
            return 2;
        }

        // The claim is the last thing that can refuse; the unit's own fields change only after it
        // has succeeded.
        sbyte refused = isSkirted(un) ? claimWithSkirt(battle, un, target, x, y) : claimWithDummy(un, target, x, y, cross);
        if (refused != 0)
        {
            return refused;
        }

        un.NextX = (short)x;
        un.NextY = (short)y;
        un.WalkCrossFlag = (sbyte)(cross ? un.WalkCrossFlag | Unit.WALK_CROSS_TO : un.WalkCrossFlag & ~Unit.WALK_CROSS_TO);
        // Entering or leaving a forest can change the speed, from which the next call takes the
        // ticks of the step.
        walkInForest(battle, un, target.Pass);
        setNextStepParams(battle, un, cross);
        if (un.Slip != null)
        {
            int half = cross ? 50 : 0;
            un.Slip.XTo = x * 100 + half;
            un.Slip.YTo = y * 100 + half;
        }

        // From here on cleanPath treats the unit as stepping and cancels the step before it
        // releases the claims.
        un.Flag |= Unit.FLAG_NEXT_CELL;
        return 0;
    }

    private static sbyte claimWithSkirt(Battle battle, Unit un, BattleCellBasic target, int x, int y)
    {
        // The target must lie under the unit's own skirt and under no other.
        if (target.Dynamic != un.Skirt || target.Skirts.Count != 1)
        {
            return 1;
        }

        foreach (BattleCellBasic point in new SkirtArea(battle, x, y))
        {
            // Foreign skirts may overlap with the new area; any other occupant than the unit
            // itself refuses it. The whole area is checked before addSkirt, so nothing has to be
            // taken back.
            if (point.Dynamic != null && point.Dynamic != un && point.Dynamic.DynCategory != DynamicCategory.DYNAMIC_CATEGORY_SKIRT)
            {
                return 3;
            }
        }

        UnitAct.addSkirt(battle, un);
        return 0;
    }

    private static sbyte claimWithDummy(Unit un, BattleCellBasic target, int x, int y, bool cross)
    {
        // The unit already stands on this point, so it needs no placeholder.
        if (x == un.X && y == un.Y && cross == standsOnCross(un))
        {
            return 0;
        }

        if (target.Dynamic != null && target.Dynamic != un.Dummy)
        {
            return 1;
        }

        target.Dynamic = un.Dummy;
        return 0;
    }

    private static void walkInForest(Battle battle, Unit un, sbyte pass)
    {
        if (!canPass(un.UnType.States[0], BattleCell.PASS_FOREST) || un.Side.ForestSpeedDecr <= 0)
        {
            return;
        }

        bool inForest = pass == BattleCell.PASS_FOREST;
        // The speed is adjusted only at the edge of a forest, not at each step within it.
        if (un.WalkInForest != inForest)
        {
            un.WalkInForest = inForest;
            UnitAct.adjustUnSpeed(battle, un, false);
        }
    }

    /// <summary>Way and ticks of the step to the next cell, or to its corner.</summary>
    internal static void setNextStepParams(Battle battle, Unit un, bool cross)
    {
        if (un.FastResponseStage != FastResponse.NONE)
        {
            setNextStepParamsFastResponse(battle, un, cross);
            return;
        }

        int dx = un.NextX - un.X;
        int dy = un.NextY - un.Y;
        bool crossFrom = standsOnCross(un);
        int octant = getCellSwitchOrient(battle.MiscData, dx, dy, crossFrom, cross);
        int ticks = stepTicks(battle.MiscData, octant, un.SpeedCurr);
        un.StepCountUnusual = false;
        if (crossFrom == cross)
        {
            un.WalkDx = dx * 100;
            un.WalkDy = dy * 100;
            un.StepCount = (short)ticks;
            return;
        }

        // A step between a cell and a cross-cell is always half a diagonal, so both parts are 50
        // and the octant gives their signs. The ticks are halved to match.
        un.WalkDx = octant is ORIENT_RIGHT_UP or ORIENT_RIGHT_DOWN ? 50 : -50;
        un.WalkDy = octant is ORIENT_RIGHT_UP or ORIENT_LEFT_UP ? 50 : -50;
        un.StepCount = (short)(ticks / 2);
    }

    /// <summary>Way and ticks of a step that starts where the unit stands inside its cell.</summary>
    public static void setNextStepParamsFastResponse(Battle battle, Unit un, bool cross)
    {
        int half = cross ? 50 : 0;
        int dx = un.NextX - un.X;
        int dy = un.NextY - un.Y;
        // The offset already covered is taken off: one cell to the right from an offset of 30
        // leaves 70, so the step ends exactly on the point.
        un.WalkDx = dx * 100 + half - un.FastResponseDx;
        un.WalkDy = dy * 100 + half - un.FastResponseDy;
        un.StepCount = (short)calcStepDuration(battle, dx, dy, un.FastResponseDx, un.FastResponseDy, cross, un.SpeedCurr);
        un.StepCountUnusual = true;
    }

    /// <summary>The ticks in which a walking unit comes to a stand.</summary>
    private static int stopTicks(Unit un, UnitStateType state, PathUnitInfo pui) =>
        pui.FastResponseStage != FastResponse.NONE && un.AccelStage == AccelerateStage.ACCELERATE ? un.AccelPos : state.Accelerate;

    /// <summary>
    /// Even octants run straight and use the first row, odd ones run diagonally and use the row
    /// after it.
    /// </summary>
    private static int stepTicks(sbyte[][] misc, int octant, int speed) => misc[Battle.step_count + (octant & 1)][speed];

    /// <summary>
    /// Each kind of terrain has one bit in the mask: kind 3 is tested with the value 8.
    /// </summary>
    private static bool canPass(UnitStateType state, sbyte pass) => ((state.Pass >> pass) & 1) != 0;

    internal static bool isSkirted(Unit un) => un.UnType.Type is UnitType.UNIT_TYPE_SKIRTED or UnitType.UNIT_TYPE_TRANSPORT_WATER;

    internal static bool standsOnCross(Unit un) => (un.WalkCrossFlag & Unit.WALK_CROSS_FROM) != 0;

    /// <summary>
    /// Gives cells and cross-cells a common type, so claims work alike on both. The point must be
    /// on the map.
    /// </summary>
    private static BattleCellBasic pointAt(Battle battle, int x, int y, bool cross)
    {
        BattleCell cell = battle.Map.Cells[y][x];
        return cross ? cell.Crosscell : cell;
    }
}
