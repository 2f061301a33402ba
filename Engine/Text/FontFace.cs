namespace Engine;

[Flags]
public enum FontStyle { Normal = 0, Bold = 1, Italic = 2 }

/// <summary>Widths of glyphs; the same on every system.</summary>
public sealed class FontFace : Asset
{
    readonly FontCut regular, bold;

    FontFace(string name, FontCut regular, FontCut bold)
    {
        Name = name;
        this.regular = regular;
        this.bold = bold;
    }

    public static FontFace Default { get; } = new("Inter", new(FontFiles.Load("Inter-Medium"), false), new(FontFiles.Load("Inter-Bold"), true));

    /// <summary>The size of a text on one line for each of its line breaks; codes count as text.</summary>
    public Vector2 Measure(string text, int size, FontStyle style)
    {
        FontCut cut = CutOf(style);
        float width = 0, widest = 0;
        int lines = text.Length > 0 ? 1 : 0;
        foreach (System.Text.Rune letter in text.EnumerateRunes())
        {
            if (letter.Value == '\n')
                (width, lines) = (0, lines + 1);
            else
                width += cut.Find(letter.Value).Advance;
            widest = MathF.Max(widest, width);
        }
        return new(widest * size, lines * LineHeight(size));
    }

    internal static float LineHeight(float size) => MathF.Round(size * 1.2f);

    internal FontCut CutOf(FontStyle style) => (style & FontStyle.Bold) != 0 ? bold : regular;
}
