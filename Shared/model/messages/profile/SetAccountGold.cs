/*
 * Delivers the account's gold as a single number under the SET_GOLD type.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetAccountGold : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetAccountGold()
    {
    }

    public SetAccountGold(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_GOLD;

    public int Value { get; set; }
}
