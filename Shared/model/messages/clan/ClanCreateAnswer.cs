/*
 * Reports the outcome of creating a clan and carries the clan's public data.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCreateAnswer : ConfirmationMessage
{
    /// <summary>
    /// Codes 1 to 4 cover the chosen name, with the numbers used for approving and changing names.
    /// Codes 5 to 8 cover the creator's own situation, and 9 returns to the name.
    /// </summary>
    public const sbyte STATUS_NOT_UNIQUE_NAME = 1;
    public const sbyte STATUS_NOT_VALID_LENGTH = 2;
    public const sbyte STATUS_NOT_VALID_CHAR_SYMBOLS = 3;
    public const sbyte STATUS_TOO_MUCH_SPACES = 4;
    public const sbyte STATUS_PARTICIPATE_IN_OTHER_CLAN = 5;
    public const sbyte STATUS_LEVEL_IS_TOO_LOW = 6;
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 7;
    public const sbyte STATUS_MATCHED_TO_BATTLE = 8;
    public const sbyte STATUS_TO_SENSITIVEWORDS = 9;

    public override int Type => MessageTypes.CLAN_CREATE_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CREATE_REQUEST;

    public PublicClan Clan { get; set; }
}
