/*
 * Sends a text message as a window object that describes it.
 */
using com.stonecrow.vyr.entities.tms;

namespace com.stonecrow.vyr.messages;

public partial class TextMessageNotification : OutgoingMessage
{
    public override int Type => MessageTypes.TEXT_MESSAGE_NOTIFICATION;

    public TMSWindow Window { get; set; }
}
