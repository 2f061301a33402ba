namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Detours. A walker follows the edge of an obstacle on each side until it comes back to the blocked line, whose
/// points are marked with their step number. Side 1 turns counter-clockwise at an obstacle, side 2 clockwise.
/// </summary>
public static partial class PathAct
{
    /// <summary>The steps of a detour after which it is the turn of the other side.</summary>
    private const int FIRST_TURN = 16;

    private const int GROUND_BEHIND_GAP = 3;

    private static void goAround(Battle battle, Unit un, int destX, int destY)
    {
        Path path = battle.Path;
        Detour first = startDetour(battle, 1);
        Detour second = startDetour(battle, 2);
        for (int steps = battle.Version >= RulesSince.Estimates ? FIRST_TURN : PATH_MAX_NEW; !first.IsOver || !second.IsOver; steps *= 2)
        {
            followEdge(battle, un, 1, ref first, steps, destX, destY);
            followEdge(battle, un, 2, ref second, steps, destX, destY);
        }

        bool estimatesEarly = battle.Version >= RulesSince.Estimates;
        if (estimatesEarly && !estimateReturn(battle, un, 1, destX, destY))
        {
            estimateReturn(battle, un, 2, destX, destY);
        }

        if (path.GoneAround[0] == 1 && path.GoneAround[1] == 1)
        {
            alignArrivals(battle, un);
        }

        if (!estimatesEarly && !estimateReturn(battle, un, 1, destX, destY))
        {
            estimateReturn(battle, un, 2, destX, destY);
        }

        int line = path.CurrRoute[0];
        for (int i = path.ExitPos; i < path.RouteLength[line]; i++)
        {
            markAt(battle, path.pointOf(line, i)) = 0;
        }

        if (first.IsDropped && second.IsDropped)
        {
            path.PathCurr.Len = 0;
            path.PathObstacled = givenUpValue(battle);
        }
    }

    private static Detour startDetour(Battle battle, int side)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        int r = path.CurrRoute[side];
        int line = path.CurrRoute[0];
        RouteStep blocked = path.stepOf(line, path.ExitPos - 1);
        path.RouteLength[r] = 0;
        path.GoneAround[side - 1] = 0;
        path.GoAroundCrosses[side - 1].GaPos = -1;
        path.RouteWallPos[r] = -1;

