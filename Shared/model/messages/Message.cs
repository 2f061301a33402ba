namespace com.stonecrow.vyr.messages;

public abstract partial class Message
{
    public abstract int Type { get; }

    public int ClientSequenceNumber { get; set; } = -1;
    public int ServerSequenceNumber { get; set; } = -1;
}
