namespace com.stonecrow.vyr.messages.indugle;

public partial class PushIndulgePopup : ConfirmationMessage
{
    public override int Type => 6001;

    public string Content { get; set; }
    public int IndulgeType { get; set; }
    public bool Popup { get; set; }
    public string SerialNumber { get; set; }
    public string Title { get; set; }
}
