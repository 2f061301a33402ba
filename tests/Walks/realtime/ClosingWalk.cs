using System.Diagnostics;
using Game;

namespace Walks;

/// <summary>Whenever the window is closed, the process ends at once, with its server; only a battle goes on, for the player to return.</summary>
[InRealTime]
internal sealed class ClosingWalk : Walk
{
    private const string Closed = "closed at ";

    private const int FirstWithBattle = 4;

    /// <summary>A busy machine may be slow once; what the game waits for, it waits for every time.</summary>
    private const int Attempts = 3;

    private static readonly TimeSpan Limit = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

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
            if (!Moments[moment].IsNow())
                return ApplicationUtils.CurScene != VyrScene.Main || GUILoadingWindow.Instance == null;
            Console.WriteLine(Closed + Stopwatch.GetTimestamp());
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
            for (int attempt = 1; attempt < Attempts && time > Limit; attempt++)
                time = Measure(index);
            SCDebug.Info($"Closed at the {moment.Name}: {time.TotalSeconds:0.00} s");
            Expect(time <= Limit, $"the process ends within 2 s at the {moment.Name}, but it took {time.TotalSeconds:0.0} s");
        }
    }

    private void ExpectToGoOn(int moment)
    {
        using var game = Start(moment);
        game.OutputDataReceived += (_, _) => { };
        game.BeginOutputReadLine();
        string? line;
        do
            line = game.StandardError.ReadLine();
        while (line != null && line != PlayersServer.GoesOn);
        Expect(line != null && !game.HasExited, $"the battle goes on when the window is closed at the {Moments[moment].Name}");
        game.Kill();
        game.WaitForExit();
    }

    private Process Start(int moment) => WalkRunner.StartSelf(["--close-at", moment.ToString(), DataFolder]);

    private TimeSpan Measure(int moment)
    {
        using var game = Start(moment);
        var (output, errors) = (game.StandardOutput.ReadToEndAsync(), game.StandardError.ReadToEndAsync());
        if (!game.WaitForExit(Patience))
            game.Kill();
        long end = Stopwatch.GetTimestamp();
        game.WaitForExit();
        Expect(game.ExitCode == 0, $"the game ends in order at the {Moments[moment].Name}:\n{errors.Result}");
        return Stopwatch.GetElapsedTime(long.Parse(output.Result.Split('\n').First(line => line.StartsWith(Closed))[Closed.Length..]), end);
    }
}
