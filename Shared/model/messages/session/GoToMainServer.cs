/*
 * Directs the receiver to the main server at Host and Port.
 */
namespace com.stonecrow.vyr.messages;

public partial class GoToMainServer : OutgoingMessage
{
    public GoToMainServer()
    {
    }

    /// <summary>
    /// Neither the host nor the port range is checked here.
    /// </summary>
    public GoToMainServer(string host, int port)
    {
        Host = host;
        Port = port;
    }

    public override int Type => MessageTypes.GO_TO_MAIN_SERVER;

    public string Host { get; set; }
    public int Port { get; set; }
}
