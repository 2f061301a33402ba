namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAnnouncementAnswer : ConfirmationMessage
{
    public override int Type => 2069;

    public string Announcement { get; set; }
    public sbyte AnnouncementId { get; set; }
}
