/*
 * Asks to restore a session, giving both session ids and a numeric reason.
 */
namespace com.stonecrow.vyr.messages;

public partial class SessionRestoreRequest : Message
{
    public override int Type => 60;

    public string GameSessionId { get; set; }
    public int Reason { get; set; }
    public string SessionId { get; set; }
}
