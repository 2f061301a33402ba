using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class EventMessage : Message
{
    public override int Type => MessageTypes.EVENT_NOTIFICATION;

    public ClientEvent Event { get; set; }
    [Text(TextKind.Bare)] public string BuildVersion { get; set; }
    [Text(TextKind.Bare)] public string Platform { get; set; }
    public sbyte ObfuscationState { get; set; }
}
