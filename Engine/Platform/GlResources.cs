namespace Engine;

/// <summary>Vertices and triangles on the GPU. Colours, texture places and normals exist only if the mesh has them.</summary>
internal sealed class GlMesh
{
    public uint Array, Vertices, Indices;
    public int IndexCount, CoarseIndexCount, FineStart;
    public bool HasColors, HasUV, HasUV2, HasNormals;
}

internal class GlTexture
{
    public uint Texture;
    public int Width, Height;
}

/// <summary>With samples it is drawn into <see cref="Smooth"/> and brought over to the texture before anybody reads it.</summary>
internal sealed class GlTarget : GlTexture
{
    public uint Buffer, Depth;
    public uint Smooth, SmoothColor, SmoothDepth;
    public bool IsStale;
}
