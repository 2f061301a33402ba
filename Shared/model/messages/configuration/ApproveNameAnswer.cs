namespace com.stonecrow.vyr.messages.configuration;

public partial class ApproveNameAnswer : ConfirmationMessage
{
    public override int Type => 1068;

    public string Name { get; set; }
}
