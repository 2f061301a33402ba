namespace Engine;

public readonly record struct RayHit(Vector3 Point, Vector3 Normal, float Distance, Collider? Collider);

/// <summary>Rays against the colliders of the scenes.</summary>
public static class Physics
{
    /// <summary>The nearest hit.</summary>
    public static bool Raycast(Ray ray, int layers, out RayHit hit, float length = float.PositiveInfinity) => throw new NotImplementedException();

    /// <summary>All hits from the farthest to the nearest; gives their number.</summary>
    public static int RaycastAll(Ray ray, int layers, List<RayHit> hits) => throw new NotImplementedException();

    public static bool RaycastDown(float x, float z, int layers, out RayHit hit) => throw new NotImplementedException();
}
