namespace com.stonecrow.vyr.messages.authorization;

public partial class PumpQuestAnswer : ConfirmationMessage
{
    public override int Type => 28;
}
