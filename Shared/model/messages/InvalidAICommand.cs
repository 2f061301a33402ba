/*
 * Signals an invalid AI command without saying which one it was.
 */
namespace com.stonecrow.vyr.messages;

public partial class InvalidAICommand : OutgoingMessage
{
    public override int Type => 5700;
}
