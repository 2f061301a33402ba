namespace Engine;

/// <summary>Place and own values of one drawn copy of a mesh.</summary>
public struct DrawInstance
{
    public Matrix4x4 World;
    public Vector4 Color;
}

/// <summary>A vertex built anew in each frame: widgets, particles, trails, lines. <see cref="Clip"/> holds the edges to cut at, in pixels.</summary>
public struct DrawVertex
{
    public Vector3 Position;
    public Vector2 UV;
    public Color32 Color;
    public Vector4 Clip;
}

/// <summary>One draw call: where to, with which material, and either copies of a mesh or triangles built for this frame. Spans are read during the call only.</summary>
public readonly ref struct DrawBatch
{
    /// <summary>0 is the window.</summary>
    public int Target { get; init; }
    public RectInt Viewport { get; init; }
    public Matrix4x4 ViewProjection { get; init; }
    public Material? Material { get; init; }
    public int Pass { get; init; }

    /// <summary>A handle from <see cref="IPlatform.CreateMesh"/>, drawn once for each of <see cref="Instances"/>; 0 means <see cref="Vertices"/>.</summary>
    public int Mesh { get; init; }
    public ReadOnlySpan<DrawInstance> Instances { get; init; }
    public ReadOnlySpan<DrawVertex> Vertices { get; init; }
    public ReadOnlySpan<int> Indices { get; init; }
}
