using System.Diagnostics;
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.gui.loadingwindow;
using Engine;
using Walks;

namespace Bench;

/// <summary>A player's second start in real time. Both starts are processes of their own, in which buttons are pressed as soon as they appear.</summary>
internal static class StartBench
{
    /// <summary>The splash is a fade and a rest; the loading window ends with a fade. What they take longer than this is no fixed wait.</summary>
    private const double SplashMs = 4000, FadeMs = 1000;

    private static long started;
    private static double firstFrameMs, lastFrameMs, splashMs, fadeMs;

    private static double Now => Math.Round(Stopwatch.GetElapsedTime(started).TotalMilliseconds);

    public static void Run(string[] arguments)
    {
        if (arguments is [var data, var ticks])
        {
            started = long.Parse(ticks);
            HastyPlayer.Play(data, Watch);
            return;
        }
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            Start(folder.FullName);
            Console.WriteLine(Start(folder.FullName));
        }
        finally
        {
            folder.Delete(true);
        }
    }

    private static string Start(string data) => GameProcess.Run("start", "{\"firstFrameMs", data, Stopwatch.GetTimestamp().ToString());

    private static bool Watch()
    {
        double frameMs = Now - lastFrameMs;
        lastFrameMs = Now;
        if (firstFrameMs == 0 && Clock.Frame > 1)
            firstFrameMs = Now;
        else if (SceneLoader.ActiveScene == "Splash")
            splashMs += frameMs;
        if (SceneLoader.ActiveScene != "MainScene")
            return true;
        if (GUILoadingWindow.Instance == null)
            Report();
        else if (GUILoadingWindow.Instance.Panel.Alpha < 1)
            fadeMs += frameMs;
        return false;
    }

    private static void Report()
    {
        Console.WriteLine(JsonSerializer.Serialize(new
        {
            firstFrameMs,
            mainScreenMs = Now,
            fixedWaitsMs = Math.Min(splashMs, SplashMs) + Math.Min(fadeMs, FadeMs),
            memoryMb = Environment.WorkingSet >> 20,
        }));
        GameLoop.Quit();
    }
}
