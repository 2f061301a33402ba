/*
 * Turns the plan of a unit into movement: whether it walks on, brakes, turns or changes its
 * stance. thinkOfStep is the regular way in, at the end of a thought; a standing unit goes to
 * thinkOfStance, a moving one to walksOn. An order that comes in the middle of a step goes through
 * thinkFastResponse instead, and FastResponseStage then tells the next thoughts whether the unit
 * moved on or braked. Steps are read from un.Path, un.Cross and un.PathTick at un.PathPos, so
 * hasPath must hold before any heading is worked out.
 */
namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>Answers an order that has reached a unit in the middle of a step: it turns off at once or brakes where it is.</summary>
    public static void thinkFastResponse(Battle battle, Unit un)
    {
        if (!hasPath(un) && !isWithinReach(un))
        {
            PathAct.calcOptimizedPath(battle, un);
        }

        if (!un.Moving || !hasPath(un))
        {
            // With no step to redirect, a unit under way needs no fast response, while a standing
            // one waits for its first step.
            un.FastResponseStage = un.Moving ? FastResponse.NONE : FastResponse.BEFORE_MOVE;
            return;
        }

        un.Dx = (short)un.FastResponseDx;
        un.Dy = (short)un.FastResponseDy;
        // rotateImmediately comes after this, so the unit takes up the heading that is seen rather
        // than the one it was turning to.
        un.OrientDest = (short)un.OrientVisual;
        un.StepCur = 0;
        rotateImmediately(battle, un);
        un.VisualDo = 0;
        un.Slip?.clear();
        // The checks run from left to right: the step must be due at this very tick, then the turn
        // is made, and only then is the next cell tried. If the cell is refused, the unit brakes
        // with its new heading.
        if (un.PathTick[un.PathPos] == battle.GlobalTick && turnOnTheMove(battle, un, exactStepOrient(battle, un))
            && takeNextCell(battle, un))
        {
            un.FastResponseStage = FastResponse.MOVE;
            return;
        }

        un.putAccelStage(AccelerateStage.BREAK, un.stateType().Accelerate);
        un.FastResponseStage = FastResponse.BEFORE_MOVE;
    }

    /// <summary>A unit that has braked in the middle of a step belongs to the cell in which it came to stand.</summary>
    public static void shiftFastRespondedUnit(Battle battle, Unit un)
    {
        if (!battle.FeaturesForPathfinding || isHelicopterType(un)
            || un.FastResponseStage != FastResponse.BEFORE_MOVE || hasPath(un) || (un.Flag & Unit.FLAG_JUMP) != 0)
        {
            return;
        }

        bool cross = PathAct.standsOnCross(un);
        // Offsets are hundredths of a cell. A unit on a cell centre may be off by -50 to 50, one
        // on a cross by 0 to 100.
        int half = cross ? 0 : 50;
        if (un.Dx >= -half && un.Dx <= 100 - half && un.Dy >= -half && un.Dy <= 100 - half)
        {
            return;
        }

        // Example off a cross: X = 4 and Dx = 60 give (400 + 50 + 60) / 100 = 5. The offset then
        // drops by 100 to -40, so the unit stays at the same point, now counted from cell 5.
        int x = (un.X * 100 + half + un.Dx) / 100;
        int y = (un.Y * 100 + half + un.Dy) / 100;
        if (!CheckAndCalc.isUnitFreeCell(battle, un.UnType, x, y, cross))
        {
            return;
        }

        // The unit leaves the map while un.X and un.Y still name the old cell; the offsets below
        // need the old cell too.
        cleanUnitFromMap(battle, un);
        int dx = (un.X - x) * 100;
        int dy = (un.Y - y) * 100;
        un.Dx += (short)dx;
        un.Dy += (short)dy;
        un.FastResponseDx += dx;
        un.FastResponseDy += dy;
        teleportUnitInner(battle, un, x, y, cross);
    }

    /// <summary>The heading of the next step from the centre of the unit's cell.</summary>
    internal static short stepOrient(Battle battle, Unit un)
    {
        int dx = un.Path[0][un.PathPos] - un.X;
        int dy = un.Path[1][un.PathPos] - un.Y;
        // The orientation comes in eighths of a turn, so 2 becomes 90 degrees.
        return (short)(45 * PathAct.getCellSwitchOrient(battle.MiscData, dx, dy, PathAct.standsOnCross(un), un.Cross[un.PathPos]));
    }

    /// <summary>The heading of the next step from where the unit stands inside its cell.</summary>
    internal static short exactStepOrient(Battle battle, Unit un)
    {
        int dx = un.Path[0][un.PathPos] - un.X;
        int dy = un.Path[1][un.PathPos] - un.Y;
        return (short)PathAct.calcStepOrient(
            battle.MiscData, dx, dy, un.FastResponseDx, un.FastResponseDy, un.Cross[un.PathPos]);
    }

    /// <summary>
    /// Only called with steps to go, so PathTick has an entry at PathPos. The cast keeps the low
    /// eight bits of the tick: a step at tick 300 gives 301, stored as 45.
    /// </summary>
    private static void awaitFirstStep(Battle battle, Unit un, bool inMotion)
    {
        proceedWithMode(battle, un, inMotion);
        un.OrientDest = exactStepOrient(battle, un);
        un.Think = (sbyte)(un.PathTick[un.PathPos] + 1);
    }

    /// <summary>Lets the unit walk on, brake or turn where it stands.</summary>
    private static void thinkOfStep(Battle battle, Unit un, bool inMotion)
    {
        // A helicopter gets its next cell here, before walksOn asks for the flag; without it the
        // unit would brake.
        if (isHelicopterType(un) && hasStepsToGo(un) && !holdsNextCell(un))
        {
            startMoving(battle, un);
        }

        if (!inMotion)
        {
            thinkOfStance(battle, un);
        }
        else if (!walksOn(battle, un))
        {
            un.putAccelStage(AccelerateStage.BREAK, battle.FeaturesForPathfinding ? un.stateType().Accelerate : (sbyte)0);
        }

        // The way has ended or the objective is within reach, so the cell held for the next step
        // is given back.
        if (!hasStepsToGo(un) && holdsNextCell(un))
        {
            cancelDummy(battle, un, battle.Map.Cells);
        }
    }

    /// <summary>
    /// Set while the unit has a claim on the cell of its next step.
    /// </summary>
    private static bool holdsNextCell(Unit un) => (un.Flag & Unit.FLAG_NEXT_CELL) != 0;

    /// <summary>
    /// The cell check stands last, so no cell is tried for a step that isn't due or needs too sharp
    /// a turn.
    /// </summary>
    private static bool walksOn(Battle battle, Unit un)
    {
        if (!hasStepsToGo(un))
        {
            return false;
        }

        if (isHelicopterType(un))
        {
            return holdsNextCell(un) && turnOnTheMove(battle, un, stepOrient(battle, un));
        }

        return un.PathTick[un.PathPos] == battle.GlobalTick && turnOnTheMove(battle, un, stepOrient(battle, un))
            && PathAct.checkNextCellAndDummy(battle, un) == 0;
    }

    /// <summary>A unit under way takes turns of up to 90 degrees without stopping. False when it has to stop.</summary>
    private static bool turnOnTheMove(Battle battle, Unit un, short orient)
    {
        if (orient == un.Orient)
        {
            return true;
        }

        // With Orient at 90 the range is 0 to 180, so a step towards 225 makes the unit stop
        // first.
        if (!CheckAndCalc.isAngleBetween(orient, un.Orient - 90, un.Orient + 90))
        {
            return false;
        }

        un.putAccelStage(AccelerateStage.TURN, 0);
        // The old heading is kept for the view before the rotation replaces it.
        un.VisualOrientFrom = un.Orient;
        un.OrientDest = orient;
        rotateImmediately(battle, un);
        return true;
    }

    /// <summary>
    /// Helicopters claim their cell through startMoving; for others a result of 0 means that the
    /// way is free.
    /// </summary>
    private static bool takeNextCell(Battle battle, Unit un) => isHelicopterType(un)
        ? startMoving(battle, un)
        : PathAct.checkNextCellAndDummy(battle, un) == 0;

    /// <summary>
    /// Runs only while the unit stands. Stance comes first, because a change that has just begun
    /// rules out both walking and turning.
    /// </summary>
    private static void thinkOfStance(Battle battle, Unit un)
    {
        if (!isChangingMode(un) && un.UnType.Spec is UnitType.SPEC_GRENADEER or UnitType.SPEC_SUBMARINE)
        {
            changeStance(battle, un);
        }

        if (isChangingMode(un))
        {
            return;
        }

        if (hasStepsToGo(un))
        {
            un.OrientDest = stepOrient(battle, un);
            // Infantry may set off whatever way it faces; others must have finished turning to the
            // step.
            if (un.WaitForMoving == 0
                && (un.UnType.Category == UnitType.UNIT_CATEGORY_INFANTRY || un.OrientDest == un.Orient))
            {
                un.WaitForMoving = 1;
            }
        }
        else if (!hasPath(un) && un.Obj != null && isWithinReach(un) && un.stateType().WeaponImmobile >= 0)
        {
            thinkOfOrientDest(battle, un);
        }
    }

    /// <summary>
    /// think has already advanced mode changes by now, so one that begins here gets its first
    /// processing at once.
    /// </summary>
    private static void changeStance(Battle battle, Unit un)
    {
        if (un.UnType.Spec == UnitType.SPEC_GRENADEER)
        {
            verifyGrenadeerSiege(battle, un);
        }
        else
        {
            verifySubmarineSiege(battle, un);
        }

        if (isChangingMode(un))
        {
            seizeFire(battle, un);
            processSiegeMode(battle, un);
        }
    }
}
