/*
 * Records which achievement level was reached and on what date.
 */
namespace com.stonecrow.vyr.entities;

public partial class ReachedAchievement : Entity
{
    public override int EntityType => EntityTypes.REACHED_ACHIEVEMENT;

    public AchievementLevel Achievement { get; set; }
    public DateTime Date { get; set; }
}
