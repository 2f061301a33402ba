namespace LocalServer;

/// <summary>What a player is doing. The first five are what clients know.</summary>
internal enum PlayerState { Free = 1, InRoom, Searching, InBattle, Offline, Cut, Asked }

/// <summary>
/// Who is free and who isn't. A player is held by one thing at a time: whoever begins something with him takes him, and whoever
/// held him lets him go.
/// </summary>
internal sealed class Presence
{
    private const int LinePatience = 3;

    /// <summary>What counts when several are so.</summary>
    private static readonly PlayerState[] ByWeight = [PlayerState.InBattle, PlayerState.Searching, PlayerState.InRoom, PlayerState.Asked];

    private readonly World world;
    private readonly List<(PlayerState State, Func<int, bool> IsSo)> knowledge = [];
    private readonly Dictionary<int, PlayerState> last = [];

    public Presence(World world)
    {
        this.world = world;
        world.Arrived += Check;
        world.Left += Check;
        world.Returned += Check;
        world.Ended += Check;
    }

    /// <summary>Something else has begun for that account. Who has taken it stands beside it, so that he doesn't let go himself.</summary>
    public event Action<int, object>? Taken;

    /// <summary>In a turn of its own.</summary>
    public event Action<Player>? Changed;

    /// <summary>How a feature knows that an account is in that state. When the answer changes, it calls <see cref="Check(int)"/>.</summary>
    public void Add(PlayerState state, Func<int, bool> isSo)
    {
        knowledge.Add((state, isSo));
        knowledge.Sort((one, other) => Array.IndexOf(ByWeight, one.State).CompareTo(Array.IndexOf(ByWeight, other.State)));
    }

    public PlayerState Of(int accountId)
    {
        if (world.PlayerOf(accountId) is not { IsOnline: true } player)
            return PlayerState.Offline;
        var state = knowledge.Find(one => one.IsSo(accountId)).State;
        // Whoever is in a battle has no connection here.
        if (state == PlayerState.InBattle)
            return state;
        if (player.Session.Connection == null)
            return PlayerState.Cut;
        return !player.IsAtMainScreen ? PlayerState.Offline : state == default ? PlayerState.Free : state;
    }

    /// <summary>As clients know it, for a profile.</summary>
    public PlayerState KnownStateOf(int profileId) => (world.PlayerAs(profileId) is { } player ? Of(player.AccountId) : PlayerState.Offline) switch
    {
        PlayerState.Cut => PlayerState.Offline,
        PlayerState.Asked => PlayerState.Free,
        var state => state,
    };

    public bool IsBusy(int accountId) => Of(accountId) != PlayerState.Free;

    /// <summary>Whether he is at his main screen and hears what is sent, whatever he waits for there.</summary>
    public bool IsThere(int accountId) => Of(accountId) is not (PlayerState.InBattle or PlayerState.Offline or PlayerState.Cut);

    /// <summary>Does the work as soon as all of them are there. A line that has just broken is waited for, but only for some seconds.</summary>
    public void Await(Func<IEnumerable<int>> accounts, Action work, int seconds = LinePatience)
    {
        if (seconds == 0 || accounts().All(IsThere))
            work();
        else
            world.After(TimeSpan.FromSeconds(1), () => Await(accounts, work, seconds - 1));
    }

    public void Take(int accountId, object by) => Taken?.Invoke(accountId, by);

    public void Check(int accountId)
    {
        if (world.PlayerOf(accountId) is { } player)
            Check(player);
    }

    private void Check(Player player) => world.Post(() =>
    {
        var state = Of(player.AccountId);
        if (last.GetValueOrDefault(player.AccountId, PlayerState.Offline) == state)
            return;
        last[player.AccountId] = state;
        Changed?.Invoke(player);
    });
}
