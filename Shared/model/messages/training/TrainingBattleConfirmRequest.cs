/*
 * Accepts or declines a training battle through one flag.
 */
namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleConfirmRequest : Message
{
    public override int Type => MessageTypes.TRAINING_BATTLE_CONFIRM_REQUEST;

    public bool Confirm { get; set; }
}
