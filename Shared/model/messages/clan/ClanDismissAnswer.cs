/*
 * Reports the outcome of dismissing a clan.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanDismissAnswer : ConfirmationMessage
{
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;
    /// <summary>
    /// A clan that still has members is reported separately from one already deleted, which is 3.
    /// </summary>
    public const sbyte STATUS_CLAN_NOT_EMPTY = 2;
    public const sbyte STATUS_CLAN_DELETED = 3;
    public const sbyte STATUS_EXCEPTION = 4;

    public override int Type => MessageTypes.CLAN_DISMISS_ANSWER;
    public override int RequestType => MessageTypes.CLAN_DISMISS_REQUEST;
}
