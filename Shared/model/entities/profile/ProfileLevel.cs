/*
 * Links an experience level to its rank, its rewards and the level after it through Next.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A level reached by experience.</summary>
public partial class ProfileLevel : Entity
{
    public override int EntityType => EntityTypes.PROFILE_LEVEL;

    public int Xp { get; set; }
    /// <summary>
    /// This is the Rank entity with a name and icon, not the ProfileRank held by PublicProfile.
    /// </summary>
    public Rank Rank { get; set; }
    public int GiveGold { get; set; }
    [Text(TextKind.Hidden)] public List<Entity> GiveItems { get; set; }
    [Text(TextKind.Hidden)] public ProfileLevel Next { get; set; }
}
