namespace com.stonecrow.vyr.messages;

public partial class GoToUpdateClient : ConfirmationMessage
{
    public const sbyte STATUS_DOWNGRADE_APP = 1;

    public override int Type => MessageTypes.GO_TO_UPDATE_CLIENT;

    public string Url { get; set; }
    public string AvailableVersion { get; set; }
}
