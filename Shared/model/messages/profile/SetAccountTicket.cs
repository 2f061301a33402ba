/*
 * Delivers the account's ticket number as a single int under SET_TICKET.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetAccountTicket : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetAccountTicket()
    {
    }

    public SetAccountTicket(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_TICKET;

    public int Value { get; set; }
}
