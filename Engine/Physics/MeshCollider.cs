/*
 * Tests each triangle of the mesh in the mesh's own space, after a cheap check against its world
 * bounds, and turns the nearest hit back into the world.
 */
namespace Engine;

/// <summary>The triangles of a mesh, hit from both sides.</summary>
public sealed class MeshCollider : Collider
{
    public Mesh? Mesh { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Mesh == null)
                return new(Transform.Position, Vector3.Zero);
            Matrix4x4 world = Transform.World;
            Vector3 reach = Mesh.Bounds.Extents;
            // The matrix rows are the mesh's axes in the world, scale included; their absolute
            // sums give the upright box around the turned one.
            return new(Vector3.Transform(Mesh.Bounds.Center, world), 2 * (Vector3.Abs(new Vector3(world.M11, world.M12, world.M13)) * reach.X
                + Vector3.Abs(new Vector3(world.M21, world.M22, world.M23)) * reach.Y + Vector3.Abs(new Vector3(world.M31, world.M32, world.M33)) * reach.Z));
        }
    }

    public override bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity)
    {
        hit = default;
        // A world matrix flattened by a zero scale has no inverse, so nothing is hit.
        if (Mesh == null || !ray.Hits(Bounds, out float nearest) || nearest > length || !Matrix4x4.Invert(Transform.World, out Matrix4x4 toLocal))
            return false;
        // The direction must not be normalised: at scale 2 it has length 0.5 here, which keeps
        // distances equal to those in the world.
        Vector3 origin = Vector3.Transform(ray.Origin, toLocal), way = Vector3.TransformNormal(ray.Direction, toLocal), normal = default;
        ReadOnlySpan<Vector3> corners = Mesh.Vertices;
        ReadOnlySpan<int> triangles = Mesh.Triangles;
        nearest = length;
        for (int i = 0; i < triangles.Length; i += 3)
        {
            Vector3 a = corners[triangles[i]], b = corners[triangles[i + 1]], c = corners[triangles[i + 2]];
            if (Triangle.IsHit(origin, way, a, b, c, out float distance) && distance <= nearest)
                (nearest, normal) = (distance, Vector3.Cross(b - a, c - a));
        }
        // Still zero when no triangle was hit.
        if (normal == Vector3.Zero)
            return false;
        // The transposed inverse keeps normals upright on their surface under uneven scale; at (2,
        // 1, 1) a normal (1, 1, 0) becomes (0.5, 1, 0) before normalising.
        normal = Vector3.Normalize(Vector3.TransformNormal(normal, Matrix4x4.Transpose(toLocal)));
        hit = new(ray.At(nearest), Vector3.Dot(normal, ray.Direction) > 0 ? -normal : normal, nearest, this);
        return true;
    }
}
