/*
 * Server notice that unlocks the client; the type is its content.
 */
namespace com.stonecrow.vyr.messages.authorization;

public partial class ClientUnlockNotification : OutgoingMessage
{
    public override int Type => MessageTypes.CLIENT_UNLOCK_NOTIFICATION;
}
