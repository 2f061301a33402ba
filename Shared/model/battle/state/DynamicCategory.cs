/*
 * Supplies the values for Dynamic.DynCategory. An unset category reads as 0 and so passes for a
 * building, and as constants are compiled into their users, renumbering requires rebuilding
 * dependent assemblies.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The kinds of objects on a battlefield.</summary>
public static class DynamicCategory
{
    public const sbyte DYNAMIC_CATEGORY_BUILDING = 0;
    public const sbyte DYNAMIC_CATEGORY_UNIT = 1;
    public const sbyte DYNAMIC_CATEGORY_DUMMY = 2;
    public const sbyte DYNAMIC_CATEGORY_SKIRT = 3;
    public const sbyte DYNAMIC_CATEGORY_EMPTY_TARGET = 4;
    public const sbyte DYNAMIC_CATEGORY_FLAG = 5;
    public const sbyte DYNAMIC_CATEGORY_BUILDING_NEUTRAL = 6;
    public const sbyte DYNAMIC_CATEGORY_WALL = 7;
    public const sbyte DYNAMIC_CATEGORY_BONUS_CHEST = 8;
    public const sbyte DYNAMIC_CATEGORY_CHECK_POINT = 9;
}
