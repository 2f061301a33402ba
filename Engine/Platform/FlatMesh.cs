namespace Engine;

/// <summary>
/// A mesh whose triangles each end with a vertex that bears their normal, as flat light needs it. Triangles that share a normal
/// share that vertex too, and hardly any vertex has to be doubled.
/// </summary>
internal sealed class FlatMesh
{
    readonly List<int> origins = [];
    readonly List<Vector3> normals = [];
    readonly List<bool> isTaken = [];
    readonly Dictionary<(int Vertex, Vector3 Normal), int> doubles = [];

    public FlatMesh(Mesh mesh)
    {
        for (int i = 0; i < mesh.VertexCount; i++)
            Add(i);
        Triangles = mesh.Triangles.ToArray();
        for (int i = 0; i < Triangles.Length; i += 3)
            Settle(Triangles.AsSpan(i, 3), mesh.Vertices);
    }

    public int[] Triangles { get; }

    /// <summary>Which of the mesh's vertices each one repeats.</summary>
    public IReadOnlyList<int> Origins => origins;
    public IReadOnlyList<Vector3> Normals => normals;

    public T[] Spread<T>(ReadOnlySpan<T> values)
    {
        var spread = new T[origins.Count];
        for (int i = 0; i < spread.Length; i++)
            spread[i] = values[origins[i]];
        return spread;
    }

    void Settle(Span<int> triangle, ReadOnlySpan<Vector3> vertices)
    {
        Vector3 a = vertices[triangle[0]], b = vertices[triangle[1]], c = vertices[triangle[2]];
        Vector3 normal = Vector3.Cross(b - a, c - a);
        float length = normal.Length();
        normal = length > 0 ? Round(normal / length) : Axis.Up;
        int end = FindEnd(triangle, normal);
        if (end == 0)
            (triangle[0], triangle[1], triangle[2]) = (triangle[1], triangle[2], triangle[0]);
        else if (end == 1)
            (triangle[0], triangle[1], triangle[2]) = (triangle[2], triangle[0], triangle[1]);
        else if (end < 0)
            triangle[2] = Double(triangle[2], normal);
        isTaken[triangle[2]] = true;
        normals[triangle[2]] = normal;
    }

    /// <summary>A corner that bears the normal already, else a free one.</summary>
    int FindEnd(Span<int> triangle, Vector3 normal)
    {
        for (int i = 0; i < 3; i++)
            if (isTaken[triangle[i]] && normals[triangle[i]] == normal)
                return i;
        for (int i = 0; i < 3; i++)
            if (!isTaken[triangle[i]])
                return i;
        return -1;
    }

    int Double(int vertex, Vector3 normal)
    {
        if (!doubles.TryGetValue((vertex, normal), out int made))
            doubles[(vertex, normal)] = made = Add(origins[vertex]);
        return made;
    }

    int Add(int origin)
    {
        origins.Add(origin);
        normals.Add(Axis.Up);
        isTaken.Add(false);
        return origins.Count - 1;
    }

    /// <summary>Triangles of one face have to agree exactly.</summary>
    static Vector3 Round(Vector3 normal) => new(MathF.Round(normal.X, 3), MathF.Round(normal.Y, 3), MathF.Round(normal.Z, 3));
}
