namespace com.stonecrow.vyr.entities.clan;

public partial class ClanCall : StoneCrowSerializable
{
    public PublicClan Clan { get; set; }
    public DateTime Date { get; set; }
}
