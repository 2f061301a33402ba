/*
 * Asks to log out, giving a reason.
 */
using com.stonecrow.vyr.messages.session;

namespace com.stonecrow.vyr.messages;

public partial class LogoutRequest : Message
{
    public override int Type => MessageTypes.LOGOUT_REQUEST;

    /// <summary>
    /// Holds a LogoutReason as int, so -4 means UserQuit.
    /// </summary>
    [Text(Names = typeof(LogoutReason))] public int Reason { get; set; }
}
