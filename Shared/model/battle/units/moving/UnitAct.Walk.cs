/*
 * Moves ground units, ships and helicopters along their path, one tick per call of walk. A step
 * starts once the unit faces the next point and holds the claim on its cell, marked by
 * FLAG_NEXT_CELL. On the first tick of the step the unit is entered in the new cell, and its Dx
 * and Dy then shrink to the resting position. Entering a cell also updates the old cell, the hash
 * buckets of the alliance and whoever waits for the unit to make way. The remaining methods work
 * out speed, altitude, expected movement and the Moving flag.
 */
using com.stonecrow.vyr.entities.battle.flight;

namespace com.stonecrow.vyr.entities.battle;

public static partial class UnitAct
{
    /// <summary>One tick on the ground or on water. False when the unit waits for its next cell, which the view needn't know.</summary>
    public static bool walk(Battle battle, Unit un)
    {
        // The alternatives form a single pattern, so the state test applies to the three kinds
        // alike.
        if (un.State == Unit.STATE_SPECIAL && un.UnType.Spec is UnitType.SPEC_SNIPER or UnitType.SPEC_GRENADEER or UnitType.SPEC_AIR)
        {
            return false;
        }

        bool steps = un.StepCur != 0 || canBeginStep(battle, un);
        Unit closest = null;
        if (steps)
        {
            if (un.StepCur == 0)
            {
                // The unit faces the right way but has no claim on the cell yet. Nothing has been
                // changed so far, so the next tick can simply try again.
                if ((un.Flag & Unit.FLAG_NEXT_CELL) == 0)
                {
                    return false;
                }

                // Counted at the start of the step, so during it PathPos already points at the
                // point after the one being entered.
                un.PathPos++;
            }

            // Looked up before step changes the unit's cell and offset, and used by advanceSlip
            // only after accelerate.
            closest = un.Slip == null ? null : checkSlip(battle, un);
            step(battle, un);
        }

        // Runs without a step too, so a unit that can't set off yet still gets its turning and
        // braking.
        bool turned = accelerate(battle, un);
        if (steps && un.Slip != null)
        {
            turned |= advanceSlip(battle, un, closest);
        }

        reportWalk(battle, un, turned);
        return true;
    }

    /// <summary>Recomputes whether a ground unit, a ship or a helicopter is moving.</summary>
    public static void setUnMovingGround(Battle battle, Unit un)
    {
        // Moving is left as it was for planes.
        if (isPlane(un))
        {
            return;
        }

        bool jumping = (un.Flag & Unit.FLAG_JUMP) != 0;
        // With FeaturesForPathfinding the acceleration stage decides, so a unit still braking
        // counts as moving even between two steps. Otherwise a running step or a remaining visual
        // offset decides.
        bool underWay = battle.FeaturesForPathfinding
            ? un.AccelStage != AccelerateStage.STAND || (jumping && un.StepCur != 0)
            : un.StepCur != 0 || un.VisualDx != 0 || un.VisualDy != 0;
        un.Moving = underWay || (jumping && un.FlagShoot == 0) || isReadyToGo(un);
    }

    /// <summary>The way that the unit makes in a number of ticks.</summary>
    public static Offset calcMove(Battle battle, Unit un, int len)
    {
        if (isPlane(un))
        {
            FlightMap map = un.FlightMap;
            return map.SegCurr < map.Segments.Count
                ? map.Segments[map.SegCurr].calcMove(battle, un, map.StepCurr, len)
                : default;
        }

        // A StepCount of 0 gives no movement instead of a division by zero. With WalkDx 100,
        // StepCount 20 and len 5 the result is 25.
        return un.StepCount <= 0 ? default : new Offset(un.WalkDx * len / un.StepCount, un.WalkDy * len / un.StepCount);
    }

    /// <summary>The speed that fits the unit's group, task and terrain; larger is slower.</summary>
    public static sbyte calcUnitSpeed(Battle battle, Unit un, bool inForest)
    {
        UnitStateType state = un.stateType();
        int speed = state.Speed;
        // The route's speed replaces the unit's own; the adjustments below then build on it.
        if (state.Moving && un.Attack != null && un.Attack.Route.Speed >= 1)
        {
            speed = un.Attack.Route.Speed;
        }

        if (un.Task == Unit.TASK_MINE_DETECTING)
        {
            speed += un.UnType.DemineSpeedReduce;
        }

        // As larger is slower, the unit takes on the shared speed only when that slows it down.
        if (un.SameSpeed != null && un.SameSpeed.Speed > speed)
        {
            speed = un.SameSpeed.Speed;
        }

        int forestDecr = un.Side.ForestSpeedDecr;
        // Forest sets a lower bound and isn't added on top. With a state speed of 10 and a
        // ForestSpeedDecr of 4, 12 becomes 14 but 16 stays 16. The result must fit an sbyte, so at
        // most 127.
        return (sbyte)(inForest && forestDecr >= 1 && speed < state.Speed + forestDecr ? state.Speed + forestDecr : speed);
    }

