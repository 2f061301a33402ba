using System.Globalization;
using System.Text;

namespace Engine;

internal enum TextCode { None, Color, EndColor, Bold, EndBold }

/// <summary>Colour and icon codes in texts. What players and servers wrote goes through <see cref="Escape"/>.</summary>
public static class TextMarkup
{
    const string IconStart = "#ico_";

    // Takes no width and is no place to break a line, but ends a code.
    const char Joiner = '\u2060';

    /// <summary>The text as it reads, without codes and icons.</summary>
    public static string Strip(string text)
    {
        if (text.AsSpan().IndexOfAny('[', '#', Joiner) < 0)
            return text;
        var plain = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length;)
        {
            int length = CodeLength(text, i);
            if (length == 0 && text[i] != Joiner)
                plain.Append(text[i]);
            i += Math.Max(length, 1);
        }
        return plain.ToString();
    }

    /// <summary>Only the codes of colour and weight: what follows them looks as it would after the text.</summary>
    public static string StyleOf(string text)
    {
        var codes = new StringBuilder();
        for (int i = 0; i < text.Length; i++)
            if (ReadCode(text, i, out int length, out _) != TextCode.None)
                codes.Append(text, i, length);
        return codes.ToString();
    }

    /// <summary>A text that reads the same and carries neither colours nor icons.</summary>
    public static string Escape(string text) => text.Replace("[", "[" + Joiner).Replace(IconStart, "#" + Joiner + IconStart[1..]);

    /// <summary>What words get that ask for a colour by its digits.</summary>
    public static Color ColorOf(string digits) => ReadColor(digits, out Color color) ? color : throw new FormatException($"'{digits}' is no colour.");

    /// <summary>What stands at the place, with its length. A broken code is none.</summary>
    internal static TextCode ReadCode(string text, int index, out int length, out Color color)
    {
        color = default;
        length = 0;
        if (text[index] != '[')
            return TextCode.None;
        int end = text.IndexOf(']', index);
        if (end < 0)
            return TextCode.None;
        ReadOnlySpan<char> word = text.AsSpan(index + 1, end - index - 1);
        TextCode code = word switch
        {
            "-" => TextCode.EndColor,
            "b" => TextCode.Bold,
            "/b" => TextCode.EndBold,
            _ => ReadColor(word, out color) ? TextCode.Color : TextCode.None,
        };
        length = code == TextCode.None ? 0 : word.Length + 2;
        return code;
    }

    /// <summary>The length of the icon code at the place, both marks counted; 0 when there is none.</summary>
    public static int IconLength(string text, int index)
    {
        if (!text.AsSpan(index).StartsWith(IconStart))
            return 0;
        int name = index + IconStart.Length;
        int end = name + 1 < text.Length ? text.IndexOf('#', name + 1) : -1;
        return end < 0 ? 0 : end + 1 - index;
    }

    static int CodeLength(string text, int index)
    {
        ReadCode(text, index, out int length, out _);
        return length > 0 ? length : IconLength(text, index);
    }

    static bool ReadColor(ReadOnlySpan<char> word, out Color color)
    {
        color = default;
        if (word.Length is not (6 or 8) || !uint.TryParse(word, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value))
            return false;
        if (word.Length == 6)
            value = value << 8 | 255;
        color = EngineHost.Current.TemplateSystem.Palette.ForTexts(new Color32((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value));
        return true;
    }
}
