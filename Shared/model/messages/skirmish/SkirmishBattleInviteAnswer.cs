namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleInviteAnswer : ConfirmationMessage
{
    public override int Type => 2621;
}
