/*
 * Server message that carries the profile's credits as a single int.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileCredits : OutgoingMessage
{
    public override int Type => 1002;

    public int Value { get; set; }
}
