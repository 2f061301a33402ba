using System.Diagnostics;
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.gui.loadingwindow;
using Engine;
using Game;
using LocalServer;

namespace Bench;

/// <summary>A player's second start in real time. Both starts are processes of their own, in which buttons are pressed as soon as they appear.</summary>
internal static class StartBench
{
    private const int PatienceMs = 120_000;

    private static long started;

    public static void Run(string[] arguments)
    {
        if (arguments is [var data, var ticks])
        {
            started = long.Parse(ticks);
            Play(data);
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

    private static string Start(string data)
    {
        string[] arguments = [typeof(StartBench).Assembly.Location, "start", data, Stopwatch.GetTimestamp().ToString()];
        using var game = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        game.BeginErrorReadLine();
        var output = game.StandardOutput.ReadToEndAsync();
        if (!game.WaitForExit(PatienceMs))
            game.Kill();
        return output.Result.Split('\n').LastOrDefault(line => line.StartsWith("{\"firstFrameMs")) ?? throw new InvalidOperationException("The game hasn't reached its main screen.");
    }

    private static void Play(string data)
    {
        using var host = new EngineHost(new SdlPlatform("Bench", 1280, 720, isHidden: true), dataFolder: data);
        SceneObject.KeepOverScenes(new SceneObject("player", typeof(HastyPlayer)));
        GameStart.Run(host, new ServerSettings { DataFolder = Path.Combine(data, "server") });
    }

    private sealed class HastyPlayer : SceneComponent
    {
        private static readonly string[] buttons = ["agree", "sure", "skipCgBtn", "guestLogin", "login_start", "confirm", "confAction"];

        private double firstFrameMs;
        private float fixedSeconds;

        private static double Now => Math.Round(Stopwatch.GetElapsedTime(started).TotalMilliseconds);

        protected override void OnUpdate()
        {
            if (firstFrameMs == 0 && Clock.Frame > 1)
                firstFrameMs = Now;
            bool isMain = SceneLoader.ActiveScene.EndsWith("MainScene");
            // The splash is a fade and a rest; the loading window ends with a fade.
            if (SceneLoader.ActiveScene.EndsWith("Splash") || (isMain && GUILoadingWindow.Instance != null && GUILoadingWindow.Instance.Panel.Alpha < 1))
                fixedSeconds += Clock.Delta;
            if (!isMain)
                PressButton();
            else if (GUILoadingWindow.Instance == null)
                Report();
        }

        private static void PressButton()
        {
            var shown = SceneLoader.Roots.SelectMany(root => root.GetComponentsInChildren<UIWidget>()).ToList();
            foreach (var box in shown.Select(widget => widget.GetComponent<UIToggle>()).Where(box => box != null))
                box!.Value = true;
            if (buttons.Select(name => shown.Find(widget => widget.Name == name)).FirstOrDefault(widget => widget != null).IsAlive(out var button))
                button.SceneObject.Send("OnClick");
        }

        private void Report()
        {
            Console.WriteLine(JsonSerializer.Serialize(new
            {
                firstFrameMs,
                mainScreenMs = Now,
                fixedWaitsMs = Math.Round(fixedSeconds * 1000),
                memoryMb = Environment.WorkingSet >> 20,
            }));
            Enabled = false;
            GameLoop.Quit();
        }
    }
}
