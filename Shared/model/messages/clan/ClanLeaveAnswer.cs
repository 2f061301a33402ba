/*
 * Reports the outcome of leaving a clan.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanLeaveAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DOES_NOT_BELONG = 1;
    /// <summary>
    /// The leader is refused here with 2; ClanExcludeAnswer uses 3 for it.
    /// </summary>
    public const sbyte STATUS_LEADER_CANT_LEAVE = 2;
    public const sbyte STATUS_EXCEPTION = 3;

    public override int Type => MessageTypes.CLAN_LEAVE_ANSWER;
    public override int RequestType => MessageTypes.CLAN_LEAVE_REQUEST;
}
