/*
 * Pairs one level of an Achievement and its long Value with the credits, gold, tokens and items
 * given for it.
 */
namespace com.stonecrow.vyr.entities;

public partial class AchievementLevel : Entity
{
    public override int EntityType => 26;

    public int GiveCredits { get; set; }
    public int GiveGold { get; set; }
    public List<Entity> GiveItems { get; set; }
    public int GiveTokens { get; set; }
    public int Level { get; set; }
    public long Value { get; set; }
    public int Xp { get; set; }
}
