namespace com.stonecrow.vyr.entities;

/// <summary>What a unit is shown to do.</summary>
public static class UnitActionType
{
    public const sbyte NONE = 0;
    public const sbyte MOVE = 1;
}
