using System.IO;
using System.Reflection;
using com.stonecrow.common.resources;
using com.stonecrow.vyr.config;
using Engine;

namespace Game;

/// <summary>What the program and the walks do alike once the engine runs.</summary>
internal static class GameStart
{
    public static void Prepare()
    {
        // Templates name the classes of the game.
        Assembly.Load("Client");
        Assets.Missing = BuiltInAssets.Make;
        ClientConfiguration.ReadSettings(Path.Combine(Folders.Data, "client.json"));
    }

    public static void LoadFirstScene() => SceneLoader.Load("Policy");
}
