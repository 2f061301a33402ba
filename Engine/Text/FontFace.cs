namespace Engine;

[Flags]
public enum FontStyle { Normal = 0, Bold = 1, Italic = 2 }

/// <summary>Widths of glyphs; the same on every system.</summary>
public sealed class FontFace : Asset
{
    internal FontFace(string name) => Name = name;

    public static FontFace Default { get; } = new("Inter");

    public float Advance(int codePoint, int size, FontStyle style) => throw new NotImplementedException();

    public Vector2 Measure(string text, int size, FontStyle style) => throw new NotImplementedException();
}
