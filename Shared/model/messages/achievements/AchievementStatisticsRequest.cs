/*
 * Asks for achievement statistics without parameters or any choice of achievement.
 */
namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementStatisticsRequest : Message
{
    public override int Type => MessageTypes.ACHIEVEMENT_STATISTICS_REQUEST;
}
