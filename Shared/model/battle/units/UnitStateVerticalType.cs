namespace com.stonecrow.vyr.entities;

/// <summary>Whether the view may tilt a unit with the ground.</summary>
public static class UnitStateVerticalType
{
    public const sbyte TILT_ALLOWED = 0;
    public const sbyte TILT_PROHIBITED = 1;
}
