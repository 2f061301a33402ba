/*
 * Server message that carries an experience value as a single int.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetExperience : OutgoingMessage
{
    public override int Type => 1003;

    public int Value { get; set; }
}
