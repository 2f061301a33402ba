namespace com.stonecrow.vyr.entities.battle;

public partial class Path : StoneCrowSerializable
{
    public sbyte[] CurrRoute { get; set; }
    public int DistBest { get; set; }
    public int DistWalledBest { get; set; }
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
    public bool[] RouteCross { get; set; }
    public short[] RouteLength { get; set; }
    public short[] RoutePos { get; set; }
    public int[] RouteTick { get; set; }
    public short[] RouteWallPos { get; set; }
    public short[] RouteWeight { get; set; }
    public bool[][] RoutesCross { get; set; }
    public int[][] RoutesDelay { get; set; }
    public sbyte[][] RoutesObstacle { get; set; }
    public int[][] RoutesTick { get; set; }
    public short[][] RoutesX { get; set; }
    public short[][] RoutesY { get; set; }
    public Coordinate SwitchShift { get; set; }
    public int TickBest { get; set; }
    public int TickWalledBest { get; set; }
    public sbyte[] WaitPeriods { get; set; }
    public bool WallsAreObstacle { get; set; }
    public short[] WayLength { get; set; }
}
