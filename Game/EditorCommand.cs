/*
 * Opens a mission's script in the editor, after checking the number of the mission and the
 * difficulty before any window exists. Without --shot the editor runs until the host ends; with it
 * the window is hidden, a few frames pass and the picture is saved as PNG. The result is 1 if the
 * host has gathered error lines.
 */
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.scenes.battle.map;
using com.stonecrow.vyr.tools.missions;
using Engine;

namespace Game;

/// <summary>Opens the script of a mission on its map; with a file's name it only takes a picture.</summary>
internal static class EditorCommand
{
    private const string Usage = "editor MISSION [--difficulty N] [--shot FILE]";
    private const int FramesBeforePicture = 10;

    public static int Run(string[] args)
    {
        string? shotFile = Option(args, "--shot"), difficulty = Option(args, "--difficulty") ?? "0";
        if (!int.TryParse(args.FirstOrDefault(), out int id) || !int.TryParse(difficulty, out int level))
            throw new InvalidOperationException(Usage);
        using var host = new EngineHost(new SdlPlatform("VYR", 1280, 720, isHidden: shotFile != null));
        GameStart.Prepare();
        if (!MapBundles.Content.Missions.TryGetValue(id, out var mission) || mission.Gai == null)
            throw new InvalidOperationException($"There is no mission {id} with a script.");
        MissionEditor.Open(mission, Path.Combine(Folders.Content, "missions", mission.Gai + ".xml"), (ClientBattleDifficulty)level);
        if (shotFile == null)
            host.Run();
        else
        {
            // Ten frames at a fixed step, a sixth of a second in all, whatever the machine's
            // speed.
            for (int frame = 0; frame < FramesBeforePicture; frame++)
                host.Step(1f / 60);
            File.WriteAllBytes(shotFile, host.TakePicture().EncodePng());
        }
        return host.ErrorLines.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// Null if the option is missing or is the last word.
    /// </summary>
    private static string? Option(string[] args, string name) => args.SkipWhile(word => word != name).ElementAtOrDefault(1);
}
