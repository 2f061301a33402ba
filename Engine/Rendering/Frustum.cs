/*
 * Tests boxes against six planes taken from a view-projection matrix.
 */
namespace Engine;

/// <summary>What a camera sees, as six planes that look inwards.</summary>
public readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Frustum(in Matrix4x4 viewProjection)
    {
        // Vectors are multiplied from the left, so clip coordinates come from columns. A point is
        // in view while each of x, y and z lies between -w and w; w + x >= 0 gives the left plane.
        Matrix4x4 m = Matrix4x4.Transpose(viewProjection);
        left = m.W + m.X;
        right = m.W - m.X;
        bottom = m.W + m.Y;
        top = m.W - m.Y;
        near = m.W + m.Z;
        far = m.W - m.Z;
    }

    public bool Sees(in Bounds bounds) =>
        IsInside(left, bounds) && IsInside(right, bounds) && IsInside(bottom, bounds)
            && IsInside(top, bounds) && IsInside(near, bounds) && IsInside(far, bounds);

    static bool IsInside(Vector4 plane, in Bounds bounds)
    {
        Vector3 normal = plane.AsVector3();
        // Adds the box's reach along the normal, so touching boxes count. Only the sign matters,
        // hence no normalizing.
        return Vector3.Dot(normal, bounds.Center) + plane.W + Vector3.Dot(Vector3.Abs(normal), bounds.Extents) >= 0;
    }
}
