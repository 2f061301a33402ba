/*
 * Keeps a box as centre and half size and derives corners and full size on demand; growing it
 * joins the corners and rebuilds both stored fields.
 */
namespace Engine;

/// <summary>A box along the axes, given by its centre and half its size.</summary>
public record struct Bounds
{
    public Vector3 Center, Extents;

    public Bounds(Vector3 center, Vector3 size)
    {
        Center = center;
        Extents = size / 2;
    }

    public readonly Vector3 Size => Extents * 2;
    public readonly Vector3 Min => Center - Extents;
    public readonly Vector3 Max => Center + Extents;

    public void Encapsulate(Vector3 p) => SetMinMax(Vector3.Min(Min, p), Vector3.Max(Max, p));

    public void Encapsulate(Bounds b) => SetMinMax(Vector3.Min(Min, b.Min), Vector3.Max(Max, b.Max));

    public readonly bool Contains(Vector3 p)
    {
        Vector3 way = Vector3.Abs(p - Center);
        return way.X <= Extents.X && way.Y <= Extents.Y && way.Z <= Extents.Z;
    }

    void SetMinMax(Vector3 min, Vector3 max)
    {
        // The extents come first because the centre is reckoned from them: corners (0, 0, 0) and
        // (4, 2, 2) give extents (2, 1, 1) and centre (2, 1, 1).
        Extents = (max - min) / 2;
        Center = min + Extents;
    }
}
