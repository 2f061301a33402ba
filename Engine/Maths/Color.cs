/*
 * Holds a colour as four floats for mixing and goes through Color32 wherever bytes are needed.
 * Reading hexadecimal digits fills a Color32 that is converted back, and writing them converts to
 * Color32 first, so both agree on rounding. Values outside 0 to 1 survive mixing but are cut at
 * that conversion.
 */
namespace Engine;

/// <summary>A colour with components from 0 to 1; larger ones are kept and clamped only when drawn.</summary>
public record struct Color
{
    public float R, G, B, A;

    public Color(float r, float g, float b, float a = 1)
    {
        R = r;
        G = g;
        B = b;
        A = a;
    }

    public static Color White => new(1, 1, 1);
    public static Color Black => new(0, 0, 0);
    public static Color Grey => new(0.5f, 0.5f, 0.5f);
    public static Color Clear => new(0, 0, 0, 0);
    public static Color Red => new(1, 0, 0);
    public static Color Green => new(0, 1, 0);
    public static Color Blue => new(0, 0, 1);
    public static Color Yellow => new(1, 1, 0);
    public static Color Cyan => new(0, 1, 1);

    /// <summary>Reads six or eight hexadecimal digits; six mean an opaque colour.</summary>
    public static Color FromHex(string rrggbbaa)
    {
        // The length is tested apart because parsing alone would take shorter texts such as "fff";
        // a leading "#" fails too.
        if (rrggbbaa.Length is not (6 or 8) || !uint.TryParse(rrggbbaa, System.Globalization.NumberStyles.AllowHexSpecifier, null, out uint bits))
            throw new FormatException($"'{rrggbbaa}' is not a colour: six or eight hexadecimal digits are needed.");
        // Moves the three colour bytes up and fills the lowest with full alpha: ff8000 becomes
        // ff8000ff.
        if (rrggbbaa.Length == 6)
            bits = bits << 8 | 0xff;
        return new Color32((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
    }

    public readonly string ToHex()
    {
        Color32 c = this;
        return $"{c.R:x2}{c.G:x2}{c.B:x2}{c.A:x2}";
    }

    public readonly Color WithAlpha(float a) => new(R, G, B, a);

    public static Color Lerp(Color a, Color b, float t) => LerpUnclamped(a, b, Math.Clamp(t, 0, 1));

    public static Color LerpUnclamped(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    public static implicit operator Color32(Color c) => new(ToByte(c.R), ToByte(c.G), ToByte(c.B), ToByte(c.A));

    /// <summary>
    /// Clamps before scaling, as a larger value would not fit a byte; 0.5 gives 127.5, which rounds
    /// to the even 128.
    /// </summary>
    static byte ToByte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
