/*
 * Reports the outcome of naming a clan deputy, with the profile concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanAddDeputyAnswer : ConfirmationMessage
{
    /// <summary>
    /// Codes are local to this message: lack of rights is 3 here but 1 in ClanChangeLeaderAnswer,
    /// so compare against this class's constants.
    /// </summary>
    public const sbyte DEPUTY_IS_ALREADY_SET = 1;
    public const sbyte PROFILE_DOES_NOT_BELONG_TO_CLAN = 2;
    public const sbyte STATUS_HAVE_NO_RIGHT = 3;
    public const sbyte STATUS_LEADER_CANT_BE_DEPUTY = 4;
    public const sbyte STATUS_EXCEPTION = 5;

    public override int Type => MessageTypes.CLAN_ADD_DEPUTY_ANSWER;
    public override int RequestType => MessageTypes.CLAN_ADD_DEPUTY_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
}
