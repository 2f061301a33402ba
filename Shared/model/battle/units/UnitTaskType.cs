namespace com.stonecrow.vyr.entities;

/// <summary>The task that the view shows for a unit; a wider set than the tasks of <see cref="Unit"/>.</summary>
public static class UnitTaskType
{
    public const sbyte NONE = 0;
    public const sbyte PATROL = 1;
    public const sbyte DEFEND = 2;
    public const sbyte HOLD_POSITION = 3;
    public const sbyte HIDE = 4;
    public const sbyte BOMBARD = 5;
    public const sbyte MINE = 6;
    public const sbyte DEMINE = 7;
    public const sbyte DONT_SHOOT = 8;
    public const sbyte LOADING = 9;
    public const sbyte TRANSPORT_LOAD = 10;
    public const sbyte TRANSPORT_UNLOAD = 11;
}
