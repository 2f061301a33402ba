/*
 * Answers a 2x2 battle invitation, with ready-made refusals for the first four status codes.
 */
namespace com.stonecrow.vyr.messages.worldwar2x2;

public partial class WorldWar2x2InviteAnswer : ConfirmationMessage
{
    public const sbyte STATUS_PROFILE_IS_ALREADY_BATTLE = 1;
    public const sbyte STATUS_PROFILE_SELF_INVITING = 2;
    public const sbyte STATUS_PROFILE_IS_IGNORING = 3;
    public const sbyte STATUS_PROFILE_OFFLINE = 4;
    /// <summary>
    /// Codes 5 to 8 have no factory here, so the sender sets the status itself.
    /// </summary>
    public const sbyte STATUS_DIFFERENT_FRACTIONS = 5;
    public const sbyte STATUS_RANK_TOO_LOW = 6;
    public const sbyte STATUS_MISTIMED = 7;
    public const sbyte STATUS_RECEIVER_TOO_OLD = 8;

    public override int Type => MessageTypes.WW_2X2_INVITE_ANSWER;
    public override int RequestType => MessageTypes.WW_2X2_INVITE_REQUEST;

    /// <summary>
    /// Each read builds a new answer, so no two callers share one.
    /// </summary>
    public static WorldWar2x2InviteAnswer Ignoring => new() { Status = STATUS_PROFILE_IS_IGNORING };

    /// <summary>
    /// Despite the name, this reports status 1, a profile that is already in a battle.
    /// </summary>
    public static WorldWar2x2InviteAnswer alreadyTraining() => new() { Status = STATUS_PROFILE_IS_ALREADY_BATTLE };

    public static WorldWar2x2InviteAnswer selfInvitation() => new() { Status = STATUS_PROFILE_SELF_INVITING };

    public static WorldWar2x2InviteAnswer offline() => new() { Status = STATUS_PROFILE_OFFLINE };
}
