/*
 * Returns announcement text as a confirmation, under message type 2072.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveAnnouncementAnswer : ConfirmationMessage
{
    public override int Type => 2072;

    public string Announcement { get; set; }
}
