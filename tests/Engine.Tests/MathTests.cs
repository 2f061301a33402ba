/*
 * Checks the engine's geometry and colour helpers against values that can be worked out by hand.
 * Vectors are compared through Near, which allows for rounding.
 */
namespace Engine.Tests;

public sealed class MathTests
{
    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{expected} expected, {actual} found");

    [Fact]
    public void Turns_follow_the_left_handed_world()
    {
        Near(-Axis.Forward, Vector3.Transform(Axis.Right, MathEx.FromEuler(new(0, 90, 0))));
        Near(Axis.Up, Vector3.Transform(Axis.Right, MathEx.FromEuler(new(0, 0, 90))));
        Near(Vector3.Normalize(new(1, 0, 1)), Vector3.Transform(Axis.Forward, MathEx.LookRotation(new(1, 0, 1), Axis.Up)));
        // Shows the order of the turns: x comes first and takes up to forward, then y takes
        // forward to right. The other way round the result would be forward.
        Near(Axis.Right, Vector3.Transform(Axis.Up, MathEx.FromEuler(new(90, 90, 0))));
    }

    /// <summary>
    /// With x at 90 or 270, y and z turn about the same axis and cannot be told apart, so those
    /// cases have z = 0.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(300, 200, 100)]
    [InlineData(90, 40, 0)]
    [InlineData(270, 40, 0)]
    public void Euler_angles_come_back(float x, float y, float z) =>
        Near(new(x, y, z), MathEx.ToEuler(MathEx.FromEuler(new(x, y, z))));

    /// <summary>
    /// Opposite directions leave the axis open, so two cases cover them, one of them along the up
    /// axis.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 0, 1, 0, 90)]
    [InlineData(1, 0, 0, -1, 0, 0, 180)]
    [InlineData(0, 1, 0, 0, -1, 0, 180)]
    public void FromTo_turns_one_direction_to_the_other(float x, float y, float z, float toX, float toY, float toZ, float degrees)
    {
        Quaternion turn = MathEx.FromTo(new(x, y, z), new(toX, toY, toZ));
        Near(new(toX, toY, toZ), Vector3.Transform(new(x, y, z), turn));
        Assert.Equal(degrees, MathEx.Angle(Quaternion.Identity, turn), 1f);
    }

    [Fact]
    public void Rays_hit_planes_and_boxes()
    {
        var ray = new Ray(new(0, 5, 0), -Axis.Up);
        Assert.True(ray.Hits(new Plane(Axis.Up, 0), out float distance) && distance == 5);
        // This plane lies at y = 7, behind the ray. It still counts as hit, at 5 - 7 = -2.
        Assert.True(ray.Hits(new Plane(Axis.Up, -7), out distance) && distance == -2);
        Assert.False(ray.Hits(new Plane(Axis.Right, 0), out _));
        // The second vector is the full size: the box reaches up to y = 1, and 5 - 1 = 4.
        Assert.True(ray.Hits(new Bounds(default, new(2, 2, 2)), out distance) && distance == 4);
        // Unlike a plane, a box behind the start is not hit.
        Assert.False(ray.Hits(new Bounds(new(0, 9, 0), new(2, 2, 2)), out _));
    }

    [Fact]
    public void Colours_are_read_and_written_in_hex()
    {
        Assert.Equal("ff800040", Color.FromHex("ff800040").ToHex());
        Assert.Equal(Color.Red, Color.FromHex("FF0000"));
        Assert.Throws<FormatException>(() => Color.FromHex("red"));
    }
}
