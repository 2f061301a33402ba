/*
 * Server message that carries the profile's tokens as a single int.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileTokens : OutgoingMessage
{
    public override int Type => 1009;

    public int Value { get; set; }
}
