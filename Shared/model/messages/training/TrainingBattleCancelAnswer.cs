/*
 * Answers the request to cancel a training battle.
 */
namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleCancelAnswer : ConfirmationMessage
{
    /// <summary>
    /// Cancelling came too late because the battle was already matched.
    /// </summary>
    public const sbyte STATUS_ALREADY_MATCHED = 1;

    public override int Type => MessageTypes.TRAINING_BATTLE_CANCEL_ANSWER;
    public override int RequestType => MessageTypes.TRAINING_BATTLE_CANCEL_REQUEST;
}
