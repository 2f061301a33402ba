/*
 * Returns a list of PingHost entries, null until the sender assigns it.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class PingHostResult : Message
{
    public override int Type => 122;

    public List<PingHost> Pings { get; set; }
}
