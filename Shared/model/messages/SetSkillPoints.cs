/*
 * Server message that carries the skill points as a single int.
 */
namespace com.stonecrow.vyr.messages;

public partial class SetSkillPoints : OutgoingMessage
{
    public override int Type => 1008;

    public int Value { get; set; }
}
