using System.IO;
using System.IO.Enumeration;

namespace Engine;

/// <summary>To whom models belong where nobody says it: the patterns of <c>content/art/sides.txt</c>.</summary>
public static class SideColors
{
    /// <summary><c>null</c> for a model of nobody.</summary>
    public static Color? Find(string model) => FindSide(model) is { } side ? EngineHost.Current.TemplateSystem.Palette.Find(side.Color) : null;

    /// <summary>The name of its colour, and how the names of its models begin.</summary>
    public static (string Color, string Prefix)? FindSide(string model)
    {
        foreach ((string pattern, string color, _) in NamedValues.Read(Path.Combine(EngineHost.Current.ContentFolder, "art", "sides.txt")))
            if (FileSystemName.MatchesSimpleExpression(pattern, model))
                return (color, pattern.TrimEnd('*'));
        return null;
    }

    /// <summary>From 0 to 1.</summary>
    public static float HueOf(Color color)
    {
        float max = MathF.Max(color.R, MathF.Max(color.G, color.B)), range = max - MathF.Min(color.R, MathF.Min(color.G, color.B));
        if (range == 0)
            return 0;
        float sixth = max == color.R ? (color.G - color.B) / range : max == color.G ? 2 + (color.B - color.R) / range : 4 + (color.R - color.G) / range;
        return MathEx.Repeat(sixth / 6, 1);
    }

    /// <summary>The same brightness and saturation in the hue of the side; grey without one.</summary>
    public static Color Recolor(Color color, Color? side)
    {
        float max = MathF.Max(color.R, MathF.Max(color.G, color.B)), min = MathF.Min(color.R, MathF.Min(color.G, color.B));
        if (side is not { } given)
            return new(max, max, max);
        float sixth = HueOf(given) * 6;
        return new(Part(5), Part(3), Part(1));

        float Part(int offset)
        {
            float k = (offset + sixth) % 6;
            return max - (max - min) * Math.Clamp(MathF.Min(k, 4 - k), 0, 1);
        }
    }
}
