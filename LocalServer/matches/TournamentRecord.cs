namespace LocalServer.Matches;

/// <summary>A tournament as the server keeps it; its number is that of its day.</summary>
internal sealed class TournamentRecord : StoredRecord
{
    public List<Entrant> Entrants { get; init; } = [];

    public bool IsOver { get; set; }

    /// <summary>The three best of each league, once it is over.</summary>
    public List<Honour> Best { get; set; } = [];

    public List<Honour> BestClans { get; set; } = [];
}

/// <summary>A person who has fought in a tournament.</summary>
internal sealed class Entrant : StoredPart
{
    public required int Profile { get; init; }

    public int Battles { get; set; }

    public int Wins { get; set; }

    public int WinsInARow { get; set; }

    public int Points { get; set; }

    /// <summary>This and the places are known when the tournament is over.</summary>
    public int League { get; set; }

    public int Place { get; set; }

    /// <summary>His clan's; 0 without one.</summary>
    public int ClanPlace { get; set; }

    public bool IsPaid { get; set; }
}

/// <param name="Id">Of the profile or clan.</param>
internal sealed record Honour(int Id, int League, int Points);
