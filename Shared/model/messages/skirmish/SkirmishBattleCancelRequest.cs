namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleCancelRequest : Message
{
    public override int Type => 2624;
}
