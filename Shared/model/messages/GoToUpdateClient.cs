/*
 * Directs the client to an update, naming its version and Url.
 */
namespace com.stonecrow.vyr.messages;

public partial class GoToUpdateClient : ConfirmationMessage
{
    public override int Type => 19;

    public string AvailableVersion { get; set; }
    public string Url { get; set; }
}
