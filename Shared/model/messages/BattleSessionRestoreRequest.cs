/*
 * Asks to restore a battle session, identified by three separate session ids and a numeric Reason.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleSessionRestoreRequest : Message
{
    public override int Type => 5090;

    public string BattleSessionId { get; set; }
    public string GameSessionId { get; set; }
    public int Reason { get; set; }
    public string SessionId { get; set; }
}
