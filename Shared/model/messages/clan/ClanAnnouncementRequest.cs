/*
 * Submits new clan announcement text; the answer adds an id to it.
 */
namespace com.stonecrow.vyr.messages.clan;

[TextAlone]
public partial class ClanAnnouncementRequest : Message
{
    public override int Type => MessageTypes.CLAN_ANNOUNCEMENT_REQUEST;

    public string Announcement { get; set; }
}
