namespace com.stonecrow.common.utils;

public delegate void ProcessCellAction(int x, int y);

/// <summary>Geometry of the battle's view: tolerant comparisons, angles, the ground plane, areas and cells.</summary>
public static class Util3d
{
    /// <summary>Of the arcs in which units jump.</summary>
    public const float Gravitation = 0.015f;

    public const float FloatEpsilonDefault = 1e-6f;

    /// <summary>The ground.</summary>
    public static Plane PlaneUp { get; } = new(Axis.Up, 0);

    public static short NormalizeAngle360(short angle) => (short)NormalizeAngle360((int)angle);

    public static int NormalizeAngle360(int angle) => (angle % 360 + 360) % 360;

    public static float NormalizeAngle360(float angle) => (angle % 360 + 360) % 360;

    public static Vector2 Vector3To2(Vector3 v) => new(v.X, v.Z);

    public static Vector3 Vector2To3(Vector2 v) => Vector2To3(v.X, v.Y);

    public static Vector3 Vector2To3(float x, float y) => new(x, 0, y);

    public static Vector3 CenterPoint(Vector3 p0, Vector3 p1) => (p0 + p1) / 2;

    public static bool IsFloatEqual(float a, float b, float epsilon) => IsZeroFloat(a - b, epsilon);

    public static bool IsZeroFloat(float a, float epsilon) => MathF.Abs(a) < epsilon;

    public static bool IsVector2Equal(Vector2 a, Vector2 b, float epsilon) =>
        IsFloatEqual(a.X, b.X, epsilon) && IsFloatEqual(a.Y, b.Y, epsilon);

    public static bool IsVector3Equal(Vector3 a, Vector3 b, float epsilon) =>
        IsFloatEqual(a.X, b.X, epsilon) && IsFloatEqual(a.Y, b.Y, epsilon) && IsFloatEqual(a.Z, b.Z, epsilon);

    public static bool IsVector4Equal(Vector4 a, Vector4 b, float epsilon) =>
        IsFloatEqual(a.X, b.X, epsilon) && IsFloatEqual(a.Y, b.Y, epsilon) && IsFloatEqual(a.Z, b.Z, epsilon) && IsFloatEqual(a.W, b.W, epsilon);

    public static bool IsQuaternionEqual(Quaternion a, Quaternion b, float epsilon) =>
        IsVector4Equal(new Vector4(a.X, a.Y, a.Z, a.W), new Vector4(b.X, b.Y, b.Z, b.W), epsilon);

    /// <summary>The turn in degrees from one direction to the other, seen around the axis.</summary>
    public static float AngleAroundAxis(Vector3 dirA, Vector3 dirB, Vector3 axis)
    {
        var from = dirA - Project(dirA, axis);
        var to = dirB - Project(dirB, axis);
        var angle = MathEx.Angle(from, to);
        return Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -angle : angle;
    }

    /// <summary>Edges and corners are outside.</summary>
    public static bool PointInTriangle(Vector2 a, Vector2 b, Vector2 c, Vector2 point)
    {
        var ac = c - a;
        var ab = b - a;
        var ap = point - a;
        var cc = Vector2.Dot(ac, ac);
        var cb = Vector2.Dot(ac, ab);
        var cp = Vector2.Dot(ac, ap);
        var bb = Vector2.Dot(ab, ab);
        var bp = Vector2.Dot(ab, ap);
        var inverse = 1 / (cc * bb - cb * cb);
        var u = (bb * cp - cb * bp) * inverse;
        if (u <= 0)
            return false;
        var v = (cc * bp - cb * cp) * inverse;
        return v > 0 && u + v < 1;
    }

    /// <summary>Counts the edges above the point: an odd number means inside.</summary>
    public static bool PointInPolygon(Vector2 p, IReadOnlyList<Vector2> polygon)
    {
        if (polygon.Count < 3)
            return false;
        var isInside = false;
        var previous = polygon[^1];
        for (var i = 0; i < polygon.Count; i++)
        {
            var current = polygon[i];
            if (current.X < p.X == p.X <= previous.X)
            {
                var (left, right) = current.X <= previous.X ? (current, previous) : (previous, current);
                if ((p.Y - left.Y) * (right.X - left.X) < (p.X - left.X) * (right.Y - left.Y))
                    isInside = !isInside;
            }
            previous = current;
        }
        return isInside;
    }

    /// <summary>The rectangle with every edge rounded.</summary>
    public static Recti RectToRecti(Rect rect) =>
        Recti.MinMaxRect((int)MathF.Round(rect.X), (int)MathF.Round(rect.Y), (int)MathF.Round(rect.X + rect.Width), (int)MathF.Round(rect.Y + rect.Height));

    /// <summary>The rectangle between two opposite corners.</summary>
    public static Rect NormalizedRect(float x1, float y1, float x2, float y2) =>
        new(MathF.Min(x1, x2), MathF.Min(y1, y2), MathF.Abs(x2 - x1), MathF.Abs(y2 - y1));

    public static Rect NormalizedRect(Vector2 p1, Vector2 p2) => NormalizedRect(p1.X, p1.Y, p2.X, p2.Y);

    public static Bounds CalculateBounds(Vector3[] points)
    {
        var bounds = new Bounds(points[0], Vector3.Zero);
        foreach (var point in points)
            bounds.Encapsulate(point);
        return bounds;
    }

    /// <summary>Points on the maximum edges lie outside the result, as always with such a rectangle.</summary>
    public static Recti CalculateBounds(Point2i[] points)
    {
        var min = points[0];
        var max = points[0];
        foreach (var point in points)
        {
            min = Point2i.Min(min, point);
            max = Point2i.Max(max, point);
        }
        return new Recti(min, max);
    }

    /// <summary>
    /// Moves a marked area: resets the cells that are no longer in it, then sets all that are. A reset may
    /// also meet cells that never were in either, which has to do no harm.
    /// </summary>
    public static void ProcessCells(Recti oldRect, Recti newRect, ProcessCellAction reset, ProcessCellAction? set)
    {
        var below = Math.Min(oldRect.YMax, newRect.YMin);
        var above = Math.Max(oldRect.YMin, newRect.YMax);
        ForEachCell(oldRect.XMin, oldRect.XMax, oldRect.YMin, below, reset);
        ForEachCell(oldRect.XMin, Math.Min(oldRect.XMax, newRect.XMin), below, above, reset);
        ForEachCell(Math.Max(oldRect.XMin, newRect.XMax), oldRect.XMax, below, above, reset);
        ForEachCell(oldRect.XMin, oldRect.XMax, above, oldRect.YMax, reset);
        if (set != null)
            ForEachCell(newRect.XMin, newRect.XMax, newRect.YMin, newRect.YMax, set);
    }

    private static void ForEachCell(int xMin, int xMax, int yMin, int yMax, ProcessCellAction action)
    {
        for (var y = yMin; y < yMax; y++)
            for (var x = xMin; x < xMax; x++)
                action(x, y);
    }

    private static Vector3 Project(Vector3 v, Vector3 onto) => onto * (Vector3.Dot(v, onto) / onto.LengthSquared());
}
