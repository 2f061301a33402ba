/*
 * Delivers the skill points as a single number under SET_SKILL_POINTS.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetSkillPoints : OutgoingMessage
{
    /// <summary>
    /// Leaves Value at 0.
    /// </summary>
    public SetSkillPoints()
    {
    }

    public SetSkillPoints(int value)
    {
        Value = value;
    }

    public override int Type => MessageTypes.SET_SKILL_POINTS;

    public int Value { get; set; }
}
