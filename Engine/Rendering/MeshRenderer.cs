/*
 * Keeps one mesh's bounds, instance data and draw groups ready for the draw code. Bounds and
 * InstanceFor both go through Place, which works out the placement again only when the transform,
 * the mesh or its shape has changed. GroupFor remembers one group per material and asks
 * RenderSystem again once that group no longer fits.
 */
namespace Engine;

public sealed class MeshRenderer : Renderer
{
    MeshGroup?[] groups = [];
    Mesh? placedMesh;
    int placedVersion = -1, placedShape;
    DrawInstance instance;
    Bounds bounds;

    public Mesh? Mesh { get; set; }

    public override Bounds Bounds
    {
        get
        {
            Place();
            return bounds;
        }
    }

    /// <summary>An odd number of its sizes is negative.</summary>
    internal bool IsMirrored { get; private set; }

    /// <summary>One copy for the draw call, with the colour of that material.</summary>
    internal DrawInstance InstanceFor(Material material)
    {
        Place();
        DrawInstance copy = instance;
        // Set on the copy at each call, since a new colour or alpha changes none of the versions
        // that Place compares.
        copy.Color = OwnColor is { } own ? new(own.R, own.G, own.B, own.A) : material.Tint;
        copy.Alpha = Alpha;
        return copy;
    }

    /// <summary>Where this renderer's copies are gathered for one of its materials.</summary>
    internal MeshGroup GroupFor(int index, RenderSystem system)
    {
        Material material = DrawnMaterials[index];
        if (groups.Length != DrawnMaterials.Length)
            groups = new MeshGroup[DrawnMaterials.Length];
        MeshGroup? group = groups[index];
        // A dropped group is no longer in the system's dictionary, so copies must not go on being
        // gathered in it.
        if (group == null || group.IsDropped || !ReferenceEquals(group.Mesh, Mesh) || !ReferenceEquals(group.Material, material))
            groups[index] = group = system.GroupOf(Mesh!, material);
        return group;
    }

    void Place()
    {
        int version = Transform.Version;
        int shape = ReferenceEquals(Mesh, null) ? 0 : Mesh.ShapeVersion;
        // Two meshes can share a shape version, so the mesh itself is compared too.
        if (version == placedVersion && shape == placedShape && ReferenceEquals(Mesh, placedMesh))
            return;
        (placedVersion, placedShape, placedMesh) = (version, shape, Mesh);
        Matrix4x4 world = Transform.World;
        instance = new(world, Vector4.One, 1);
        // Changes only here, so it is current only after Bounds or InstanceFor has run.
        IsMirrored = world.GetDeterminant() < 0;
        bounds = Mesh == null ? new(world.Translation, Vector3.Zero) : Move(Mesh.Bounds, instance);
    }

    static Bounds Move(Bounds local, in DrawInstance instance)
    {
        Vector3 x = instance.RowX.AsVector3(), y = instance.RowY.AsVector3(), z = instance.RowZ.AsVector3();
        // Absolute rows keep the extents positive: row (0, 0, -2) with extents (1, 2, 3) gives 6,
        // not -6.
        return new()
        {
            Center = new(Vector3.Dot(x, local.Center) + instance.RowX.W,
                Vector3.Dot(y, local.Center) + instance.RowY.W, Vector3.Dot(z, local.Center) + instance.RowZ.W),
            Extents = new(Vector3.Dot(Vector3.Abs(x), local.Extents), Vector3.Dot(Vector3.Abs(y), local.Extents), Vector3.Dot(Vector3.Abs(z), local.Extents)),
        };
    }
}
