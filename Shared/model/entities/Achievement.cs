/*
 * Describes an achievement by its texts, icon, order and category, and ties a UserStat to a list
 * of AchievementLevel steps.
 */
namespace com.stonecrow.vyr.entities;

public partial class Achievement : Entity
{
    public override int EntityType => 25;

    public int Category { get; set; }
    public string Description { get; set; }
    public int FractionId { get; set; }
    public string Icon { get; set; }
    public List<AchievementLevel> Levels { get; set; }
    public string Name { get; set; }
    public int Order { get; set; }
    public UserStat Statistics { get; set; }
}
