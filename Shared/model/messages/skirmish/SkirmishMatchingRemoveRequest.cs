namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingRemoveRequest : Message
{
    public override int Type => 2628;
}
