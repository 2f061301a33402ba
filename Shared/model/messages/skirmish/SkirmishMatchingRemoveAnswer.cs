namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingRemoveAnswer : ConfirmationMessage
{
    public override int Type => 2629;
}
