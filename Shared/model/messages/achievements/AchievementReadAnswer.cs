using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementReadAnswer : ConfirmationMessage
{
    public override int Type => 1802;

    public ReachedAchievement Achievement { get; set; }
}
