/*
 * Checks the integer points and rectangles against hand-calculated results. Cases pairs each
 * computed value with its expected one for a single comparing theory, while Grows covers the
 * methods that change a rectangle in place. All rows are computed while the table is being built,
 * so an exception in one row stops the whole theory.
 */
using System.Numerics;
using com.stonecrow.common.utils;

public class GeometryTests
{
    private static Recti Ten => new(0, 0, 10, 10);

    /// <summary>
    /// Division truncates towards zero, and dividing by zero gives Zero. The hashes agree with
    /// shifted parts joined by exclusive or, as in 1 ^ (2 &lt;&lt; 2) ^ (-8 &gt;&gt; 2) = -9.
    /// Rectangles exclude their far edges, so Ten holds 9 but not 10.
    /// </summary>
    public static TheoryData<object, object> Cases => new()
    {
        { new Point2i(7, -7) / 2, new Point2i(3, -3) },
        { new Point2i(7, -7) / 0, Point2i.Zero },
        { new Point2i(3, -4).GetHashCode(), -13 },
        { new Point3i(1, 2, -8).GetHashCode(), -9 },
        { new Recti(-1, -8, 2, -3).GetHashCode(), -9 },
        { new Recti(new Point2i(5, 2), new Point2i(1, 7)), new Recti(1, 2, 4, 5) },
        { new Recti(-3, 0, 5, 1).Center, new Point2i(-1, 0) },
        { new Recti(0, 0, 4, 4) { Center = new Point2i(10, 10) }, new Recti(8, 8, 4, 4) },
        { new Recti(Ten) { XMin = 4 }, new Recti(4, 0, 6, 10) },
        { new Recti(Ten) { XMax = 4 }, new Recti(0, 0, 4, 10) },
        { new Recti(0, 0, 3, 4).Diagonal, 5f },
        { Ten.Contains(9, 9), true },
        { Ten.Contains(new Point2i(10, 5)), false },
        { Ten.Contains(new Vector2(9.99f, 0)), true },
        { Ten.Contains(new Vector3(10, 0, 5)), false },
        { Ten.Contains(Ten), true },
        { Ten.Contains(new Recti(2, 2, 9, 3)), false },
        { Ten.NearCenter(new Vector2(5, 5), 0), false },
        { Ten.EnsureWithinRect(new Point2i(-5, 12)), new Point2i(0, 9) },
        { Ten.EnsureWithinRect(new Recti(-2, 3, 20, 2)), new Recti(0, 3, 18, 2) },
        { Ten.EnsureWithinRect(new Recti(4, -1, 10, 5)), new Recti(4, 0, 6, 4) },
        { new Recti(1, -2, 3, 4).ToString(), "(1, -2, 3, 4)" },
    };

    [Theory, MemberData(nameof(Cases))]
    public void Calculates(object actual, object expected) => Assert.Equal(expected, actual);

    [Fact]
    public void Grows()
    {
        var rect = new Recti(0, 0, 2, 2);
        rect.Union(new Recti(5, 5, 1, 1));
        Assert.Equal(new Recti(0, 0, 6, 6), rect);
        // Each edge moves in by 4 without stopping at zero: 0 + 4 = 4 and 6 - 8 = -2.
        rect.Inflate(-4);
        Assert.Equal(new Recti(4, 4, -2, -2), rect);
    }
}
