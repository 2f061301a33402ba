/*
 * Announces that a training battle is cancelled, giving no reason.
 */
namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleCancel : OutgoingMessage
{
    public override int Type => MessageTypes.TRAINING_BATTLE_CANCEL;
}
