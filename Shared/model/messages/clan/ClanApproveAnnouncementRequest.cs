namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveAnnouncementRequest : Message
{
    public override int Type => 2071;

    public string Announcement { get; set; }
}
