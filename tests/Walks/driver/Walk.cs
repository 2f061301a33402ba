using System.Globalization;
using System.IO;
using Game;

namespace Walks;

/// <summary>A test that plays the real game as a person does. This part is its time, its game and its checks.</summary>
internal abstract partial class Walk
{
    protected const float UsualPatience = 30;

    /// <summary>The last is the one at which the game starts.</summary>
    protected static readonly (int Width, int Height)[] UsualSizes = [(1920, 1080), (1024, 768), (1280, 720)];

    private const float UsualFrame = 0.033f;

    /// <summary>So much time may pass before the other threads have to have caught up.</summary>
    private const float Stride = 0.1f;

    private readonly List<OtherClient> others = [];
    private string name = "";
    private Place place = null!;
    private WalkClock clock = null!;
    private Watch watch = null!;
    private Leader? leader;
    private EngineHost? host;
    private float frame = UsualFrame;
    private float stride;

    /// <summary>Only in the walk's own process, not in those of further clients.</summary>
    protected WalkServer Server { get; private set; } = null!;

    /// <summary>What follows a colon in the name by which the walk was asked for.</summary>
    protected string? Argument => name.Split(':').ElementAtOrDefault(1);

    protected EngineHost Host => host ?? throw new WalkException("The game hasn't been started.");

    /// <summary>The player's own folder; it outlives a restart of a further client.</summary>
    protected string DataFolder => Path.Combine(place.Data, "client" + place.Name);

