/*
 * Server message with two skirmish invite figures, Value and Received.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetSkirmishInviteSent : OutgoingMessage
{
    public override int Type => 1010;

    public int Received { get; set; }
    public int Value { get; set; }
}
