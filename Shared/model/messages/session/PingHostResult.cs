/*
 * Returns ping measurements as a list of PingHost entries in one message.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class PingHostResult : Message
{
    public override int Type => MessageTypes.PING_HOST_RESULT;

    public List<PingHost> Pings { get; set; }
}
