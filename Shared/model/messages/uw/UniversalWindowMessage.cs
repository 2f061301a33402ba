/*
 * Sends a universal window, wholly described by the object it carries.
 */
using com.stonecrow.vyr.entities.uw;

namespace com.stonecrow.vyr.messages.uw;

public partial class UniversalWindowMessage : OutgoingMessage
{
    public override int Type => MessageTypes.UNIVERSAL_WINDOW_MESSAGE;

    public UniversalWindow Window { get; set; }
}
