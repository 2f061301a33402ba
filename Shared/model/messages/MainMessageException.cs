/*
 * An outgoing message, not a throwable exception, that pairs a reason with a request.
 */
namespace com.stonecrow.vyr.messages;

public partial class MainMessageException : OutgoingMessage
{
    public override int Type => 103;

    public string Reason { get; set; }
    public Message Request { get; set; }
}
