/*
 * Keeps the working state of path planning, which PathAct reaches through battle.Path and
 * overwrites in place, so one object can't serve two plans at once. Where the straight route is
 * blocked, goAround lays two detours beside it, each in its own row of the step arrays. Lengths,
 * ticks and return points per route then decide which side is taken.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Path : StoneCrowSerializable
{
    public const sbyte OBSTACLED_NONE = 0;
    public const sbyte OBSTACLED_STOP = 1;
    public const sbyte OBSTACLED_CANCEL = 2;
    public const sbyte OBSTACLED_END = 3;
    public const sbyte OBSTACLED_BAD_PATH = 4;
    public const sbyte WAIT_COUNT = 3;

    /// <summary>
    /// Leaves the arrays null; they must be assigned before a plan can use the object.
    /// </summary>
    public Path()
    {
    }

    public Path(int sizeRoute, int sizePath)
    {
        WaitPeriods = [-1, 3, 0];
        GoneAround = new sbyte[3];
        GoAroundCrosses = [new(), new()];
        CurrRoute = new sbyte[3];
        RouteLength = new short[3];
        RouteWeight = new short[3];
        RouteWallPos = new short[3];
        RouteTick = new int[3];
        RouteCross = new bool[3];
        RoutePos = new short[3];
        RoutesCross = createRoutes<bool>();
        RoutesDelay = createRoutes<int>();
        RoutesObstacle = createRoutes<sbyte>();
        RoutesTick = createRoutes<int>();
        RoutesX = createRoutes<short>();
        RoutesY = createRoutes<short>();
        WayLength = new short[2];
        Paths = [new(sizePath), new(sizePath), new(sizePath)];
        PathsWalled = [new(sizePath), new(sizePath), new(sizePath)];
        PathsSkipped = new bool[WAIT_COUNT];
        Pui = new PathUnitInfo();
        SwitchShift = new Coordinate();
        ObstacleUnits = new List<Unit>(3);
    }

    /// <summary>
    /// Row numbers by role: slot 0 is the straight line, slots 1 and 2 the detours. With
    /// CurrRoute[1] = 2, the steps of side 1 lie in RoutesX[2].
    /// </summary>
    public sbyte[] CurrRoute { get; set; }
    public int DistBest { get; set; }
    public int DistWalledBest { get; set; }
    /// <summary>
    /// One past the blocked step of the straight line, so at least 1 when detours start: with 5,
    /// they head for step 4 first.
    /// </summary>
    public short ExitPos { get; set; }
    public PathGoAroundCrossSwitchInfo[] GoAroundCrosses { get; set; }
    public sbyte[] GoneAround { get; set; }
    public int MaxDelay { get; set; }
    public List<Unit> ObstacleUnits { get; set; }
    public sbyte PathBest { get; set; }
    public PathCoordInfo PathCurr { get; set; }
    public sbyte PathObstacled { get; set; }
    public sbyte PathWalledBest { get; set; }
    public PathCoordInfo[] Paths { get; set; }
    public bool[] PathsSkipped { get; set; }
    public PathCoordInfo[] PathsWalled { get; set; }
    public PathUnitInfo Pui { get; set; }
    /// <summary>
    /// Steps at or beyond this length are leftovers, since a new detour resets the length without
    /// clearing its row.
    /// </summary>
    public short[] RouteLength { get; set; }
    /// <summary>
    /// When both detours return, at steps 6 and 9 say, alignArrivals extends both ticks to step 9
    /// to make them comparable.
    /// </summary>
    public int[] RouteTick { get; set; }
    public short[] RouteWallPos { get; set; }
    /// <summary>
    /// For a detour, the step of the straight line where it came back; valid only while its
    /// GoneAround entry is 1.
    /// </summary>
    public short[] RouteWeight { get; set; }
    public Coordinate SwitchShift { get; set; }
    public int TickBest { get; set; }
    public int TickWalledBest { get; set; }
    public sbyte[] WaitPeriods { get; set; }
    public bool WallsAreObstacle { get; set; }
    public short[] WayLength { get; set; }

    public bool[] RouteCross { get; set; }
    public short[] RoutePos { get; set; }

    // The steps of the three routes. Older rules read what an earlier plan has left here, so it is part of the state.
    public bool[][] RoutesCross { get; set; }
    public int[][] RoutesDelay { get; set; }
    public sbyte[][] RoutesObstacle { get; set; }
    public int[][] RoutesTick { get; set; }
    public short[][] RoutesX { get; set; }
    public short[][] RoutesY { get; set; }

    // What follows is needed only within one call, so it doesn't travel.

    /// <summary>Where each straight route was blocked first.</summary>
    internal readonly PathWalker[] blockedWalkers = new PathWalker[3];

    internal readonly PathTraveller traveller = new();

    internal Offset pointOf(int route, int step) => new(RoutesX[route][step], RoutesY[route][step]);

    internal RouteStep stepOf(int route, int step) => new(
        RoutesX[route][step], RoutesY[route][step], RoutesCross[route][step], RoutesTick[route][step],
        RoutesDelay[route][step], RoutesObstacle[route][step]);

    private static T[][] createRoutes<T>() => [new T[PathAct.PATH_MAX_NEW], new T[PathAct.PATH_MAX_NEW], new T[PathAct.PATH_MAX_NEW]];
}
