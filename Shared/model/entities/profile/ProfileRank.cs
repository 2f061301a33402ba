/*
 * Defines one rank with the stars it needs, its rewards, its limits and its PvP prices. Ranks form
 * a chain through Next, and PublicProfile points to the rank a player holds.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A military rank, reached by stars. A higher identifier is a higher rank.</summary>
public partial class ProfileRank : Entity
{
    /// <summary>
    /// Keeps the number as it was assigned; only the League getter reduces it.
    /// </summary>
    private int league;

    public override int EntityType => EntityTypes.PROFILE_RANK;

    public int Stars { get; set; }
    public string Str { get; set; }
    public string Icon { get; set; } = "";
    public int GiveG { get; set; }
    public int GiveC { get; set; }
    public int GiveT { get; set; }
    /// <summary>
    /// Starts as an empty list, so a rank without items can be enumerated without a null check,
    /// unless null is assigned later.
    /// </summary>
    [Text(TextKind.Size)] public List<Entity> GiveItems { get; set; } = [];
    public int Insignias { get; set; }
    public int Salary { get; set; }
    public int Episode { get; set; }

    /// <summary>1 when the rank is open to skirmish leagues, 0 when it isn't.</summary>
    public int League
    {
        // Any nonzero number reads back as 1: after League = 3 the getter returns 1, and the 3
        // can't be read through the property.
        get => league == 0 ? 0 : 1;
        set => league = value;
    }

    public int SkillMax { get; set; }
    [Text(TextKind.Bare)] public string Give_rewards { get; set; }
    [Text(TextKind.Id)] public ProfileRank Next { get; set; }
    [Text(TextKind.Hidden)] public string Desc { get; set; } = "";
    [Text(TextKind.Hidden)] public string Name { get; set; }
    /// <summary>
    /// Cost, reward and bonus come in three sets: Pvp, Tour and Skirmish.
    /// </summary>
    [Text(TextKind.Hidden)] public int PvpCost { get; set; }
    [Text(TextKind.Hidden)] public int PvpReward { get; set; }
    [Text(TextKind.Hidden)] public int PvpBonus { get; set; }
    [Text(TextKind.Hidden)] public int TourCost { get; set; }
    [Text(TextKind.Hidden)] public int TourReward { get; set; }
    [Text(TextKind.Hidden)] public int TourBonus { get; set; }
    [Text(TextKind.Hidden)] public int SkirmishCost { get; set; }
    [Text(TextKind.Hidden)] public int SkirmishReward { get; set; }
    [Text(TextKind.Hidden)] public int SkirmishBonus { get; set; }
}
