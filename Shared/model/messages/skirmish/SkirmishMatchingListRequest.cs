namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingListRequest : Message
{
    public override int Type => 2256;
}
