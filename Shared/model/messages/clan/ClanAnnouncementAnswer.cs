/*
 * Reports the outcome of changing the clan announcement and returns the text with its id.
 */
namespace com.stonecrow.vyr.messages.clan;

[TextAlone]
public partial class ClanAnnouncementAnswer : ConfirmationMessage
{
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;
    /// <summary>
    /// Codes 2 to 4 concern the text itself, while 1 concerns the sender's rights.
    /// </summary>
    public const sbyte STATUS_NOT_VALID_LENGTH = 2;
    public const sbyte STATUS_NOT_VALID_CHAR_SYMBOLS = 3;
    public const sbyte STATUS_TOO_MUCH_SPACES = 4;

    public override int Type => MessageTypes.CLAN_ANNOUNCEMENT_ANSWER;
    public override int RequestType => MessageTypes.CLAN_ANNOUNCEMENT_REQUEST;

    public string Announcement { get; set; }
    public sbyte AnnouncementId { get; set; }
}
