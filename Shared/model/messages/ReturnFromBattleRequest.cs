/*
 * Server message, despite its suffix, that carries three separate session ids: battle, game and
 * plain session.
 */
namespace com.stonecrow.vyr.messages;

public partial class ReturnFromBattleRequest : OutgoingMessage
{
    public override int Type => 64;

    public string BattleSessionId { get; set; }
    public string GameSessionId { get; set; }
    public string SessionId { get; set; }
}
