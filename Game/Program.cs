/*
 * Chooses by the first argument between the tool commands and, without arguments, the game itself.
 * A command gets the words after its name, and its result becomes the exit code. The three kinds
 * of exception caught here, which include wrong usage, end as a plain message and exit code 1;
 * others pass through.
 */
using System.Reflection;
using System.Runtime.InteropServices;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.scenes.battle.map;
using Engine;
using Game;
using LocalServer;

const uint ErrorSign = 0x10;

// Templates name the classes of the game.
Assembly.Load("Client");

try
{
    if (args is ["gallery", ..])
        return Gallery.Run(args[1..], RegisterMaps);
    if (args is ["battle", ..])
        return BattleCommand.Run(args[1..]);
    if (args is ["editor", ..])
        return EditorCommand.Run(args[1..]);
    if (args is ["pictures", ..])
        return PicturesCommand.Run(args[1..]);
    // This and logs match only when they stand alone; the commands above take further words.
    if (args is ["trees"])
        return TreesCommand.Run();
    if (args is ["logs"])
        return BattleCommand.RunBench();
    if (args is [var unknown, ..])
        throw new InvalidOperationException($"Expected nothing, gallery, battle, editor, trees, pictures or logs, not '{unknown}'.");
    GameStart.Run(Folders.FindPlayersFolder(), new ServerSettings(), () => new SdlPlatform("VYR"));
    return 0;
}
catch (Exception error) when (error is InvalidOperationException or IOException or DllNotFoundException)
{
    Console.Error.WriteLine(error.Message);
    if (OperatingSystem.IsWindows())
        MessageBoxW(0, error.Message, "VYR", ErrorSign);
    return 1;
}

// The published game has no console there.
[DllImport("user32", CharSet = CharSet.Unicode)]
static extern int MessageBoxW(nint window, string text, string title, uint kind);

// "map:NAME" shows a battlefield.
static void RegisterMaps()
{
    // Only the plans are loaded here. A map is built when its registered function is called.
    foreach (var plan in BattleContent.Load(Folders.Content).Maps.Values)
        Templates.Register($"map:{plan.Name}", () => MapGround.Build(plan, groundLayer: 12, waterLayer: 4));
}
