namespace com.stonecrow.vyr.messages;

public partial class PinRequest : OutgoingMessage
{
    public PinRequest()
    {
    }

    public PinRequest(string name)
    {
        Name = name;
    }

    public override int Type => MessageTypes.PIN_REQUEST;

    [Text(TextKind.Bare)] public string Name { get; set; }
}
