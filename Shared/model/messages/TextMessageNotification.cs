/*
 * Server message that delivers a TMSWindow to display; TextMessageAnswer reports the button.
 */
using com.stonecrow.vyr.entities.tms;

namespace com.stonecrow.vyr.messages;

public partial class TextMessageNotification : OutgoingMessage
{
    public override int Type => 240;

    public TMSWindow Window { get; set; }
}
