/*
 * Reports the outcome of renaming a clan and returns the name.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeNameAnswer : ConfirmationMessage
{
    /// <summary>
    /// Codes 1 to 4 match ClanApproveNameAnswer and ClanCreateAnswer; from 5 on they differ. Money
    /// shortage, for example, is 5 here and 7 when creating a clan.
    /// </summary>
    public const sbyte STATUS_NOT_UNIQUE_NAME = 1;
    public const sbyte STATUS_NOT_VALID_LENGTH = 2;
    public const sbyte STATUS_NOT_VALID_CHAR_SYMBOLS = 3;
    public const sbyte STATUS_TOO_MUCH_SPACES = 4;
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 5;
    public const sbyte STATUS_HAVE_NO_RIGHT = 6;
    public const sbyte STATUS_EXCEPTION = 7;
    public const sbyte STATUS_TO_SENSITIVEWORDS = 8;

    public override int Type => MessageTypes.CLAN_CHANGE_NAME_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHANGE_NAME_REQUEST;

    public string Name { get; set; }
}
