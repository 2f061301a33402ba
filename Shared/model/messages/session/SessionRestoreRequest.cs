/*
 * Asks to resume an earlier session, identified by SessionId and GameSessionId.
 */
using com.stonecrow.vyr.messages.session;

namespace com.stonecrow.vyr.messages;

public partial class SessionRestoreRequest : Message
{
    public override int Type => MessageTypes.SESSION_RESTORE_REQUEST;

    /// <summary>
    /// Holds a SessionRestoreReason as int; left unset it is 0, Unknown.
    /// </summary>
    [Text(Names = typeof(SessionRestoreReason))] public int Reason { get; set; }
    [Secret] public string SessionId { get; set; }
    public string GameSessionId { get; set; }
}