    /// <summary>All that has been logged in this process, on any level.</summary>
    protected string LogText
    {
        get
        {
            using var reader = new StreamReader(new FileStream(watch.LogPath, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
            return reader.ReadToEnd();
        }
    }

    /// <summary>The story.</summary>
    protected abstract void Play();

    /// <summary>Starts the game as <c>./run</c> does, or with something else than its first scene.</summary>
    protected void StartGame(Action? begin = null)
    {
        host = new EngineHost(new SdlPlatform("Walk", 1920, 1080, isHidden: true), dataFolder: DataFolder) { DrawsEveryFrame = false };
        watch.ListenToEngine();
        host.Resize(1280, 720);
        GameStart.Prepare();
        PlayersServer.Use(place.Server);
        (begin ?? GameStart.LoadFirstScene)();
        Step();
    }

    /// <summary>A further client on the same server, in a process and with a data folder of its own. Its game isn't started yet.</summary>
    protected OtherClient AddClient(string clientName)
    {
        var other = new OtherClient(this, name, place with { Name = clientName });
        others.Add(other);
        return other;
    }

    /// <summary>Lets time pass, for its own sake. To wait for something, say what.</summary>
    protected void Pass(float seconds)
    {
        for (var end = GameClock.Elapsed + TimeSpan.FromSeconds(seconds); GameClock.Elapsed < end;)
            Step();
    }

    /// <summary>The night passes, until the next time that clocks show that. Only while no client runs; the server wakes up as after a sleep of its machine.</summary>
    protected void SleepUntil(int hour, int minute = 0)
    {
        var now = GameClock.UtcNow.ToLocalTime().DateTime;
        var end = now.Date + new TimeSpan(hour, minute, 0);
        clock.Advance(Math.Ceiling(((end > now ? end : end.AddDays(1)) - now).TotalSeconds));
        OtherThreads.WaitUntilIdle([]);
    }

    /// <summary>The window stands still while the logic of its battle goes on. Not for further clients.</summary>
    protected void StandStill(float seconds)
    {
        clock.Advance(seconds);
        OtherThreads.WaitUntilIdle([]);
    }

    /// <summary>The machine's clock is set, for the server and this process.</summary>
    protected void SetClock(TimeSpan ahead) => clock.Set(ahead);

    /// <summary>The patience is in seconds of the game.</summary>
    protected void WaitUntil(string what, Func<bool> isSo, float patience = UsualPatience) =>
        WaitFor(() => isSo() ? null : "Waited in vain until " + what, patience);

    /// <summary>The same with ten frames a second, for minutes of battle. A logic that lags can't catch up meanwhile: it rests in shorter steps.</summary>
    protected void HurryUntil(string what, Func<bool> isSo, float patience)
    {
        frame = Stride;
        WaitUntil(what, isSo, patience);
        frame = UsualFrame;
    }

    protected static void Expect(bool isSo, string what)
    {
        if (!isSo)
            throw new WalkException("Expected that " + what);
    }

    protected static void ExpectEqual<T>(T expected, T found, string what) =>
        Expect(EqualityComparer<T>.Default.Equals(expected, found), $"{what} is {expected}, but it is {found}");

    /// <summary>From here on errors with these words belong to the story.</summary>
    protected void ExpectError(string words) => watch.Announce(words);

    protected void Picture(string title)
    {
        // Numbered through all processes of the walk.
        string number = (Directory.GetFiles(place.Output, "*.png").Length + 1).ToString("00", CultureInfo.InvariantCulture);
        string file = string.Join('-', new[] { number, place.Name, title }.Where(part => part != "")) + ".png";
        var picture = Host.TakePicture();
        File.WriteAllBytes(Path.Combine(place.Output, file), picture.EncodePng());
        SceneObject.DestroyNow(picture);
        watch.LookAtScreen();
    }

    /// <summary>Resizes the game's window around what is open. At each size nothing in the things named may be cut off or lie on another.</summary>
    protected void PictureAtAllSizes(string title, params string[] things)
    {
        Pass(0.5f);
        foreach (var (width, height) in UsualSizes)
        {
            Resize(width, height);
            Picture($"{title}-{width}");
            foreach (string fault in Tidiness.FindFaults([.. things.Select(thing => Find(thing))]))
                watch.Add($"Untidy at {width} x {height}: {fault}");
        }
    }

    protected void Resize(int width, int height)
    {
        Host.Resize(width, height);
        // Sprites are drawn anew only after some frames at rest.
        Pass(0.3f);
    }

    /// <summary>One frame of all clients.</summary>
    protected internal void Step()
    {
        if (leader != null)
        {
            RunFrame(leader.NextFrame());
            return;
        }
        others.ForEach(other => other.BeginFrame(frame));
        RunFrame(frame);
        others.ForEach(other => other.EndFrame());
        if (stride == 0)
            OtherThreads.WaitUntilIdle(others.SelectMany(other => other.ProcessIds));
    }

    internal void Lead(string walkName, Place ownPlace, WalkClock ownClock, Watch ownWatch, WalkServer server)
    {
        (name, place, clock, watch, Server) = (walkName, ownPlace, ownClock, ownWatch, server);
        try
        {
            Check(() =>
            {
                Play();
                others.Where(other => other.IsRunning).ToList().ForEach(other => other.Do(() => { }));
            });
        }
        finally
        {
            others.ForEach(other => other.Kill());
        }
    }

    internal void Follow(Place ownPlace, WalkClock ownClock, Watch ownWatch, Leader ownLeader)
    {
        (place, clock, watch, leader) = (ownPlace, ownClock, ownWatch, ownLeader);
        leader.Serve(this, RunFrame, Check);
        host?.Dispose();
    }

    /// <summary>Faults don't stop the story, so that one run shows them all; but it fails for them at its end.</summary>
    private void Check(Action story)
    {
        try
        {
            story();
        }
        catch (Exception failure)
        {
            if (host != null)
                Picture("failure");
            throw new WalkException((WalkProcess.Describe(failure) + "\n" + watch.TakeFaults()).TrimEnd());
        }
        if (watch.TakeFaults() is { } faults)
            throw new WalkException(faults);
    }

    private void RunFrame(float seconds)
    {
        clock.Advance(seconds);
        host?.Step(seconds);
        stride = stride + seconds < Stride - 0.01f ? stride + seconds : 0;
        if (stride == 0 && host != null)
            watch.LookAtScreen();
    }

    /// <summary>Steps until there is no obstacle any more; fails with the last one.</summary>
    protected void WaitFor(Func<string?> findObstacle, float patience)
    {
        var end = GameClock.Elapsed + TimeSpan.FromSeconds(patience);
        while (findObstacle() is { } obstacle)
        {
            if (GameClock.Elapsed > end)
                throw new WalkException(obstacle);
            Step();
        }
    }
}
