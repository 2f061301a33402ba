using System.Reflection;
using System.Runtime.Loader;
using com.stonecrow.common.resources;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.content;
using Engine;
using LocalServer;

namespace Game;

/// <summary>What the program and the walks do alike once the engine runs.</summary>
internal static class GameStart
{
    private const string FirstScene = "Policy", FirstPicture = "logo", Icon = "small_icon";
    private const string GameAssembly = "Client";

    public static void Prepare()
    {
        ReadSettings(Folders.Data);
        PrepareContent();
    }

    /// <summary>The game from its first frame to its end, with the server for this machine. All that needs no window begins before there is one.</summary>
    /// <param name="begin">Runs once the engine does.</param>
    public static void Run(string dataFolder, ServerSettings settings, Func<IPlatform> openWindow, Action<EngineHost>? begin = null)
    {
        var contentFolder = BattleContent.FindFolder();
        // What the last start had to compile is compiled ahead, on another thread.
        AssemblyLoadContext.Default.SetProfileOptimizationRoot(dataFolder);
        AssemblyLoadContext.Default.StartProfileOptimization("start.profile");
        Task.Run(() => Assembly.Load(GameAssembly).GetTypes());
        EngineHost.LoadAhead();
        ReadSettings(dataFolder);
        using var server = new PlayersServer(settings);
        using var host = new EngineHost(openWindow(), contentFolder, dataFolder);
        Assets.DrawAhead(FirstPicture);
        PrepareContent();
        begin?.Invoke(host);
        server.WaitForAddress();
        LoadFirstScene();
        host.Run();
    }

    public static void LoadFirstScene() => SceneLoader.Load(FirstScene);

    private static void ReadSettings(string dataFolder) => ClientConfiguration.ReadSettings(Path.Combine(dataFolder, "client.json"));

    private static void PrepareContent()
    {
        // Templates name the classes of the game.
        Assembly.Load(GameAssembly);
        Assets.Missing = BuiltInAssets.Make;
        var icon = Assets.Load<Texture2D>(Icon);
        if (icon == null)
            throw new InvalidOperationException("The game can't draw its pictures. Some of its files seem to be missing.");
        Display.SetIcon(icon);
    }
}
