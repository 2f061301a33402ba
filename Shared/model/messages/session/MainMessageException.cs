/*
 * Reports a failure by pairing the Request message with a textual Reason.
 */
namespace com.stonecrow.vyr.messages;

public partial class MainMessageException : OutgoingMessage
{
    public override int Type => MessageTypes.EXCEPTION;

    public Message Request { get; set; }
    public string Reason { get; set; }
}