        pui.initGoAround();
        var detour = new Detour
        {
            Dir = getCellSwitchOrient(battle.MiscData, blocked.X - pui.X, blocked.Y - pui.Y, pui.Cross, blocked.Cross),
        };
        detour.Walker.save(pui, 0);
        return detour;
    }

    /// <summary>Leads the detour of one side on by some steps.</summary>
    private static void followEdge(Battle battle, Unit un, int side, ref Detour detour, int steps, int destX, int destY)
    {
        if (detour.IsOver)
        {
            return;
        }

        PathUnitInfo pui = battle.Path.Pui;
        PathTraveller traveller = battle.Path.traveller;
        detour.Walker.restore(pui);
        traveller.HasWaited = detour.HasWaited;
        int last = Math.Min(detour.Steps + steps, PATH_MAX_NEW);
        while (detour.Steps < last && !detour.IsOver)
        {
            bool isOutrun = (detour.Steps & 7) == 0 && isBeatenByOther(battle, un, side);
            detour.IsOver = isOutrun || !takeStep(battle, un, side, ref detour, destX, destY);
        }

        detour.IsOver |= detour.Steps == PATH_MAX_NEW;
        detour.Walker.save(pui, 0);
        detour.HasWaited = traveller.HasWaited;
        battle.Path.RouteTick[battle.Path.CurrRoute[side]] = pui.Tick;
    }

    /// <summary>Returns whether the detour goes on after the step.</summary>
    private static bool takeStep(Battle battle, Unit un, int side, ref Detour detour, int destX, int destY)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        int r = path.CurrRoute[side];
        int turn = side == 1 ? 1 : -1;
        int dir = findFreeDirection(battle, un, side, detour.Steps, detour.Dir, destX, destY);
        if (dir < 0)
        {
            return false;
        }

        int x = pui.X + dirX(battle, dir);
        int y = pui.Y + dirY(battle, dir);
        if ((detour.AtStart && isInDetour(path, r, x, y)) || endsAtCorner(battle, side, (dir + turn) & 7, dir, x, y))
        {
            return false;
        }

        detour.AtStart = x == pui.XGoaround && y == pui.YGoaround;
        sbyte back = markAt(battle, new Offset(x, y));
        if (back > 0)
        {
            comeBack(path, side, back);
            return false;
        }

        recordStep(path, un, r, detour.Steps, x, y);
        path.RouteLength[r]++;
        routeNextStep(pui, x, y, pui.Cross, 0);
        detour.Steps++;
        detour.Dir = (dir - 2 * turn) & 7;
        detour.IsDropped = isWallBetter(battle, un);
        bool turnsInCircles = battle.Version >= RulesSince.Estimates && !path.WallsAreObstacle
            && detour.Loop.isClosedBy(path.traveller, x, y, dir);
        return !detour.IsDropped && !turnsInCircles;
    }

    /// <summary>
    /// Whether the other detour has come back so early that this one can't be the faster one, wherever it comes back.
    /// Units on foot may still find a gap, which counts otherwise.
    /// </summary>
    private static bool isBeatenByOther(Battle battle, Unit un, int side)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        int rival = path.CurrRoute[3 - side];
        if (path.GoneAround[2 - side] == 0 || pui.Tick <= path.RouteTick[rival]
            || battle.Version < RulesSince.Estimates || mayFindGap(battle, un))
        {
            return false;
        }

        int line = path.CurrRoute[0];
        Offset end = detourEnd(path, rival);
        for (int i = path.RouteWeight[rival]; i < path.RouteLength[line]; i++)
        {
            RouteStep goal = path.stepOf(line, i);
            if (pui.Tick + leastTicks(battle, un, goal.X - pui.X, goal.Y - pui.Y)
                <= path.RouteTick[rival] + leastTicks(battle, un, goal.X - end.X, goal.Y - end.Y))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Turns away from the obstacle until a neighbour is free; -1 at the map's edge and when boxed in.</summary>
    private static int findFreeDirection(Battle battle, Unit un, int side, int step, int dir, int destX, int destY)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        PathTraveller traveller = path.traveller;
        sbyte[] cells = battle.MiscData[Battle.dir_cells];
        bool knowsBars = battle.Version >= RulesSince.BadPaths && !traveller.FliesLow;
        bool seeksGap = path.GoAroundCrosses[side - 1].GaPos < 0 && mayFindGap(battle, un);
        int turn = side == 1 ? 1 : -1;
        for (int tries = 0; tries < 8; tries++)
        {
            int x = pui.X + cells[dir];
            int y = pui.Y + cells[dir + 8];
            if (!isOnMap(battle.Map, x, y))
            {
                return -1;
            }

            byte state = traveller.Points.stateOf(x, y, pui.Cross);
            bool barred = isBarred(traveller, state, x, y);
            if (!(knowsBars && barred) && checkStep(battle, un, state, x, y, dir) == 0)
            {
                return dir;
            }

            // From cell to corner one slips through between units; what seems a gap in a shore is only its edge.
            if (seeksGap && (dir & 1) != 0 && (pui.Cross || !barred))
            {
                seeksGap = !probeCrossSwitch(battle, un, side, step, dir, destX, destY);
            }

            dir = (dir + turn) & 7;
        }

        return -1;
    }

    /// <summary>
    /// Terrain and buildings that the side knows of bar the way at any time, so nobody needs to ask when it is free.
    /// Early rules read the ticks that asking leaves behind.
    /// </summary>
    private static bool isBarred(PathTraveller traveller, byte state, int x, int y) =>
        !traveller.canPass(state) || (PointGrid.isBuilding(state) && !traveller.Skirted && bitAt(traveller.Dark, x, y) != 0);

    /// <summary>Looks for a half step that slips diagonally between two blocked points.</summary>
    private static bool probeCrossSwitch(Battle battle, Unit un, int side, int step, int dir, int destX, int destY)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        bool cross = !pui.Cross;
        setCrossSwitchCoord(dir, cross, path.SwitchShift);
        int x = pui.X + path.SwitchShift.X;
        int y = pui.Y + path.SwitchShift.Y;
        if (checkObstacle(battle, un, x, y, cross, true) != 0 || pui.StepObstacled != Path.OBSTACLED_NONE
            || !goesOnBehind(battle, x, y, cross, dir))
        {
            return false;
        }

        PathGoAroundCrossSwitchInfo found = path.GoAroundCrosses[side - 1];
        int tick = battle.Version >= RulesSince.Estimates ? pui.Tick : pui.StepTick;
        found.GaPos = step;
        found.SwitchX = x;
        found.SwitchY = y;
        found.SwitchCross = cross;
        found.Tick = tick + directTicks(battle, un, x, y, destX, destY);
        return true;
    }

    /// <summary>
    /// Whether open ground lies behind a gap. The rest of the way is estimated as the crow flies, so a nook in the shore
    /// would seem the best way to whatever lies across the bay.
    /// </summary>
    private static bool goesOnBehind(Battle battle, int x, int y, bool cross, int dir)
    {
        PathTraveller traveller = battle.Path.traveller;
        for (int i = 0; i < GROUND_BEHIND_GAP; i++)
        {
            x += dirX(battle, dir);
            y += dirY(battle, dir);
            if (!isOnMap(battle.Map, x, y))
            {
                return true;
            }

            if (isBarred(traveller, traveller.Points.stateOf(x, y, cross), x, y))
            {
                return false;
            }
        }

        return true;
    }

    private static bool mayFindGap(Battle battle, Unit un) =>
        battle.FeaturesForPathfinding && !battle.Path.Pui.CrossedAlready && un.UnType.Cross == UnitType.CROSS_YES;

    /// <summary>The half step that belongs to a direction.</summary>
    internal static void setCrossSwitchCoord(int orient, bool crossTo, Coordinate c)
    {
        (c.X, c.Y) = crossTo
            ? orient switch
            {
                ORIENT_LEFT_UP or ORIENT_LEFT => (-1, 0),
                ORIENT_LEFT_DOWN => (-1, -1),
                ORIENT_DOWN or ORIENT_RIGHT_DOWN => (0, -1),
                _ => (0, 0),
            }
            : orient switch
            {
                ORIENT_RIGHT or ORIENT_RIGHT_DOWN => (1, 0),
                ORIENT_RIGHT_UP => (1, 1),
                ORIENT_UP or ORIENT_LEFT_UP => (0, 1),
                _ => (0, 0),
            };
        c.Crosscell = crossTo;
    }

    /// <summary>A diagonal step that would cut a corner of the line, or of the start after a full circle, isn't taken.</summary>
    private static bool endsAtCorner(Battle battle, int side, int cornerDir, int dir, int x, int y)
    {
        if ((dir & 1) == 0)
        {
            return false;
        }

        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        int cornerX = pui.X + dirX(battle, cornerDir);
        int cornerY = pui.Y + dirY(battle, cornerDir);
        sbyte back = markAt(battle, new Offset(cornerX, cornerY));
        if (back > 0)
        {
            comeBack(path, side, back);
            return true;
        }

        return cornerX == pui.XGoaround && cornerY == pui.YGoaround && isInDetour(path, path.CurrRoute[side], x, y);
    }

    private static ref sbyte markAt(Battle battle, Offset point) => ref battle.Map.Points.markAt(point.X, point.Y);

    private static void comeBack(Path path, int side, sbyte back)
    {
        path.RouteWeight[path.CurrRoute[side]] = back;
        path.GoneAround[side - 1] = 1;
    }

    private static bool isInDetour(Path path, int r, int x, int y)
    {
        (short[] xs, short[] ys) = (path.RoutesX[r], path.RoutesY[r]);
        for (int i = 0; i < path.RouteLength[r]; i++)
        {
            if (xs[i] == x && ys[i] == y)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>The way through a wall is so much shorter that walking round it is no longer worth while.</summary>
    private static bool isWallBetter(Battle battle, Unit un)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        if (!path.WallsAreObstacle || !battle.FeaturesForWallsAndLongPaths
            || path.TickBest < 0 || path.DistBest < 0 || path.TickBest >= pui.Tick)
        {
            return false;
        }

        int distance = CheckAndCalc.calcDistance(battle, un.ObjX - pui.X, un.ObjY - pui.Y);
        return path.TickBest + 3 * un.SpeedCurr * path.DistBest + 100 < pui.Tick + distance * un.SpeedCurr;
    }

    /// <summary>
    /// Gives a side that came back an arrival to compare with the cross-switch of the other side. Returns whether
    /// that was called for.
    /// </summary>
    private static bool estimateReturn(Battle battle, Unit un, int side, int destX, int destY)
    {
        Path path = battle.Path;
        PathGoAroundCrossSwitchInfo own = path.GoAroundCrosses[side - 1];
        if (own.GaPos >= 0 || path.GoneAround[side - 1] != 1 || path.GoAroundCrosses[2 - side].GaPos < 0)
        {
            return false;
        }

        int r = path.CurrRoute[side];
        int last = path.RouteLength[r] - 1;
        int tick = battle.Version switch
        {
            >= RulesSince.Estimates => path.RouteTick[r],
            >= RulesSince.WaysByArrival when last >= 0 => path.RoutesTick[r][last],
            _ => path.Pui.StepTick,
        };
        Offset end = detourEnd(path, r);
        own.Tick = tick + directTicks(battle, un, end.X, end.Y, destX, destY);
        return true;
    }

    /// <summary>Lets the arrivals of both detours count up to the farther point at which one of them came back.</summary>
    private static void alignArrivals(Battle battle, Unit un)
    {
        Path path = battle.Path;
        int line = path.CurrRoute[0];
        RouteStep meeting = path.stepOf(line, Math.Max(path.RouteWeight[path.CurrRoute[1]], path.RouteWeight[path.CurrRoute[2]]));
        for (int side = 1; side <= 2; side++)
        {
            int r = path.CurrRoute[side];
            Offset end = detourEnd(path, r);
            path.RouteTick[r] += leastTicks(battle, un, end.X - meeting.X, end.Y - meeting.Y);
        }
    }

    /// <summary>The ticks that a way over free cells takes.</summary>
    private static int leastTicks(Battle battle, Unit un, int dx, int dy)
    {
        int w = IntMath.Abs(dx);
        int h = IntMath.Abs(dy);
        int diagonal = Math.Min(w, h);
        return diagonal * stepTicks(battle.MiscData, 1, un.SpeedCurr)
            + (Math.Max(w, h) - diagonal) * stepTicks(battle.MiscData, 0, un.SpeedCurr);
    }

    private static Offset detourEnd(Path path, int r)
    {
        int last = path.RouteLength[r] - 1;
        return last < 0 ? new Offset(path.Pui.XGoaround, path.Pui.YGoaround) : path.pointOf(r, last);
    }

    private static int directTicks(Battle battle, Unit un, int x, int y, int destX, int destY) =>
        CheckAndCalc.calcDistance(battle, (destX - x) * 10, (destY - y) * 10) * un.SpeedCurr / 10;

    /// <summary>The side to take, 1 or 2.</summary>
    private static int getGoAroundBest(Path path)
    {
        bool returned1 = path.GoneAround[0] == 1;
        bool returned2 = path.GoneAround[1] == 1;
        PathGoAroundCrossSwitchInfo switch1 = path.GoAroundCrosses[0];
        PathGoAroundCrossSwitchInfo switch2 = path.GoAroundCrosses[1];
        bool usable1 = returned1 || switch1.GaPos >= 0;
        bool usable2 = returned2 || switch2.GaPos >= 0;
        if (switch1.GaPos < 0 && switch2.GaPos < 0)
        {
            bool faster1 = path.RouteTick[path.CurrRoute[1]] < path.RouteTick[path.CurrRoute[2]];
            return returned2 && !(returned1 && faster1) ? 2 : 1;
        }

        if (!usable1 || !usable2)
        {
            return usable1 ? 1 : 2;
        }

        return switch2.Tick < switch1.Tick ? 2 : 1;
    }

    /// <summary>
    /// The step of a detour that lies farthest from the line between its start and its return, or -1 when that is
    /// where the segment starts.
    /// </summary>
    private static int findGoAroundFarPoint(Battle battle, int side)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        int r = path.CurrRoute[side];
        if (path.RouteLength[r] == 0)
        {
            return -1;
        }

        int line = path.CurrRoute[0];
        int ax = pui.XGoaround;
        int ay = pui.YGoaround;
        Offset back = path.pointOf(line, path.RouteWeight[r]);
        int orient = CheckAndCalc.calcOrient(battle.MiscData, back.X - ax, back.Y - ay);
        bool flip = orient is 0 or > 180;
        int g = ay - back.Y;
        int h = back.X - ax;
        int k = ax * back.Y - ay * back.X;
        if (g < 0 || (g == 0 && h < 0))
        {
            g = -g;
            h = -h;
            k = -k;
        }

        int far = 0;
        int farthest = 0;
        for (int i = 0; i < path.RouteLength[r]; i++)
        {
            int e = k + g * path.RoutesX[r][i] + h * path.RoutesY[r][i];
            bool isOutside = flip == (side == 1) ? e >= 1 : e < 0;
            int distance = isOutside ? IntMath.Div(e * e * 100, h * h + g * g) : 0;
            if (distance > farthest)
            {
                farthest = distance;
                far = i;
            }
        }

        return path.RoutesX[r][far] == pui.XSegment && path.RoutesY[r][far] == pui.YSegment ? -1 : far;
    }

    /// <summary>
    /// The point of the detours that comes closest to the objective, as step * 2 + (side - 1); -1 when none is closer
    /// than their start, and -2 when one within reach was asked for and there is none.
    /// </summary>
    private static int checkUnluckyGoaround(Battle battle, Unit un, bool closerThenUndergo)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        int closest = CheckAndCalc.calcObjDistance(battle, un, pui.XGoaround, pui.YGoaround, pui.CrossGoaround);
        int found = -1;
        if (un.Undergo < closest)
        {
            int steps = Math.Max(path.RouteLength[path.CurrRoute[1]], path.RouteLength[path.CurrRoute[2]]);
            for (int c = 0; c < 2 * steps; c++)
            {
                int r = path.CurrRoute[(c & 1) + 1];
                int step = c / 2;
                if (step >= path.RouteLength[r])
                {
                    continue;
                }

                RouteStep point = path.stepOf(r, step);
                int distance = CheckAndCalc.calcObjDistance(battle, un, point.X, point.Y, point.Cross);
                if (distance >= closest)
                {
                    continue;
                }

                if (un.Undergo >= distance)
                {
                    return c;
                }

                closest = distance;
                found = c;
            }
        }

        return closerThenUndergo && un.Undergo < closest ? -2 : found;
    }

    /// <summary>Drops an approach that doesn't bring the unit closer to its objective.</summary>
    private static void validateUnluckyPathGettingCloserToObj(Battle battle, Unit un)
    {
        PathCoordInfo curr = battle.Path.PathCurr;
        if (!battle.FeaturesForPathfinding || curr.Len == 0)
        {
            return;
        }

        int last = curr.Len - 1;
        int x = curr.Pathe[0][last];
        int y = curr.Pathe[1][last];
        bool closer = battle.Version >= RulesSince.CloserDetours
            ? CheckAndCalc.calcObjDistance(battle, un, x, y, curr.Cross[last])
                < CheckAndCalc.calcObjDistance(battle, un, un.X, un.Y, standsOnCross(un))
            : staysOnKind(curr, standsOnCross(un))
                || CheckAndCalc.calcDistance(x, y, un.ObjX, un.ObjY) < CheckAndCalc.calcDistance(un.X, un.Y, un.ObjX, un.ObjY);
        if (!closer)
        {
            curr.Len = 0;
            battle.Path.PathObstacled = givenUpValue(battle);
        }
    }

    private static bool staysOnKind(PathCoordInfo curr, bool cross)
    {
        for (int i = 0; i < curr.Len; i++)
        {
            if (curr.Cross[i] != cross)
            {
                return false;
            }
        }

        return true;
    }

    private static sbyte givenUpValue(Battle battle) =>
        battle.Version < RulesSince.BadPaths ? Path.OBSTACLED_CANCEL : Path.OBSTACLED_BAD_PATH;

    /// <summary>Appends the half step onto a cross-switch; a planning call takes one at most.</summary>
    private static bool addCrossSwitchToPathCurr(Battle battle, Unit un, int x, int y, bool cross)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        PathCoordInfo curr = path.PathCurr;
        if (checkObstacle(battle, un, x, y, cross, true) != 0
            || pui.StepObstacled != Path.OBSTACLED_NONE || curr.Len >= PATH_MAX_NEW)
        {
            return false;
        }

        appendPoint(path, x, y, cross, pui.StepTick, pui.StepDelay);
        if (pui.StepWall != null && curr.Wall == null)
        {
            curr.WallLen = curr.Len - 1;
            curr.Wall = pui.StepWall;
        }

        pui.CrossedAlready = true;
        return true;
    }

    private static int dirX(Battle battle, int dir) => battle.MiscData[Battle.dir_cells][dir];

    private static int dirY(Battle battle, int dir) => battle.MiscData[Battle.dir_cells][dir + 8];
}
