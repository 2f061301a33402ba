/*
 * Delivers the stars as a single number under SET_STARS.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetStars : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetStars()
    {
    }

    public SetStars(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_STARS;

    public int Value { get; set; }
}
