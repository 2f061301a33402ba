namespace LocalServer.Matches;

/// <param name="Interval">In minutes, like <paramref name="Pause"/> and <paramref name="LastBattle"/>.</param>
/// <param name="LowestRanks">Of each league.</param>
internal sealed record TournamentRules(
    int Interval, int Pause, int LastBattle, int Battles, int PointsForWin, int MoreInARow, int MostForWin,
    int[] LowestRanks, TournamentPrize[] Prizes, TournamentPrize[] ClanPrizes);

internal sealed record TournamentPrize(int From, int To, int Gold);
