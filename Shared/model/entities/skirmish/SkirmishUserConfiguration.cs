/*
 * Gives a player's skirmish state: the invitation limits and counts, the matching intervals, the
 * current skirmish and the player's result in it.
 */
using com.stonecrow.vyr.entities.skirmish;

namespace com.stonecrow.vyr.entities;

public partial class SkirmishUserConfiguration : PlainRecord
{
    public int InvitationSend { get; set; }
    public int InvitationReceive { get; set; }
    public int BattlePrizeMult { get; set; }
    /// <summary>
    /// Counts invitations already used, to be compared with InvitationSend and InvitationReceive
    /// above.
    /// </summary>
    public int SentAlready { get; set; }
    public int ReceivedAlready { get; set; }
    public int MatchingIntervalMinor { get; set; }
    public int MatchingIntervalMajor { get; set; }
    public SkirmishInfo Info { get; set; }
    public SkirmishProfile Profile { get; set; }
    public OrderedDictionary<int, List<MissionDescription>> TrainingMissionsByType { get; set; }
    public List<int> MissionTypeNames { get; set; }
    public List<int> BoostPresetNames { get; set; }
}