    /// <summary>How high a shot has to aim.</summary>
    public static short calcUnitAltitude(Battle battle, Unit un)
    {
        short altitude = un.stateType().Altitude;
        // From 100 up the height of the ground is left out, except for helicopters, which have it
        // added at any altitude.
        if (altitude >= 100 && un.UnType.Type != UnitType.UNIT_TYPE_HELICOPTER)
        {
            return altitude;
        }

        BattleMap map = battle.Map;
        return CheckAndCalc.isInside(map, un.X, un.Y) ? (short)(altitude + map.Cells[un.Y][un.X].Height) : altitude;
    }

    /// <summary>
    /// One comparison of the masked flags asks for FLAG_NEXT_CELL set and the other two clear.
    /// </summary>
    private static bool isReadyToGo(Unit un) =>
        (un.Flag & (Unit.FLAG_MODE_CHANGE | Unit.FLAG_JUMP | Unit.FLAG_NEXT_CELL)) == Unit.FLAG_NEXT_CELL
        && un.Orient == un.OrientDest && un.PathPos < un.PathLen && un.Undergo < un.Distance;

    /// <summary>Whether there is a next point and the unit faces it.</summary>
    private static bool canBeginStep(Battle battle, Unit un)
    {
        // At the end of the path a step may still begin if a cell is already claimed, but not
        // while braking.
        if ((un.PathPos >= un.PathLen && (un.Flag & Unit.FLAG_NEXT_CELL) == 0) || un.AccelStage == AccelerateStage.BREAK)
        {
            return false;
        }

        int dx = un.Path[0][un.PathPos] - un.X;
        int dy = un.Path[1][un.PathPos] - un.Y;
        bool crossFrom = (un.WalkCrossFlag & Unit.WALK_CROSS_FROM) != 0;
        bool crossTo = (un.WalkCrossFlag & Unit.WALK_CROSS_TO) != 0;
        // Normally the direction is compared in units of 45, so 90 becomes 2. A fast response can
        // go at other angles and needs the exact orientation.
        return un.FastResponseStage == FastResponse.NONE
            ? un.Orient / 45 == PathAct.getCellSwitchOrient(battle.MiscData, dx, dy, crossFrom, crossTo)
            : un.Orient == PathAct.calcStepOrient(battle.MiscData, dx, dy, un.FastResponseDx, un.FastResponseDy, crossTo);
    }

    /// <summary>The unit is in the next cell from the first tick of a step on; its offset shrinks until it arrives.</summary>
    private static void step(Battle battle, Unit un)
    {
        if (un.FastResponseStage == FastResponse.BEFORE_MOVE)
        {
            un.FastResponseStage = FastResponse.MOVE;
        }

        // StepCur wraps to 0 on arrival: with StepCount 4 it runs 1, 2, 3, 0.
        un.StepCur = (short)IntMath.Mod(un.StepCur + 1, un.StepCount);
        if (un.StepCur == 0 && un.FastResponseStage == FastResponse.MOVE)
        {
            un.FastResponseStage = FastResponse.NONE;
        }

        int dx = IntMath.Div(un.WalkDx * un.StepCur, un.StepCount);
        int dy = IntMath.Div(un.WalkDy * un.StepCur, un.StepCount);
        // The offset is relative to the cell already entered, hence negative along the way. For
        // WalkDx 100 and StepCount 4, dx is -75, -50, -25 and then 0.
        if (un.StepCur > 0)
        {
            dx -= un.WalkDx;
            dy -= un.WalkDy;
        }

        // A step of a single tick never has StepCur above 0, so it needs its own condition to
        // enter the cell.
        if ((un.StepCount == 1 || un.StepCur > 0) && (un.Flag & Unit.FLAG_NEXT_CELL) != 0)
        {
            enterNextCell(battle, un);
        }

        // Read after enterNextCell, which updates WALK_CROSS_FROM for the new position. A unit on
        // a cross rests half a cell, 50, off.
        int half = battle.FeaturesForPathfinding && (un.WalkCrossFlag & Unit.WALK_CROSS_FROM) != 0 ? 50 : 0;
        un.Dx = (short)(dx + half);
        un.Dy = (short)(dy + half);
    }

    private static void enterNextCell(Battle battle, Unit un)
    {
        // A step back into the own cell only uses the claim up.
        un.Flag &= ~Unit.FLAG_NEXT_CELL;
        BattleCellBasic left = getUnitCell(battle, un);
        if (left == getUnitCellNext(battle, un))
        {
            return;
        }

        // leaveCell and giveWay work with the old X and Y, so both must come before
        // moveToNextCell.
        leaveCell(battle, un, left);
        giveWay(battle, un, left);
        moveToNextCell(battle, un);
        if (isHelicopter(un))
        {
            battle.Map.Cells[un.Y][un.X].Air = un;
        }
        else
        {
            BattleCellBasic cell = getUnitCell(battle, un);
            cell.Dynamic = un;
            enterTerrain(battle, un, cell.Pass);
        }

        FlagAct.attackBonusUnit(battle, un, true);
        if (un.ObjClose)
        {
            checkPathOptimalWhileObjClose(battle, un);
        }

        un.WaitForMoving = 0;
    }

