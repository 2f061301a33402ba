/*
 * Asks to cancel a training battle, without naming it.
 */
namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleCancelRequest : Message
{
    public override int Type => MessageTypes.TRAINING_BATTLE_CANCEL_REQUEST;
}
