namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleCancelAnswer : ConfirmationMessage
{
    public override int Type => 2625;
}
