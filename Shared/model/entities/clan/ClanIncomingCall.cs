namespace com.stonecrow.vyr.entities.clan;

public partial class ClanIncomingCall : StoneCrowSerializable
{
    public DateTime Date { get; set; }
    public PublicProfile Profile { get; set; }
    public int Stage { get; set; }
}
