using System.Diagnostics;
using System.IO;
using System.Text.Json;
using com.stonecrow.vyr.gui;
using com.stonecrow.vyr.gui.loadingwindow;
using com.stonecrow.vyr.scenes.main;
using com.stonecrow.vyr.scenes.main.gui;
using Engine;
using LocalServer;
using LocalServer.Accounts;
using Walks;

namespace Bench;

/// <summary>
/// Opens each page of the main screen once, in real time. What counts is the time of those frames that take far longer than on the resting
/// home page, so neither the server's answers nor animations do.
/// </summary>
internal static class PagesBench
{
    private const int RestMs = 1500;

    private static readonly Dictionary<string, double> costs = [];
    private static readonly Color32[] picture = new Color32[1280 * 720];
    private static readonly List<double> frames = [];
    private static Queue<GUIMainWindowTab>? pages;
    private static GUIMainWindowTab? page;
    private static double usualMs;
    private static long lastFrame, opened;

    public static void Run(string[] arguments)
    {
        if (arguments is [var data, var port])
        {
            HastyPlayer.Play(data, Watch, server: HastyPlayer.MakeServer(data, int.Parse(port)));
            return;
        }
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            var settings = HastyPlayer.MakeServer(folder.FullName);
            using var server = new GameServer(settings);
            Start(folder.FullName, settings.Port);
            server.World.Loop.Call(() => OpenAll(server.World)).Wait();
            Console.WriteLine(Start(folder.FullName, settings.Port));
        }
        finally
        {
            folder.Delete(true);
        }
    }

    /// <summary>High enough for every page, and without the windows that tell of it.</summary>
    private static bool OpenAll(World world)
    {
        var account = world.Accounts.All.Single();
        world.Balances.Add(account, Balance.Stars, world.Content.Profile.ProfileRanks[^1].Stars);
        account.Profile.Popups.Clear();
        return true;
    }

    private static string Start(string data, int port) => GameProcess.Run("pages", "{\"slowestMs", data, port.ToString());

    private static bool Watch()
    {
        if (SceneLoader.ActiveScene != "MainScene" || GUILoadingWindow.Instance != null)
            return true;
        // Seen windows wait for each picture; a hidden one would leave them all to the page that has to wait for some.
        EngineHost.Current.Platform.ReadPixels(0, picture);
        long now = Stopwatch.GetTimestamp();
        if (opened == 0)
            opened = now;
        else
            frames.Add(Stopwatch.GetElapsedTime(lastFrame, now).TotalMilliseconds);
        lastFrame = now;
        if (Stopwatch.GetElapsedTime(opened, now).TotalMilliseconds < RestMs)
            return false;
        NoteFrames();
        OpenNext();
        return false;
    }

    private static void NoteFrames()
    {
        frames.Sort();
        if (page == null)
            usualMs = frames[frames.Count / 2];
        else
            costs[page.Name] = Math.Round(usualMs + frames.Where(frame => frame > 2 * usualMs).Sum());
        frames.Clear();
    }

    private static void OpenNext()
    {
        pages ??= new(Enum.GetValues<GUIWindowType>().Where(type => type != GUIWindowType.Home)
            .Select(ClientMainContext.Screen.GUIDispatcher.GetMainWindowTab).OfType<GUIMainWindowTab>().Where(tab => tab.ClosedBecause == null));
        if (!pages.TryDequeue(out page))
        {
            Report();
            return;
        }
        page.Toggle.Value = true;
        opened = Stopwatch.GetTimestamp();
    }

    private static void Report()
    {
        Console.WriteLine(JsonSerializer.Serialize(new { slowestMs = costs.Values.Max(), frameMs = Math.Round(usualMs, 1), pages = costs }));
        GameLoop.Quit();
    }
}
