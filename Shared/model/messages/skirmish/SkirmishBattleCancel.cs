namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleCancel : OutgoingMessage
{
    public override int Type => 2626;
}
