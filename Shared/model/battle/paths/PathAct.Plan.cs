/*
 * Plans where a unit walks and stores the result in the unit. calcOptimizedPath is the entry: it
 * lets findPath search, trims and checks the result, copies it to the unit and then calls
 * occupyPath. For ground units calcCandidates runs calcOptimizedPathSingle with several wait
 * periods and compares where and when the plans end; a helicopter gets a single plan. A single
 * plan tests the straight line to the objective and, where that is blocked, uses goAround,
 * passObstacle and calcPath to append a segment and start again from its end. The methods share
 * battle.Path: PathCurr is the plan being written, Pui the walker that carries position and time,
 * and PathObstacled the reason why laying stopped. Each plan resets these, so results must be
 * picked up before the next one starts.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// The plan of a way. It is laid segment by segment from straight lines and detours, up to three times with
/// different patience for cells that are taken, and once more around walls when the best way leads through one.
/// </summary>
public static partial class PathAct
{
    /// <summary>Ticks that a way round a wall may take longer than breaking through.</summary>
    private const int WALL_PATIENCE = 100;

    /// <summary>Plans the way of a unit to its objective, stores and reserves it. Without a way the path is empty.</summary>
    public static void calcOptimizedPath(Battle battle, Unit un)
    {
        cleanPath(battle, un, 0);
        PathCoordInfo found = null;
        // A unit that holds its position is not searched for at all; found stays null, so the path
        // is emptied further down.
        if (un.TaskVisual == UnitTaskType.HOLD_POSITION)
        {
            cleanseMoveCommand(battle, un);
        }
        else if (un.UnType.Spec == UnitType.SPEC_SNIPER || un.stateType().Moving)
        {
            // A sniper in the special state that fails the stand-up check gets an empty path at
            // once. This exit skips the code at the end that may move the objective to the unit's
            // own place, so the objective survives.
            if (un.UnType.Spec == UnitType.SPEC_SNIPER && un.State == Unit.STATE_SPECIAL && !UnitAct.verifySniperStandUp(battle, un, false))
            {
                un.PathPos = 0;
                un.PathLen = 0;
                occupyPath(battle, un);
                return;
            }

            found = findPath(battle, un);
        }
        else if (un.UnType.Spec is not (UnitType.SPEC_GRENADEER or UnitType.SPEC_SUBMARINE))
        {
            cleanseMoveCommand(battle, un);
        }

        // Under exactly this rules version a plan is dropped unless its last point lies strictly
        // nearer to the objective than the unit does now.
        if (found != null && battle.Version == RulesSince.WaysByArrival && !endsCloser(battle, un, found))
        {
            found = null;
        }

        if (found != null)
        {
            // This edits the plan in place, so it has to come before turnsInStride looks at the
            // first step and before copyPath copies the points.
            leaveOutDeadEnds(battle, un, found);
        }

        // Here the path is emptied although a way exists. The flag tells this case from a failed
        // search, so that the objective is not given up below.
        bool keepsObjective = found != null && turnsInStride(battle, un, found);
        if (found == null || keepsObjective)
        {
            un.PathLen = 0;
        }
        else
        {
            copyPath(un, found);
        }

        un.PathPos = 0;
        // occupyPath runs for an empty path too, and only after PathLen and PathPos have their new
        // values.
        occupyPath(battle, un);
        if (un.PathLen > 0)
        {
            if (un.WalkState == 1)
            {
                un.WalkState = 0;
            }
        }
        else if (!keepsObjective && battle.Version >= RulesSince.BadPaths && un.Obj == null
            && battle.Path.PathObstacled != Path.OBSTACLED_CANCEL)
        {
            // With no way, no target object and no cancelled search, the objective becomes the
            // unit's own position, so there is nothing left to walk to. Older rules do this in
            // findGroundPath instead.
            UnitAct.setUnObjXY(battle, un, un.X, un.Y);
        }
    }

    private static PathCoordInfo findPath(Battle battle, Unit un)
    {
        // Stage 2 is planned as if it were WAIT_CALC_PATH. The swap must precede initPathInfo,
        // which reads the stage for orientation and delay, and the old value is put back after the
        // search because turnsInStride reads it again.
        sbyte stage = un.FastResponseStage;
        if (stage == 2)
        {
            un.FastResponseStage = FastResponse.WAIT_CALC_PATH;
        }

        initPathInfo(battle, un);
        PathCoordInfo found = un.UnType.Type == UnitType.UNIT_TYPE_HELICOPTER ? findAirPath(battle, un) : findGroundPath(battle, un);
        un.FastResponseStage = stage;
        return found;
    }

    /// <summary>
    /// One plan into the first slot is enough here: neither the wall comparison nor the different
    /// wait periods apply. An empty plan is returned as null.
    /// </summary>
    private static PathCoordInfo findAirPath(Battle battle, Unit un)
    {
        Path path = battle.Path;
        path.PathCurr = path.Paths[0];
        calcOptimizedPathSingle(battle, un);
        return path.PathCurr.Len > 0 ? path.PathCurr : null;
    }

    private static PathCoordInfo findGroundPath(Battle battle, Unit un)
    {
        // Works in up to two rounds: first with walls passable, then with walls as obstacles. The
        // second round runs only if the best plan of the first meets a wall, or if the first was
        // left out. The winning plan is also put in PathCurr, which stopAtWall and goOnFrom rely
        // on.
        Path path = battle.Path;
        path.PathBest = -1;
        path.PathWalledBest = -1;

        // Who doesn't shoot has no way through walls to compare with, and must not take another unit's for it.
        path.DistBest = -1;
        path.TickBest = -1;
        // True for units told to hide or not to shoot, and under older rules for a unit with a
        // target object. These never get a plan that leads through a wall.
        bool wallsOnly = (battle.Version < RulesSince.WallsAndUnitsInTheWay && un.Obj != null) || un.TaskVisual is UnitTaskType.HIDE or UnitTaskType.DONT_SHOOT;
        if (!wallsOnly)
        {
            path.PathBest = calcCandidates(battle, un, false, out int dist, out int tick);
            path.DistBest = dist;
            path.TickBest = tick;
        }

        if (wallsOnly || (path.PathBest >= 0 && path.Paths[path.PathBest].Wall != null))
        {
            path.PathWalledBest = calcCandidates(battle, un, true, out int dist, out int tick);
            path.DistWalledBest = dist;
            path.TickWalledBest = tick;
        }

        PathCoordInfo found = null;
        if (isThroughWallsBest(path))
        {
            path.PathCurr = path.Paths[path.PathBest];
            // When stopAtWall returns false, found becomes null and the unit gets no path, though
            // the wall may have been set as its enemy.
            found = path.PathCurr.Wall == null || stopAtWall(battle, un) ? path.PathCurr : null;
        }
        else if (path.PathWalledBest >= 0)
        {
            path.PathCurr = path.PathsWalled[path.PathWalledBest];
            found = path.PathCurr;
        }
        else if (battle.Version < RulesSince.BadPaths && un.Obj == null && path.PathObstacled != Path.OBSTACLED_CANCEL)
        {
            UnitAct.setUnObjXY(battle, un, un.X, un.Y);
        }

        // PathObstacled still holds the outcome of the plan laid last. After a cancelled one, a
        // unit whose walk state and walk tick are both zero gets a tick PATH_WAIT_TICK ahead; a
        // tick already set is not pushed back.
        if (found == null && path.PathObstacled == Path.OBSTACLED_CANCEL && un.WalkState == 0 && un.WalkStateTick == 0)
        {
            un.WalkStateTick = battle.GlobalTick + PATH_WAIT_TICK;
        }

        return found;
    }

    private static bool isThroughWallsBest(Path path)
    {
        if (path.PathBest < 0)
        {
            return false;
        }

        // Ending nearer wins whatever the time. At equal distance the wall plan must be more than
        // WALL_PATIENCE ticks faster: arriving at 500 it loses to a way round that arrives at 600,
        // but beats one that arrives at 601.
        return path.PathWalledBest < 0 || path.DistBest < path.DistWalledBest
            || (path.DistBest == path.DistWalledBest && path.TickBest + WALL_PATIENCE < path.TickWalledBest);
    }

    /// <summary>Ends the path before the wall that bars it and attacks the wall once it is in sight.</summary>
    private static bool stopAtWall(Battle battle, Unit un)
    {
        PathCoordInfo curr = battle.Path.PathCurr;
        // WallLen is the index of the wall's own point, so as a length it keeps just the points
        // before the wall.
        curr.Len = curr.WallLen;
        if (curr.Len > un.SightCurr)
        {
            // Still too far away: the path is cut by half the sight and the wall is not attacked
            // yet. With 12 points before the wall and a sight of 6, 12 - 3 = 9 points remain.
            curr.Len -= un.SightCurr / 2;
            return true;
        }

        UnitAct.setEnemy(battle, un, curr.Wall, false, false);
        if (un.Obj != null)
        {
            un.TaskUntilTick = battle.GlobalTick + 20;
        }

        return un.Undergo < un.Distance;
    }

    /// <summary>Plans with each patience that can still make a difference and returns the best plan, or -1.</summary>
    private static sbyte calcCandidates(Battle battle, Unit un, bool wallsAreObstacle, out int distBest, out int tickBest)
    {
        Path path = battle.Path;
        PathCoordInfo[] plans = wallsAreObstacle ? path.PathsWalled : path.Paths;
        path.WallsAreObstacle = wallsAreObstacle;
        for (int j = 0; j < Path.WAIT_COUNT; j++)
        {
            // MaxDelay is the longest delay met by the plan laid before this one. If this wait
            // period already covers it, another run is left out. At speed 10 and period 3, a
            // MaxDelay of 30 skips the run and 31 does not. The first period is never skipped.
            path.PathsSkipped[j] = j > 0 && un.SpeedCurr * path.WaitPeriods[j] >= path.MaxDelay;
            if (path.PathsSkipped[j])
            {
                continue;
            }

            path.Pui.StepWaitPeriod = path.WaitPeriods[j];
            // Reset for each run, so that the next skip test sees the delays of this plan alone.
            path.MaxDelay = 0;
            path.PathCurr = plans[j];
            calcOptimizedPathSingle(battle, un);
        }

        sbyte best = -1;
        distBest = -1;
        tickBest = -1;
        for (sbyte k = 0; k < Path.WAIT_COUNT; k++)
        {
            // A skipped slot was not written in this round and may hold points from an earlier
            // search, so the flag must be checked before the length.
            if (path.PathsSkipped[k] || plans[k].Len == 0)
            {
                continue;
            }

            int last = plans[k].Len - 1;
            // Plans may stop short of the objective, so they are judged by the distance that
            // remains from their last point and by its tick.
            int dist = CheckAndCalc.calcDistance(battle, plans[k].Pathe[0][last] - un.ObjX, plans[k].Pathe[1][last] - un.ObjY);
            int tick = plans[k].Tick[last];
            if (isPathCurrBest(battle, distBest, tickBest, dist, tick, un.SpeedCurr))
            {
                best = k;
                distBest = dist;
                tickBest = tick;
            }
        }

        return best;
    }

    /// <summary>A cell of distance counts as three steps; early rules looked at the distance first.</summary>
    internal static bool isPathCurrBest(Battle battle, int distBest, int tickBest, int distCurr, int tickCurr, int speedCurr)
    {
        if (battle.Version >= RulesSince.WaysByArrival && distBest != -1 && tickBest != -1 && distCurr != -1 && tickCurr != -1)
        {
            // Time and distance are weighed in one sum. At speed 10, a plan that ends 1 nearer but
            // 25 ticks later gives 25 - 30 = -5 and wins; 30 ticks later gives 0, and the earlier
            // candidate stays.
            return tickCurr - tickBest + 3 * (distCurr - distBest) * speedCurr < 0;
        }

        // Also reached under the newer rules while there is no best plan yet; a distBest of -1
        // then accepts the first candidate.
        return distBest == -1 || distCurr < distBest
            || (distCurr == distBest && (tickBest == -1 || tickCurr < tickBest));
    }

    private static void initPathInfo(Battle battle, Unit un)
    {
        PathUnitInfo pui = battle.Path.Pui;
        UnitStateType state = un.stateType();
        bool fastResponse = un.FastResponseStage == FastResponse.WAIT_CALC_PATH;
        pui.OrientInit = fastResponse ? un.OrientVisual : un.Orient;
        // Tells the walker whether the unit is already in motion when the plan begins.
        pui.WalkInit = un.StepCur != 0 || un.AccelStage == AccelerateStage.GO
            || (battle.FeaturesForPathfinding && un.AccelStage is AccelerateStage.ACCELERATE or AccelerateStage.TURN);

        int delay = un.WalkDelay;
        if (un.StepCur != 0 && !fastResponse)
        {
            // The rest of the current step replaces WalkDelay and is not added to it: 4 of 10
            // ticks done leaves 6. A fast response doesn't wait for the step to end and keeps
            // WalkDelay.
            delay = un.StepCount - un.StepCur;
        }
        else if (un.AccelStage == AccelerateStage.BREAK)
        {
            delay = state.Accelerate - un.AccelPos;
        }

        if (un.State == Unit.STATE_SPECIAL && un.UnType.Type is not (UnitType.UNIT_TYPE_SABOTEUR or UnitType.UNIT_TYPE_SHIELD
            or UnitType.UNIT_TYPE_FOG or UnitType.UNIT_TYPE_BUFF))
        {
            // Leaving the special state comes on top of the other delay, except for the types
            // listed.
            delay += un.UnType.TickFromSpec;
        }

        pui.TickInit = battle.GlobalTick + delay;
        bool passesForest = canPass(state, BattleCell.PASS_FOREST);
        // Only units that can pass forest get two separate speeds; for the others both are the
        // current speed.
        pui.Speed = passesForest ? UnitAct.calcUnitSpeed(battle, un, false) : un.SpeedCurr;
        pui.SpeedForest = passesForest ? UnitAct.calcUnitSpeed(battle, un, true) : un.SpeedCurr;
        pui.CrossedAlready = false;
        battle.Path.traveller.prepare(battle, un);
    }

    /// <summary>Plans once into the current result path.</summary>
    private static void calcOptimizedPathSingle(Battle battle, Unit un)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        path.PathCurr.init();
        path.PathObstacled = Path.OBSTACLED_NONE;
        bool fastResponse = un.FastResponseStage == FastResponse.WAIT_CALC_PATH;
        // The offsets inside a step count only for a fast response; otherwise the plan starts
        // exactly on the unit's point.
        pui.preinitSegment(un.X, un.Y, fastResponse ? un.FastResponseDx : 0, fastResponse ? un.FastResponseDy : 0,
            startStage(battle, un), standsOnCross(un));

        // Every segment adds a point, so there can't be more of them than points.
        for (int i = 0; i < PATH_MAX_NEW && (pui.XSegment != un.ObjX || pui.YSegment != un.ObjY); i++)
        {
            // The line is only tested here, not saved, because a blocked one is replaced by a
            // segment that calcPath lays itself. A free line is copied below and finishes the
            // plan.
            if (prepareRoute(battle, un, un.ObjX, un.ObjY, false))
            {
                int best = path.CurrRoute[0];
                copyPathSegment(battle, best, path.RouteLength[best]);
                break;
            }

            goAround(battle, un, un.ObjX, un.ObjY);
            if (isGivenUp(path) || !passObstacle(battle, un))
            {
                break;
            }

            // calcPath has left the walker on the last point of the path, and this must hold
            // before the next segment is opened.
            pui.initNextSegment();
        }

        // Kept with the plan because the next run resets PathObstacled.
        path.PathCurr.Obstacled = path.PathObstacled;
    }

    /// <summary>Lays the segment past an obstacle, or the approach to it when no way leads past. Returns whether to go on.</summary>
    private static bool passObstacle(Battle battle, Unit un)
    {
        Path path = battle.Path;
        if (path.GoneAround[0] == 0 && path.GoneAround[1] == 0 && tryApproach(battle, un))
        {
            return false;
        }

        PathUnitInfo pui = path.Pui;
        // The side is 1 or 2. It indexes CurrRoute directly, where 0 is the straight line, but
        // needs 1 subtracted for GoneAround and GoAroundCrosses.
        int side = getGoAroundBest(path);
        int r = path.CurrRoute[side];
        PathGoAroundCrossSwitchInfo crossSwitch = path.GoAroundCrosses[side - 1];
        int far = battle.Version < RulesSince.BadPaths || path.GoneAround[side - 1] == 1 ? findGoAroundFarPoint(battle, side) : -1;
        // The segment ends on the cross-switch unless a far point comes before it. With the switch
        // at 4, a far point at 6 still ends on the switch, while one at 2 becomes the target.
        bool endsOnSwitch = crossSwitch.GaPos >= 0 && (far < 0 || far >= crossSwitch.GaPos);
        Offset target;
        if (endsOnSwitch)
        {
            // The way must reach the point just before the switch. For a switch at position 0 that
            // is the start of the detour, as no detour point precedes it.
            target = crossSwitch.GaPos == 0 ? new Offset(pui.XGoaround, pui.YGoaround) : path.pointOf(r, crossSwitch.GaPos - 1);
        }
        else
        {
            // Without a far point the target lies on the straight line, and the weight of the
            // detour serves as the index of that point.
            target = far >= 0 ? path.pointOf(r, far) : path.pointOf(path.CurrRoute[0], path.RouteWeight[r]);
        }

        calcPath(battle, un, target, true, endsOnSwitch ? crossSwitch.SwitchX : -1, crossSwitch.SwitchY);
        return path.PathObstacled == Path.OBSTACLED_NONE;
    }

    /// <summary>Goes as near to the objective as the detours come. Returns false when a cross-switch promises more.</summary>
    private static bool tryApproach(Battle battle, Unit un)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        bool hasSwitch = path.GoAroundCrosses[0].GaPos >= 0 || path.GoAroundCrosses[1].GaPos >= 0;
        if (hasSwitch && battle.Version < RulesSince.Estimates)
        {
            return false;
        }

        // The result packs side and point into one number: 7 means side (7 & 1) + 1 = 2 and point
        // 7 / 2 = 3. With -1 the start of the detour is the target; anything lower leaves the
        // choice to the cross-switch, if there is one.
        int closest = checkUnluckyGoaround(battle, un, hasSwitch);
        if (hasSwitch && closest < -1)
        {
            return false;
        }

        Offset target = closest < 0
            ? new Offset(pui.XGoaround, pui.YGoaround)
            : path.pointOf(path.CurrRoute[(closest & 1) + 1], closest / 2);
        // If the segment already starts at the target, nothing is appended, but the plan still
        // ends here.
        if (target.X != pui.XSegment || target.Y != pui.YSegment)
        {
            calcPath(battle, un, target, false, -1, -1);
        }

        validateUnluckyPathGettingCloserToObj(battle, un);
        return true;
    }

    /// <summary>
    /// Appends the way from the start of the segment to a point. With an end switch the way has to end with that half step.
    /// </summary>
    private static void calcPath(Battle battle, Unit un, Offset dest, bool stopOnSwitch, int endSwitchX, int endSwitchY)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        for (int i = 0; i < PATH_MAX_NEW && (pui.XSegment != dest.X || pui.YSegment != dest.Y); i++)
        {
            // Saves as it goes: the free part of the line is in the path when this returns, so a
            // free line or a recorded obstacle ends the loop.
            bool free = prepareRoute(battle, un, dest.X, dest.Y, true);
            if (free || path.PathObstacled != Path.OBSTACLED_NONE)
            {
                break;
            }

            goAround(battle, un, dest.X, dest.Y);
            int side = isGivenUp(path) ? 0 : takeDetour(battle, un);
            if (side == 0)
            {
                break;
            }

            // The walker must be brought to the end of the copied detour before the half step is
            // added, and once more after it.
            routeLastStep(battle, un);
            PathGoAroundCrossSwitchInfo crossSwitch = path.GoAroundCrosses[side - 1];
            if (crossSwitch.GaPos >= 0
                && addCrossSwitchToPathCurr(battle, un, crossSwitch.SwitchX, crossSwitch.SwitchY, crossSwitch.SwitchCross))
            {
                routeLastStep(battle, un);
                if (stopOnSwitch)
                {
                    return;
                }
            }

            pui.initNextSegment();
        }

        routeLastStep(battle, un);
        if (endSwitchX < 0)
        {
            return;
        }

        // The end switch only fits if the walker really stands on dest. Otherwise the path is
        // marked as stopped, unless another reason is already recorded, and passObstacle then ends
        // the plan.
        bool arrived = pui.X == dest.X && pui.Y == dest.Y && !isGivenUp(path);
        if (arrived && addCrossSwitchToPathCurr(battle, un, endSwitchX, endSwitchY, !pui.CrossSegment))
        {
            routeLastStep(battle, un);
        }
        else if (path.PathObstacled == Path.OBSTACLED_NONE)
        {
            path.PathObstacled = Path.OBSTACLED_STOP;
        }
    }

    /// <summary>Appends the better detour, or where neither leads past, its part that comes nearest. Returns its side, or 0 where the way ends.</summary>
    private static int takeDetour(Battle battle, Unit un)
    {
        Path path = battle.Path;
        if (path.GoneAround[0] == 0 && path.GoneAround[1] == 0
            && path.GoAroundCrosses[0].GaPos < 0 && path.GoAroundCrosses[1].GaPos < 0)
        {
            int closest = checkUnluckyGoaround(battle, un, false);
            if (closest >= 0)
            {
                // The last argument is a count, hence the + 1: for closest = 7, points 0 to 3 of
                // the second side are copied.
                copyPathSegment(battle, path.CurrRoute[(closest & 1) + 1], closest / 2 + 1);
            }

            path.PathObstacled = Path.OBSTACLED_STOP;
            return 0;
        }

        int side = getGoAroundBest(path);
        int r = path.CurrRoute[side];
        int switchPos = path.GoAroundCrosses[side - 1].GaPos;
        // Stops before the switch; calcPath adds the half step itself.
        copyPathSegment(battle, r, switchPos >= 0 ? switchPos : path.RouteLength[r]);
        return path.PathObstacled == Path.OBSTACLED_NONE ? side : 0;
    }

    /// <summary>Puts the walker at the end of the result path.</summary>
    private static void routeLastStep(Battle battle, Unit un)
    {
        PathUnitInfo pui = battle.Path.Pui;
        PathCoordInfo curr = battle.Path.PathCurr;
        int last = curr.Len - 1;
        // Rebuilds the walker by replaying the last step from the point before it. With one point
        // or none, that earlier place is the unit's own.
        bool fromUnit = last <= 0;
        bool fastResponse = fromUnit && un.FastResponseStage == FastResponse.WAIT_CALC_PATH;
        pui.X = fromUnit ? un.X : curr.Pathe[0][last - 1];
        pui.Y = fromUnit ? un.Y : curr.Pathe[1][last - 1];
        pui.Cross = fromUnit ? standsOnCross(un) : curr.Cross[last - 1];
        pui.Dx = fastResponse ? un.FastResponseDx : 0;
        pui.Dy = fastResponse ? un.FastResponseDy : 0;
        pui.FastResponseStage = fromUnit ? startStage(battle, un) : FastResponse.NONE;
        // An empty path has no step to replay, so the walker takes the start values from
        // initPathInfo.
        if (last < 0)
        {
            pui.Tick = pui.TickInit;
            pui.Orient = pui.OrientInit;
            pui.Walk = pui.WalkInit;
            return;
        }

        int x = curr.Pathe[0][last];
        int y = curr.Pathe[1][last];
        bool cross = curr.Cross[last];
        // Must follow the setting of the start point above and precede routeNextStep, which takes
        // duration and orientation from the step.
        setStepShape(battle, pointAt(battle, x, y, cross).Pass, x, y, cross);
        // The path stores the tick at which a step starts; routeNextStep adds the duration, so the
        // walker's tick becomes the arrival.
        pui.StepTick = curr.Tick[last];
        pui.StepTickIdeal = curr.Tick[last];
        routeNextStep(pui, x, y, cross, 0);
    }

    /// <summary>-1 marks a start from the middle of a point in battles that know other starts.</summary>
    private static sbyte startStage(Battle battle, Unit un) =>
        battle.FeaturesForPathfinding && un.FastResponseStage == FastResponse.NONE ? FastResponse.INIT_STEP : un.FastResponseStage;

    /// <summary>A unit that answers an order in the middle of a step goes on when the new way leads ahead as well.</summary>
    private static bool turnsInStride(Battle battle, Unit un, PathCoordInfo found)
    {
        if (un.FastResponseStage != FastResponse.WAIT_CALC_PATH || un.AccelStage != AccelerateStage.ACCELERATE)
        {
            return false;
        }

        int orient = calcStepOrient(battle.MiscData, found.Pathe[0][0] - un.X, found.Pathe[1][0] - un.Y,
            un.FastResponseDx, un.FastResponseDy, found.Cross[0]);
        // Ahead means within a quarter turn to either side of the unit's orientation.
        return CheckAndCalc.isAngleBetween(orient, un.Orient - 90, un.Orient + 90);
    }

    private static bool endsCloser(Battle battle, Unit un, PathCoordInfo found)
    {
        // An empty plan passes this test.
        int last = found.Len - 1;
        return last < 0 || CheckAndCalc.calcDistance(battle, found.Pathe[0][last] - un.ObjX, found.Pathe[1][last] - un.ObjY)
            < CheckAndCalc.calcDistance(battle, un.X - un.ObjX, un.Y - un.ObjY);
    }

    /// <summary>
    /// A way may lead into a dead end and back. The unit would plan anew at its bottom, turn round and come again for
    /// ever, so its next steps leave out whatever comes back to the same point.
    /// </summary>
    private static void leaveOutDeadEnds(Battle battle, Unit un, PathCoordInfo found)
    {
        // The limit is read anew on each pass because goOnFrom can shorten the plan. Only the
        // first PATH_MAX_CUT steps are looked at.
        for (int step = -1; step < Math.Min(found.Len, PATH_MAX_CUT); step++)
        {
            int back = findReturn(un, found, step);
            if (back > step)
            {
                goOnFrom(battle, un, found, step, back);
            }
        }
    }

    /// <summary>The last step to the point of the given one; step -1 is where the unit stands.</summary>
    private static int findReturn(Unit un, PathCoordInfo found, int step)
    {
        int x = step < 0 ? un.X : found.Pathe[0][step];
        int y = step < 0 ? un.Y : found.Pathe[1][step];
        bool cross = step < 0 ? standsOnCross(un) : found.Cross[step];
        int last = found.Len - 1;
        // Searching from the end finds the longest loop first. It stops at the given step itself
        // if the point never comes back. Equal coordinates with a different cross flag are
        // different points.
        while (last > step && (found.Pathe[0][last] != x || found.Pathe[1][last] != y || found.Cross[last] != cross))
        {
            last--;
        }

        return last;
    }

    /// <summary>Lets a step be followed by what follows a later one, as far as that is free so much earlier.</summary>
    private static void goOnFrom(Battle battle, Unit un, PathCoordInfo found, int step, int later)
    {
        PathUnitInfo pui = battle.Path.Pui;
        int end = found.Len;
        // Points A B C B D with step 1 and later 3 are cut to A B, then D is appended again. found
        // must be PathCurr itself, since routeLastStep and appendPoint work on that. Reading
        // starts beyond later, so appending never overwrites a point still to be read.
        found.Len = step + 1;
        routeLastStep(battle, un);
        for (int i = later + 1; i < end; i++)
        {
            (int x, int y, bool cross) = (found.Pathe[0][i], found.Pathe[1][i], found.Cross[i]);
            // The remaining steps now happen earlier, so each is checked again at its new time;
            // the first one not free ends the path there.
            if (checkObstacle(battle, un, x, y, cross, true) != 0 || pui.StepObstacled != Path.OBSTACLED_NONE)
            {
                break;
            }

            appendPoint(battle.Path, x, y, cross, pui.StepTick, pui.StepDelay);
            routeNextStep(pui, x, y, cross, 0);
        }

        // Happens only for step -1 when not even the first step is free. Nothing was appended, so
        // the old points are intact and restoring the length brings the whole plan back.
        if (found.Len == 0)
        {
            found.Len = end;
        }
    }

    private static void copyPath(Unit un, PathCoordInfo found)
    {
        // Points beyond ROUTE_MAX are dropped, so a long way reaches the unit only in part.
        int count = Math.Min(found.Len, ROUTE_MAX);
        Array.Copy(found.Pathe[0], un.Path[0], count);
        Array.Copy(found.Pathe[1], un.Path[1], count);
        Array.Copy(found.Cross, un.Cross, count);
        Array.Copy(found.Tick, un.PathTick, count);
        un.PathLen = (sbyte)count;
    }

    /// <summary>Logs the first step of a unit's path that doesn't lead to a neighbouring point.</summary>
    internal static void validatePath(Battle battle, Unit un)
    {
        int x = un.X;
        int y = un.Y;
        bool cross = standsOnCross(un);
        for (int i = 0; i < un.PathLen; i++)
        {
            int nextX = un.Path[0][i];
            int nextY = un.Path[1][i];
            bool nextCross = un.Cross[i];
            if (!isNeighbour(nextX - x, nextY - y, cross, nextCross))
            {
                battle.Logger.error("validatePath battleId=" + battle.Id + " tick=" + battle.GlobalTick + " un=" + un.Id
                    + " step=" + i + " from " + x + "," + y + "/" + (cross ? 1 : 0)
                    + " to " + nextX + "," + nextY + "/" + (nextCross ? 1 : 0));
                return;
            }

            x = nextX;
            y = nextY;
            cross = nextCross;
        }
    }

    private static bool isNeighbour(int dx, int dy, bool crossFrom, bool crossTo)
    {
        // On the same grid the eight surrounding points are neighbours; staying in place is not a
        // step.
        if (crossFrom == crossTo)
        {
            return dx is >= -1 and <= 1 && dy is >= -1 and <= 1 && (dx != 0 || dy != 0);
        }

        // Between the grids a point touches four others: from plain (5,5) these are the cross
        // points with x and y of 4 or 5, and from cross (4,4) the plain points with x and y of 4
        // or 5.
        return crossTo ? dx is -1 or 0 && dy is -1 or 0 : dx is 0 or 1 && dy is 0 or 1;
    }
}
