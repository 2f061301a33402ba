/*
 * Pushes a popup with a title, content and serial number; it derives from ConfirmationMessage but
 * sets no RequestType here.
 */
namespace com.stonecrow.vyr.messages.indugle;

public partial class PushIndulgePopup : ConfirmationMessage
{
    public override int Type => MessageTypes.INDULGE_POPUP_PUSH;

    public int IndulgeType { get; set; }
    public bool Popup { get; set; }
    public string Title { get; set; }
    public string Content { get; set; }
    public string SerialNumber { get; set; }
}
