namespace com.stonecrow.vyr.messages;

public partial class InvalidBattleSide : OutgoingMessage
{
    public override int Type => MessageTypes.INVALID_BATTLE_SIDE;
}
