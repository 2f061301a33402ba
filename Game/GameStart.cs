using System.IO;
using System.Reflection;
using System.Runtime.Loader;
using System.Threading.Tasks;
using com.stonecrow.common.resources;
using com.stonecrow.vyr.config;
using Engine;
using LocalServer;

namespace Game;

/// <summary>What the program and the walks do alike once the engine runs.</summary>
internal static class GameStart
{
    private const string FirstScene = "Policy";

    public static void Prepare()
    {
        // Templates name the classes of the game.
        Assembly.Load("Client");
        Assets.Missing = BuiltInAssets.Make;
        ClientConfiguration.ReadSettings(Path.Combine(Folders.Data, "client.json"));
    }

    /// <summary>The game from its first frame to its end, with the server for this machine.</summary>
    public static void Run(EngineHost host, ServerSettings settings)
    {
        // What the last start had to compile is compiled ahead, on another thread.
        AssemblyLoadContext.Default.SetProfileOptimizationRoot(Folders.Data);
        AssemblyLoadContext.Default.StartProfileOptimization("start.profile");
        Prepare();
        var starting = Task.Run(() => PlayersServer.Start(settings));
        // The first scene is built meanwhile; it begins only when the server's address is known.
        Templates.Find(FirstScene);
        using var server = starting.Result;
        LoadFirstScene();
        host.Run();
    }

    public static void LoadFirstScene() => SceneLoader.Load(FirstScene);
}
