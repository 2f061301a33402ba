using System.IO;
using com.stonecrow.vyr.content;
using LocalServer.Chats;

namespace LocalServer;

/// <summary>
/// All that the players share. One thread owns it and works in turns: a request, a page or a timer. A turn is saved as a
/// whole and only then are its messages sent; when it throws, the store is as before and nothing is sent.
/// </summary>
internal sealed class World
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private static readonly TimeSpan SavingInterval = TimeSpan.FromSeconds(2);

    /// <summary>A machine that has slept wakes up in the middle of a wait, so no wait for a time of the clock is longer.</summary>
    private static readonly TimeSpan ClockWatch = TimeSpan.FromMinutes(1);

    private readonly Dictionary<int, Player> players = [];
    private readonly List<Action> afterSaving = [];
    private readonly List<Action> afterFailure = [];
    private bool hasStarted;

    public World(ServerContent content, Store store, WorkLoop loop, Uri address)
    {
        (Content, Store, Loop, Address) = (content, store, loop, address);
        Accounts = store.Open<PlayerAccount>("accounts");
        Balances = new Balances(this);
        Popups = new Popups(this);
        Presence = new Presence(this);
        Deeds = new Deeds(this);
        Notices = new Notices(this);
        Clans = new Clans(this);
        Ratings = new Ratings(this);
        Boosts = new Boosts(this);
        Products = new Products(this);
    }

    /// <summary>Decides on prizes, tasks, maps and battles.</summary>
    public required Random Chance { get; init; }

    /// <summary>The client has come to its main screen, from the log-on or from a battle, and takes pushes.</summary>
    public event Action<Player>? Arrived;

    /// <summary>The client has lost its connection or gone to a battle. It may come back.</summary>
    public event Action<Player>? Left;

    /// <summary>He left and hasn't come back, neither here nor to a battle: a line that breaks for a moment is no goodbye.</summary>
    public event Action<Player>? Missed;

    /// <summary>A client whose connection had broken has come back to where it was. It may not have been missed.</summary>
    public event Action<Player>? Returned;

    /// <summary>The session is over.</summary>
    public event Action<Player>? Ended;

    /// <summary>A player is about to be told all about himself: each feature fills in its part.</summary>
    public event Action<PlayerAccount, UserConfiguration>? Configuring;

    /// <summary>A contest is over. Told once, in the turn that ends it, which may be long after its time.</summary>
    public event Action<EndedContest>? ContestEnded;

    /// <summary>A commander is about to be shown to somebody: each feature fills in its part.</summary>
    public event Action<PlayerProfile, PublicProfile>? Describing;

    /// <summary>The same for what he has done.</summary>
    public event Action<PlayerProfile, ProfileStatisticsAnswer>? DescribingStatistics;

    /// <summary>The same for the members of the command "LOGIN", of which none may be missing.</summary>
    public event Action<PlayerAccount, JsonObject>? DescribingLogin;

    /// <summary>A new game day has begun, for those who are there. Look at the others when they arrive.</summary>
    public event Action? DayBegan;

    /// <summary>A battle is being made: each feature adds what the player has earned.</summary>
    public event Action<PlayerProfile, BattlePlan, Loadout>? Equipping;

    public static DateTime Now => GameClock.UtcNow.UtcDateTime;

    /// <summary>A kept time that can't be further away than that. It can when the machine's clock was wrong, and nobody is to wait for years then.</summary>
    public static DateTime Within(TimeSpan most, DateTime time) => time > Now + most ? Now + most : time;

    /// <summary>Whether it was less than so long ago. A time that lies further ahead is one of a clock that was wrong, and is over.</summary>
    public static bool IsRecent(DateTime time, TimeSpan length) => (Now - time).Duration() < length;

    public ServerContent Content { get; }

    public Store Store { get; }

    public WorkLoop Loop { get; }

    /// <summary>Of the server's pages.</summary>
    public Uri Address { get; }

    public Table<PlayerAccount> Accounts { get; }

    public Balances Balances { get; }

    public Popups Popups { get; }

    public Commanders Commanders => Content.Commanders;

    public Presence Presence { get; }

    public Deeds Deeds { get; }

    public Notices Notices { get; }

    public Boosts Boosts { get; }

    public Products Products { get; }

    public Clans Clans { get; }

    public Ratings Ratings { get; }

    /// <summary>All who have a session, present or away.</summary>
    public IEnumerable<Player> Players => players.Values;

    public Player? PlayerOf(int accountId) => players.GetValueOrDefault(accountId);

    /// <summary>Null unless that profile is being played.</summary>
    public Player? PlayerAs(int profileId) => FindByProfile(profileId) is { } account && account.Profile.Id == profileId ? PlayerOf(account.Id) : null;

    public PlayerAccount? FindByIdentity(int socialType, string? userId) =>
        Accounts.Find(account => account.SocialType == socialType && account.UserId == userId);

    public PlayerAccount? FindByProfile(int profileId) => Accounts.Find(account => account.Profiles.Exists(profile => profile.Id == profileId));

    public PlayerAccount? FindByName(string? name) =>
        Accounts.Find(account => account.Profiles.Exists(profile => string.Equals(profile.Name, name, StringComparison.OrdinalIgnoreCase)));

    /// <summary>A person's or a computer's.</summary>
    public PlayerProfile? FindProfile(int profileId) => FindPerson(profileId) ?? Commanders.Find(profileId);

    public PlayerProfile? FindPerson(int profileId) => FindByProfile(profileId)?.Profiles.Find(profile => profile.Id == profileId);

    /// <summary>As others see him. Anew each time, since values change.</summary>
    public PublicProfile Describe(PlayerProfile profile) => Describe(profile, new PublicProfile(profile.Id));

    public T Describe<T>(PlayerProfile profile, T description) where T : PublicProfile
    {
        Content.Fill(description, profile);
        Describing?.Invoke(profile, description);
        return description;
    }

    public PublicProfile Describe(Likeness likeness) => Content.Describe(likeness);

    public ProfileStatisticsAnswer DescribeStatistics(PlayerProfile profile, ProfileStatisticsAnswer statistics)
    {
        DescribingStatistics?.Invoke(profile, statistics);
        return statistics;
    }

    public JsonObject DescribeLogin(PlayerAccount account, JsonObject login)
    {
        DescribingLogin?.Invoke(account, login);
        return login;
    }

    /// <summary>When all features are there. Without it no turn is taken: contests would pay without their medals.</summary>
    public void Start()
    {
        hasStarted = true;
        Post(() => AwaitDay(GameDay.Today));
    }

    /// <summary>Runs one turn; only on the loop. What the work or the saving throws is passed on.</summary>
    public void Turn(Action work)
    {
        try
        {
            work();
            Store.Commit();
        }
        catch
        {
            Store.TakeBack();
            afterSaving.Clear();
            afterFailure.ForEach(Post);
            throw;
        }
        finally
        {
            afterFailure.Clear();
        }
        foreach (var action in afterSaving)
            RunSaved(action);
        afterSaving.Clear();
    }

    /// <summary>A turn of its own, soon. From any thread.</summary>
    public void Post(Action work) => Loop.Post(() =>
    {
        if (hasStarted)
            Turn(work);
    });

    /// <summary>A turn that must not be lost: while it can't be saved, it is tried again.</summary>
    /// <param name="done">Afterwards, also when the turn has failed for another reason.</param>
    public void PostUntilSaved(Action work, Action done) => Loop.Post(() => TurnUntilSaved(work, done));

    /// <summary>A turn of its own, later. Timers don't outlive the server.</summary>
    public Alarm After(TimeSpan delay, Action work) => Loop.After(delay, () => Turn(work));

    /// <summary>The same at a time of the clock, and never before it.</summary>
    public void At(DateTime time, Action work) => After(time - Now < ClockWatch ? time - Now : ClockWatch, () =>
    {
        if (Now < time)
            At(time, work);
        else
            work();
    });

    /// <summary>For what can't be taken back, such as the start of a battle. It must not touch the store.</summary>
    public void WhenSaved(Action action) => afterSaving.Add(action);

    /// <summary>A turn of its own should this one fail, for those who wait for what it was to bring.</summary>
    public void WhenFailed(Action work) => afterFailure.Add(work);

    public void Send(Session session, Message message) => WhenSaved(() => session.Send(message));

    /// <summary>To those of the group who are at their main screens.</summary>
    public void Send(IEnumerable<Player> group, Message message)
    {
        foreach (var player in group.Where(player => player.IsAtMainScreen))
            player.Send(message);
    }

    public UserConfiguration Configure(PlayerAccount account, UserConfiguration configuration)
    {
        Configuring?.Invoke(account, configuration);
        return configuration;
    }

    public void Equip(PlayerProfile profile, BattlePlan plan, Loadout loadout) => Equipping?.Invoke(profile, plan, loadout);

    /// <summary>Whoever logs in last plays; the former client is told so when it comes back.</summary>
    public void Enter(Player player)
    {
        if (players.GetValueOrDefault(player.AccountId) is { } former)
        {
            former.Session.End(SessionRestoreAnswer.STATUS_CLIENT_RELOGINED);
            End(former);
        }
        players[player.AccountId] = player;
    }

    public void EndContest(EndedContest contest) => ContestEnded?.Invoke(contest);

    public void Arrive(Player player)
    {
        player.IsAtMainScreen = true;
        Arrived?.Invoke(player);
    }

    public void Leave(Player player)
    {
        Left?.Invoke(player);
        After(Patience, () =>
        {
            if (Presence.Of(player.AccountId) is PlayerState.Offline or PlayerState.Cut)
                Missed?.Invoke(player);
        });
    }

    public void Return(Player player) => Returned?.Invoke(player);

    public void End(Player player)
    {
        if (PlayerOf(player.AccountId) != player)
            return;
        players.Remove(player.AccountId);
        player.IsAtMainScreen = false;
        Ended?.Invoke(player);
    }

    private void TurnUntilSaved(Action work, Action done)
    {
        try
        {
            Turn(work);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            SCDebug.Exception("World::A turn can't be saved yet", e);
            if (ExceptionUtils.IsDiskFullException(e))
                players.Values.Where(player => player.IsAtMainScreen).ToList().ForEach(player => player.Session.Send(Requests.DiskIsFull));
            Loop.After(SavingInterval, () => TurnUntilSaved(work, done));
            return;
        }
        catch (Exception e)
        {
            SCDebug.Exception("World::A turn has failed for good", e);
        }
        done();
    }

    private void AwaitDay(DateTime last)
    {
        var today = GameDay.Today;
        After(ClockWatch, () => AwaitDay(today));
        if (today > last)
            Post(() => DayBegan?.Invoke());
    }

    /// <summary>One client's trouble must not keep the others' messages back.</summary>
    private static void RunSaved(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            SCDebug.Exception("World::What follows a turn caused an exception", e);
        }
    }
}
