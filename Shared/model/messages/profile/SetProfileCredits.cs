/*
 * Delivers the profile's credits as a single number under SET_CREDITS.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetProfileCredits : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetProfileCredits()
    {
    }

    public SetProfileCredits(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_CREDITS;

    public int Value { get; set; }
}
