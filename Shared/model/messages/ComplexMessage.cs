namespace com.stonecrow.vyr.messages;

public partial class ComplexMessage : OutgoingMessage
{
    public override int Type => 0;

    public Message[] Messages { get; set; }
}
