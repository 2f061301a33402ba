/*
 * Holds what matching knows about one player's battle: mission, author, opponent, win ratios,
 * matching counters and bot choice. TextFields names eight of the properties for the text form;
 * the win ratios and previous opponents are not among them.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

[TextFields(
    nameof(SizeType), nameof(Mission), nameof(Author), nameof(PlayersConfiguration), nameof(Opponent),
    nameof(PlayerStage), nameof(BotOrAlive), nameof(MissedMatchingsUntilBot))]
public partial class BattleCondition : PlainRecord
{
    /// <summary>
    /// Values for DebugState; a new record starts at 0, the normal state.
    /// </summary>
    public const sbyte DEBUG_STATE_NORMAL = 0;
    public const sbyte DEBUG_STATE_NO_BOT = 1;
    public const sbyte DEBUG_STATE_SPEC_MISSION = 2;
    /// <summary>
    /// Values for PlayerStage start at 1, so a record whose stage was not set holds 0, which is
    /// none of these.
    /// </summary>
    public const sbyte STAGE_BOTS = 1;
    public const sbyte STAGE_ENTER_PVP = 2;
    public const sbyte STAGE_ADAPT_PVP = 3;
    public const sbyte STAGE_SUPPORT = 4;
    public const sbyte STAGE_VETERAN = 5;
    /// <summary>
    /// Values for BotOrAlive: 0 is a live opponent and also the default, 1 to 3 are bots of rising
    /// difficulty.
    /// </summary>
    public const sbyte ALIVE = 0;
    public const sbyte BOT_EASY = 1;
    public const sbyte BOT_MEDIUM = 2;
    public const sbyte BOT_HARD = 3;

    public int SizeType { get; set; }
    public MissionDescription Mission { get; set; }
    [Text(TextKind.Profile)] public Profile Author { get; set; }
    public int PlayersConfiguration { get; set; }
    public int Opponent { get; set; }
    public List<int> PreviousOpponents { get; set; }
    public int[] MissionTypeCount { get; set; }
    public int WinRatio { get; set; }
    public int WinRatioNewbie { get; set; }
    public int WinRatioCorrected { get; set; }
    public int StarsCorrected { get; set; }
    public int ProperMatchingCount { get; set; }
    public int GreaterMatchingCount { get; set; }
    public int WinningStreak { get; set; }
    public sbyte DebugState { get; set; }
    public sbyte PlayerStage { get; set; }
    public sbyte BotOrAlive { get; set; }
    public sbyte MissedMatchingsUntilBot { get; set; }
}
