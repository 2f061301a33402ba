namespace com.stonecrow.vyr.messages;

public partial class ReadyToBattleRequest : Message
{
    public override int Type => MessageTypes.READY_TO_BATTLE_REQUEST;
}
