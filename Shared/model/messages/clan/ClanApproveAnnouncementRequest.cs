/*
 * Submits announcement text for approval, separately from ClanAnnouncementRequest, which has its
 * own type.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveAnnouncementRequest : Message
{
    public override int Type => MessageTypes.CLAN_APPROVE_ANNOUNCEMENT_REQUEST;

    public string Announcement { get; set; }
}
