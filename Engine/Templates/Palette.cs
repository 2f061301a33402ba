using System.IO;

namespace Engine;

/// <summary>The named colours of <c>content/art/palette.txt</c>: a name and six hexadecimal digits a line.</summary>
internal sealed class Palette
{
    readonly Dictionary<string, Color> colors = [];

    public Palette(string contentFolder)
    {
        foreach ((string name, string value, string place) in NamedValues.Read(Path.Combine(contentFolder, "art", "palette.txt")))
        {
            if (value.Length == 6 && uint.TryParse(value, System.Globalization.NumberStyles.AllowHexSpecifier, null, out _))
                colors[name] = Color.FromHex(value);
            else
                EngineLog.Write(LogKind.Error, $"{place}: expected six hexadecimal digits for '{name}'.");
        }
    }

    public Color? Find(string name) => colors.TryGetValue(name, out Color color) ? color : null;
}
