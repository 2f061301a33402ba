namespace com.stonecrow.vyr.messages.training;

public partial class TrainingBattleInviteAnswer : ConfirmationMessage
{
    public override int Type => 2611;
}
