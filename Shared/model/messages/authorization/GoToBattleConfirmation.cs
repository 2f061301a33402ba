namespace com.stonecrow.vyr.messages.authorization;

public partial class GoToBattleConfirmation : Message
{
    public override int Type => MessageTypes.GO_TO_BATTLE_CONFIRMATION;

    public bool Confirm { get; set; }
}
