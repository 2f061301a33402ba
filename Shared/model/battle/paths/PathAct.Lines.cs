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
    private static bool prepareRoute(Battle battle, Unit un, int destX, int destY, bool saveRoute)
    {
        Path path = battle.Path;
        int octant = setOctant(battle, destX - path.Pui.XSegment, destY - path.Pui.YSegment);
        setRoute(battle, un, octant);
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
            markAt(battle, path.pointOf(best, i)) = (sbyte)i;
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

    private static void setRoute(Battle battle, Unit un, int octant)
    {
        Path path = battle.Path;
        int length = Math.Min(path.WayLength[0] + path.WayLength[1], PATH_MAX_NEW);
        for (int m = 0; m < 3; m++)
        {
            path.RouteLength[m] = (short)length;
            path.RouteWeight[m] = GIVEN_UP;
            path.RouteTick[m] = 0;
            path.RouteWallPos[m] = -1;
        }

        buildRoute(battle, un, 0, octant, -1);
        if (battle.Version < RulesSince.BadPaths)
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

    /// <summary>Builds a line, passing what blocks it, and gives it up as soon as it can't beat the rival, the best line so far.</summary>
    private static void buildRoute(Battle battle, Unit un, int m, int octant, int rival)
    {
        Path path = battle.Path;
        PathUnitInfo pui = path.Pui;
        ReadOnlySpan<sbyte> steps = battle.MiscData[Battle.octant_dir].AsSpan(octant * 4, 4);
        int straightOctant = getCellSwitchOrient(battle.MiscData, steps[0], steps[1], false, false);
        int diagonalOctant = getCellSwitchOrient(battle.MiscData, steps[2], steps[3], false, false);
        int straight = path.WayLength[0];
        int diagonal = path.WayLength[1];
        int ratio = diagonal >= 1 ? straight * 50 / diagonal : 1000000;
        int balance = ratio;
        int weight = 0;
        pui.initSegment();
        int length = path.RouteLength[m];
        for (int k = 0; k < length; k++)
        {
            bool goStraight = m switch
            {
                0 => straight > 0,
                1 => diagonal == 0,
                _ => (balance > 49 && straight > 0) || diagonal == 0,
            };
            int dir = goStraight ? 0 : 2;
            if (goStraight)
            {
                straight--;
                balance -= 50;
            }
            else
            {
                diagonal--;
                balance += ratio;
            }

            int x = pui.X + steps[dir];
            int y = pui.Y + steps[dir + 1];
            int res = isOnMap(battle.Map, x, y)
                ? checkStep(battle, un, path.traveller.Points.stateOf(x, y, pui.Cross), x, y, goStraight ? straightOctant : diagonalOctant)
                : 2;
            if (res != 0 && weight == 0)
            {
                path.blockedWalkers[m].save(pui, k);
            }

            recordStep(path, un, m, k, x, y);
            weight += res;
            routeNextStep(pui, x, y, pui.Cross, res);
            if (rival >= 0 && isBeaten(path, m, weight, rival, straight, diagonal))
            {
                return;
            }
        }

        path.RouteWeight[m] = (short)weight;
        path.RouteTick[m] = pui.Tick;
    }

    /// <summary>More obstacles than the rival, or as many already and no chance left to arrive earlier.</summary>
    private static bool isBeaten(Path path, int m, int weight, int rival, int straightLeft, int diagonalLeft)
    {
        if (weight > path.RouteWeight[rival])
        {
            return true;
        }

        if (weight < path.RouteWeight[rival] || path.RouteLength[m] == PATH_MAX_NEW)
        {
            return false;
        }

        int rest = straightLeft * path.traveller.FastestStraight + diagonalLeft * path.traveller.FastestDiagonal;
        return path.Pui.Tick + rest >= path.RouteTick[rival];
    }

    private static void recordStep(Path path, Unit un, int r, int k, int x, int y)
    {
        PathUnitInfo pui = path.Pui;
        path.RoutesX[r][k] = (short)x;
        path.RoutesY[r][k] = (short)y;
        path.RoutesCross[r][k] = pui.Cross;
        path.RoutesTick[r][k] = pui.StepTick;
        path.RoutesDelay[r][k] = pui.StepDelay;
        path.RoutesObstacle[r][k] = pui.StepObstacled;
        if (pui.StepWall != null && path.RouteWallPos[r] < 0 && un.UnType.Type != UnitType.UNIT_TYPE_HELICOPTER)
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
    private static void routeNextStep(PathUnitInfo pui, int x, int y, bool cross, int res)
    {
        bool ideal = pui.StepTick == -1 || (res == 1 && pui.StepTickIdeal < pui.StepTick);
        pui.Tick = (ideal ? pui.StepTickIdeal : pui.StepTick) + pui.StepDuration;
        pui.Orient = pui.StepOrient;
        pui.Walk = true;
        pui.X = x;
        pui.Y = y;
        pui.Dx = 0;
        pui.Dy = 0;
        pui.FastResponseStage = FastResponse.NONE;
        pui.Cross = cross;
    }

    /// <summary>Appends the first steps of a route to the path, up to the first that is obstacled.</summary>
    private static void copyPathSegment(Battle battle, int r, int length)
    {
        Path path = battle.Path;
        PathCoordInfo curr = path.PathCurr;
        for (int i = 0; i < length; i++)
        {
            // The switch to a corner may have taken the last place.
            if (curr.Len == PATH_MAX_NEW)
            {
                path.PathObstacled = Path.OBSTACLED_END;
                return;
            }

            RouteStep step = path.stepOf(r, i);
            if (step.Obstacled != Path.OBSTACLED_NONE)
            {
                path.PathObstacled = step.Obstacled;
                if (isGivenUp(path))
                {
                    curr.Len = 0;
                }

                return;
            }

            appendPoint(path, step.X, step.Y, step.Cross, step.Tick, step.Delay);
            if (i == path.RouteWallPos[r] && curr.Wall == null)
            {
                curr.WallLen = curr.Len - 1;
                curr.Wall = pointAt(battle, step.X, step.Y, step.Cross).Dynamic as Wall;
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

    private static bool isGivenUp(Path path) => path.PathObstacled is Path.OBSTACLED_CANCEL or Path.OBSTACLED_BAD_PATH;
}
