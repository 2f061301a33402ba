/*
 * Defines a profile rank with its gifts, requirements and separate PvP, skirmish and tour prices;
 * ranks are chained through Next.
 */
namespace com.stonecrow.vyr.entities;

public partial class ProfileRank : Entity
{
    public override int EntityType => 52;

    /// <summary>
    /// Desc, Icon and GiveItems start empty, so they can be read before being filled; Name, Str and
    /// Give_rewards start as null and need a check.
    /// </summary>
    public string Desc { get; set; } = "";
    public int Episode { get; set; }
    public int GiveC { get; set; }
    public int GiveG { get; set; }
    public List<Entity> GiveItems { get; set; } = [];
    public int GiveT { get; set; }
    public string Give_rewards { get; set; }
    public string Icon { get; set; } = "";
    public int Insignias { get; set; }
    public int League { get; set; }
    public string Name { get; set; }
    public ProfileRank Next { get; set; }
    public int PvpBonus { get; set; }
    public int PvpCost { get; set; }
    public int PvpReward { get; set; }
    public int Salary { get; set; }
    public int SkillMax { get; set; }
    public int SkirmishBonus { get; set; }
    public int SkirmishCost { get; set; }
    public int SkirmishReward { get; set; }
    public int Stars { get; set; }
    public string Str { get; set; }
    public int TourBonus { get; set; }
    public int TourCost { get; set; }
    public int TourReward { get; set; }
}
