namespace com.stonecrow.vyr.messages;

public partial class AppointStartMessage : OutgoingMessage
{
    public override int Type => 5051;

    public int LastTick { get; set; }
    public sbyte Status { get; set; }
    public long Time { get; set; }
}
