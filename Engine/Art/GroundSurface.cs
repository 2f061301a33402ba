using System.IO;

namespace Engine;

/// <summary>One line of <c>content/art/ground.txt</c>.</summary>
internal sealed record GroundSurface(string Name, Color Color, Color Patches, float Depth,
    bool IsClosed, string[] Holds, float Share = 1, bool IsSquare = false)
{
    /// <summary>It lies below the water's surface, which a shore doesn't.</summary>
    public bool IsWater => -Depth * GroundRelief.Bottom < GroundRelief.WaterHeight;

    /// <summary>Something stands on each of its cells.</summary>
    public bool IsDense => Holds.Length > 0 && Share >= 1;

    /// <summary>All surfaces by name. A line with a mistake is logged and left out.</summary>
    public static Dictionary<string, GroundSurface> ReadAll(string contentFolder)
    {
        var surfaces = new Dictionary<string, GroundSurface>();
        string file = Path.Combine(contentFolder, "art", "ground.txt");
        try
        {
            foreach (TemplateLine line in TemplateReader.Read(file, File.ReadAllText(file)))
                surfaces[line.Head] = Read(line);
        }
        catch (Exception error) when (error is TemplateException or IOException)
        {
            EngineLog.Write(LogKind.Error, error.Message);
        }
        return surfaces;
    }

    static GroundSurface Read(TemplateLine line)
    {
        var attributes = new Attributes(line);
        Color color = attributes.Get("color", Color.Grey);
        var surface = new GroundSurface(line.Head, color, attributes.Get("patches", color), attributes.Get("depth", 0f), attributes.Flag("closed"),
            attributes.Text("holds")?.Split(';') ?? [], attributes.Get("share", 1f), attributes.Flag("square"));
        attributes.Finish(line.Head);
        return surface;
    }
}
