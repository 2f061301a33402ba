/*
 * Reports the outcome of accepting or rejecting a clan call, with the profile, the participant
 * entry and the decision.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallConfirmationAnswer : ConfirmationMessage
{
    /// <summary>
    /// These codes describe why the operation failed, not which decision was made.
    /// </summary>
    public const sbyte STATUS_CLAN_IS_FULL = 1;
    public const sbyte STATUS_ANOTHER_CLAN = 2;
    public const sbyte STATUS_FRACTION_MISMATCH = 3;
    public const sbyte STATUS_LEVEL_TOO_LOW = 4;
    public const sbyte STATUS_HAVE_NO_RIGHT = 5;
    public const sbyte STATUS_CALL_EXPIRED = 6;
    public const sbyte STATUS_CLAN_DELETED = 7;
    public const sbyte STATUS_EXCEPTION = 8;

    public override int Type => MessageTypes.CLAN_CALL_CONFIRMATION_ANSWER;
    public override int RequestType => MessageTypes.CLAN_CALL_CONFIRMATION_REQUEST;

    [Text(TextKind.Profile)] public PublicProfile Profile { get; set; }
    [Text(TextKind.Hidden)] public ClanParticipant Participant { get; set; }
    /// <summary>
    /// Uses the request's decision values: 0 for reject and 1 for accept. It is separate from the
    /// failure codes above, where 1 means the clan is full.
    /// </summary>
    public sbyte DecisionStatus { get; set; }
}
