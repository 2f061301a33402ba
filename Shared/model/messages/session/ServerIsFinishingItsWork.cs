/*
 * Warns that the server is stopping, with a number of seconds.
 */
namespace com.stonecrow.vyr.messages;

public partial class ServerIsFinishingItsWork : OutgoingMessage
{
    public ServerIsFinishingItsWork()
    {
    }

    public ServerIsFinishingItsWork(int seconds)
    {
        Seconds = seconds;
    }

    /// <summary>
    /// The constant's name differs from the class name, so search for both.
    /// </summary>
    public override int Type => MessageTypes.MAIN_SERVER_IS_DOWN;

    public int Seconds { get; set; }
}
