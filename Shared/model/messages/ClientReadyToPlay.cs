/*
 * Signals that the client is ready to play; it carries no data.
 */
namespace com.stonecrow.vyr.messages;

public partial class ClientReadyToPlay : Message
{
    public override int Type => 5050;
}
