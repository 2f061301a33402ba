/*
 * Asks to spend skill points, with sbyte values keyed by int.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsSpendRequest : Message
{
    public override int Type => MessageTypes.SKILL_POINTS_SPEND_REQUEST;

    public OrderedDictionary<int, sbyte> Skills { get; set; }
}
