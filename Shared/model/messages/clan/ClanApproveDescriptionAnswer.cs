/*
 * Reports whether a clan description passed its text checks and returns that description.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveDescriptionAnswer : ConfirmationMessage
{
    /// <summary>
    /// Numbering starts at 2, matching the same text checks in ClanApproveNameAnswer.
    /// </summary>
    public const sbyte STATUS_NOT_VALID_LENGTH = 2;
    public const sbyte STATUS_NOT_VALID_CHAR_SYMBOLS = 3;
    public const sbyte STATUS_TOO_MUCH_SPACES = 4;

    public override int Type => MessageTypes.CLAN_APPROVE_DESCRIPTION_ANSWER;
    public override int RequestType => MessageTypes.CLAN_APPROVE_DESCRIPTION_REQUEST;

    public string Description { get; set; }
}
