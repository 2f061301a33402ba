namespace com.stonecrow.vyr.messages;

public partial class ReturnFromBattleRequest : OutgoingMessage
{
    public override int Type => MessageTypes.RETURN_FROM_BATTLE_REQUEST;

    [Secret] public string SessionId { get; set; }
    public string BattleSessionId { get; set; }
    public string GameSessionId { get; set; }
}
