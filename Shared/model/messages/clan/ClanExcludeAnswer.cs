/*
 * Reports the outcome of excluding a clan member; the member is not repeated.
 */
namespace com.stonecrow.vyr.messages.clan;

public partial class ClanExcludeAnswer : ConfirmationMessage
{
    public const sbyte STATUS_DOES_NOT_BELONG = 1;
    public const sbyte STATUS_HAVE_NO_RIGHT = 2;
    public const sbyte STATUS_LEADER_CANT_LEAVE = 3;
    public const sbyte STATUS_CANT_EXCLUDE_YOURSELF = 4;
    public const sbyte STATUS_CANT_EXCLUDE_TODAY_ANYMORE = 5;
    /// <summary>
    /// The numbering skips 6, so these values are not a continuous range to loop over or index by.
    /// </summary>
    public const sbyte STATUS_EXCEPTION = 7;

    public override int Type => MessageTypes.CLAN_EXCLUDE_ANSWER;
    public override int RequestType => MessageTypes.CLAN_EXCLUDE_REQUEST;
}
