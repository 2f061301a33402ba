/*
 * Carries the part of a profile that is shown to other players and serves as the base of Profile.
 * It can be made empty, with an identifier alone, or from another profile for use in a battle. The
 * last way copies references, so both profiles then point to the same clan, avatar, rank and
 * medals.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

/// <summary>What every player may see of a player.</summary>
public partial class PublicProfile : Entity
{
    public PublicProfile()
    {
    }

    public PublicProfile(int id)
    {
        Id = id;
    }

    /// <summary>Copies what a battle shows of a player. The records and lists are shared with the source.</summary>
    public PublicProfile(PublicProfile sourceProfile)
        : base(sourceProfile)
    {
        // Language and PrivacyOpen aren't carried over and keep their defaults, 0 and false. A
        // property added to this class reaches the copy only if it is assigned here too.
        Name = sourceProfile.Name;
        Level = sourceProfile.Level;
        Fraction = sourceProfile.Fraction;
        Experience = sourceProfile.Experience;
        Clan = sourceProfile.Clan;
        Country = sourceProfile.Country;
        Avatar = sourceProfile.Avatar;
        ShowPremium = sourceProfile.ShowPremium;
        Rank = sourceProfile.Rank;
        Stars = sourceProfile.Stars;
        WinratioTotal = sourceProfile.WinratioTotal;
        WinratioCurrent = sourceProfile.WinratioCurrent;
        Medals = sourceProfile.Medals;
        CommunityLinks = sourceProfile.CommunityLinks;
        // The copy gets the same dictionary, so an entry added through one profile appears in the
        // other.
        Params = sourceProfile.Params;
    }

    public override int EntityType => EntityTypes.PUBLIC_PROFILE;

    public string Name { get; set; }
    [Text(TextKind.Hidden)] public ProfileLevel Level { get; set; }
    public Fraction Fraction { get; set; }
    public int Experience { get; set; }
    public PublicClan Clan { get; set; }
    public int Language { get; set; }
    public Country Country { get; set; }
    public Avatar Avatar { get; set; }
    [Text(TextKind.Hidden)] public bool ShowPremium { get; set; }
    public ProfileRank Rank { get; set; }
    public int Stars { get; set; }
    public sbyte WinratioTotal { get; set; }
    public sbyte WinratioCurrent { get; set; }
    public List<ProfileMedal> Medals { get; set; }
    public CommunityLinks CommunityLinks { get; set; }
    [Text(TextKind.Hidden)] public bool PrivacyOpen { get; set; }

    /// <summary>
    /// Marked to stay out of serialization, as the values are of type object and may be anything.
    /// </summary>
    [SerializationIgnore]
    public Dictionary<string, object> Params { get; set; }
}
