/*
 * Exports each tree outline in the missions folder over the XML file that bears its name plus
 * .xml; an outline without such a file is skipped, so a new one needs it first.
 */
using com.stonecrow.vyr.tools.trees;
using Engine;

namespace Game;

/// <summary>Makes the trees of computer players from their outlines.</summary>
internal static class TreesCommand
{
    public static int Run()
    {
        using var host = EngineHost.Headless();
        foreach (string path in Directory.GetFiles(Path.Combine(Folders.Content, "missions"), "*" + TreeOutline.Ending))
            if (File.Exists(path + ".xml"))
            {
                BehaviorExporter.Export(TreeOutline.Read(path), path + ".xml");
                Console.WriteLine($"{Path.GetFileName(path)}.xml");
            }
        return 0;
    }
}
