/*
 * Announces changed clan announcement text together with its id, outside any request and answer
 * pair.
 */
namespace com.stonecrow.vyr.messages.clan;

[TextAlone]
public partial class ClanAnnouncementUpdated : OutgoingMessage
{
    /// <summary>
    /// Leaves the text null and the id 0 until both are set.
    /// </summary>
    public ClanAnnouncementUpdated()
    {
    }

    public ClanAnnouncementUpdated(string announcement, sbyte announcementId)
    {
        Announcement = announcement;
        AnnouncementId = announcementId;
    }

    public override int Type => MessageTypes.CLAN_ANNOUNCEMENT_UPDATED;

    [Text(TextKind.Hidden)] public string Announcement { get; set; }
    public sbyte AnnouncementId { get; set; }
}
