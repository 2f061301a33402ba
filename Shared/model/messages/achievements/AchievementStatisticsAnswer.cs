/*
 * Confirms AchievementStatisticsRequest, linked through RequestType, and returns int values keyed
 * by int.
 */
namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementStatisticsAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.ACHIEVEMENT_STATISTICS_ANSWER;
    public override int RequestType => MessageTypes.ACHIEVEMENT_STATISTICS_REQUEST;

    public OrderedDictionary<int, int> Values { get; set; }
}
