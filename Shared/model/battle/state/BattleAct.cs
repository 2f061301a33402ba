namespace com.stonecrow.vyr.entities.battle;

public static partial class BattleAct
{
    /// <summary>Why a win check runs: in the course of the tick, after a side gave up, or after its digest differed.</summary>
    public const sbyte AFTER_SURRENDER_FALSE = 0;
    public const sbyte AFTER_SURRENDER_TRUE = 1;
    public const sbyte AFTER_SURRENDER_CRC_CHEAT = 2;

    private static bool isSingleSideSurrender(Battle battle) =>
        (battle.FeaturesFlag & Battle.FEATURES_SINGLE_SIDE_SURRENDER) != 0;
}
