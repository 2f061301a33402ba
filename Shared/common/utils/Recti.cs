/*
 * Stores a rectangle as minimum corner and size, and derives the maximum edges and the centre from
 * them on each read. The edge setters change the size, while setting the centre changes only the
 * corner. Union and the cutting of one rectangle by another are built on those setters. It is a
 * mutable value type, so a change reaches only the copy it is made on.
 */
using System.Numerics;

namespace com.stonecrow.common.utils;

/// <summary>
/// A rectangle of whole numbers. Its minimum edges belong to it, its maximum edges don't; without a
/// positive size it contains nothing.
/// </summary>
public struct Recti : IEquatable<Recti>
{
    private int m_xMin;
    private int m_yMin;
    private int m_width;
    private int m_height;

    public Recti(int xMin, int yMin, int width, int height)
    {
        Set(xMin, yMin, width, height);
    }

    public Recti(Recti source)
    {
        this = source;
    }

    /// <summary>Two opposite corners.</summary>
    public Recti(Point2i p1, Point2i p2)
    {
        // The corners may come in any order. The larger coordinates become the exclusive edges:
        // (4, 3) and (1, 1) give width 3 and height 2, and (4, 3) itself lies outside.
        this = MinMaxRect(Math.Min(p1.x, p2.x), Math.Min(p1.y, p2.y), Math.Max(p1.x, p2.x), Math.Max(p1.y, p2.y));
    }

    public static Recti Zero => default;

    public int Width
    {
        readonly get => m_width;
        set => m_width = value;
    }

    public int Height
    {
        readonly get => m_height;
        set => m_height = value;
    }

    /// <summary>Moving an edge leaves the opposite one where it is.</summary>
    public int XMin
    {
        readonly get => m_xMin;
        set
        {
            // The width must be set first, because XMax is computed from m_xMin. With minimum 2
            // and width 5, moving the edge to 4 gives 7 - 4 = 3, and XMax stays 7.
            m_width = XMax - value;
            m_xMin = value;
        }
    }

    public int YMin
    {
        readonly get => m_yMin;
        set
        {
            m_height = YMax - value;
            m_yMin = value;
        }
    }

    public int XMax
    {
        readonly get => m_xMin + m_width;
        set => m_width = value - m_xMin;
    }

    public int YMax
    {
        readonly get => m_yMin + m_height;
        set => m_height = value - m_yMin;
    }

    /// <summary>Setting it moves the rectangle.</summary>
    public Point2i Center
    {
        // Halves are truncated: minimum 2 and width 5 give 4. The setter subtracts the same
        // truncated half, so reading returns the value that was set.
        readonly get => new(m_xMin + m_width / 2, m_yMin + m_height / 2);
        set
        {
            m_xMin = value.x - m_width / 2;
            m_yMin = value.y - m_height / 2;
        }
    }

    public readonly float Diagonal => (float)Math.Sqrt(DiagonalSqr);

    public readonly int DiagonalSqr => m_width * m_width + m_height * m_height;

    public static bool operator ==(Recti a, Recti b) => a.Equals(b);

    public static bool operator !=(Recti a, Recti b) => !a.Equals(b);

    /// <summary>
    /// Doesn't sort its arguments: a maximum below the minimum gives a negative size.
    /// </summary>
    public static Recti MinMaxRect(int xMin, int yMin, int xMax, int yMax) => new(xMin, yMin, xMax - xMin, yMax - yMin);

    public void Set(int xMin, int yMin, int width, int height)
    {
        m_xMin = xMin;
        m_yMin = yMin;
        m_width = width;
        m_height = height;
    }

    public readonly bool Contains(int x, int y) => x >= XMin && x < XMax && y >= YMin && y < YMax;

    public readonly bool Contains(Point2i point) => Contains(point.x, point.y);

    public readonly bool Contains(Vector2 point) => point.X >= XMin && point.X < XMax && point.Y >= YMin && point.Y < YMax;

    /// <summary>The depth doesn't count.</summary>
    public readonly bool Contains(Vector3 point) => Contains(new Vector2(point.X, point.Y));

    /// <summary>
    /// Both maximum edges are exclusive, so they may coincide; a rectangle contains itself.
    /// </summary>
    public readonly bool Contains(Recti rect) => rect.XMin >= XMin && rect.XMax <= XMax && rect.YMin >= YMin && rect.YMax <= YMax;

    /// <summary>
    /// Compares squares to avoid a root. The limit is strict, so a distance of 0 accepts no point.
    /// </summary>
    public readonly bool NearCenter(Vector2 point, int maxDistance) =>
        Vector2.DistanceSquared(point, new Vector2(Center.x, Center.y)) < maxDistance * maxDistance;

    /// <summary>Grows so far that the other rectangle lies inside.</summary>
    public void Union(Recti rect)
    {
        // Each setter keeps the opposite edge, so the four steps don't disturb each other. An
        // empty rectangle still counts by its edges: uniting (5, 5, 1, 1) with Zero gives (0, 0,
        // 6, 6).
        XMin = Math.Min(XMin, rect.XMin);
        YMin = Math.Min(YMin, rect.YMin);
        XMax = Math.Max(XMax, rect.XMax);
        YMax = Math.Max(YMax, rect.YMax);
    }

    /// <summary>Moves every edge outwards.</summary>
    public void Inflate(int inflator) =>
        Set(m_xMin - inflator, m_yMin - inflator, m_width + 2 * inflator, m_height + 2 * inflator);

    /// <summary>The nearest point inside.</summary>
    public readonly Point2i EnsureWithinRect(Point2i point) => new(Clamp(point.x, XMin, XMax), Clamp(point.y, YMin, YMax));

    /// <summary>The rectangle cut on one side of each axis: where it sticks out on both, on the minimum side only.</summary>
    public readonly Recti EnsureWithinRect(Recti rect)
    {
        // The argument is a copy, so the caller's rectangle stays as it is. Within (0, 0, 10, 10),
        // (-2, 3, 5, 9) becomes (0, 3, 3, 7). One that lies wholly beyond an edge comes back with
        // a size of zero or less.
        if (rect.XMin < XMin)
            rect.XMin = XMin;
        else if (rect.XMax > XMax)
            rect.XMax = XMax;
        if (rect.YMin < YMin)
            rect.YMin = YMin;
        else if (rect.YMax > YMax)
            rect.YMax = YMax;
        return rect;
    }

    public readonly bool Equals(Recti other) =>
        m_xMin == other.m_xMin && m_yMin == other.m_yMin && m_width == other.m_width && m_height == other.m_height;

    public override readonly bool Equals(object obj) => obj is Recti other && Equals(other);

    public override readonly int GetHashCode() => m_xMin ^ (m_width << 2) ^ (m_yMin >> 2) ^ (m_height >> 1);

    public override readonly string ToString() => "(" + m_xMin + ", " + m_yMin + ", " + m_width + ", " + m_height + ")";

    /// <summary>
    /// The maximum is exclusive, so the largest result is max - 1: for 0 to 10, both 10 and 12 give
    /// 9. Needs min below max.
    /// </summary>
    private static int Clamp(int value, int min, int max)
    {
        if (value < min)
            return min;
        return value < max ? value : max - 1;
    }
}
