/*
 * Answers a skill points reset with the outcome in the status and a skill points configuration.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsResetAnswer : ConfirmationMessage
{
    /// <summary>
    /// Says that the reset costs more than can be paid.
    /// </summary>
    public const sbyte STATUS_NOT_ENOUGH_MONEY = 1;

    public override int Type => MessageTypes.SKILL_POINTS_RESET_ANSWER;
    public override int RequestType => MessageTypes.SKILL_POINTS_RESET_REQUEST;

    public SkillPointsConfiguration Configuration { get; set; }
}
