/*
 * Working state of the path search, which PathAct reaches through battle.Path. setOctant fills
 * WayLength, setRoute rates three candidate lines from it, sortRoute ranks them in CurrRoute, and
 * copyPathSegment appends the winner to PathCurr. The arrays of three therefore share one index,
 * the number of the line.
 */
namespace com.stonecrow.vyr.entities.battle;

public sealed partial class Path : StoneCrowSerializable
{
    public const sbyte OBSTACLED_NONE = 0;
    public const sbyte OBSTACLED_STOP = 1;
    /// <summary>
    /// Like OBSTACLED_BAD_PATH it makes copyPathSegment set the length of PathCurr to 0; the other
    /// codes keep the points copied so far.
    /// </summary>
    public const sbyte OBSTACLED_CANCEL = 2;
    /// <summary>
    /// Also set when PathCurr has reached PATH_MAX_NEW points.
    /// </summary>
    public const sbyte OBSTACLED_END = 3;
    public const sbyte OBSTACLED_BAD_PATH = 4;
    public const sbyte WAIT_COUNT = 3;

    /// <summary>
    /// Leaves the array properties null; the internal fields below are still created.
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
        WayLength = new short[2];
        Paths = [new(sizePath), new(sizePath), new(sizePath)];
        PathsWalled = [new(sizePath), new(sizePath), new(sizePath)];
        PathsSkipped = new bool[WAIT_COUNT];
        Pui = new PathUnitInfo();
        SwitchShift = new Coordinate();
        ObstacleUnits = new List<Unit>(3);
    }

    /// <summary>
    /// Lines from best to worst choice: weights 2, 0, 0 with ticks 0, 90, 80 give 2, 1, 0.
    /// </summary>
    public sbyte[] CurrRoute { get; set; }
    public int DistBest { get; set; }
    public int DistWalledBest { get; set; }
    /// <summary>
    /// One past the blocked step: a block at step 4 gives 5, where marking the rest of the line
    /// begins.
    /// </summary>
    public short ExitPos { get; set; }
    public PathGoAroundCrossSwitchInfo[] GoAroundCrosses { get; set; }
    public sbyte[] GoneAround { get; set; }
    public int MaxDelay { get; set; }
    public List<Unit> ObstacleUnits { get; set; }
    public sbyte PathBest { get; set; }
    /// <summary>
    /// Not created by either constructor, so assign it before points are appended.
    /// </summary>
    public PathCoordInfo PathCurr { get; set; }
    /// <summary>
    /// prepareRoute doesn't clear it, so an old code would end the next saved search early.
    /// </summary>
    public sbyte PathObstacled { get; set; }
    public sbyte PathWalledBest { get; set; }
    public PathCoordInfo[] Paths { get; set; }
    public bool[] PathsSkipped { get; set; }
    public PathCoordInfo[] PathsWalled { get; set; }
    public PathUnitInfo Pui { get; set; }
    public short[] RouteLength { get; set; }
    public int[] RouteTick { get; set; }
    /// <summary>
    /// First step of a line that meets a wall, or -1; helicopters leave it at -1.
    /// </summary>
    public short[] RouteWallPos { get; set; }
    /// <summary>
    /// Sum of the obstacle results along a line: 0 means free, 1000 given up.
    /// </summary>
    public short[] RouteWeight { get; set; }
    public Coordinate SwitchShift { get; set; }
    public int TickBest { get; set; }
    public int TickWalledBest { get; set; }
    public sbyte[] WaitPeriods { get; set; }
    public bool WallsAreObstacle { get; set; }
    /// <summary>
    /// Straight steps, then diagonal ones: a way of 5 by 2 cells gives 3 and 2.
    /// </summary>
    public short[] WayLength { get; set; }

    // The points of the routes lie in routes; these places only remain in the format.
    public bool[] RouteCross { get => null; set { } }
    public short[] RoutePos { get => null; set { } }
    public bool[][] RoutesCross { get => null; set { } }
    public int[][] RoutesDelay { get => null; set { } }
    public sbyte[][] RoutesObstacle { get => null; set { } }
    public int[][] RoutesTick { get => null; set { } }
    public short[][] RoutesX { get => null; set { } }
    public short[][] RoutesY { get => null; set { } }

    // What follows is needed only within one call, so it doesn't travel.
    internal readonly RouteStep[][] routes =
        [new RouteStep[PathAct.PATH_MAX_NEW], new RouteStep[PathAct.PATH_MAX_NEW], new RouteStep[PathAct.PATH_MAX_NEW]];

    /// <summary>Where each straight route was blocked first.</summary>
    internal readonly PathWalker[] blockedWalkers = new PathWalker[3];

    internal readonly PathTraveller traveller = new();
}
