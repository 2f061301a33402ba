/*
 * Confirms AchievementReadRequest, linked to it through RequestType, and returns the achievement
 * concerned.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementReadAnswer : ConfirmationMessage
{
    /// <summary>
    /// Needed beside the other constructor, because C# then supplies no parameterless one.
    /// </summary>
    public AchievementReadAnswer()
    {
    }

    public AchievementReadAnswer(ReachedAchievement achievement)
    {
        Achievement = achievement;
    }

    public override int Type => MessageTypes.ACHIEVEMENT_READ_ANSWER;
    public override int RequestType => MessageTypes.ACHIEVEMENT_READ_REQUEST;

    public ReachedAchievement Achievement { get; set; }
}
