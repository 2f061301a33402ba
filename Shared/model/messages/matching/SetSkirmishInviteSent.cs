/*
 * Delivers a pair of skirmish invite counters, Value and Received.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetSkirmishInviteSent : OutgoingMessage
{
    public SetSkirmishInviteSent()
    {
    }

    /// <summary>
    /// Both arguments are ints, so swapping them compiles and silently exchanges the counters.
    /// </summary>
    public SetSkirmishInviteSent(int value, int received)
    {
        Value = value;
        Received = received;
    }

    public override int Type => MessageTypes.SET_SKIRMISH_INVITE_SENT;

    public int Value { get; set; }
    public int Received { get; set; }
}
