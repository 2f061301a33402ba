/*
 * Reports an action for a universal window back as one object.
 */
using com.stonecrow.vyr.entities.uw;

namespace com.stonecrow.vyr.messages.uw;

public partial class UniversalWindowRequest : Message
{
    public override int Type => MessageTypes.UNIVERSAL_WINDOW_REQUEST;

    public UWAction Action { get; set; }
}
