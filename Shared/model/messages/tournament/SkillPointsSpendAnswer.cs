/*
 * Answers a request to spend skill points with a status and a skill points configuration.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.tournament;

public partial class SkillPointsSpendAnswer : ConfirmationMessage
{
    /// <summary>
    /// The refusals tell apart a lowered skill (1), too few points (2) and a full skill (3).
    /// </summary>
    public const sbyte STATUS_SKILL_LOWING = 1;
    public const sbyte STATUS_NOT_ENOUGH_SKILL_POINTS = 2;
    public const sbyte STATUS_SKILL_AT_MAXIMUM = 3;

    public override int Type => MessageTypes.SKILL_POINTS_SPEND_ANSWER;
    public override int RequestType => MessageTypes.SKILL_POINTS_SPEND_REQUEST;

    public SkillPointsConfiguration Configuration { get; set; }
}
