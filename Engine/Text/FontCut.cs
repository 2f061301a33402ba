using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>A letter of one weight: the font that has it, and the way to the next one at font size 1.</summary>
internal sealed class FontGlyph(string text, SKTypeface? font, float advance, bool isBlank, bool isThickened)
{
    public string Text => text;
    public SKTypeface? Font => font;
    public float Advance => advance;
    public bool IsBlank => isBlank;
    public bool IsThickened => isThickened;
}

/// <summary>One weight of a font, with the system's letters where it has none.</summary>
internal sealed class FontCut(SKFont font, bool isBold)
{
    const float UnknownAdvance = 0.7f;

    readonly Dictionary<int, FontGlyph> glyphs = [];

    public FontGlyph Find(int codePoint)
    {
        if (!glyphs.TryGetValue(codePoint, out FontGlyph? glyph))
            glyphs[codePoint] = glyph = Make(codePoint);
        return glyph;
    }

    /// <summary>Chinese and its like stand in squares, whatever font shows them and even if none does.</summary>
    public static bool IsSquare(int codePoint) => codePoint
        is >= 0x2E80 and <= 0xA4CF or >= 0xAC00 and <= 0xD7A3 or >= 0xF900 and <= 0xFAFF
        or >= 0xFE30 and <= 0xFE4F or >= 0xFF01 and <= 0xFF60 or >= 0x20000 and <= 0x3FFFF;

    public SKTypeface Font => font.Typeface;

    FontGlyph Make(int codePoint)
    {
        if (!Rune.IsValid(codePoint))
            codePoint = Rune.ReplacementChar.Value;
        var letter = new Rune(codePoint);
        string text = letter.ToString();
        // The last ones choose the look of the letter before them: most hearts are followed by one.
        if (Rune.GetUnicodeCategory(letter) is UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator
            || codePoint is 0x200B or >= 0xFE00 and <= 0xFE0F)
            return new(text, null, 0, true, false);
        bool isBlank = Rune.IsWhiteSpace(letter);
        if (font.ContainsGlyph(codePoint))
            return new(text, font.Typeface, Measure(font, text), isBlank, false);
        SKFont? other = FontFiles.FindFor(codePoint);
        float advance = IsSquare(codePoint) ? 1 : other == null ? UnknownAdvance : Measure(other, text);
        return new(text, other?.Typeface, advance, isBlank, isBold);
    }

    static float Measure(SKFont font, string text) => font.MeasureText(text) / FontFiles.MeasuredSize;
}
