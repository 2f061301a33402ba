namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishInfoRequest : Message
{
    public override int Type => 2251;
}
