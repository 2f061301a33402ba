namespace com.stonecrow.vyr.messages.authorization;

public partial class GoToBattleConfirmation : Message
{
    public override int Type => 2681;

    public bool Confirm { get; set; }
}
