/*
 * Measures the frames of a running battle twice and joins the figures in one line of JSON. Run
 * starts this same program again with the counting argument; that child measures on a
 * HeadlessPlatform and writes its Figures as JSON, which the parent reads before it measures on a
 * hidden SdlPlatform itself. Both go through Measure, which loads the battle, lets StartFight
 * place the armies, waits for the first tick to be counted and then times single steps of the
 * host.
 */
using System.Diagnostics;
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.gui.loadingwindow;
using com.stonecrow.vyr.scenes.battle;
using Engine;
using Game;

namespace Bench;

/// <summary>
/// The real battle with its interface and fog, while four armies of 200 fight before the camera. It is drawn by a platform that only counts,
/// for the cost of the program itself, and in a process of its own by the real one.
/// </summary>
internal static class FrameBench
{
    private const int Width = 1280, Height = 720, Mission = 406, FirstTick = 60, Frames = 300;
    private const string CountOnly = "--count";

    /// <summary>With a file name the last picture is written there.</summary>
    public static void Run(string[] args)
    {
        if (args is [CountOnly])
        {
            Console.WriteLine(JsonSerializer.Serialize(Measure(new HeadlessPlatform(Width, Height) { DrawsBySoftware = true }, null)));
            return;
        }

        using var counting = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["frame", CountOnly]) { RedirectStandardOutput = true })!;
        // Only the last line of the child's output is parsed, so whatever the game writes before
        // it does no harm. The names in Figures are the format between the two processes.
        var own = JsonSerializer.Deserialize<Figures>(counting.StandardOutput.ReadToEnd().Trim().Split('\n')[^1])!;
        var drawn = Measure(new SdlPlatform("Bench", Width, Height, isHidden: true), args.FirstOrDefault());
        // Bytes and draw calls come from the counting run, as DrawsOf gives 0 for the other
        // platform. Load and wait times come from the drawn one.
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            frameMs = drawn.Times,
            ownMs = own.Times,
            bytesPerFrame = own.Bytes,
            drawCalls = own.DrawCalls,
            loadMs = drawn.LoadMs,
            fixedWaitMs = drawn.FixedWaitMs,
            errors = own.Errors + drawn.Errors,
        }));
    }

    private static Figures Measure(IPlatform platform, string? picture)
    {
        var data = Directory.CreateTempSubdirectory("bench");
        try
        {
            // The host is disposed when this block is left, thus before the finally below deletes
            // the folder that it was given.
            using var host = new EngineHost(platform, dataFolder: data.FullName);
            return Measure(host, platform, picture);
        }
        finally
        {
            data.Delete(true);
        }
    }

    private static Figures Measure(EngineHost host, IPlatform platform, string? picture)
    {
        GameStart.Prepare();
        new DirectBattle(Mission) { Setup = new() { Map = "four_winds", Seats = [new(1, 0), new(1, 1), new(1, 0), new(1, 1)] } }.Start();
        // Texts and tables have been read by now, as a logon would have done.
        var loading = Stopwatch.StartNew();
        // The clock runs on through both waits, so the fixed wait is the total less what loading
        // took.
        host.RunUntil(() => ClientBattleContext.BattleState == BattleState.Run);
        // What follows is the fixed wait: the loading window fades.
        var loadMs = loading.ElapsedMilliseconds;
        host.RunUntil(() => GUILoadingWindow.Instance == null);
        var fixedWaitMs = loading.ElapsedMilliseconds - loadMs;
        StartFight();
        host.RunUntil(() => ClientBattleContext.CurrentTick >= FirstTick);

        var times = new List<double>(Frames);
        // Both counters are read just before the loop, and the difference is taken after it. The
        // list already has room for all its times, so it doesn't grow within the count.
        var (allocated, draws) = (GC.GetAllocatedBytesForCurrentThread(), DrawsOf(platform));
        while (times.Count < Frames)
        {
            var start = Stopwatch.GetTimestamp();
            host.Step(1 / 30f);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            // Fills the frame up to about 33 ms, outside the measured time: after 12.7 ms it
            // sleeps 21 ms, after 40 ms not at all.
            System.Threading.Thread.Sleep(Math.Max(33 - (int)times[^1], 0));
        }

        (allocated, draws) = (GC.GetAllocatedBytesForCurrentThread() - allocated, DrawsOf(platform) - draws);
        // The picture is taken after the counters have been read, so that encoding it isn't
        // charged to the frames.
        if (picture != null)
            File.WriteAllBytes(picture, host.TakePicture().EncodePng());
        return new(Describe(times), allocated / Frames, draws / Frames, loadMs, fixedWaitMs, host.ErrorLines.Count);
    }

    private static void StartFight()
    {
        var battle = ClientBattleContext.Battle;
        var cells = ClientBattleContext.Map.CenterCellWorldPoints;
        // The first index of the cells is the row, the second the column; hence GetLength(1) for x
        // and cells[y, x] below.
        var (x, y) = (cells.GetLength(1) / 2, cells.GetLength(0) / 2);
        // Both steps are posted as one action, so the armies are in place before they get the
        // order to meet in the middle.
        ClientBattleContext.LogicExecutor.Post(() =>
        {
            // Even sides start to the right of the centre and odd ones to the left; sides 1 and 2
            // are 13 rows off the others. Side 1 gets (x - 19, y - 13), side 4 gets (x + 3, y).
            BattleBench.Refill(battle, side => new(side % 2 == 0 ? x + 3 : x - 19, side <= 2 ? y - 13 : y));
            BattleBench.MoveAll(battle, _ => new(x, y));
        });
        ClientBattleContext.Screen.BattlefieldCamera.StartMovement(cells[y, x], 0, BattlefieldCameraMovementMeasure.BySystemTime);
    }

    private static long DrawsOf(IPlatform platform) => (platform as HeadlessPlatform)?.DrawCount ?? 0;

    private static Dictionary<string, double> Describe(List<double> times)
    {
        // Sorts the caller's list in place. Of 300 times, p50 is then the one at index 150 and p99
        // the one at 297.
        times.Sort();
        return new()
        {
            ["mean"] = Math.Round(times.Average(), 2),
            ["p50"] = Math.Round(times[times.Count / 2], 2),
            ["p99"] = Math.Round(times[times.Count * 99 / 100], 2),
            ["max"] = Math.Round(times[^1], 2),
        };
    }

    private sealed record Figures(Dictionary<string, double> Times, long Bytes, long DrawCalls, long LoadMs, long FixedWaitMs, int Errors);
}
