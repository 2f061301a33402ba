using System.Text.Json;
using LocalServer.Matches;

namespace LocalServer;

/// <summary>
/// Windows that open by themselves: results, then the next rank, then all others, oldest first. A client shows one at a time and
/// says when it is closed. Until then it is kept, also over the end of client or server. Whoever goes from a result straight into
/// a battle has seen it.
/// </summary>
internal sealed class Popups(World world)
{
    private readonly Dictionary<string, Func<PlayerProfile, JsonElement, Message?>> kinds = [];

    /// <summary>Who has a window open, and which.</summary>
    private readonly Dictionary<Player, Window> open = [];
    private BattleHall battles = null!;

    /// <summary>Last of all features, so that a window finds their pages as they are now.</summary>
    public void Register(Requests requests, BattleHall battles)
    {
        this.battles = battles;
        requests.Take<NotificationAnswer>((player, _) => OnClosed(player));
        requests.Take<TextMessageAnswer>((player, _) => OnClosed(player));
        world.Left += player =>
        {
            if (battles.BattleOf(player.AccountId) != null && open.TryGetValue(player, out var window) && window.IsSeenUnanswered)
                Close(player);
        };
        world.Arrived += player =>
        {
            open.Remove(player);
            ShowNext(player);
            Balances.TellAll(player);
        };
        world.Ended += player => open.Remove(player);
        world.Balances.StarsChanged += ShowSoon;
    }

    /// <summary>How the windows of a kind are told, each time anew; null drops the window. What is new in substance needs new ids.</summary>
    public void Describe<T>(string kind, Func<PlayerProfile, T, Message?> describe) =>
        kinds.Add(kind, (profile, content) => describe(profile, content.Deserialize<T>()!));

    /// <summary>In the turn that books what the window tells of.</summary>
    public void Add<T>(PlayerProfile profile, string kind, T content)
    {
        profile.Popups.Add(new BookedPopup(world.Store.NextId("popup"), kind, JsonSerializer.SerializeToElement(content)));
        if (world.PlayerAs(profile.Id) is { } player)
            ShowSoon(player.AccountId);
    }

    public void Add(PlayerAccount account, BookedResult result)
    {
        account.UnseenResults.Add(result);
        ShowSoon(account.Id);
    }

    /// <summary>For when something no longer keeps the windows back.</summary>
    public void ShowSoon(int accountId) => world.Post(() =>
    {
        if (world.PlayerOf(accountId) is { } player)
            ShowNext(player);
    });

    private void OnClosed(Player player)
    {
        Close(player);
        ShowNext(player);
    }

    private void Close(Player player)
    {
        if (open.Remove(player, out var window))
            window.Close(player);
    }

    /// <summary>A window that comes while the player is called to a battle would wait there unread, and come twice.</summary>
    private void ShowNext(Player player)
    {
        if (!player.IsAtMainScreen || open.ContainsKey(player) || battles.BattleOf(player.AccountId) != null)
            return;
        if ((OldestResult(player.Account) ?? NextRank(player.Profile) ?? OldestOther(player.Profile)) is not { } window)
            return;
        open[player] = window;
        player.Send(window.Message);
    }

    /// <summary>Results of missions that the game no longer has are dropped.</summary>
    private Window? OldestResult(PlayerAccount account)
    {
        for (var results = account.UnseenResults; results.Count > 0; results.RemoveAt(0))
        {
            if (results[0].Describe(world.Content, battles.History) is { } message)
                return new(message, player => player.Account.UnseenResults.RemoveAt(0), IsSeenUnanswered: true);
        }
        return null;
    }

    /// <summary>A window of a kind that this build doesn't know, or can't describe, waits for one that does: it must not keep the player out.</summary>
    private Window? OldestOther(PlayerProfile profile)
    {
        foreach (var popup in profile.Popups.ToList())
        {
            try
            {
                if (!kinds.TryGetValue(popup.Kind, out var describe))
                    continue;
                if (describe(profile, popup.Content) is { } message)
                    return new(message, player => player.Profile.Popups.RemoveAll(one => one.Id == popup.Id));
                profile.Popups.Remove(popup);
            }
            catch (Exception e)
            {
                SCDebug.Exception($"Popups::A window can't be described (kind={popup.Kind})", e);
            }
        }
        return null;
    }

    private ProfileRank? FindNextRank(PlayerProfile profile) =>
        world.Content.Profile.RankOf(profile).Next is { } rank && profile.Stars >= rank.Stars ? rank : null;

    private Window? NextRank(PlayerProfile profile)
    {
        if (FindNextRank(profile) is not { } rank)
            return null;
        (int Product, int Count)[] rewards = [(Products.Credits, rank.GiveC), (Products.Gold, rank.GiveG)];
        return new(Close: Promote, Message: new NextProfileRankNotification
        {
            Gold = rank.GiveG,
            Credits = rank.GiveC,
            Winratio = profile.WinRatio,
            GiveRewards = string.Join(',', rewards.Where(reward => reward.Count > 0).Select(reward => $"{reward.Product}:{reward.Count}")),
        });
    }

    /// <summary>A client raises its rank by one when it closes such a window, so the server does just the same.</summary>
    private void Promote(Player player)
    {
        if (FindNextRank(player.Profile) is not { } rank)
            return;
        player.Profile.RankIndex++;
        world.Deeds.Note(player.Profile, "ranks");
        world.Balances.Add(player.Account, Balance.Credits, rank.GiveC);
        world.Balances.Add(player.Account, Balance.Gold, rank.GiveG);
        player.Send(new SetPvPPrices { Prices = WorldWar.PricesOf(rank) });
    }

    /// <param name="Close">Runs in the turn in which the player has answered.</param>
    /// <param name="IsSeenUnanswered">Whether the player may go on to a battle without an answer.</param>
    private sealed record Window(Message Message, Action<Player> Close, bool IsSeenUnanswered = false);
}
