using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.content;

namespace LocalServer.Profiles;

/// <summary>The commanders that the computer plays. They have profiles like persons, but no accounts, and nothing about them changes.</summary>
internal sealed class Commanders
{
    private const string FileName = "commanders.json";
    private const int StarsOfMatch = 13, LeastRatio = 42, RatioSpan = 27;

    public Commanders(string contentFolder, ProfileContent content)
    {
        All = Read(Path.Combine(contentFolder, "profile"));
        foreach (var commander in All)
        {
            commander.RankIndex = content.ProfileRanks.FindLastIndex(rank => rank.Stars <= commander.Stars);
            InventPast(commander);
        }
    }

    public IReadOnlyList<PlayerProfile> All { get; }

    public PlayerProfile? Find(int profileId) => All.FirstOrDefault(commander => commander.Id == profileId);

    public PlayerProfile? Find(string name) => All.FirstOrDefault(commander => commander.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>The one of that faction whose stars are nearest.</summary>
    public PlayerProfile Near(int stars, int fraction, IEnumerable<int>? except = null) =>
        All.Where(commander => commander.Fraction == fraction && except?.Contains(commander.Id) != true)
            .MinBy(commander => Math.Abs(commander.Stars - stars))!;

    /// <summary>As many matches as the stars have taken, of which he has won something over a half.</summary>
    private static void InventPast(PlayerProfile commander)
    {
        commander.Matches = commander.Stars / StarsOfMatch + 1;
        commander.MatchWins = commander.Matches * (LeastRatio + commander.Id % RatioSpan) / 100;
        (commander.Deeds["matches"], commander.Deeds["matches_won"], commander.Deeds["matches_stars"]) = (commander.Matches, commander.MatchWins, commander.Stars);
    }

    private static List<PlayerProfile> Read(string folder)
    {
        try
        {
            return RecordFile.Parse(Path.Combine(folder, FileName), FileName).Deserialize<List<PlayerProfile>>()!;
        }
        catch (JsonException e)
        {
            throw new ContentException(FileName, e.Path ?? "", e.Message);
        }
    }
}
