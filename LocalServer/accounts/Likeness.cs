namespace LocalServer.Accounts;

/// <summary>As much of a commander, person or computer, as others get to see.</summary>
internal sealed record Likeness(int Id, string Name, int Fraction, int RankId, int Experience, int Stars)
{
    /// <summary>Above the number of any person's profile.</summary>
    private const int FirstComputerId = 100_000_000;

    public static Likeness Of(PublicProfile profile) => new(profile.Id, profile.Name, profile.Fraction.Id, profile.Rank.Id, profile.Experience, profile.Stars);

    /// <summary>A computer player for that side who seems as good as the person.</summary>
    public static Likeness OfComputer(int sideId, string name, int fraction, PublicProfile like) =>
        Of(like) with { Id = FirstComputerId + sideId, Name = name, Fraction = fraction };
}

internal static class PublicProfiles
{
    extension(ServerContent content)
    {
        public PublicProfile Describe(PlayerProfile profile) =>
            content.Describe(new Likeness(profile.Id, profile.Name, profile.Fraction, content.Profile.RankOf(profile).Id, profile.Experience, profile.Stars));

        public PublicProfile Describe(Likeness likeness) => new(likeness.Id)
        {
            Name = likeness.Name,
            Fraction = content.Battle.Types.Fractions[likeness.Fraction],
            Level = content.Profile.Levels.Last(level => level.Xp <= likeness.Experience),
            Rank = content.Profile.ProfileRanks.LastOrDefault(rank => rank.Id <= likeness.RankId, content.Profile.ProfileRanks[0]),
            Experience = likeness.Experience,
            Stars = likeness.Stars,
            Country = content.Profile.Countries[0],
            Avatar = AvatarOf(likeness.Fraction),
            Medals = [],
        };
    }

    /// <summary>Nobody can choose one yet: each faction has its face.</summary>
    public static Avatar AvatarOf(int fraction) => new()
    {
        Head = new AvatarElement(fraction, 0, $"ava_f{fraction}_01", 0, 0),
        Background = new AvatarElement(100 + fraction, 1, $"ava_back_f{fraction}_01", 0, 0),
        HeadName = "",
    };
}
