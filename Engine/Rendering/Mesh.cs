namespace Engine;

/// <summary>Triangles with shared vertices. Arrays may be longer than what the triangles use.</summary>
public sealed class Mesh : Asset
{
    public Mesh(string name = "") => Name = name;

    public int VertexCount => throw new NotImplementedException();
    public Bounds Bounds { get; set; }

    public void Clear() => throw new NotImplementedException();

    public void SetVertices(ReadOnlySpan<Vector3> values) => throw new NotImplementedException();

    public void SetNormals(ReadOnlySpan<Vector3> values) => throw new NotImplementedException();

    public void SetColors(ReadOnlySpan<Color32> values) => throw new NotImplementedException();

    public void SetUV(int channel, ReadOnlySpan<Vector2> values) => throw new NotImplementedException();

    public void SetTriangles(ReadOnlySpan<int> indices) => throw new NotImplementedException();

    public void RecalculateNormals() => throw new NotImplementedException();
}
