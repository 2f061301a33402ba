namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>One side of a finished battle, of one or two players. The computer's has none.</summary>
public sealed record FoughtSide(IReadOnlyList<PublicBattleSideResults> Players, int FractionId, bool IsWinner)
{
    private const int TwoAgainstTwo = 8;

    /// <summary>Units destroyed and lost by all that fought on the side.</summary>
    public string Units => $"{Fighters.Sum(one => one.EnemyUnitsAmount)}/{Fighters.Sum(one => one.UnitsAmount)}";

    public string Buildings => $"{Fighters.Sum(one => one.EnemyBuildingsAmount)}/{Fighters.Sum(one => one.BuildingsAmount)}";

    public string Activity => $"{Math.Round(Fighters.Select(one => one.Activity).DefaultIfEmpty().Average())}";

    private IReadOnlyList<PublicBattleSideResults> Fighters { get; init; } = Players;

    /// <summary>Empty when the record is broken. Whoever has stars has won.</summary>
    public static FoughtSide[] Of(PublicBattleResults battle)
    {
        var (first, second) = (battle.Player1, battle.Player2);
        if (battle.BattleType == BattleTypes.SKIRMISH)
            return
            [
                new([first, second], first.Profile.Fraction.Id, first.Stars > 0),
                new([], Other(first.Profile.Fraction.Id), first.Stars < 1) { Fighters = EnemiesResults(battle) ?? [] },
            ];
        if (battle.Description?.Players != TwoAgainstTwo)
            return [Of([first], first), Of([second], second)];
        // In a room some seats may have stayed empty.
        if (AlliesResults(battle) is { Count: 1 or 2 } allies && EnemiesResults(battle) is { Count: 1 or 2 } enemies)
            return [Of(allies, first), Of(enemies, second)];
        SCDebug.Error($"Broken battle results. PublicBattleResults={battle.Id}", "Broken battle results");
        return [];
    }

    private static FoughtSide Of(IReadOnlyList<PublicBattleSideResults> players, PublicBattleSideResults judged) =>
        new(players, players[0].Profile.Fraction.Id, judged.Stars > 0);

    private static List<PublicBattleSideResults>? AlliesResults(PublicBattleResults battle) => SidesOf(battle, 0);

    private static List<PublicBattleSideResults>? EnemiesResults(PublicBattleResults battle) => SidesOf(battle, 1);

    private static List<PublicBattleSideResults>? SidesOf(PublicBattleResults battle, int alliance) =>
        battle.Alliances.Find(one => one.AllianceId == alliance)?.Sides;

    private static int Other(int faction) => Fraction.CONFEDERATION_ID + Fraction.RESISTANCE_ID - faction;
}
