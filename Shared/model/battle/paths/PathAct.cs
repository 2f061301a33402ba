namespace com.stonecrow.vyr.entities.battle;

/// <summary>
/// Ways over the grid: planning, the reservation of cells in time, and the steps along a path.
/// </summary>
public static partial class PathAct
{
    /// <summary>Octants, counter-clockwise; o stands for o * 45 degrees and odd ones are diagonal.</summary>
    public const sbyte ORIENT_RIGHT = 0;
    public const sbyte ORIENT_RIGHT_UP = 1;
    public const sbyte ORIENT_UP = 2;
    public const sbyte ORIENT_LEFT_UP = 3;
    public const sbyte ORIENT_LEFT = 4;
    public const sbyte ORIENT_LEFT_DOWN = 5;
    public const sbyte ORIENT_DOWN = 6;
    public const sbyte ORIENT_RIGHT_DOWN = 7;

    /// <summary>The most points a unit's own path takes.</summary>
    public const int ROUTE_MAX = 96;

    /// <summary>The capacity of a route and of a result path, and the most steps of a detour.</summary>
    public const int PATH_MAX_NEW = 200;

    /// <summary>The most points of its path that a unit reserves and walks before it plans again.</summary>
    public const sbyte PATH_MAX_CUT = 7;

    /// <summary>Ticks that a unit whose plan was cancelled waits before it walks again.</summary>
    public const sbyte PATH_WAIT_TICK = 10;
}
