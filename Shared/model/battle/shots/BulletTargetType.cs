namespace com.stonecrow.vyr.entities.battle;

/// <summary>What a shot hit, as the view is told.</summary>
public static class BulletTargetType
{
    public const sbyte INFANTRY = 0;
    public const sbyte VEHICLE = 1;
    public const sbyte AIRCRAFT = 2;
    public const sbyte SHIP = 3;
    public const sbyte BUILDING = 4;
    public const sbyte TERRITORY = 5;
    public const sbyte AIR = 6;
}
