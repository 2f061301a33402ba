/*
 * Checks the models against their triangle limits and their generated icons against the colours of
 * their sides. The first test walks the template names and gathers offenders, so that one run
 * tells them all. The second reads icon pixels back from the atlas page through CountHues and
 * compares how many fall into a range of hues.
 */
using Engine;

namespace Client.Tests.content;

/// <summary>The stock of models in the content folder.</summary>
[Collection("engine")]
public sealed class ModelTests
{
    /// <summary>
    /// The largest counts still allowed, in triangles and not in indices, for a whole model with
    /// its enabled parts summed.
    /// </summary>
    private const int UnitTriangles = 600, BuildingTriangles = 900, FarTriangles = 250;

    public ModelTests() => System.Reflection.Assembly.Load("Client");

    /// <summary>More would not fit into a frame where a computer draws by software.</summary>
    [Fact]
    public void Models_keep_to_their_triangles()
    {
        using var host = EngineHost.Headless();
        var tooMany = new List<string>();
        foreach (string name in Templates.Names.Where(name => IsSingleModel(host.TemplateSystem.FindSource(name)!)))
        {
            var model = Templates.Find(name)!;
            var parts = model.GetComponentsInChildren<MeshRenderer>().Where(part => part.Enabled && part.Mesh != null).ToArray();
            // Three indices make a triangle. The near count begins at FineStart: 2100 indices with
            // a FineStart of 300 give 600, which a unit may just have.
            int near = parts.Sum(part => part.Mesh!.Triangles.Length - part.Mesh.FineStart) / 3, far = parts.Sum(part => part.Mesh!.CoarseIndexCount) / 3;
            bool isBuilding = model.Layer == host.TemplateSystem.Layers.Find("buildings");
            if (near > (isBuilding ? BuildingTriangles : UnitTriangles) || far > FarTriangles)
                tooMany.Add($"{name}: {near} near, {far} far");
        }
        Assert.True(tooMany.Count == 0, string.Join("\n", tooMany));
        Assert.Empty(host.ErrorLines);
    }

    /// <summary>Each fills its square but for the outline's room, in the colour of its side.</summary>
    [Fact]
    public void Icons_show_models_in_the_colour_of_their_side()
    {
        using var host = EngineHost.Headless();
        (int blue, int orange) = (CountHues("conf_light_tank", 0.5f, 0.6f), CountHues("conf_light_tank", 0, 0.08f));
        Assert.True(blue > 600 && blue > orange * 5, $"{blue} blue pixels, {orange} orange ones");
        Assert.True(CountHues("res_light_tank", 0, 0.08f) > 600);
        Assert.Null(ModelIcons.Atlas["nobody"]);
    }

    /// <summary>Not one of the stages behind the menus, which are whole scenes.</summary>
    private static bool IsSingleModel(TemplateSource source) =>
        source.Kind == "model" && !source.File.StartsWith("templates/logon/") && !source.File.StartsWith("templates/main/");

    /// <summary>
    /// Cuts the named icon out of its atlas page and counts the opaque, coloured pixels with a hue
    /// from "from" to "to", both included.
    /// </summary>
    private static int CountHues(string name, float from, float to)
    {
        var sprite = ModelIcons.Atlas[name]!;
        var place = ModelIcons.Atlas.Draw(sprite, sprite.Width, sprite.Height);
        // V runs upwards but pixel rows run downwards: on a page 1000 high, V 0.7 with height 0.1
        // starts at row 200. Rounding keeps a float result such as 199.99 from slipping to the row
        // above.
        int left = (int)(place.UV.X * place.Page.Width), top = (int)MathF.Round((1 - place.UV.Y - place.UV.Height) * place.Page.Height);
        var pixels = new Color32[sprite.Width * sprite.Height];
        for (int row = 0; row < sprite.Height; row++)
            place.Page.Pixels.AsSpan((top + row) * place.Page.Width + left, sprite.Width).CopyTo(pixels.AsSpan(row * sprite.Width));
        // With SHOTS set to an existing folder, the icon is also saved there for viewing; the
        // count is the same either way.
        if (Environment.GetEnvironmentVariable("SHOTS") is { } folder)
            System.IO.File.WriteAllBytes(System.IO.Path.Combine(folder, name + ".png"), new Texture2D(sprite.Width, sprite.Height, pixels).EncodePng());
        // A difference of more than 60 between red and blue leaves out greyish pixels, whose hue
        // says little about the side.
        return pixels.Count(pixel =>
            pixel.A == 255 && Math.Max(pixel.R, pixel.B) - Math.Min(pixel.R, pixel.B) > 60 && SideColors.HueOf(pixel) is var hue && hue >= from && hue <= to);
    }
}
