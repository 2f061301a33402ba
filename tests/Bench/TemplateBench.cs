/*
 * Builds a temporary content folder with several hundred templates, then times loading them all
 * and cloning two of them. Run uses one host just to find the project's content, which CopyContent
 * multiplies, and a second one that reads the copy. MeasureClone needs that second host and the
 * templates it has loaded. The folder is deleted once both hosts are gone.
 */
using System.Diagnostics;
using System.Text.Json;
using Engine;

namespace Bench;

/// <summary>Times of reading and building templates and of cloning them.</summary>
internal static class TemplateBench
{
    private const int Templates = 400, Clones = 2000;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory();
        using (var host = EngineHost.Headless())
            CopyContent(host, folder.FullName);
        using (var host = new EngineHost(new HeadlessPlatform(1280, 720), folder.FullName))
        {
            var watch = Stopwatch.StartNew();
            // Looking up each name makes sure that all templates are built within the measured
            // time.
            foreach (var name in Engine.Templates.Names)
                Engine.Templates.Find(name);
            var load = watch.Elapsed.TotalMilliseconds;
            Console.WriteLine(JsonSerializer.Serialize(new
            {
                templates = Engine.Templates.Names.Count,
                loadMs = Math.Round(load),
                cloneUnitMs = MeasureClone("conf_medium_tank"),
                cloneRowMs = MeasureClone("ui_section"),
            }));
        }
        folder.Delete(true);
    }

    /// <summary>The project's templates, again and again under new names.</summary>
    private static void CopyContent(EngineHost host, string folder)
    {
        foreach (var file in Directory.GetFiles(host.ContentFolder, "*.txt"))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        Directory.CreateDirectory(Path.Combine(folder, "art"));
        foreach (var file in Directory.GetFiles(Path.Combine(host.ContentFolder, "art"), "*.txt"))
            File.Copy(file, Path.Combine(folder, "art", Path.GetFileName(file)));
        var files = Directory.GetFiles(host.ContentFolder, "*.view", SearchOption.AllDirectories);
        // Goes round the project's files until there are 400 views; were there more files than
        // that, the rest would be left out.
        for (var i = 0; i < Templates; i++)
        {
            var text = File.ReadAllText(files[i % files.Length]);
            // The template's name is the second word of its file.
            var name = text.Split(' ', '\n')[1];
            // The first round keeps the names, so that Run can still find those it clones. With
            // 150 files, number 151 is file 1 again and gets the ending _151.
            var copy = i < files.Length ? name : $"{name}_{i}";
            // The name is changed wherever it follows a space, so the text agrees with the new
            // file name.
            File.WriteAllText(Path.Combine(folder, copy + ".view"), text.Replace($" {name}", $" {copy}"));
        }
    }

    private static double MeasureClone(string name)
    {
        // Found before the loop, so the times hold cloning alone.
        var template = Engine.Templates.Find(name)!;
        var times = new double[Clones];
        for (var i = 0; i < Clones; i++)
        {
            var watch = Stopwatch.StartNew();
            var copy = SceneObject.Clone(template);
            times[i] = watch.Elapsed.TotalMilliseconds;
            // Destroyed after the time has been noted, so that neither this nor a growing scene
            // weighs on the clones.
            SceneObject.DestroyNow(copy);
        }
        Array.Sort(times);
        // The median, which a few slow clones hardly move.
        return Math.Round(times[Clones / 2], 4);
    }
}
