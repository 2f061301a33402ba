/*
 * Reports the outcome of removing the clan deputy, with the profile concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanRemoveDeputyAnswer : ConfirmationMessage
{
    /// <summary>
    /// Mirrors code 1 of ClanAddDeputyAnswer, which means the opposite: a deputy is already set.
    /// </summary>
    public const sbyte STATUS_DEPUTY_IS_NOT_SET = 1;
    public const sbyte STATUS_HAVE_NO_RIGHT = 2;
    public const sbyte STATUS_EXCEPTION = 3;

    public override int Type => MessageTypes.CLAN_REMOVE_DEPUTY_ANSWER;
    public override int RequestType => MessageTypes.CLAN_REMOVE_DEPUTY_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
}
