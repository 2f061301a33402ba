namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAnnouncementUpdated : OutgoingMessage
{
    public override int Type => 2070;

    public string Announcement { get; set; }
    public sbyte AnnouncementId { get; set; }
}
