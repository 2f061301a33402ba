/*
 * Reports whether a proposed clan name is acceptable and returns that name.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanApproveNameAnswer : ConfirmationMessage
{
    public const sbyte STATUS_NOT_UNIQUE_NAME = 1;
    public const sbyte STATUS_NOT_VALID_LENGTH = 2;
    public const sbyte STATUS_NOT_VALID_CHAR_SYMBOLS = 3;
    public const sbyte STATUS_TOO_MUCH_SPACES = 4;
    /// <summary>
    /// The value is 9 here and in ClanCreateAnswer but 8 in ClanChangeNameAnswer, so the codes are
    /// not interchangeable.
    /// </summary>
    public const sbyte STATUS_TO_SENSITIVEWORDS = 9;

    public override int Type => MessageTypes.CLAN_APPROVE_NAME_ANSWER;
    public override int RequestType => MessageTypes.CLAN_APPROVE_NAME_REQUEST;

    public string Name { get; set; }
}
