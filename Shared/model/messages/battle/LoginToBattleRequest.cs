namespace com.stonecrow.vyr.messages;

public partial class LoginToBattleRequest : Message
{
    public override int Type => MessageTypes.LOGIN_TO_BATTLE_REQUEST;

    public int BattleId { get; set; }
    public string BattleSession { get; set; }
    public string GameSessionId { get; set; }
    public PlayerIdentifier Identifier { get; set; }
}
