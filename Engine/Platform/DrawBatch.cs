using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Place and own values of one drawn copy of a mesh. The rows give x, y and z in the world from (x, y, z, 1).</summary>
[StructLayout(LayoutKind.Sequential)]
public struct DrawInstance
{
    public Vector4 RowX, RowY, RowZ;
    public Vector4 Color;
    public float Alpha;

    public DrawInstance(in Matrix4x4 world, Vector4 color, float alpha)
    {
        RowX = new(world.M11, world.M21, world.M31, world.M41);
        RowY = new(world.M12, world.M22, world.M32, world.M42);
        RowZ = new(world.M13, world.M23, world.M33, world.M43);
        Color = color;
        Alpha = alpha;
    }
}

/// <summary>A corner of a quad that is built anew in each frame: widgets, glyphs, particles, trails, lines.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct DrawVertex
{
    /// <summary>In the world.</summary>
    public Vector3 Position;

    /// <summary>From 0 to 1 over the texture, from the lower left.</summary>
    public Vector2 UV;

    /// <summary>Premultiplied: with alpha 0 it is added to what lies behind, as fire and glow need it.</summary>
    public Color32 Color;
    public ClipEdges Clip;

    /// <summary>1 takes all colour away.</summary>
    public float Gray;
}

/// <summary>Parts of a shader that only some batches need. Software would work out what lies behind an <c>if</c>, whatever its answer.</summary>
[Flags]
public enum ShaderVariant { None = 0, Textured = 1, Shadowed = 2, Cuts = 4, Quads = 8, Clipped = 16, Far = 32, Soft = 64, Lamps = 128, DepthMap = 256 }

/// <summary>One draw call in the present view: copies of a mesh, or quads built for this frame. Spans are read during the call only.</summary>
public readonly ref struct DrawBatch
{
    public Material Material { get; init; }
    public int Pass { get; init; }
    public ShaderVariant Variant { get; init; }

    /// <summary>Takes the place of the material's main texture.</summary>
    public Texture? Texture { get; init; }

    /// <summary>Drawn once for each of <see cref="Instances"/>; without one, <see cref="Quads"/> are drawn.</summary>
    public Mesh? Mesh { get; init; }

    /// <summary>Draws the triangles meant for a distance.</summary>
    public bool IsFar { get; init; }

    /// <summary>The copies are mirrored, so that their front faces run the other way round.</summary>
    public bool IsMirrored { get; init; }
    public ReadOnlySpan<DrawInstance> Instances { get; init; }

    /// <summary>Four corners each, clockwise.</summary>
    public ReadOnlySpan<DrawVertex> Quads { get; init; }

    /// <summary>Hard edges for meshes, in pixels of the target.</summary>
    public RectInt? Scissor { get; init; }
}
