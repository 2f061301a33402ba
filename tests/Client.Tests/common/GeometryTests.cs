/*
 * Checks the geometry helpers of Util3d and the calculators that move a point over time. Pure
 * functions are listed as pairs of actual and expected values in static tables, which one short
 * theory compares. Calculators are asked for a place at a given time and also say whether the
 * motion is over. No engine or shared state is touched, so the class stays outside the engine
 * collection.
 */
using System.Numerics;
using com.stonecrow.common.utils;
using Engine;

public class GeometryTests
{
    private static readonly Vector2[] square = [new(0, 0), new(10, 0), new(10, 10), new(0, 10)];

    /// <summary>
    /// Values are compared as boxed objects, so the expected one must have the exact type of the
    /// result: 330 for the int overload, 330f for the float one. Several rows fix limits: a
    /// difference equal to the tolerance is not equal, a point on a triangle's edge is outside, and
    /// two corners make no polygon. Halves round to the even number, so 0.5 becomes 0 and 1.5
    /// becomes 2.
    /// </summary>
    public static TheoryData<object, object> Cases => new()
    {
        { Util3d.NormalizeAngle360(-30), 330 },
        { Util3d.NormalizeAngle360(720), 0 },
        { Util3d.NormalizeAngle360(-30f), 330f },
        { Util3d.IsFloatEqual(1, 1.25f, 0.5f), true },
        { Util3d.IsFloatEqual(1, 1.5f, 0.5f), false },
        { MathF.Round(Util3d.AngleAroundAxis(Axis.Right, Axis.Forward, Axis.Up)), -90f },
        { MathF.Round(Util3d.AngleAroundAxis(Axis.Forward, Axis.Right + Axis.Up, Axis.Up)), 90f },
        { Util3d.PointInTriangle(default, new(1, 0), new(0, 1), new(0.25f, 0.25f)), true },
        { Util3d.PointInTriangle(default, new(1, 0), new(0, 1), new(0.5f, 0.5f)), false },
        { Util3d.PointInPolygon(new(5, 5), square), true },
        { Util3d.PointInPolygon(new(15, 5), square), false },
        { Util3d.PointInPolygon(new(5, 5), square[..2]), false },
        { Util3d.RectToRecti(new Rect(0.5f, 1.5f, 2, 2)), new Recti(0, 2, 2, 2) },
        { Util3d.CalculateBounds([new Point2i(3, 1), new(1, 4), new(2, 2)]), new Recti(1, 1, 2, 3) },
        { Util3d.CalculateBounds([new Vector3(1, 0, 0), new(3, 2, 0)]).Center, new Vector3(2, 1, 0) },
        { Util3d.NormalizedRect(3, 1, 1, 4), new Rect(1, 1, 2, 3) },
    };

    [Theory, MemberData(nameof(Cases))]
    public void Calculates(object actual, object expected) => Assert.Equal(expected, actual);

    [Fact]
    public void Moving_an_area_visits_what_changed()
    {
        var reset = new List<(int, int)>();
        var set = new List<(int, int)>();
        Util3d.ProcessCells(new Recti(0, 0, 3, 3), new Recti(1, 1, 3, 3), (x, y) => reset.Add((x, y)), (x, y) => set.Add((x, y)));
        // The order of the calls is part of the expectation: row 0 first, then column 0.
        Assert.Equal([(0, 0), (1, 0), (2, 0), (0, 1), (0, 2), (0, 3)], reset);
        // Nine calls match the 3 by 3 cells of the new area, so cells that both areas share are
        // set again.
        Assert.Equal(9, set.Count);
        reset.Clear();
        Util3d.ProcessCells(new Recti(1, 1, 3, 3), new Recti(1, 1, 3, 3), (x, y) => reset.Add((x, y)), null);
        Assert.Empty(reset);
    }

    /// <summary>
    /// The linear motion starts at 100 and lasts 50: at 90 it still waits at 0, at 125 it is
    /// halfway, and at 500 it is held at its end. The friction motion slows down, so half of its
    /// 0.4 already covers 0.75 of the way.
    /// </summary>
    public static TheoryData<ILinearPointCalculator, float, float, bool> Motions => new()
    {
        { new LinearPointCalculator(0, 10, 100, 50, 0.001f), 90, 0, false },
        { new LinearPointCalculator(0, 10, 100, 50, 0.001f), 125, 5, false },
        { new LinearPointCalculator(0, 10, 100, 50, 0.001f), 500, 10, true },
        { new ClampedFrictionLinearCalculator(0, 1, 0, 0.1f, 0.4f, 0, 1, 0.001f), 0.2f, 0.75f, false },
        { new ClampedFrictionLinearCalculator(0, 1, 0, 0.1f, 0.4f, 0, 1, 0.001f), 0.4f, 1, true },
        { new ClampedFrictionLinearCalculator(0, 1, 0, 0, 0, 0, 1, 0.001f), 0, 0, true },
    };

    [Theory, MemberData(nameof(Motions))]
    public void Moves_along_a_line(ILinearPointCalculator motion, float time, float place, bool isOver)
    {
        Assert.Equal(isOver, motion.Calculate(time, out var point));
        Assert.Equal(place, point, 0.0001f);
    }

    /// <summary>
    /// A drag of 10 units in 0.1 has a velocity of 100. Friction of 200 stops it after 0.5 and 100
    /// * 100 / 400 = 25 units, hence 35 at time 0.6. Capped at 50 it glides 6.25 units in 0.25. A
    /// drag that took no time does not glide at all.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 1000, 0.6f, 35)]
    [InlineData(0.1f, 50, 0.35f, 16.25f)]
    [InlineData(0, 1000, 5, 10)]
    public void Glides_on_after_a_drag(float timeStart, float maxVelocity, float time, float place)
    {
        var motion = new FrictionPlaneCalculator(default, new Vector2(10, 0), 0, timeStart, 200, maxVelocity, 0.001f);
        // A moment past the computed end, where the motion must report that it is over.
        Assert.True(motion.Calculate(time + 0.001f, out var point));
        Assert.Equal(place, point.X, 0.001f);
    }

    [Fact]
    public void Refuses_wrong_motions()
    {
        Assert.Throws<ArgumentOutOfRangeException>("duration", () => new LinearPointCalculator(0, 1, 0, -1, 0.1f));
        Assert.Throws<ArgumentOutOfRangeException>("pointB", () => new ClampedFrictionLinearCalculator(0, 2, 0, 0, 1, 0, 1, 0.1f));
        // Throws accepts only the exact type, so this case must not raise the derived
        // ArgumentOutOfRangeException of the two above.
        Assert.Throws<ArgumentException>(() => new ClampedFrictionLinearCalculator(0, 1, 0, 1, 0, 0, 1, 0.1f));
    }
}
