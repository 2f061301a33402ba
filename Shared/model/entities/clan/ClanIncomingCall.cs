namespace com.stonecrow.vyr.entities.clan;

/// <summary>A request to join the player's clan.</summary>
public partial class ClanIncomingCall : PlainRecord
{
    public PublicProfile Profile { get; set; }
    public DateTime Date { get; set; }
    public int Stage { get; set; }
}
