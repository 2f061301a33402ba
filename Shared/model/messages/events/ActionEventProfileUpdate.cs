namespace com.stonecrow.vyr.messages.events;

public partial class ActionEventProfileUpdate : OutgoingMessage
{
    public override int Type => 2802;

    public int Value { get; set; }
}
