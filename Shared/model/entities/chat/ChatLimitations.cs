namespace com.stonecrow.vyr.entities.chat;

public partial class ChatLimitations : Entity
{
    public override int EntityType => 17;

    public int HistoryPartLength { get; set; }
    public int IgnoreTime { get; set; }
    public int LevelId { get; set; }
    public int MessageLength { get; set; }
    public int OfflineCheckTime { get; set; }
    public int ParticipantsAmount { get; set; }
    public int PrivateParticipants { get; set; }
    public ProfileRank Rank { get; set; }
    public int RankId { get; set; }
    public int SupportMessageLength { get; set; }
}
