/*
 * Server message for clan gold, kept apart from the account's gold.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileClanGold : OutgoingMessage
{
    public override int Type => 1013;

    public int Value { get; set; }
}
