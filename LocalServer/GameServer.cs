using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using com.stonecrow.vyr.content;
using LocalServer.Chats;
using LocalServer.Logon;
using LocalServer.Matches;
using LocalServer.Platform;
using LocalServer.Research;

namespace LocalServer;

/// <summary>
/// A server for the players of this machine, in a program of its own or inside the game. It runs from
/// its making to its disposal and can't be reached from anywhere else.
/// </summary>
public sealed class GameServer : IDisposable
{
    private const string AddressFilename = "address", VisitsFilename = "visits";

    private readonly Store store;
    private readonly WorkLoop loop;
    private readonly HttpServer? http;
    private readonly TransportServer? transport;
    private readonly Socket? heartbeats;

    /// <param name="listening">Gets the address long before the server is ready. Requests wait until it is.</param>
    public GameServer(ServerSettings settings, Action<Uri>? listening = null)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(settings.Port, TransportSettings.GreatestPort);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(settings.HttpPort, TransportSettings.GreatestPort);
        string contentFolder = settings.ContentFolder ?? BattleContent.FindFolder();
        store = new Store(settings.DataFolder);
        loop = new WorkLoop("World");
        try
        {
            string addressFile = Path.Combine(settings.DataFolder, AddressFilename);
            File.Delete(addressFile);
            http = new HttpServer(settings.HttpPort);
            SafeFile.Write(addressFile, System.Text.Encoding.UTF8.GetBytes(http.Address.AbsoluteUri));
            listening?.Invoke(http.Address);
            World = new World(new ServerContent(contentFolder), store, loop, http.Address) { Chance = settings.Chance };
            var requests = new Requests(World);
            Handlers = requests.Handlers;
            Battles = new BattleHall(World, Math.Min(settings.Port + 1, TransportSettings.GreatestPort));
            OperatorPages.Register(requests, contentFolder, settings.DataFolder);
            // Where turns run: a feature that begins with one must not find the others half made.
            loop.Call(() =>
            {
                AddFeatures(World, requests, settings.DataFolder);
                World.Start();
                return requests;
            }).GetAwaiter().GetResult();
            transport = new TransportServer(new TransportSettings { Port = settings.Port }, requests.Handlers, loop);
            heartbeats = TakeHeartbeats(transport.Port);
            http.Serve(requests.Answer);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Where clients begin.</summary>
    public Uri Address => http!.Address;

    public int Port => transport!.Port;

    public int ConnectionCount => transport!.ConnectionCount;

    internal World World { get; }

    internal MessageHandlers Handlers { get; }

    internal HttpServer Http => http!;

    internal BattleHall Battles { get; }

    /// <summary>Where clients find the server that is using the data already, or null. The address alone may be another server's by now.</summary>
    public static Uri? FindRunning(ServerSettings settings)
    {
        try
        {
            return Store.IsInUse(settings.DataFolder) ? ReadAddress(Path.Combine(settings.DataFolder, AddressFilename)) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or UriFormatException)
        {
            return null;
        }
    }

    /// <summary>
    /// Keeps the server that uses the data from ending with its own window, until this is disposed. A connection isn't enough: whoever
    /// watches a replay has none. Null if the server is just looking for visitors.
    /// </summary>
    public static IDisposable? TryVisit(ServerSettings settings) => OpenVisits(settings.DataFolder, FileShare.Read);

    /// <summary>Returns when nobody is connected, visits, has a battle to return to or is on his way from one to his room.</summary>
    /// <param name="staying">Called once, if it takes a while.</param>
    public void WaitWhileNeeded(Action staying)
    {
        const int Milliseconds = 50, Unnoticed = 20, WayFromBattle = 600;
        for (int rounds = 0, needed = -1; ; rounds++)
        {
            // Others come from a battle within half a minute. When it ended as this began, it was only the player's own.
            if (loop.Call(() => Battles.AwaitsSomebody).Result)
                needed = rounds < Unnoticed ? rounds : rounds + WayFromBattle;
            if (ConnectionCount == 0 && rounds > needed && !HasVisitors())
                return;
            if (rounds == Unnoticed)
                staying();
            Thread.Sleep(Milliseconds);
        }
    }

    public void Dispose()
    {
        http?.Dispose();
        heartbeats?.Dispose();
        transport?.DisposeAsync().AsTask().Wait();
        Battles?.Dispose();
        loop.Dispose();
        store.Dispose();
    }

    /// <summary>Without keeping a server that is just starting from replacing the file.</summary>
    private static Uri ReadAddress(string path)
    {
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        return new Uri(reader.ReadToEnd());
    }

    private static FileStream? OpenVisits(string folder, FileShare share)
    {
        try
        {
            return new FileStream(Path.Combine(folder, VisitsFilename), FileMode.OpenOrCreate, FileAccess.Read, share);
        }
        catch (IOException)
        {
            return null;
        }
    }

    private bool HasVisitors()
    {
        using var own = File.Exists(Path.Combine(store.Folder, VisitsFilename)) ? OpenVisits(store.Folder, FileShare.None) : Stream.Null;
        return own == null;
    }

    /// <summary>One line a feature.</summary>
    private void AddFeatures(World world, Requests requests, string dataFolder)
    {
        var mails = new Mails(world);
        new LogonPages(world, () => Port).Register(requests);
        new LoginHandlers(world).Register(requests);
        new StartHandlers(world).Register(requests);
        new TestPurchases(world).Register(requests);
        new Shop.Shop(world).Register(requests);
        new Backpack.Backpack(world).Register(requests);
        new Crates.Crates(world).Register(requests);
        new Pass.BattlePass(world, mails).Register(requests);
        new Shop.Premium(world).Register(requests);
        new Phones(world).Register(requests);
        TextChecks.Register(requests);
        new PlayerSettings(world).Register(requests);
        Battles.Register(requests);
        var chat = new Chat(world);
        new Campaign(world, Battles, chat).Register(requests);
        // The tournaments count their members from the first turn.
        world.Clans.Register(requests);
        AddMatches(world, requests, chat);
        new Names(world).Register(requests);
        new Tasks.Quests(world).Register(requests);
        new Tasks.Contracts(world).Register(requests);
        new Laboratory(world).Register(requests);
        new Tactics.BoostPlans(world).Register(requests);
        chat.Register(requests);
        AddProfiles(world, requests);
        AddMail(world, requests, mails, dataFolder);
        world.Popups.Register(requests, Battles);
    }

    private static void AddMail(World world, Requests requests, Mails mails, string dataFolder)
    {
        mails.Register(requests);
        new Letters(world, dataFolder).Register(requests);
        new Guide(world, mails).Register(requests);
        new RankMails(world, mails).Register();
        new GiftBoxes(world).Register();
        new UniversalWindows(world).Register(requests);
        new DailyTasks(world).Register(requests);
        new SignIns(world).Register(requests);
    }

    private static void AddProfiles(World world, Requests requests)
    {
        new Statistics(world).Register(requests);
        new Achievements(world).Register(requests);
        new Wardrobe(world).Register(requests);
        new Skills(world).Register(requests);
        new Medals(world).Register();
        new Sides(world).Register(requests);
        Signatures.Register(world, requests);
        world.Ratings.Register(requests);
    }

    private void AddMatches(World world, Requests requests, Chat chat)
    {
        var war = new WorldWar(world);
        var matches = new MatchMaker(world, Battles, war);
        var (searches, skirmishes) = (new Searches(world, matches), new Skirmishes(world, matches));
        war.Register(requests);
        matches.Register(requests);
        searches.Register(requests);
        skirmishes.Register(requests);
        var tournaments = new Tournaments(world, matches);
        tournaments.Register(requests);
        new TournamentSearches(world, matches, tournaments).Register(requests);
        new Invitations(world, matches, skirmishes, war, chat).Register(requests);
        var rooms = new Rooms.Rooms(world, Battles, searches);
        rooms.Register(requests);
        chat.Writing.RoomOf = accountId => rooms.RoomOf(accountId)?.Id;
        new Rooms.RoomGuests(world).Register(requests);
    }

    /// <summary>Clients also send datagrams to the port. Nobody reads them, but they would take it ill if nobody was there.</summary>
    private static Socket? TakeHeartbeats(int port)
    {
        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        try
        {
            socket.Bind(new IPEndPoint(IPAddress.Loopback, port));
            return socket;
        }
        catch (SocketException e)
        {
            SCDebug.Info("GameServer::No place for datagrams (" + e.Message + ")");
            socket.Dispose();
            return null;
        }
    }
}
