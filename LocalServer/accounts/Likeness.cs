namespace LocalServer.Accounts;

/// <summary>As much of a commander, person or computer, as is kept of a battle.</summary>
/// <param name="Head">0 for the usual one of his faction.</param>
internal sealed record Likeness(int Id, string Name, int Fraction, int RankId, int Experience, int Stars, int Head = 0)
{
    /// <summary>Above the number of any person's profile.</summary>
    private const int FirstComputerId = 100_000_000;

    public static Likeness Of(PublicProfile profile) =>
        new(profile.Id, profile.Name, profile.Fraction.Id, profile.Rank.Id, profile.Experience, profile.Stars, profile.Avatar?.Head?.Id ?? 0);

    /// <summary>A computer player for that side who seems as good as the person.</summary>
    public static Likeness OfComputer(int sideId, string name, int fraction, PublicProfile like) =>
        Of(like) with { Id = FirstComputerId + sideId, Name = name, Fraction = fraction, Head = 0 };
}

internal static class PublicProfiles
{
    extension(ServerContent content)
    {
        public PublicProfile Describe(Likeness likeness) => content.Fill(new PublicProfile(likeness.Id), likeness);

        public T Fill<T>(T description, PlayerProfile profile) where T : PublicProfile
        {
            content.Fill(description, new Likeness(
                profile.Id, profile.Name, profile.Fraction, content.Profile.RankOf(profile).Id, profile.Experience, profile.Stars, profile.Head));
            description.WinratioTotal = description.WinratioCurrent = (sbyte)profile.WinRatio;
            return description;
        }

        public T Fill<T>(T description, Likeness likeness) where T : PublicProfile
        {
            description.Name = likeness.Name;
            description.Fraction = content.Battle.Types.Fractions[likeness.Fraction];
            description.Level = content.Profile.Levels.Last(level => level.Xp <= likeness.Experience);
            description.Rank = content.Profile.ProfileRanks.LastOrDefault(rank => rank.Id <= likeness.RankId, content.Profile.ProfileRanks[0]);
            // Clients look for the icon of the military rank here.
            description.Language = description.Rank.Id;
            description.Experience = likeness.Experience;
            description.Stars = likeness.Stars;
            description.Country = content.Profile.Countries[0];
            description.Avatar = content.Profile.Looks.AvatarOf(likeness.Fraction, likeness.Head);
            description.Medals = [];
            description.PrivacyOpen = true;
            return description;
        }
    }
}
