/*
 * Delivers the profile's tokens as a single number under SET_TOKENS.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileTokens : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetProfileTokens()
    {
    }

    public SetProfileTokens(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_TOKENS;

    public int Value { get; set; }
}
