using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Where quads are cut: edges in pixels of the target from the bottom left, each with its softness in half pixels; 1 is hard.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct ClipEdges
{
    public short Left, Bottom, Right, Top;
    public byte SoftLeft, SoftBottom, SoftRight, SoftTop;

    /// <summary>Cuts nothing.</summary>
    public static readonly ClipEdges None = new()
    {
        Left = short.MinValue, Bottom = short.MinValue, Right = short.MaxValue, Top = short.MaxValue,
        SoftLeft = 1, SoftBottom = 1, SoftRight = 1, SoftTop = 1,
    };

    /// <summary><paramref name="softness"/> is the width of the fading rim at both sides, in pixels.</summary>
    public ClipEdges(Rect pixels, Vector2 softness = default)
    {
        Left = ToEdge(pixels.X);
        Bottom = ToEdge(pixels.Y);
        Right = ToEdge(pixels.X + pixels.Width);
        Top = ToEdge(pixels.Y + pixels.Height);
        SoftLeft = SoftRight = ToSoftness(softness.X);
        SoftBottom = SoftTop = ToSoftness(softness.Y);
    }

    public readonly bool IsEmpty => Left >= Right || Bottom >= Top;

    /// <summary>Only what lies in both: the tighter edge counts, with its own softness.</summary>
    public readonly ClipEdges Within(in ClipEdges outer)
    {
        ClipEdges both = this;
        if (outer.Left > Left)
            (both.Left, both.SoftLeft) = (outer.Left, outer.SoftLeft);
        if (outer.Bottom > Bottom)
            (both.Bottom, both.SoftBottom) = (outer.Bottom, outer.SoftBottom);
        if (outer.Right < Right)
            (both.Right, both.SoftRight) = (outer.Right, outer.SoftRight);
        if (outer.Top < Top)
            (both.Top, both.SoftTop) = (outer.Top, outer.SoftTop);
        return both;
    }

    static short ToEdge(float pixel) => (short)MathF.Round(Math.Clamp(pixel, short.MinValue, short.MaxValue));

    static byte ToSoftness(float pixels) => (byte)Math.Clamp(pixels * 2, 1, 255);
}
