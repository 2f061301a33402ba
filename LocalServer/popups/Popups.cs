using LocalServer.Matches;

namespace LocalServer;

/// <summary>
/// Windows that open by themselves: results, then new ranks. A client shows one at a time and says when it is closed, except
/// when the player goes from it straight into a battle. A result is kept until then, also over the end of client or server.
/// </summary>
internal sealed class Popups(World world, BattleHistory history)
{
    private const int CreditsProduct = 1, GoldProduct = 2;

    /// <summary>Who has a window open, and whether it is his oldest result.</summary>
    private readonly Dictionary<Player, bool> looking = [];

    public void Register(Requests requests)
    {
        requests.Take<NotificationAnswer>((player, _) => OnClosed(player));
        world.Arrived += player =>
        {
            OnClosed(player);
            Balances.TellAll(player);
        };
        world.Ended += player => looking.Remove(player);
        world.Balances.StarsChanged += ShowSoon;
    }

    public void Add(PlayerAccount account, BookedResult result)
    {
        account.UnseenResults.Add(result);
        ShowSoon(account.Id);
    }

    private void ShowSoon(int accountId) => world.Post(() =>
    {
        if (world.PlayerOf(accountId) is { } player)
            ShowNext(player);
    });

    private void OnClosed(Player player)
    {
        if (looking.Remove(player, out bool wasResult) && wasResult)
            player.Account.UnseenResults.RemoveAt(0);
        ShowNext(player);
    }

    private void ShowNext(Player player)
    {
        if (!player.IsAtMainScreen || looking.ContainsKey(player))
            return;
        var result = OldestResult(player.Account);
        if ((result ?? Promote(player.Account)) is not { } popup)
            return;
        looking[player] = result != null;
        player.Send(popup);
    }

    /// <summary>Results of missions that the game no longer has are dropped.</summary>
    private Message? OldestResult(PlayerAccount account)
    {
        for (var results = account.UnseenResults; results.Count > 0; results.RemoveAt(0))
        {
            if (results[0].Describe(world.Content, history) is { } message)
                return message;
        }
        return null;
    }

    /// <summary>A client raises its rank by one for each of these windows, so the server does just the same.</summary>
    private NextProfileRankNotification? Promote(PlayerAccount account)
    {
        if (world.Content.Profile.RankOf(account.Profile).Next is not { } rank || account.Profile.Stars < rank.Stars)
            return null;
        account.Profile.RankIndex++;
        world.Balances.Add(account, Balance.Credits, rank.GiveC);
        world.Balances.Add(account, Balance.Gold, rank.GiveG);
        world.PlayerOf(account.Id)!.Send(new SetPvPPrices { Prices = WorldWar.PricesOf(rank) });
        (int Product, int Count)[] rewards = [(CreditsProduct, rank.GiveC), (GoldProduct, rank.GiveG)];
        return new NextProfileRankNotification
        {
            Gold = rank.GiveG,
            Credits = rank.GiveC,
            Winratio = 100 * account.Profile.MatchWins / Math.Max(account.Profile.Matches, 1),
            GiveRewards = string.Join(',', rewards.Where(reward => reward.Count > 0).Select(reward => $"{reward.Product}:{reward.Count}")),
        };
    }
}
