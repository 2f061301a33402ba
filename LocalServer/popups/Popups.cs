namespace LocalServer;

/// <summary>
/// Windows that open by themselves: results, then new ranks. A client shows one at a time and says when it is closed, except
/// when the player goes from it straight into a battle. They wait for a player who is away.
/// </summary>
internal sealed class Popups(World world)
{
    private const int CreditsProduct = 1, GoldProduct = 2;

    private readonly Dictionary<int, Queue<Message>> waiting = [];
    private readonly HashSet<Player> looking = [];

    public void Register(Requests requests)
    {
        requests.Take<NotificationAnswer>((player, _) => ShowNext(player, isLastClosed: true));
        world.Arrived += player =>
        {
            ShowNext(player, isLastClosed: true);
            Balances.TellAll(player);
        };
        world.Ended += player => looking.Remove(player);
        world.Balances.StarsChanged += ShowSoon;
    }

    /// <summary>The message is kept from the turn's end on, so it must not hold records of the store.</summary>
    public void Add(int accountId, Message popup)
    {
        world.WhenSaved(() => (waiting[accountId] = waiting.GetValueOrDefault(accountId) ?? []).Enqueue(popup));
        ShowSoon(accountId);
    }

    private void ShowSoon(int accountId) => world.Post(() =>
    {
        if (world.PlayerOf(accountId) is { } player)
            ShowNext(player, isLastClosed: false);
    });

    private void ShowNext(Player player, bool isLastClosed)
    {
        if (isLastClosed)
            looking.Remove(player);
        if (!player.IsAtMainScreen || looking.Contains(player))
            return;
        if ((waiting.GetValueOrDefault(player.AccountId) is { Count: > 0 } queue ? queue.Dequeue() : Promote(player.Account)) is not { } popup)
            return;
        looking.Add(player);
        player.Send(popup);
    }

    /// <summary>A client raises its rank by one for each of these windows, so the server does just the same.</summary>
    private NextProfileRankNotification? Promote(PlayerAccount account)
    {
        if (world.Content.Profile.RankOf(account.Profile).Next is not { } rank || account.Profile.Stars < rank.Stars)
            return null;
        account.Profile.RankIndex++;
        world.Balances.Add(account, Balance.Credits, rank.GiveC);
        world.Balances.Add(account, Balance.Gold, rank.GiveG);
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
