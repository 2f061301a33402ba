/*
 * Answers a training battle invitation and offers ready-made refusals, one for each status code
 * declared here.
 */
namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleInviteAnswer : ConfirmationMessage
{
    public const sbyte STATUS_PROFILE_IS_ALREADY_TRAINING = 1;
    public const sbyte STATUS_PROFILE_SELF_INVITING = 2;
    public const sbyte STATUS_PROFILE_IS_IGNORING = 3;
    public const sbyte STATUS_PROFILE_OFFLINE = 4;

    public override int Type => MessageTypes.TRAINING_BATTLE_INVITE_ANSWER;
    public override int RequestType => MessageTypes.TRAINING_BATTLE_INVITE_REQUEST;

    /// <summary>
    /// Each read builds a new answer, so changing one leaves the others as they are.
    /// </summary>
    public static TrainingBattleInviteAnswer Ignoring => new() { Status = STATUS_PROFILE_IS_IGNORING };

    /// <summary>
    /// The factories set the inherited status alone, here to 1, and leave the rest at its defaults.
    /// </summary>
    public static TrainingBattleInviteAnswer alreadyTraining() => new() { Status = STATUS_PROFILE_IS_ALREADY_TRAINING };

    public static TrainingBattleInviteAnswer selfInvitation() => new() { Status = STATUS_PROFILE_SELF_INVITING };

    public static TrainingBattleInviteAnswer offline() => new() { Status = STATUS_PROFILE_OFFLINE };
}
