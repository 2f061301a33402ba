/*
 * Reports the outcome of rejecting every clan call at once, without listing the calls.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRejectAllCallsAnswer : ConfirmationMessage
{
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;

    public override int Type => MessageTypes.CLAN_REJECT_ALL_CALLS_ANSWER;
    public override int RequestType => MessageTypes.CLAN_REJECT_ALL_CALLS_REQUEST;
}
