/*
 * Finds where a ray meets a triangle by solving for the distance and the shares u and v of two
 * sides, without working out the plane first.
 */
namespace Engine;

internal static class Triangle
{
    /// <summary>The distance counts in lengths of <paramref name="way"/>; both sides are hit.</summary>
    public static bool IsHit(Vector3 origin, Vector3 way, Vector3 a, Vector3 b, Vector3 c, out float distance)
    {
        distance = 0;
        Vector3 ab = b - a, ac = c - a, across = Vector3.Cross(way, ac);
        float size = Vector3.Dot(ab, across);
        // Zero if the ray runs along the plane or the triangle has no area.
        if (size == 0)
            return false;
        Vector3 from = origin - a, turned = Vector3.Cross(from, ab);
        float u = Vector3.Dot(from, across) / size, v = Vector3.Dot(way, turned) / size;
        distance = Vector3.Dot(ac, turned) / size;
        return u >= 0 && v >= 0 && u + v <= 1 && distance >= 0;
    }
}
