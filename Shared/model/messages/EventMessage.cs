/*
 * Reports one client event, together with the build version and platform it came from.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class EventMessage : Message
{
    public override int Type => 101;

    public string BuildVersion { get; set; }
    public ClientEvent Event { get; set; }
    public sbyte ObfuscationState { get; set; }
    public string Platform { get; set; }
}
