/*
 * Defines one level of an achievement by its value and the experience, gold, credits, tokens and
 * items it gives.
 */
namespace com.stonecrow.vyr.entities;

public partial class AchievementLevel : Entity
{
    public override int EntityType => EntityTypes.ACHIEVEMENT_LEVEL;

    public int Level { get; set; }
    /// <summary>
    /// A long, the same width as UserStat's getter type suggests by name.
    /// </summary>
    public long Value { get; set; }
    public int Xp { get; set; }
    public int GiveGold { get; set; }
    public int GiveCredits { get; set; }
    public int GiveTokens { get; set; }
    [Text(TextKind.Hidden)] public List<Entity> GiveItems { get; set; }
}
