using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementReachedNotification : OutgoingMessage
{
    public override int Type => 1800;

    public Achievement Achievement { get; set; }
    public AchievementLevel AchievementLevel { get; set; }
    public DateTime Date { get; set; }
}
