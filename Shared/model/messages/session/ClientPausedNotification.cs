/*
 * Signals that a client has paused, by message type alone.
 */
namespace com.stonecrow.vyr.messages.session;

public partial class ClientPausedNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLIENT_PAUSED_NOTIFICATION;
}
