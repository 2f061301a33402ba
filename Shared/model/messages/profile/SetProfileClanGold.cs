/*
 * Delivers the clan gold figure as a single number under SET_CLAN_GOLD.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileClanGold : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetProfileClanGold()
    {
    }

    public SetProfileClanGold(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_CLAN_GOLD;

    public int Value { get; set; }
}
