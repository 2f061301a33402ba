using com.stonecrow.vyr.content;

namespace LocalServer.Battles;

/// <summary>A battle that a feature asks for.</summary>
/// <param name="Participants">The first is side 1. They take the map's starts in their order.</param>
/// <param name="Book">Runs once for each person, in a turn of its own, when the battle is over for him; if he was beaten, for his team. Not for one that never began.</param>
internal sealed record BattlePlan(MissionDescription Mission, int BattleType, IReadOnlyList<Participant> Participants, Action<BattleOutcome> Book)
{
    /// <summary>The accounts that watch from the beginning.</summary>
    public IReadOnlyList<int> Observers { get; init; } = [];

    public bool IsMission => Mission.Gai != null;
}

/// <param name="AccountId">Null for the computer.</param>
internal sealed record Participant(int? AccountId, PublicProfile Profile, int Alliance)
{
    /// <summary>The hall fills in that of a person. Once the battle is made it stays as it is.</summary>
    public Loadout Loadout { get; init; } = new();

    /// <summary>The number of his start on the map, if it isn't that of his side.</summary>
    public int Start { get; init; } = -1;

    /// <summary>How a computer plays, if not as usual: the name of its tree and plan.</summary>
    public string? Bot { get; init; }

    public BattleSeat ToSeat(bool isMission)
    {
        var seat = AccountId == null ? BattleSeat.Opponent(Profile.Fraction.Id, Alliance, isMission) : new BattleSeat(Profile.Fraction.Id, Alliance);
        return seat with { ProfileId = Profile.Id, Start = Start, Bot = Bot ?? seat.Bot, Loadout = Loadout };
    }
}

/// <summary>How a battle has ended for one person, by the server's own model.</summary>
/// <param name="Results">A <see cref="PvEBattleResults"/> for a mission, else a <see cref="PvPBattleResults"/>.</param>
/// <param name="Figures">What his own side has done.</param>
/// <param name="BoostsUsed">How many, whatever their kind.</param>
/// <param name="Summary">What everybody may know of a match; null for a mission.</param>
internal sealed record BattleOutcome(int BattleId, BattlePlan Plan, int AccountId, int SideId,
    bool IsWon, BattleStatistics Results, BattleSideStatistics Figures, int BoostsUsed, PublicBattleResults? Summary);
