/*
 * Announces that a training battle was refused, without a reason.
 */
namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleRefuse : OutgoingMessage
{
    public override int Type => MessageTypes.TRAINING_BATTLE_REFUSE;
}
