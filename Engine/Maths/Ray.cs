namespace Engine;

/// <summary>A half line; its direction has length 1.</summary>
public record struct Ray
{
    public Vector3 Origin, Direction;

    public Ray(Vector3 origin, Vector3 direction)
    {
        Origin = origin;
        Direction = Vector3.Normalize(direction);
    }

    public readonly Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>False only when the ray is parallel to the plane; behind the origin the distance is negative.</summary>
    public readonly bool Hits(Plane plane, out float distance)
    {
        float slope = Vector3.Dot(Direction, plane.Normal);
        distance = 0;
        if (MathF.Abs(slope) < 1e-6f)
            return false;
        distance = -(Vector3.Dot(Origin, plane.Normal) + plane.D) / slope;
        return true;
    }

    /// <summary>The distance is that of the entry, 0 when the ray starts inside.</summary>
    public readonly bool Hits(Bounds bounds, out float distance)
    {
        distance = 0;
        float leave = float.PositiveInfinity;
        Vector3 min = bounds.Min, max = bounds.Max;
        for (int axis = 0; axis < 3; axis++)
        {
            if (Direction[axis] == 0)
            {
                if (Origin[axis] < min[axis] || Origin[axis] > max[axis])
                    return false;
                continue;
            }
            float a = (min[axis] - Origin[axis]) / Direction[axis], b = (max[axis] - Origin[axis]) / Direction[axis];
            distance = MathF.Max(distance, MathF.Min(a, b));
            leave = MathF.Min(leave, MathF.Max(a, b));
        }
        return distance <= leave;
    }
}
