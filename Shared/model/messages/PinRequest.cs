/*
 * Carries a name from the server: despite the suffix, it derives from OutgoingMessage.
 */
namespace com.stonecrow.vyr.messages;

public partial class PinRequest : OutgoingMessage
{
    public override int Type => 95;

    public string Name { get; set; }
}
