using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementReadRequest : Message
{
    public override int Type => 1801;

    public ReachedAchievement Achievement { get; set; }
}
