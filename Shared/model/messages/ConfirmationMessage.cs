namespace com.stonecrow.vyr.messages;

public abstract partial class ConfirmationMessage : OutgoingMessage
{
    public sbyte Status { get; set; }
}
