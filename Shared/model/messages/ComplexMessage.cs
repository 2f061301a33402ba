/*
 * Bundles several messages so that they travel as one.
 */
namespace com.stonecrow.vyr.messages;

public partial class ComplexMessage : OutgoingMessage
{
    public ComplexMessage()
    {
    }

    /// <summary>
    /// Keeps the caller's array itself, so later changes to it show here.
    /// </summary>
    public ComplexMessage(Message[] messages)
    {
        Messages = messages;
    }

    public override int Type => MessageTypes.COMPLEX_MESSAGE;

    [Text(TextKind.Size, Label = "messages.count")] public Message[] Messages { get; set; }
}
