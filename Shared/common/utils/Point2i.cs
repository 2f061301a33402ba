/*
 * Integer vector arithmetic on a mutable value type, with each operation done per axis. Equality,
 * the operators and the hash all rest on the two coordinates.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.common.utils;

/// <summary>A pair of whole numbers: a cell of the map or a pixel.</summary>
public struct Point2i(int x, int y) : IEquatable<Point2i>
{
    public int x = x;
    public int y = y;

    public static Point2i Zero => default;

    public static Point2i One => new(1, 1);

    public static Point2i operator +(Point2i a, Point2i b) => new(a.x + b.x, a.y + b.y);

    public static Point2i operator -(Point2i a, Point2i b) => new(a.x - b.x, a.y - b.y);

    public static Point2i operator -(Point2i a) => new(-a.x, -a.y);

    public static Point2i operator *(Point2i a, int d) => new(a.x * d, a.y * d);

    public static Point2i operator *(int d, Point2i a) => a * d;

    /// <summary>Truncates; dividing by 0 gives 0.</summary>
    public static Point2i operator /(Point2i a, int d) => new(IntMath.Div(a.x, d), IntMath.Div(a.y, d));

    public static bool operator ==(Point2i a, Point2i b) => a.Equals(b);

    public static bool operator !=(Point2i a, Point2i b) => !a.Equals(b);

    /// <summary>
    /// Left squared to avoid a root, so compare it with a squared radius. The sum fits an int while
    /// both differences stay within 32767.
    /// </summary>
    public static int DistanceSqr(Point2i a, Point2i b)
    {
        var d = a - b;
        return d.x * d.x + d.y * d.y;
    }

    /// <summary>
    /// Works per axis, so the result may be neither argument: (1, 5) and (3, 2) give (1, 2).
    /// </summary>
    public static Point2i Min(Point2i lhs, Point2i rhs) => new(Math.Min(lhs.x, rhs.x), Math.Min(lhs.y, rhs.y));

    public static Point2i Max(Point2i lhs, Point2i rhs) => new(Math.Max(lhs.x, rhs.x), Math.Max(lhs.y, rhs.y));

    public readonly bool Equals(Point2i other) => x == other.x && y == other.y;

    public override readonly bool Equals(object obj) => obj is Point2i other && Equals(other);

    /// <summary>
    /// The shift makes swapped coordinates differ: (1, 2) gives 9 and (2, 1) gives 6. Unequal
    /// points may still collide, as (4, 0) and (0, 1) do at 4.
    /// </summary>
    public override readonly int GetHashCode() => x ^ (y << 2);

    public override readonly string ToString() => "(" + x + ", " + y + ")";
}
