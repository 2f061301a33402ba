using LocalServer.Matches;

namespace LocalServer;

/// <summary>
/// Windows that open by themselves: results, then new ranks. A client shows one at a time and says when it is closed. Until then
/// the result or rank is kept, also over the end of client or server. Whoever goes from a result straight into a battle has seen it.
/// </summary>
internal sealed class Popups(World world, BattleHistory history)
{
    private const int CreditsProduct = 1, GoldProduct = 2;

    /// <summary>Who has a window open, and whether it is his oldest result.</summary>
    private readonly Dictionary<Player, bool> looking = [];

    public void Register(Requests requests)
    {
        requests.Take<NotificationAnswer>((player, _) => OnClosed(player, isAnswered: true));
        world.Arrived += player =>
        {
            OnClosed(player, isAnswered: false);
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

    private void OnClosed(Player player, bool isAnswered)
    {
        if (looking.Remove(player, out bool wasResult))
        {
            if (wasResult)
                player.Account.UnseenResults.RemoveAt(0);
            else if (isAnswered)
                Promote(player);
        }
        ShowNext(player);
    }

    private void ShowNext(Player player)
    {
        if (!player.IsAtMainScreen || looking.ContainsKey(player))
            return;
        var result = OldestResult(player.Account);
        if ((result ?? DescribeNextRank(player.Profile)) is not { } popup)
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

    private ProfileRank? FindNextRank(PlayerProfile profile) =>
        world.Content.Profile.RankOf(profile).Next is { } rank && profile.Stars >= rank.Stars ? rank : null;

    private NextProfileRankNotification? DescribeNextRank(PlayerProfile profile)
    {
        if (FindNextRank(profile) is not { } rank)
            return null;
        (int Product, int Count)[] rewards = [(CreditsProduct, rank.GiveC), (GoldProduct, rank.GiveG)];
        return new NextProfileRankNotification
        {
            Gold = rank.GiveG,
            Credits = rank.GiveC,
            Winratio = 100 * profile.MatchWins / Math.Max(profile.Matches, 1),
            GiveRewards = string.Join(',', rewards.Where(reward => reward.Count > 0).Select(reward => $"{reward.Product}:{reward.Count}")),
        };
    }

    /// <summary>A client raises its rank by one when it closes such a window, so the server does just the same.</summary>
    private void Promote(Player player)
    {
        if (FindNextRank(player.Profile) is not { } rank)
            return;
        player.Profile.RankIndex++;
        world.Balances.Add(player.Account, Balance.Credits, rank.GiveC);
        world.Balances.Add(player.Account, Balance.Gold, rank.GiveG);
        player.Send(new SetPvPPrices { Prices = WorldWar.PricesOf(rank) });
    }
}
