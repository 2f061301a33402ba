/*
 * Server message that carries the account's gold as a single int.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetAccountGold : OutgoingMessage
{
    public override int Type => 1001;

    public int Value { get; set; }
}
