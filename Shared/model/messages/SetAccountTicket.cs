/*
 * Server message for the account's ticket value, numbered apart from SetAccountGold.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetAccountTicket : OutgoingMessage
{
    public override int Type => 6052;

    public int Value { get; set; }
}
