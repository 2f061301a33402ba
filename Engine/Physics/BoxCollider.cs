/*
 * Caches the box in world terms and answers rays from that cache. Bounds and Raycast both go
 * through Place, which works the values out again only when the transform's version differs from
 * the stored one, or after a setter has put that back to -1. Raycast tests the surrounding bounds
 * first, then turns the ray into the box's own axes, where FindEntry compares it with three pairs
 * of sides.
 */
namespace Engine;

/// <summary>
/// Takes the size of the widget on its object when it is added, else 1 × 1 × 1. Flat along one axis it is hit as a rectangle;
/// without any size it is never hit.
/// </summary>
public sealed class BoxCollider : Collider
{
    /// <summary>
    /// Null until a size is set or taken; TakeWidgetSize does nothing once it has a value.
    /// </summary>
    [Setting] Vector3? size;
    [Setting] Vector3 center;
    int placedVersion = -1;
    /// <summary>
    /// The half lengths run along the box's own axes but include the world scale, so toLocal only
    /// has to turn.
    /// </summary>
    Vector3 middle, half;
    Quaternion toLocal;
    Bounds bounds;

    public Vector3 Center
    {
        get
        {
            TakeWidgetSize();
            return center;
        }
        set
        {
            center = value;
            placedVersion = -1;
        }
    }

    public Vector3 Size
    {
        get
        {
            TakeWidgetSize();
            return size!.Value;
        }
        set
        {
            size = value;
            placedVersion = -1;
        }
    }

    public override Bounds Bounds
    {
        get
        {
            Place();
            return bounds;
        }
    }

    public override bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity)
    {
        hit = default;
        Place();
        if (!ray.Hits(bounds, out float distance) || distance > length || !HasArea)
            return false;
        // Turned but not scaled, so distances along the ray stay those of the world.
        Vector3 origin = Vector3.Transform(ray.Origin - middle, toLocal), way = Vector3.Transform(ray.Direction, toLocal);
        if (!FindEntry(origin, way, out distance, out int side) || distance > length)
            return false;
        Vector3 normal = default;
        normal[side] = way[side] > 0 ? -1 : 1;
        hit = new(ray.At(distance), Vector3.Transform(normal, Quaternion.Conjugate(toLocal)), distance, this);
        return true;
    }

    internal override void WhenCreated() => TakeWidgetSize();

    bool HasArea => (half.X > 0 ? 1 : 0) + (half.Y > 0 ? 1 : 0) + (half.Z > 0 ? 1 : 0) >= 2;

    void TakeWidgetSize()
    {
        if (size != null)
            return;
        // Set before the search, so that without a widget the size stays 1 and later calls return
        // at once.
        size = Vector3.One;
        if (!GetComponent<UIWidget>().IsAlive(out UIWidget? widget))
            return;
        Rect area = widget.LocalArea;
        size = new(area.Width, area.Height, 0);
        center = new(area.Center, center.Z);
        placedVersion = -1;
    }

    void Place()
    {
        int version = Transform.Version;
        if (version == placedVersion)
            return;
        TakeWidgetSize();
        // Stored after TakeWidgetSize, which may reset it to -1.
        placedVersion = version;
        Quaternion turn = Transform.Rotation;
        middle = Transform.ToWorldPoint(center);
        half = Vector3.Abs(size!.Value * Transform.WorldScale) / 2;
        toLocal = Quaternion.Conjugate(turn);
        // Adding the absolute turned half axes gives the upright box around it: halves of 1,
        // turned 45° about Y, reach 1.41 in x and z.
        Vector3 reach = Vector3.Abs(Vector3.Transform(new(half.X, 0, 0), turn))
            + Vector3.Abs(Vector3.Transform(new(0, half.Y, 0), turn)) + Vector3.Abs(Vector3.Transform(new(0, 0, half.Z), turn));
        bounds = new(middle, reach * 2);
    }

    /// <summary>The last of the three pairs of sides to be crossed is the one that is hit.</summary>
    bool FindEntry(Vector3 origin, Vector3 way, out float enter, out int side)
    {
        enter = float.NegativeInfinity;
        side = 0;
        float leave = float.PositiveInfinity;
        for (int axis = 0; axis < 3; axis++)
        {
            // A ray along this pair of sides never crosses them, so it only has to run between
            // them; dividing would blow up.
            if (MathF.Abs(way[axis]) < 1e-7f)
            {
                if (MathF.Abs(origin[axis]) > half[axis])
                    return false;
                continue;
            }
            // With origin -5, way 1 and half 1 the middle is at 5 and the reach 1: in at 4, out at
            // 6.
            float middle = -origin[axis] / way[axis], reach = half[axis] / MathF.Abs(way[axis]);
            if (middle - reach > enter)
                (enter, side) = (middle - reach, axis);
            leave = MathF.Min(leave, middle + reach);
        }
        // A negative entry means the ray begins inside or past the box. Equality lets a flat box
        // count, as it is entered and left at once.
        return enter >= 0 && enter <= leave;
    }
}
