/*
 * Joins an achievement's name, category and icon to the statistic it is tied to and to its list of
 * levels, each of which has its own value and rewards.
 */
namespace com.stonecrow.vyr.entities;

public partial class Achievement : Entity
{
    public override int EntityType => EntityTypes.ACHIEVEMENT;

    [Text(TextKind.Hidden)] public UserStat Statistics { get; set; }
    [Text(TextKind.Hidden)] public List<AchievementLevel> Levels { get; set; }
    public int FractionId { get; set; }
    public int Category { get; set; }
    public string Name { get; set; }
    public string Description { get; set; }
    [Text(TextKind.Hidden)] public int Order { get; set; }
    [Text(TextKind.Hidden)] public string Icon { get; set; }
}
