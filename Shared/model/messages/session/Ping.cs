/*
 * Serves as a ping, needing no fields beyond its type.
 */
namespace com.stonecrow.vyr.messages;

public partial class Ping : OutgoingMessage
{
    public override int Type => MessageTypes.PING;
}
