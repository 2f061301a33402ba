namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAnnouncementRequest : Message
{
    public override int Type => 2068;

    public string Announcement { get; set; }
}
