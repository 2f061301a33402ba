namespace com.stonecrow.vyr.entities.battle;

/// <summary>Shots from their creation to their impact.</summary>
public static partial class ShotAct
{
    /// <summary>Results of <see cref="act"/>: it flies on, it ended without impact, it struck.</summary>
    public const sbyte BULLET_ACTION_NO = 0;
    public const sbyte BULLET_ACTION_END = 1;
    public const sbyte BULLET_ACTION_DAMAGE = 2;
}
