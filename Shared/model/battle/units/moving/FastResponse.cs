namespace com.stonecrow.vyr.entities;

/// <summary>The stages of a unit's quick answer to a move order.</summary>
public static class FastResponse
{
    public const sbyte INIT_STEP = -1;
    public const sbyte NONE = 0;
    public const sbyte WAIT_CALC_PATH = 1;
    public const sbyte BEFORE_MOVE = 2;
    public const sbyte MOVE = 3;
}
