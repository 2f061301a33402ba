/*
 * Starts the game as a child process once for each entry of Moments, has it quit there and checks
 * how it ends. CloseAt is the child's side, while Play, Measure and ExpectToGoOn belong to the
 * parent. They talk over the standard streams: the child prints Closed just before it quits, and
 * Measure counts from that line. The starts share one data folder, so their order counts.
 */
using System.Diagnostics;
using Game;

namespace Walks;

/// <summary>Whenever the window is closed, the process ends at once, with its server; only a battle goes on, for the player to return.</summary>
[InRealTime]
internal sealed class ClosingWalk : Walk
{
    private const string Closed = "closed";

    /// <summary>
    /// The index of the battle's loading in Moments; it has to move along when an entry is put in
    /// before it.
    /// </summary>
    private const int FirstWithBattle = 4;

    /// <summary>
    /// Glance is also the unit in which waiting is added up, so 200 quiet glances just reach the
    /// limit and the next one exceeds it.
    /// </summary>
    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(2), Glance = TimeSpan.FromMilliseconds(10);

    /// <summary>One player's starts, each of which gets further.</summary>
    private static readonly (string Name, Func<bool> IsNow)[] Moments =
    [
        ("first frame", () => true),
        ("intro", () => IsShown("logon_intro") || IsShown("logon_login")),
        ("logon", () => ApplicationUtils.CurScene == VyrScene.Logon && ClientContext.LoadingStatus.CurrentState >= (int)ClientMainLoadingStatus.SendSystemEvent),
        ("main screen", () => IsShown("tabBattle")),
        ("loading of a battle", () => SceneLoader.ActiveScene == "BattleLoadingScene"),
        ("battle", () => ClientBattleContext.BattleState == BattleState.Run),
    ];

    /// <summary>The life of the process that is measured.</summary>
    public static int CloseAt(int moment, string dataFolder)
    {
        HastyPlayer.Play(dataFolder, draws: false, watch: () =>
        {
            if (SceneLoader.ActiveScene == "Splash")
                Clock.Scale = 10;
            // Until the moment comes, the answer lets buttons be pressed, except on the main scene
            // while a loading window exists.
            if (!Moments[moment].IsNow())
                return ApplicationUtils.CurScene != VyrScene.Main || GUILoadingWindow.Instance == null;
            // Printed before the quit, so that the parent's count covers the whole shutdown.
            Console.WriteLine(Closed);
            GameLoop.Quit();
            return false;
        });
        return 0;
    }

    protected override void Play()
    {
        foreach (var (index, moment) in Moments.Index())
        {
            if (index >= FirstWithBattle)
            {
                ExpectToGoOn(index);
                continue;
            }
            var time = Measure(index);
            SCDebug.Info($"Closed at the {moment.Name}: waited for {time.TotalSeconds:0.00} s");
            Expect(time <= Limit, $"the process ends without long waits at the {moment.Name}");
        }
    }

    private void ExpectToGoOn(int moment)
    {
        using var game = Start(moment);
        // The empty handler keeps the output flowing, since a child that writes into a full pipe
        // would block.
        game.OutputDataReceived += (_, _) => { };
        game.BeginOutputReadLine();
        string? line;
        // A null line means that the stream has ended without the server's message, and then the
        // check below fails.
        do
            line = game.StandardError.ReadLine();
        while (line != null && line != PlayersServer.GoesOn);
        Expect(line != null && !game.HasExited, $"the battle goes on when the window is closed at the {Moments[moment].Name}");
        // A game that goes on has to be ended here. Kill doesn't wait for the end, and the next
        // start uses the same data folder.
        game.Kill();
        game.WaitForExit();
    }

    private Process Start(int moment) => WalkRunner.StartSelf(["--close-at", moment.ToString(), DataFolder]);

    /// <summary>How long it waits for something until it ends. Its work doesn't count: on a busy machine that takes any time.</summary>
    private TimeSpan Measure(int moment)
    {
        using var game = Start(moment);
        // Read alongside from the start, so the child can't block on a full pipe and its messages
        // are at hand if the exit code is wrong.
        var errors = game.StandardError.ReadToEndAsync();
        // Also ends when the stream does, should the child exit before it prints the line.
        while (game.StandardOutput.ReadLine() is { } line && line != Closed)
        {
        }
        _ = game.StandardOutput.ReadToEndAsync();
        var waited = TimeSpan.Zero;
        while (!game.WaitForExit(Glance))
        {
            // Only glances at rest are added: three seconds of work with half a second of rest
            // count as half a second.
            if (OtherThreads.AreAtRest(game.Id))
                waited += Glance;
            if (waited > Limit)
            {
                // The time returned is above the limit, so the check in Play fails after the child
                // has been removed.
                game.Kill();
                return waited;
            }
        }
        Expect(game.ExitCode == 0, $"the game ends in order at the {Moments[moment].Name}:\n{errors.Result}");
        return waited;
    }
}
