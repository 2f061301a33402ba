namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingAddAnswer : ConfirmationMessage
{
    public override int Type => 2619;
}
