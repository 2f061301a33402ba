namespace com.stonecrow.vyr.messages;

public partial class ReadyToBattleAnswer : OutgoingMessage
{
    public override int Type => MessageTypes.READY_TO_BATTLE_ANSWER;
    public override int RequestType => MessageTypes.READY_TO_BATTLE_REQUEST;
}
