/*
 * Sends the client to the main server at Host and Port.
 */
namespace com.stonecrow.vyr.messages;

public partial class GoToMainServer : OutgoingMessage
{
    public override int Type => 180;

    public string Host { get; set; }
    public int Port { get; set; }
}
