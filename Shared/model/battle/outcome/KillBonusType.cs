namespace com.stonecrow.vyr.entities.battle;

/// <summary>What a side earns for its kills.</summary>
public static class KillBonusType
{
    public const sbyte NONE = 0;
    public const sbyte Gold = 1;
}
