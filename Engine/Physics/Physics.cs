namespace Engine;

public readonly record struct RayHit(Vector3 Point, Vector3 Normal, float Distance, Collider? Collider);

/// <summary>Rays against the enabled colliders of active objects. Layers are bits of a mask.</summary>
public static class Physics
{
    static readonly Comparison<RayHit> byDistance = (a, b) => b.Distance.CompareTo(a.Distance);

    static PhysicsSystem System => EngineHost.Current.PhysicsSystem;

    /// <summary>The nearest hit.</summary>
    public static bool Raycast(Ray ray, int layers, out RayHit hit, float length = float.PositiveInfinity)
    {
        hit = default;
        foreach (Collider collider in System.Colliders)
            if (PhysicsSystem.IsIn(collider, layers) && collider.Raycast(ray, out RayHit found, length))
                (hit, length) = (found, found.Distance);
        return hit.Collider != null;
    }

    /// <summary>All hits from the farthest to the nearest; gives their number.</summary>
    public static int RaycastAll(Ray ray, int layers, List<RayHit> hits)
    {
        hits.Clear();
        foreach (Collider collider in System.Colliders)
            if (PhysicsSystem.IsIn(collider, layers) && collider.Raycast(ray, out RayHit found))
                hits.Add(found);
        hits.Sort(byDistance);
        return hits.Count;
    }

    /// <summary>The highest surface at a place, seen from far above; the hit has no distance.</summary>
    public static bool RaycastDown(float x, float z, int layers, out RayHit hit) => System.FindBelow(x, z, layers, out hit);
}