    private static void leaveCell(Battle battle, Unit un, BattleCellBasic cell)
    {
        if (isHelicopter(un))
        {
            clearAir(battle.Map.Cells[un.Y][un.X], un);
            return;
        }

        int until = battle.FeaturesForPathfinding ? battle.GlobalTick : battle.GlobalTick + 1;
        if (un.Skirt != null)
        {
            removeSkirt(battle, un, false);
            foreach (BattleCellBasic point in new SkirtArea(battle, un.X, un.Y))
            {
                PathAct.cleanCell(battle, un.Skirt, point, -1, until);
            }
        }
        else if (cell.Dynamic == un)
        {
            cell.Dynamic = null;
        }

        PathAct.cleanCell(battle, un, cell, -1, until);
    }

    /// <summary>The cell left goes to whom the unit makes way for: the exit to a building that trains, or the unit behind.</summary>
    private static void giveWay(Battle battle, Unit un, BattleCellBasic left)
    {
        Dynamic dispersal = un.Dispersal;
        // Cleared before it is looked at, so a request lasts for one change of cell whether or not
        // it could be met.
        un.Dispersal = null;
        if (dispersal is Building { CurrTrain: not null } bu)
        {
            BattleCell exit = battle.Map.Cells[bu.Exit2.Y][bu.Exit2.X];
            if (exit == left)
            {
                keepExit(battle, un, exit, bu.Side.EmptyDummy);
            }
        }
        else if (dispersal is Unit other && other.Resting && Math.Abs(other.X - un.X) <= 1 && Math.Abs(other.Y - un.Y) <= 1)
        {
            setUnObjXY(battle, other, un.X, un.Y);
        }
    }

    private static void keepExit(Battle battle, Unit un, BattleCell exit, Dummy holder)
    {
        if (isHelicopter(un))
        {
            exit.Air = holder;
            return;
        }

        // The placeholder takes the exit right after leaveCell has released it, so the cell isn't
        // left free for others.
        exit.Dynamic = holder;
        PathAct.occupyCell(battle, holder, exit, battle.GlobalTick, -1);
    }

    private static void moveToNextCell(Battle battle, Unit un)
    {
        bool otherBucket = isOtherBucket(un, un.NextX, un.NextY);
        if (otherBucket)
        {
            // The bucket follows from X and Y, so the unit is taken out before they change and
            // added after.
            eraseFromHash(battle, un);
        }

        un.X = un.NextX;
        un.Y = un.NextY;
        setStandsOnCross(un, battle.FeaturesForPathfinding && (un.WalkCrossFlag & Unit.WALK_CROSS_TO) != 0);
        if (otherBucket)
        {
            addToHash(battle, un);
        }
    }

    /// <summary>
    /// Integer division gives the bucket. If HASH_WH were 8, going from x 7 to 8 would change it
    /// from 0 to 1, while 8 to 9 would not.
    /// </summary>
    private static bool isOtherBucket(Unit un, int x, int y) =>
        un.X / BattleAlliance.HASH_WH != x / BattleAlliance.HASH_WH || un.Y / BattleAlliance.HASH_WH != y / BattleAlliance.HASH_WH;

    /// <summary>
    /// The end of this step is the start of the next, so WALK_CROSS_TO is carried over into
    /// WALK_CROSS_FROM.
    /// </summary>
    private static void setStandsOnCross(Unit un, bool cross) =>
        un.WalkCrossFlag = (sbyte)(cross ? un.WalkCrossFlag | Unit.WALK_CROSS_FROM : un.WalkCrossFlag & ~Unit.WALK_CROSS_FROM);

    private static void reportWalk(Battle battle, Unit un, bool turned)
    {
        CommandAdd view = battle.CommandAdd;
        if (turned)
        {
            short orient = (short)un.OrientVisual;
            view.addCommandUnitRotate(un, orient);
            for (int i = 0; un.Weapons != null && i < un.Weapons.Count; i++)
            {
                // Only weapons aligned with the unit turn along; one aimed elsewhere keeps its
                // direction.
                if (un.Weapons[i].Orient == un.Orient)
                {
                    view.addCommandUnitWeaponRotate(un, un.Weapons[i], orient);
                }
            }
        }

        view.addCommandUnitMove(un, un.XVisual, un.YVisual, 1);
        reportAction(battle, un, false);
        un.LastActionTick = battle.GlobalTick;
    }

    /// <summary>The first movement after an order is the answer to it.</summary>
    private static void reportAction(Battle battle, Unit un, bool silent)
    {
        if (un.Side != battle.OwnSide || un.ActionUntilTick < battle.GlobalTick)
        {
            return;
        }

        // Closes the window: with ActionUntilTick 120 the movement at tick 100 is reported, and at
        // 101 the -1 is already past. A silent call uses the answer up as well.
        un.ActionUntilTick = -1;
        if (!silent)
        {
            battle.CommandAdd.addCommandUnitAction(un, UnitActionType.MOVE);
        }
    }
}
