using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.content;

/// <summary>What a battle is made of: the map, who takes part, and the chance that it starts with.</summary>
public sealed class BattleSetup
{
    public int Id { get; init; } = 1;

    /// <summary>Name of the map.</summary>
    public required string Map { get; init; }

    /// <summary>The participants; the first is side 1.</summary>
    public required IReadOnlyList<BattleSeat> Seats { get; init; }

    /// <summary>Name of the mission's script. Without one the battle is a skirmish.</summary>
    public string Mission { get; init; }

    /// <summary>Two battles of the same setup and seed, given the same orders, go the same way.</summary>
    public int Seed { get; init; }

    public sbyte Difficulty { get; init; }

    /// <summary>One of <see cref="entities.BattleTypes"/>; unless given, that of a mission or of a training battle.</summary>
    public int? BattleType { get; init; }

    /// <summary>The minutes after which a match is decided by points; 0 for never.</summary>
    public int TimeLimit { get; init; }

    public static BattleSetup Of(MissionDescription mission, IReadOnlyList<BattleSeat> seats, int seed, int id = 1, int? battleType = null) => new()
    {
        Id = id,
        Map = mission.Map.File,
        Mission = mission.Gai,
        Seats = seats,
        Seed = seed,
        BattleType = battleType,
        TimeLimit = mission.Gai == null ? mission.TimeMax : 0,
    };
}

/// <summary>One participant of a battle.</summary>
public sealed record BattleSeat(int Fraction, int Alliance)
{
    /// <summary>Number of the start on the map. By default seats take the starts in their order.</summary>
    public int Start { get; init; } = -1;

    public sbyte PlayerType { get; init; } = BattleSide.PLAYER_TYPE_ALIVE;

    /// <summary>Name of the behaviour tree and building plan of a computer player.</summary>
    public string Bot { get; init; }

    public int ProfileId { get; init; }

    public Loadout Loadout { get; init; } = new();

    /// <summary>A computer player as skirmishes have it.</summary>
    public static BattleSeat Computer(int fraction, int alliance) =>
        new(fraction, alliance) { PlayerType = BattleSide.PLAYER_TYPE_BOT_OPEN, Bot = "bot" };

    /// <summary>The computer in a mission, where the script commands it, or in a skirmish.</summary>
    public static BattleSeat Opponent(int fraction, int alliance, bool isScripted) =>
        Computer(fraction, alliance) with { Bot = isScripted ? null : "bot" };

    /// <summary>The seats of a mission for one person, the first, and the computer. Teams sit turn and turn about.</summary>
    public static List<BattleSeat> Of(MissionDescription mission, int ownFraction)
    {
        int count = mission.Type == MissionDescription.TYPE_PVP_BOT_3v3 || mission.Players == MissionPlayersConfiguration.CONFIGURATION2x1 ? 6
            : mission.Players == MissionPlayersConfiguration.CONFIGURATION2x2 ? 4 : 2;
        int otherFraction = ownFraction % 2 + 1;
        return
        [
            new BattleSeat(ownFraction, 0),
            .. Enumerable.Range(1, count - 1).Select(seat => Opponent(seat % 2 == 0 ? ownFraction : otherFraction, seat % 2, mission.Gai != null)),
        ];
    }
}
