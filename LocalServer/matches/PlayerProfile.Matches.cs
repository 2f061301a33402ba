using System.Text.Json.Serialization;
using com.stonecrow.vyr.entities.clan;

namespace LocalServer.Accounts;

internal sealed partial class PlayerProfile
{
    public WarKinds WarKinds { get; set; } = new(true, true, true);

    /// <summary>Trainings don't count.</summary>
    public int Matches { get; set; }

    public int MatchWins { get; set; }

    /// <summary>Battles in rooms count as such.</summary>
    public int Trainings { get; set; }

    /// <summary>In percent, rounded as clients do it, who show it beside their own.</summary>
    [JsonIgnore]
    public int WinRatio => (int)MathF.Round(100f * MatchWins / Math.Max(Matches, 1));

    /// <summary>The kinds of the matches that aren't booked yet, by their numbers: that he is in, or in which his team fights on without him.</summary>
    public Dictionary<int, int> RunningMatches { get; init; } = [];

    public int SkirmishBattles { get; set; }

    public int SkirmishWins { get; set; }

    public SkirmishDay SkirmishDay { get; set; } = new(default, 0, 0);

    /// <summary>Profiles whose invitations he doesn't want.</summary>
    public List<int> Ignored { get; init; } = [];
}

/// <summary>The kinds of battle that a player wants in the world war.</summary>
internal sealed record WarKinds(bool Confrontation, bool Domination, bool Maneuvers)
{
    public WWBattleTypeSwitcher Describe() => new() { Confrontation = Confrontation, Domination = Domination, Maneuvers = Maneuvers };
}

/// <summary>The cooperative battles of a day, by who has invited.</summary>
internal sealed record SkirmishDay(DateTime Date, int Sent, int Received)
{
    public SkirmishDay AsOfToday() => Date == GameDay.Today ? this : new(GameDay.Today, 0, 0);
}
