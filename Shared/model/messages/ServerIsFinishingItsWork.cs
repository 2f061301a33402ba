/*
 * Server warning of its coming stop, with a time in seconds.
 */
namespace com.stonecrow.vyr.messages;

public partial class ServerIsFinishingItsWork : OutgoingMessage
{
    public override int Type => 181;

    public int Seconds { get; set; }
}
