namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleCancelAnswer : ConfirmationMessage
{
    public override int Type => 2615;
}
