/*
 * Keeps the list of colliders that rays go through, and a second one of grounds for quick height
 * queries. Colliders enter and leave through Add and Remove when they are enabled and disabled.
 * FindBelow reads the grounds first, then casts rays at other shapes only if one of the asked
 * layers may hold some, and the highest point wins.
 */
namespace Engine;

/// <summary>The colliders that count now.</summary>
internal sealed class PhysicsSystem
{
    readonly ActiveList<GroundCollider> grounds = new();
    /// <summary>
    /// One bit for each layer, valid while AreLayersStale is false.
    /// </summary>
    int shapeLayers;

    public ActiveList<Collider> Colliders { get; } = new();

    /// <summary>A collider came or an object got another layer since it was last asked which layers have more than ground.</summary>
    public bool AreLayersStale { get; set; }

    /// <summary>
    /// Layer 3 is in mask 8, as 8 &gt;&gt; 3 leaves 1.
    /// </summary>
    public static bool IsIn(Collider collider, int layers) => (layers >> collider.SceneObject.Layer & 1) != 0;

    public void Add(Collider collider)
    {
        Colliders.Add(collider);
        if (collider is GroundCollider ground)
            grounds.Add(ground);
        AreLayersStale = true;
    }

    /// <summary>
    /// The layer bits may stay as they are: one too many only costs a search that finds nothing.
    /// </summary>
    public void Remove(Collider collider)
    {
        Colliders.Remove(collider);
        if (collider is GroundCollider ground)
            grounds.Remove(ground);
    }

    /// <summary>Asked for every unit in every frame: usually it only reads heights.</summary>
    public bool FindBelow(float x, float z, int layers, out RayHit hit)
    {
        hit = default;
        foreach (GroundCollider ground in grounds)
            if (IsIn(ground, layers) && ground.FindBelow(x, z, out RayHit found) && (ReferenceEquals(hit.Collider, null) || found.Point.Y > hit.Point.Y))
                hit = found;
        if ((layers & ShapeLayers) != 0)
            FindShapeBelow(x, z, layers, ref hit);
        return !ReferenceEquals(hit.Collider, null);
    }

    /// <summary>The layers of all colliders that are no ground.</summary>
    int ShapeLayers
    {
        get
        {
            if (!AreLayersStale)
                return shapeLayers;
            // Cleared here, so the colliders are gone through once after a change and not in each
            // call.
            AreLayersStale = false;
            shapeLayers = 0;
            foreach (Collider collider in Colliders)
                if (collider is not GroundCollider)
                    shapeLayers |= 1 << collider.SceneObject.Layer;
            return shapeLayers;
        }
    }

    void FindShapeBelow(float x, float z, int layers, ref RayHit hit)
    {
        foreach (Collider collider in Colliders)
        {
            if (collider is GroundCollider || !IsIn(collider, layers))
                continue;
            Bounds bounds = collider.Bounds;
            Vector3 top = bounds.Max;
            // Skips the ray if the place is outside the bounds, or if even their top isn't above
            // the best hit so far.
            if (MathF.Abs(x - bounds.Center.X) > bounds.Extents.X || MathF.Abs(z - bounds.Center.Z) > bounds.Extents.Z
                || (hit.Collider != null && top.Y <= hit.Point.Y))
                continue;
            // Starts 1 above the top, because a ray that begins inside a shape doesn't hit it.
            // That start is arbitrary, so its distance is dropped.
            if (collider.Raycast(new(new(x, top.Y + 1, z), -Axis.Up), out RayHit found) && (hit.Collider == null || found.Point.Y > hit.Point.Y))
                hit = found with { Distance = 0 };
        }
    }
}
