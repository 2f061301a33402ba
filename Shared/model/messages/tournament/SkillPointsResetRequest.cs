/*
 * Asks for a skill points reset, with no amount given.
 */
namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsResetRequest : Message
{
    public override int Type => MessageTypes.SKILL_POINTS_RESET_REQUEST;
}
