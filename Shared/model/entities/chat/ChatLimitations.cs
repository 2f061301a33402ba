/*
 * Holds chat limits on message length, history size, participants and times, together with the
 * level and rank they refer to.
 */
namespace com.stonecrow.vyr.entities.chat;

public partial class ChatLimitations : Entity
{
    public override int EntityType => EntityTypes.CHAT_LIMITATIONS;

    public int MessageLength { get; set; }
    public int SupportMessageLength { get; set; }
    public int HistoryPartLength { get; set; }
    public int OfflineCheckTime { get; set; }
    public int IgnoreTime { get; set; }
    public int ParticipantsAmount { get; set; }
    [Text(TextKind.Hidden)] public int LevelId { get; set; }
    /// <summary>
    /// Stored separately from Rank; assigning one does not update the other.
    /// </summary>
    [Text(TextKind.Hidden)] public int RankId { get; set; }
    [Text(TextKind.Hidden)] public ProfileRank Rank { get; set; }
    [Text(TextKind.Hidden)] public int PrivateParticipants { get; set; }
}
