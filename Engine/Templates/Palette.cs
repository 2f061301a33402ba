using System.IO;

namespace Engine;

/// <summary>
/// The named colours of <c>content/art/palette.txt</c>: a name and six hexadecimal digits a line. A colour in place of the name is one that
/// texts ask for; they get the other.
/// </summary>
internal sealed class Palette
{
    readonly Dictionary<string, Color> colors = [];
    readonly Dictionary<Color, Color> texts = [];

    public Palette(string contentFolder)
    {
        foreach ((string name, string value, string place) in NamedValues.Read(Path.Combine(contentFolder, "art", "palette.txt")))
        {
            if (!IsHex(value))
                EngineLog.Write(LogKind.Error, $"{place}: expected six hexadecimal digits for '{name}'.");
            else if (IsHex(name))
                texts[Color.FromHex(name)] = Color.FromHex(value);
            else
                colors[name] = Color.FromHex(value);
        }
    }

    /// <summary>What texts show that ask for this colour.</summary>
    public Color ForTexts(Color asked) => texts.TryGetValue(asked, out Color shown) ? shown : asked;

    public Color? Find(string name) => colors.TryGetValue(name, out Color color) ? color : null;

    static bool IsHex(string text) => text.Length == 6 && uint.TryParse(text, System.Globalization.NumberStyles.AllowHexSpecifier, null, out _);
}
