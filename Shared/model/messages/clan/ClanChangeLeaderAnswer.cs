/*
 * Reports the outcome of a clan leadership change, with the profile concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanChangeLeaderAnswer : ConfirmationMessage
{
    /// <summary>
    /// Lack of rights is 1 here but 3 in the deputy and emblem answers, so codes must be read per
    /// message.
    /// </summary>
    public const sbyte STATUS_HAVE_NO_RIGHT = 1;
    public const sbyte PROFILE_DOES_NOT_BELONG_TO_CLAN = 2;
    public const sbyte CLAN_IS_EMPTY = 3;
    public const sbyte STATUS_EXCEPTION = 4;

    public override int Type => MessageTypes.CLAN_CHANGE_LEADER_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CHANGE_LEADER_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
}
