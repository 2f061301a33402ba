namespace com.stonecrow.vyr.messages;

public abstract partial class OutgoingMessage : Message
{
}
