/*
 * Delivers an experience figure as a single number under SET_EXPERIENCE.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetExperience : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetExperience()
    {
    }

    public SetExperience(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_EXPERIENCE;

    public int Value { get; set; }
}
