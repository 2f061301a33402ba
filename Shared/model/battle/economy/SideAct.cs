namespace com.stonecrow.vyr.entities.battle;

/// <summary>The economy of a side, its boosts, drops, redeploys and nuclear launches.</summary>
public static partial class SideAct
{
    /// <summary>Barracks and factories allowed by the level of the best headquarters.</summary>
    public const sbyte BARRACKS_HQ1_AMOUNT = 2;
    public const sbyte FACTORIES_HQ1_AMOUNT = 1;
    public const sbyte BARRACKS_HQ2_AMOUNT = 3;
    public const sbyte FACTORIES_HQ2_AMOUNT = 2;
    public const sbyte BARRACKS_HQ3_AMOUNT = 4;
    public const sbyte FACTORIES_HQ3_AMOUNT = 3;
}
