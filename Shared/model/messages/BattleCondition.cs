/*
 * Gathers the figures behind matching a player to a battle: the author's profile, the mission,
 * earlier opponents and several counters. It has no Type, as it is serializable data and not a
 * message.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class BattleCondition : StoneCrowSerializable
{
    public Profile Author { get; set; }
    public sbyte BotOrAlive { get; set; }
    public sbyte DebugState { get; set; }
    public int GreaterMatchingCount { get; set; }
    public sbyte MissedMatchingsUntilBot { get; set; }
    public MissionDescription Mission { get; set; }
    public int[] MissionTypeCount { get; set; }
    public int Opponent { get; set; }
    public sbyte PlayerStage { get; set; }
    public int PlayersConfiguration { get; set; }
    public List<int> PreviousOpponents { get; set; }
    public int ProperMatchingCount { get; set; }
    public int SizeType { get; set; }
    /// <summary>
    /// The corrected figures sit beside the uncorrected WinRatio, so readers must pick the one they
    /// mean.
    /// </summary>
    public int StarsCorrected { get; set; }
    public int WinRatio { get; set; }
    public int WinRatioCorrected { get; set; }
    public int WinRatioNewbie { get; set; }
    public int WinningStreak { get; set; }
}
