/*
 * Adds scalar, vector and quaternion helpers without any state of their own. Angles come in and go
 * out in degrees and are turned to radians just around the trigonometric calls. The angle
 * functions build on each other: differences rest on Repeat, turning towards a goal on Angle, and
 * looking along a direction falls back on FromTo when the up vector is of no use.
 */
namespace Engine;

/// <summary>What <see cref="MathF"/> and <see cref="System.Numerics"/> lack; angles are in degrees.</summary>
public static class MathEx
{
    const float ToDegrees = 180 / MathF.PI, ToRadians = MathF.PI / 180;

    /// <summary>
    /// The shorter way round, above -180 and up to 180: from 350 to 10 the difference -340 repeats
    /// to 20, and from 10 to 350 it is 340, hence -20.
    /// </summary>
    public static float DeltaAngle(float from, float to)
    {
        float delta = Repeat(to - from, 360);
        return delta > 180 ? delta - 360 : delta;
    }

    /// <summary>
    /// Floor makes negative values wrap upwards too: -30 in 360 gives 330. The clamp catches
    /// rounding, so a tiny negative value can yield the length itself. A negative length makes
    /// Math.Clamp throw.
    /// </summary>
    public static float Repeat(float value, float length) =>
        Math.Clamp(value - MathF.Floor(value / length) * length, 0, length);

    /// <summary>
    /// Runs up and down again within twice the length: 7 with length 5 is 2 past the peak and gives
    /// 3.
    /// </summary>
    public static float PingPong(float value, float length) => length - MathF.Abs(Repeat(value, length * 2) - length);

    public static float Lerp(float a, float b, float t) => LerpUnclamped(a, b, Math.Clamp(t, 0, 1));

    public static float LerpUnclamped(float a, float b, float t) => a + (b - a) * t;

    public static Vector3 LerpClamped(Vector3 a, Vector3 b, float t) => Vector3.Lerp(a, b, Math.Clamp(t, 0, 1));

    /// <summary>
    /// Lands exactly on the goal once it is within a step, so it can't swing around it; a negative
    /// step leads away.
    /// </summary>
    public static float MoveTowards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        float way = Vector3.Distance(from, to);
        // The test for 0 matters with a negative step, where equal points would otherwise lead to
        // a division by zero.
        return way <= step || way == 0 ? to : from + (to - from) / way * step;
    }

    /// <summary>
    /// Normalizing a zero axis would give NaN, so that case means no turn.
    /// </summary>
    public static Quaternion AngleAxis(float degrees, Vector3 axis) =>
        axis == Vector3.Zero ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), degrees * ToRadians);

    public static void ToAngleAxis(Quaternion q, out float degrees, out Vector3 axis)
    {
        Vector3 part = new(q.X, q.Y, q.Z);
        float sine = part.Length();
        // The sine is never negative, so the angle lies between 0 and 360; with too small a sine
        // the axis is undefined and a fixed one stands in.
        degrees = 2 * MathF.Atan2(sine, q.W) * ToDegrees;
        axis = sine > 1e-6f ? part / sine : Axis.Right;
    }

    /// <summary>Turns about z, then x, then y.</summary>
    public static Quaternion FromEuler(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    /// <summary>The angles that <see cref="FromEuler"/> takes, each from 0 to 360.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        float sine = 2 * (q.W * q.X - q.Y * q.Z);
        Vector3 radians;
        // Within about a quarter of a degree of straight up or down, y and z turn about the same
        // line and can't be told apart. The whole turn then goes to y, and z is 0. This also keeps
        // Asin from values just above 1.
        if (MathF.Abs(sine) > 0.99999f)
            radians = new(MathF.CopySign(MathF.PI / 2, sine), MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)), 0);
        else
            radians = new(MathF.Asin(sine),
                MathF.Atan2(2 * (q.X * q.Z + q.W * q.Y), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
                MathF.Atan2(2 * (q.X * q.Y + q.W * q.Z), 1 - 2 * (q.X * q.X + q.Z * q.Z)));
        return new(FullCircle(radians.X), FullCircle(radians.Y), FullCircle(radians.Z));
    }

    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        float cosine = Vector3.Dot(from, to);
        if (cosine < -0.999999f)
            return AngleAxis(180, MathF.Abs(from.Y) > 0.999f ? Axis.Forward : Axis.Up);
        Vector3 cross = Vector3.Cross(from, to);
        // The cross product has the sine as its length, so normalizing with 1 + cosine halves the
        // angle without trigonometry: at 90 degrees both parts are 1 and become 0.707, the sine
        // and cosine of 45.
        return Quaternion.Normalize(new Quaternion(cross, 1 + cosine));
    }

    /// <summary>Turns forward (z) to the direction given and up (y) as near to the other one as that allows.</summary>
    public static Quaternion LookRotation(Vector3 forward, Vector3 up)
    {
        if (forward == Vector3.Zero)
            return Quaternion.Identity;
        forward = Vector3.Normalize(forward);
        Vector3 right = Vector3.Cross(up, forward);
        // An up vector that is zero or parallel to forward leaves no right side to build on.
        if (right.LengthSquared() < 1e-10f)
            return FromTo(Axis.Forward, forward);
        right = Vector3.Normalize(right);
        // Worked out anew, since the up vector given need not be at right angles to forward; the
        // matrix must hold three perpendicular unit rows.
        up = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0,
            up.X, up.Y, up.Z, 0,
            forward.X, forward.Y, forward.Z, 0,
            0, 0, 0, 1));
    }

    public static Quaternion LerpUnclamped(Quaternion a, Quaternion b, float t) => Quaternion.Lerp(a, b, t);

    public static Quaternion TurnTowards(Quaternion from, Quaternion to, float maxDegrees)
    {
        float angle = Angle(from, to);
        // With 90 degrees to go and 30 allowed, it goes a third of the way.
        return angle <= maxDegrees || angle == 0 ? to : Quaternion.Slerp(from, to, maxDegrees / angle);
    }

    public static float Angle(Vector3 a, Vector3 b)
    {
        float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        // Rounding can push the quotient past 1, where Acos gives NaN; vectors of almost no length
        // count as angle 0.
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)) * ToDegrees;
    }

    public static float Angle(Quaternion a, Quaternion b)
    {
        // A quaternion and its negative are the same turn, so the sign is dropped and the result
        // is at most 180. Angles below about 0.16 degrees count as 0.
        float cosine = MathF.Min(MathF.Abs(Quaternion.Dot(a, b)), 1);
        return cosine > 1 - 1e-6f ? 0 : MathF.Acos(cosine) * 2 * ToDegrees;
    }

    public static Vector2 RandomInDisc()
    {
        // The root spreads points evenly over the area: a quarter of them fall within half the
        // radius, which is a quarter of the disc.
        float angle = Random.Shared.NextSingle() * MathF.Tau, radius = MathF.Sqrt(Random.Shared.NextSingle());
        return new(MathF.Cos(angle) * radius, MathF.Sin(angle) * radius);
    }

    static float FullCircle(float radians)
    {
        float degrees = radians * ToDegrees;
        return degrees < 0 ? degrees + 360 : degrees;
    }
}
