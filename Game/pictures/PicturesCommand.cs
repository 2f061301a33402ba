/*
 * Draws pictures with the engine and writes them into the content folder, as the single word in
 * the arguments chooses. Run first makes a hidden engine host, then a case hands encoded bytes to
 * Keep, which writes the file and prints its path. The case for all missions draws nothing itself:
 * it starts this program again for each mission, and every child comes in by the case for a
 * number.
 */
using System.Diagnostics;
using com.stonecrow.vyr.content;
using Engine;

namespace Game;

/// <summary>Makes those files of <c>content/pictures</c> anew that would take too long at every start: the strategic map, one for each mission, the looks that turn in the backpack, and the program's icon.</summary>
internal static class PicturesCommand
{
    private const string Usage = "pictures map | missions | MISSION | looks | icon";
    private const int MapQuality = 86, MissionQuality = 78, MissionWidth = 960, MissionHeight = 540;
    private const int LookSize = 240, LookSteps = 30, LookSeconds = 4;

    public static int Run(string[] args)
    {
        using var host = new EngineHost(new SdlPlatform("VYR", MissionWidth, MissionHeight, isHidden: true)) { DrawsEveryFrame = false };
        switch (args)
        {
            case ["map"]:
                var map = new ReliefMap(File.ReadAllText(Path.Combine(Folders.Content, "art", "strategic_map.sketch")));
                Keep("strategic_map", map.Paint().EncodeJpeg(MapQuality));
                return 0;
            case ["missions"]:
                // Missions whose Gai is null are left out. Max takes the others in turn, so one
                // child ends before the next starts, and returns the greatest exit code.
                return BattleContent.Load(Folders.Content).Missions.Values.Where(mission => mission.Gai != null).Max(mission => RunApart(mission.Id));
            case ["looks"]:
                foreach (string look in ModelIcons.Atlas.Names.Where(name => name.Contains("_facade_")))
                    Keep($"looks/{look}", ModelIcons.DrawTurning(look, LookSize, LookSteps, TimeSpan.FromSeconds(LookSeconds)), "webp");
                return 0;
            case ["icon"]:
                Keep("icon", IconFile.Draw(File.ReadAllText(Path.Combine(Folders.Content, "sprites", "logon", "small_icon.svg"))), "ico");
                return 0;
            // A word that isn't a whole number falls through to the default, which throws the
            // usage.
            case [var word] when int.TryParse(word, out int id):
                Keep($"missions/mission_{id}", MissionShot.Take(host, id).EncodeJpeg(MissionQuality));
                return 0;
            default:
                throw new InvalidOperationException(Usage);
        }
    }

    /// <summary>A program has only one engine.</summary>
    private static int RunApart(int missionId)
    {
        using var child = Process.Start("dotnet", [typeof(PicturesCommand).Assembly.Location, "pictures", $"{missionId}"]);
        child.WaitForExit();
        return child.ExitCode;
    }

    private static void Keep(string name, byte[] picture, string kind = "jpg")
    {
        string path = Path.Combine(Folders.Content, "pictures", $"{name}.{kind}");
        // The name may hold a folder, as in "missions/mission_12", so the folder comes from the
        // whole path. One that exists already is no error.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, picture);
        Console.WriteLine(path);
    }
}
