/*
 * Marks a reached achievement as read; AchievementReadAnswer carries the same type back.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementReadRequest : Message
{
    public override int Type => MessageTypes.ACHIEVEMENT_READ_REQUEST;

    public ReachedAchievement Achievement { get; set; }
}
