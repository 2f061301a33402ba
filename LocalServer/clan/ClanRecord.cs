using com.stonecrow.vyr.entities.clan;

namespace LocalServer.Accounts;

/// <summary>A clan as the server keeps it. One without members is gone; only old battles still name it.</summary>
internal sealed class ClanRecord : StoredRecord
{
    public required string Name { get; set; }

    public required int Fraction { get; init; }

    /// <summary>That of its founder.</summary>
    public int Country { get; init; }

    public DateTime Founded { get; init; } = World.Now;

    public required StoredEmblem Emblem { get; set; }

    /// <summary>The first change is free.</summary>
    public bool HasChangedEmblem { get; set; }

    public string Description { get; set; } = "";

    public string News { get; set; } = "";

    /// <summary>Another one for each news; 0 before the first.</summary>
    public sbyte NewsId { get; set; }

    /// <summary>Whether it takes applications.</summary>
    public bool IsOpen { get; set; } = true;

    /// <summary>The lowest rank of its applicants.</summary>
    public required int LeastRank { get; set; }

    public int Leader { get; set; }

    /// <summary>0 for none.</summary>
    public int Deputy { get; set; }

    public bool DeputyAdmits { get; set; }

    public bool DeputyExcludes { get; set; }

    public List<ClanMember> Members { get; init; } = [];

    /// <summary>Oldest first.</summary>
    public List<ClanApplication> Applications { get; init; } = [];

    /// <summary>Newest first.</summary>
    public List<ClanEvent> History { get; init; } = [];

    public ClanFigures War { get; set; } = new(0, 0, 0);

    public ClanFigures Tournaments { get; set; } = new(0, 0, 0);

    /// <summary>Its best place in a tournament; 0 for none.</summary>
    public int BestPlace { get; set; }

    /// <summary>How many of each medal, by its type.</summary>
    public Dictionary<int, int> Medals { get; init; } = [];

    public Exclusions Exclusions { get; set; } = new(default, 0);
}

/// <summary>The numbers of its elements, and that of its colour.</summary>
internal sealed record StoredEmblem(int Ground, int Border, int Icon, int Color);

internal sealed class ClanMember : StoredPart
{
    /// <summary>His profile.</summary>
    public required int Id { get; init; }

    /// <summary>Those that he has won for the clan.</summary>
    public int Stars { get; set; }

    public WeekOfStars Week { get; set; } = new(default, 0);
}

/// <summary>The stars since the Monday.</summary>
internal sealed record WeekOfStars(DateTime Monday, int Stars)
{
    public int Current => Monday == GameDay.Week ? Stars : 0;

    public WeekOfStars Add(int stars) => new(GameDay.Week, Current + stars);
}

internal sealed record ClanApplication(int Profile, DateTime Date);

/// <summary>How many members were excluded on a day.</summary>
internal sealed record Exclusions(DateTime Day, int Count)
{
    public int Today => Day == GameDay.Today ? Count : 0;
}

internal sealed record ClanFigures(int Battles, int Wins, int Stars)
{
    public ClanFigures Add(bool isWon, int stars) => new(Battles + 1, Wins + (isWon ? 1 : 0), Stars + stars);
}

/// <summary>A sentence of the history: its text, whom it is about and what fills its blanks.</summary>
internal sealed record ClanEvent(int Id, int Text, DateTime Date, int Profile, string About, string By, int[] Numbers);

internal sealed partial class PlayerProfile
{
    /// <summary>The clan's number; 0 for none.</summary>
    public int Clan { get; set; }

    /// <summary>When he last left a clan of his own accord.</summary>
    public DateTime LeftClan { get; set; }
}
