/*
 * Records the date on which an AchievementLevel was reached.
 */
namespace com.stonecrow.vyr.entities;

public partial class ReachedAchievement : Entity
{
    public override int EntityType => 87;

    public AchievementLevel Achievement { get; set; }
    public DateTime Date { get; set; }
}
