/*
 * Server message that announces a reached achievement, with its level and the date.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.achievements;

public partial class AchievementReachedNotification : OutgoingMessage
{
    public override int Type => MessageTypes.ACHIEVEMENT_REACHED_NOTIFICATION;

    public Achievement Achievement { get; set; }
    public DateTime Date { get; set; }
    /// <summary>
    /// The attribute sets the label to level, which differs from the property's name.
    /// </summary>
    [Text(Label = "level")] public AchievementLevel AchievementLevel { get; set; }
}
