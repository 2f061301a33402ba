/*
 * Answers SessionRestoreRequest; a positive status says why the session was not simply resumed.
 */
namespace com.stonecrow.vyr.messages;

public partial class SessionRestoreAnswer : ConfirmationMessage
{
    public const sbyte STATUS_SESSION_WAS_NOT_FOUND = 1;
    public const sbyte STATUS_EXCEPTION = 2;
    public const sbyte STATUS_NETSESSION_TIMEOUT = 3;
    public const sbyte STATUS_SERVER_REBOOT = 4;
    public const sbyte STATUS_PAUSE_TIMEOUT = 5;
    public const sbyte STATUS_GAMESESSION_TIMEOUT = 6;
    public const sbyte STATUS_CLIENT_RELOGINED = 7;
    public const sbyte STATUS_GOTO_BATTLE = 8;
    public const sbyte STATUS_DISCONNECTED = 9;
    public const sbyte STATUS_REFUSE_PVP = 10;
    public const sbyte STATUS_PROTOCOL_ERROR = 11;

    public override int Type => MessageTypes.SESSION_RESTORE_ANSWER;
    public override int RequestType => MessageTypes.SESSION_RESTORE_REQUEST;

    /// <summary>
    /// Computed from Status on each read: 0 gives false, while 8 (STATUS_GOTO_BATTLE) gives true. A
    /// new positive code therefore becomes terminal automatically.
    /// </summary>
    public override bool Terminal => Status > 0;
}
