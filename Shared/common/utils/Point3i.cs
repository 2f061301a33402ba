/*
 * Integer vector arithmetic on three axes, done per axis on a mutable value type. Equality, the
 * operators and the hash all rest on the three coordinates.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.common.utils;

public struct Point3i(int x, int y, int z) : IEquatable<Point3i>
{
    public int x = x;
    public int y = y;
    public int z = z;

    public static Point3i Zero => default;

    public static Point3i One => new(1, 1, 1);

    public static Point3i operator +(Point3i a, Point3i b) => new(a.x + b.x, a.y + b.y, a.z + b.z);

    public static Point3i operator -(Point3i a, Point3i b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    public static Point3i operator -(Point3i a) => new(-a.x, -a.y, -a.z);

    public static Point3i operator *(Point3i a, int d) => new(a.x * d, a.y * d, a.z * d);

    public static Point3i operator *(int d, Point3i a) => a * d;

    /// <summary>Truncates; dividing by 0 gives 0.</summary>
    public static Point3i operator /(Point3i a, int d) => new(IntMath.Div(a.x, d), IntMath.Div(a.y, d), IntMath.Div(a.z, d));

    public static bool operator ==(Point3i a, Point3i b) => a.Equals(b);

    public static bool operator !=(Point3i a, Point3i b) => !a.Equals(b);

    /// <summary>
    /// Squared, so compare it with a squared radius. With three squares to add, the sum fits an int
    /// while each difference stays within 26754.
    /// </summary>
    public static int DistanceSqr(Point3i a, Point3i b)
    {
        var d = a - b;
        return d.x * d.x + d.y * d.y + d.z * d.z;
    }

    /// <summary>
    /// Works per axis: with Max it gives the two corners of the box that spans both points.
    /// </summary>
    public static Point3i Min(Point3i lhs, Point3i rhs) => new(Math.Min(lhs.x, rhs.x), Math.Min(lhs.y, rhs.y), Math.Min(lhs.z, rhs.z));

    public static Point3i Max(Point3i lhs, Point3i rhs) => new(Math.Max(lhs.x, rhs.x), Math.Max(lhs.y, rhs.y), Math.Max(lhs.z, rhs.z));

    public readonly bool Equals(Point3i other) => x == other.x && y == other.y && z == other.z;

    public override readonly bool Equals(object obj) => obj is Point3i other && Equals(other);

    /// <summary>
    /// Shifting z right drops its two lowest bits, so points that differ only by z from 0 to 3
    /// share a hash and Equals has to tell them apart.
    /// </summary>
    public override readonly int GetHashCode() => x ^ (y << 2) ^ (z >> 2);

    public override readonly string ToString() => "(" + x + ", " + y + ", " + z + ")";
}
