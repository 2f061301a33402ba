/*
 * Server message that carries the stars value as a single int.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetStars : OutgoingMessage
{
    public override int Type => 1005;

    public int Value { get; set; }
}
