namespace com.stonecrow.vyr.entities;

/// <summary>The stages of a unit's acceleration.</summary>
public static class AccelerateStage
{
    public const sbyte STAND = 0;
    public const sbyte ACCELERATE = 1;
    public const sbyte GO = 2;
    public const sbyte TURN = 3;
    public const sbyte BREAK = 4;
}
