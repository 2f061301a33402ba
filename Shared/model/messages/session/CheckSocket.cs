/*
 * Checks the socket by its message type alone, without fields.
 */
namespace com.stonecrow.vyr.messages;

public partial class CheckSocket : Message
{
    public override int Type => MessageTypes.CHECK_SOCKET;
}
