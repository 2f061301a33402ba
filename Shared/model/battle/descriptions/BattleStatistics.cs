using com.stonecrow.common;

namespace com.stonecrow.vyr.entities.battle.descriptions;

/// <summary>What the results of every battle have in common.</summary>
public abstract class BattleStatistics
{
    public const sbyte CHEAT_REASON_NONE = 0;
    public const sbyte CHEAT_REASON_COMMAND_EXECUTE_ERROR = 1;
    public const sbyte CHEAT_REASON_COMMAND_SEND_TICK_ERROR = 2;
    public const sbyte CHEAT_REASON_ERRORS_BY_SIDE = 3;
    public const sbyte CHEAT_REASON_ERROR_SURRENDER_VALUE = 4;
    public const sbyte CHEAT_REASON_CRC = 5;

    public string BattleSessionId { get; set; }
    public int BattleId { get; set; }
    public OrderedDictionary<int, BattleAchievements> Achievements { get; set; }

    /// <summary>In ticks.</summary>
    public int Duration { get; set; }

    public BattleFinishReason Reason { get; set; }

    /// <summary>One of the reasons above where <see cref="Reason"/> is cheating.</summary>
    public sbyte CheatReason { get; set; }
}
