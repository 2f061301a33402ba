/*
 * Counterpart of ClientPausedNotification, signalling that a client has resumed.
 */
namespace com.stonecrow.vyr.messages.session;

public partial class ClientResumeNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLIENT_RESUME_NOTIFICATION;
}
