namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingAddRequest : Message
{
    public override int Type => 2618;
}
