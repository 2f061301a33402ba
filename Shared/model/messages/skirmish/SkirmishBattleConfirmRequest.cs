namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleConfirmRequest : Message
{
    public override int Type => 2623;

    public bool Confirm { get; set; }
}
