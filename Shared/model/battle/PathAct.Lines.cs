namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Straight lines to a destination. There are three: the straight steps first, the diagonal ones first, and both
/// mixed evenly. The one with the fewest obstacles wins, then the faster one.
/// </summary>
public static partial class PathAct
{
    /// <summary>The weight of a line that was given up because it can't win any more.</summary>
    private const short GIVEN_UP = 1000;

    /// <summary>
    /// Finds the best straight line. Returns whether it is free; if not, the rest of it is marked on the map for the
    /// detours that have to follow. With <paramref name="saveRoute"/> the free part is appended to the path.
    /// </summary>
    private static bool prepareRoute(Battle battle, Unit un, int x, int y, bool cross, int destX, int destY, bool saveRoute)
    {
        Path path = battle.Path;
        int octant = setOctant(battle, destX - x, destY - y);
        setRoute(battle, un, octant, x, y, cross);
        sortRoute(path);
        int best = path.CurrRoute[0];
        if (path.RouteWeight[best] == 0)
        {
            if (saveRoute)
            {
                copyPathSegment(battle, best, path.RouteLength[best]);
            }

            return true;
        }

        PathWalker blocked = path.blockedWalkers[best];
        blocked.startDetour(path.Pui);
        if (saveRoute)
        {
            copyPathSegment(battle, best, blocked.Step);
            if (path.PathObstacled != Path.OBSTACLED_NONE)
            {
                return false;
            }
        }

        path.ExitPos = (short)(blocked.Step + 1);
        for (int i = path.ExitPos; i < path.RouteLength[best]; i++)
        {
            routePoint(battle, best, i).Back = (sbyte)i;
        }

        return false;
    }

    /// <summary>The row of the octant table for a direction. Also counts the straight and the diagonal steps.</summary>
    internal static int setOctant(Battle battle, int dx, int dy)
    {
        short[] wayLength = battle.Path.WayLength;
        int octant = (dx > 0 ? 4 : 0) + (dy > 0 ? 2 : 0);
        int w = IntMath.Abs(dx);
        int h = IntMath.Abs(dy);
        if (w > h)
        {
            wayLength[0] = (short)(w - h);
            wayLength[1] = (short)h;
            return octant + 1;
        }

        wayLength[0] = (short)(h - w);
        wayLength[1] = (short)w;
        return octant;
    }

    private static void setRoute(Battle battle, Unit un, int octant, int x, int y, bool cross)
    {
        Path path = battle.Path;
        int length = Math.Min(path.WayLength[0] + path.WayLength[1], PATH_MAX_NEW);
        for (int m = 0; m < 3; m++)
        {
            path.RoutePos[2 * m] = (short)x;
            path.RoutePos[2 * m + 1] = (short)y;
            path.RouteCross[m] = cross;
            path.RouteLength[m] = (short)length;
            path.RouteWeight[m] = GIVEN_UP;
            path.RouteTick[m] = 0;
            path.RouteWallPos[m] = -1;
        }

        buildRoute(battle, un, 0, octant, -1);
        if (battle.Version < BAD_PATH_VERSION)
        {
            // These rules also read the weight of the lines that lost.
            buildRoute(battle, un, 1, octant, -1);
            buildRoute(battle, un, 2, octant, -1);
            return;
        }

        if (path.WayLength[0] == 0 || path.WayLength[1] == 0)
        {
            return; // all three lines are the same
        }

        buildRoute(battle, un, 1, octant, 0);
        buildRoute(battle, un, 2, octant, path.RouteWeight[1] < path.RouteWeight[0]
            || (path.RouteWeight[1] == path.RouteWeight[0] && path.RouteTick[1] < path.RouteTick[0]) ? 1 : 0);
    }

    /// <summary>Builds a line and gives it up as soon as it can't beat the rival, the best line so far.</summary>
    private static void buildRoute(Battle battle, Unit un, int m, int octant, int rival)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        sbyte[] steps = battle.MiscData[Battle.octant_dir];
        int straight = path.WayLength[0];
        int diagonal = path.WayLength[1];
        int ratio = diagonal >= 1 ? straight * 50 / diagonal : 1000000;
        int balance = ratio;
        path.RouteWeight[m] = 0;
        pui.initSegment();
        for (int k = 0; k < path.RouteLength[m]; k++)
        {
            bool goStraight = m switch
            {
                0 => straight > 0,
                1 => diagonal == 0,
                _ => (balance > 49 && straight > 0) || diagonal == 0,
            };
            int dir = octant * 4;
            if (goStraight)
            {
                straight--;
                balance -= 50;
            }
            else
            {
                diagonal--;
                balance += ratio;
                dir += 2;
            }

            putNextStep(battle, un, m, k, steps[dir], steps[dir + 1]);
            if (rival >= 0 && isBeaten(battle, un, m, rival, straight, diagonal))
            {
                path.RouteWeight[m] = GIVEN_UP;
                return;
            }
        }

