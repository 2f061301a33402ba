/*
 * Answers SkirmishBattleInviteRequest, with a code for each reason an invitation is refused and
 * ready-made answers for the commoner ones.
 */
namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleInviteAnswer : ConfirmationMessage
{
    public const sbyte STATUS_PROFILE_IS_ALREADY_SKIRMISH = 1;
    public const sbyte STATUS_PROFILE_SELF_INVITING = 2;
    public const sbyte STATUS_PROFILE_IS_IGNORING = 3;
    public const sbyte STATUS_PROFILE_OFFLINE = 4;
    public const sbyte STATUS_CANT_INVITE_TODAY = 5;
    public const sbyte STATUS_CANT_RECEIVE_TODAY = 6;
    /// <summary>
    /// Codes 7, 8 and 9 have no factory below, so a caller sets Status itself.
    /// </summary>
    public const sbyte STATUS_DIFFERENT_LEAGUES = 7;
    public const sbyte STATUS_CONTEST_FINISHED = 8;
    public const sbyte STATUS_RECEIVER_TOO_OLD = 9;

    public override int Type => MessageTypes.SKIRMISH_BATTLE_INVITE_ANSWER;
    public override int RequestType => MessageTypes.SKIRMISH_BATTLE_INVITE_REQUEST;

    /// <summary>
    /// Builds a new answer on every read, although it looks like a stored value; two reads give
    /// separate objects, so changing one leaves the other alone.
    /// </summary>
    public static SkirmishBattleInviteAnswer Ignoring => new() { Status = STATUS_PROFILE_IS_IGNORING };

    /// <summary>
    /// Reports status 1, the "already skirmish" code, despite the differing method name.
    /// </summary>
    public static SkirmishBattleInviteAnswer alreadyTraining() => new() { Status = STATUS_PROFILE_IS_ALREADY_SKIRMISH };

    public static SkirmishBattleInviteAnswer selfInvitation() => new() { Status = STATUS_PROFILE_SELF_INVITING };

    public static SkirmishBattleInviteAnswer offline() => new() { Status = STATUS_PROFILE_OFFLINE };

    public static SkirmishBattleInviteAnswer cantInviteToday() => new() { Status = STATUS_CANT_INVITE_TODAY };

    public static SkirmishBattleInviteAnswer cantReceiveToday() => new() { Status = STATUS_CANT_RECEIVE_TODAY };
}
