/*
 * Replies to a notification without naming which one it was.
 */
namespace com.stonecrow.vyr.messages;

public partial class NotificationAnswer : Message
{
    public override int Type => MessageTypes.NOTIFICATION_ANSWER;
}