        path.RouteTick[m] = pui.Tick;
    }

    /// <summary>More obstacles than the rival, or, where that has none, no chance left to arrive earlier.</summary>
    private static bool isBeaten(Battle battle, Unit un, int m, int rival, int straightLeft, int diagonalLeft)
    {
        Path path = battle.Path;
        if (path.RouteWeight[m] > path.RouteWeight[rival])
        {
            return true;
        }

        if (path.RouteWeight[rival] != 0 || path.RouteLength[m] == PATH_MAX_NEW)
        {
            return false;
        }

        int rest = straightLeft * fastestStep(battle, un, 0) + diagonalLeft * fastestStep(battle, un, 1);
        return path.Pui.Tick + rest >= path.RouteTick[rival];
    }

    private static int fastestStep(Battle battle, Unit un, int octant)
    {
        PathUnitInfo pui = battle.Path.Pui;
        sbyte[][] misc = battle.MiscData;
        return pui.Speed == pui.SpeedForest
            ? stepTicks(misc, octant, un.SpeedCurr)
            : Math.Min(stepTicks(misc, octant, pui.Speed), stepTicks(misc, octant, pui.SpeedForest));
    }

    /// <summary>Extends a line by a step, passing what blocks it.</summary>
    private static void putNextStep(Battle battle, Unit un, int m, int k, int dx, int dy)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        bool cross = path.RouteCross[m];
        short x = (short)(path.RoutePos[2 * m] + dx);
        short y = (short)(path.RoutePos[2 * m + 1] + dy);
        path.RoutePos[2 * m] = x;
        path.RoutePos[2 * m + 1] = y;

        sbyte res = checkObstacle(battle, un, x, y, cross, true);
        if (res != 0 && path.RouteWeight[m] == 0)
        {
            path.blockedWalkers[m].save(pui, k);
        }

        recordStep(path, un, m, k, x, y, cross);
        path.RouteWeight[m] += res;
        routeNextStep(pui, x, y, cross, res);
    }

    private static void recordStep(Path path, Unit un, int r, int k, int x, int y, bool cross)
    {
        PathUnitInfo pui = path.Pui;
        path.RoutesX[r][k] = (short)x;
        path.RoutesY[r][k] = (short)y;
        path.RoutesCross[r][k] = cross;
        path.RoutesTick[r][k] = pui.StepTick;
        path.RoutesDelay[r][k] = pui.StepDelay;
        path.RoutesObstacle[r][k] = pui.StepObstacled;
        if (path.RouteWallPos[r] < 0 && pui.StepWall != null && un.UnType.Type != UnitType.UNIT_TYPE_HELICOPTER)
        {
            path.RouteWallPos[r] = (short)k;
        }
    }

    internal static void sortRoute(Path path)
    {
        sbyte[] order = path.CurrRoute;
        short[] weight = path.RouteWeight;
        int best = 0;
        for (int m = 1; m < 3; m++)
        {
            if (weight[m] < weight[best])
            {
                best = m;
            }
        }

        order[0] = (sbyte)best;
        order[1] = (sbyte)((best + 1) % 3);
        order[2] = (sbyte)((best + 2) % 3);
        for (int i = 1; i < 3; i++)
        {
            if (weight[order[i]] == weight[order[0]] && path.RouteTick[order[i]] < path.RouteTick[order[0]])
            {
                (order[0], order[i]) = (order[i], order[0]);
            }
        }
    }

    /// <summary>Moves the walker over the step just asked for; what blocks it costs no time.</summary>
    private static void routeNextStep(PathUnitInfo pui, int x, int y, bool cross, sbyte res)
    {
        bool ideal = pui.StepTick == -1 || (res == 1 && pui.StepTickIdeal < pui.StepTick);
        pui.Tick = (ideal ? pui.StepTickIdeal : pui.StepTick) + pui.StepDuration;
        pui.Orient = pui.StepOrient;
        pui.Walk = true;
        pui.X = x;
        pui.Y = y;
        pui.Dx = 0;
        pui.Dy = 0;
        pui.FastResponseStage = 0;
        pui.Cross = cross;
    }

    /// <summary>Appends the first steps of a route to the path, up to the first that is obstacled.</summary>
    private static void copyPathSegment(Battle battle, int r, int length)
    {
        Path path = battle.Path;
        PathCoordInfo curr = path.PathCurr;
        for (int i = 0; i < length; i++)
        {
            sbyte obstacled = path.RoutesObstacle[r][i];
            if (obstacled != Path.OBSTACLED_NONE)
            {
                path.PathObstacled = obstacled;
                if (isGivenUp(path))
                {
                    curr.Len = 0;
                }

                return;
            }

            appendPoint(path, path.RoutesX[r][i], path.RoutesY[r][i], path.RoutesCross[r][i], path.RoutesTick[r][i], path.RoutesDelay[r][i]);
            if (i == path.RouteWallPos[r] && curr.Wall == null)
            {
                curr.WallLen = curr.Len - 1;
                curr.Wall = routePoint(battle, r, i).Dynamic as Wall;
            }

            if (curr.Len == PATH_MAX_NEW)
            {
                path.PathObstacled = Path.OBSTACLED_END;
                return;
            }
        }
    }

    private static void appendPoint(Path path, int x, int y, bool cross, int tick, int delay)
    {
        PathCoordInfo curr = path.PathCurr;
        curr.Pathe[0][curr.Len] = (short)x;
        curr.Pathe[1][curr.Len] = (short)y;
        curr.Cross[curr.Len] = cross;
        curr.Tick[curr.Len] = tick;
        curr.Len++;
        path.MaxDelay = Math.Max(path.MaxDelay, delay);
    }

    private static BattleCellBasic routePoint(Battle battle, int r, int step)
    {
        Path path = battle.Path;
        return pointAt(battle, path.RoutesX[r][step], path.RoutesY[r][step], path.RoutesCross[r][step]);
    }

    private static bool isGivenUp(Path path) => path.PathObstacled is Path.OBSTACLED_CANCEL or Path.OBSTACLED_BAD_PATH;
}
