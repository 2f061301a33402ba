/*
 * Keeps vertex data and triangles in reusable arrays and hands them to the platform when needed.
 * Each setter copies its input and marks the mesh as changed; CreateHandle or BringUpToDate later
 * sends it whole, so several changes cost one update. Triangles lie in the order coarse, common,
 * details: from afar the first CoarseIndexCount indices are drawn, from near those from FineStart
 * to the end.
 */
namespace Engine;

/// <summary>Triangles with shared vertices. Arrays may be longer than what the triangles use.</summary>
public sealed class Mesh : Asset
{
    readonly Values<Vector3> vertices = new(), normals = new();
    readonly Values<Color32> colors = new();
    readonly Values<Vector2> firstUV = new(), secondUV = new();
    readonly Values<int> triangles = new();
    Bounds bounds;
    bool hasBounds, isChanged;

    public Mesh(string name = "") => Name = name;

    public int VertexCount => vertices.Count;

    /// <summary>That of the vertices in use, unless set.</summary>
    public Bounds Bounds
    {
        get
        {
            // Found when first asked for and kept until the next change of the data.
            if (!hasBounds)
                bounds = FindBounds();
            hasBounds = true;
            return bounds;
        }
        set
        {
            // Any later setter of vertices, triangles or other data discards these bounds, so set
            // them last. ShapeVersion rises, but the platform needs no update for this.
            bounds = value;
            hasBounds = true;
            ShapeVersion++;
        }
    }

    internal ReadOnlySpan<Vector3> Vertices => vertices.Span;
    internal ReadOnlySpan<Vector3> Normals => normals.Span;

    /// <summary>A vertex with alpha 0 belongs to a part that takes the colour of the side.</summary>
    internal ReadOnlySpan<Color32> Colors => colors.Span;

    /// <summary>Without those that have no area.</summary>
    internal ReadOnlySpan<int> Triangles => triangles.Span;

    /// <summary>Changes with the bounds.</summary>
    internal int ShapeVersion { get; private set; }

    /// <summary>So many indices are drawn from afar.</summary>
    internal int CoarseIndexCount { get; private set; }

    /// <summary>From near the drawing begins here: what lies before has a finer form behind.</summary>
    internal int FineStart { get; private set; }

    public void SetVertices(ReadOnlySpan<Vector3> values)
    {
        vertices.Set(values);
        Changed();
    }

    public void SetNormals(ReadOnlySpan<Vector3> values)
    {
        normals.Set(values);
        Changed();
    }

    public void SetColors(ReadOnlySpan<Color32> values)
    {
        colors.Set(values);
        Changed();
    }

    /// <summary>Channels 0 and 1.</summary>
    public void SetUV(int channel, ReadOnlySpan<Vector2> values)
    {
        (channel == 0 ? firstUV : secondUV).Set(values);
        Changed();
    }

    public void SetTriangles(ReadOnlySpan<int> indices) => SetTriangles(indices, []);

    /// <summary><paramref name="details"/> are left out from afar, <paramref name="coarse"/> from near.</summary>
    internal void SetTriangles(ReadOnlySpan<int> indices, ReadOnlySpan<int> details, ReadOnlySpan<int> coarse = default)
    {
        // Space for all three lists is reserved first, because AddTriangles writes without growing
        // the array. With 2 coarse, 4 common and 3 detail triangles, FineStart is 6,
        // CoarseIndexCount 18 and the total 27: far draws indices 0 to 17, near 6 to 26.
        triangles.Count = 0;
        triangles.Reserve(indices.Length + details.Length + coarse.Length);
        AddTriangles(coarse);
        FineStart = triangles.Count;
        AddTriangles(indices);
        CoarseIndexCount = triangles.Count;
        AddTriangles(details);
        Changed();
    }

    /// <summary>
    /// Needs vertices and triangles to be set before. Vertices that share an index get a smooth
    /// normal across their triangles.
    /// </summary>
    public void RecalculateNormals()
    {
        normals.Reserve(vertices.Count);
        normals.Count = vertices.Count;
        Span<Vector3> sums = normals.Span;
        // The array is reused and still holds old normals, which would be added to the sums.
        sums.Clear();
        ReadOnlySpan<int> indices = triangles.Span;
        for (int i = 0; i < indices.Length; i += 3)
        {
            Vector3 a = vertices.Span[indices[i]], b = vertices.Span[indices[i + 1]], c = vertices.Span[indices[i + 2]];
            // Left at its length, which is twice the triangle's area, so larger triangles weigh
            // more. Corners (0,0,0), (2,0,0) and (0,2,0) give (0,0,4) for an area of 2.
            Vector3 normal = Vector3.Cross(b - a, c - a);
            sums[indices[i]] += normal;
            sums[indices[i + 1]] += normal;
            sums[indices[i + 2]] += normal;
        }
        // A zero sum, as for a vertex without triangles, can't be normalized and becomes up.
        foreach (ref Vector3 sum in sums)
            sum = sum == Vector3.Zero ? Axis.Up : Vector3.Normalize(sum);
        Changed();
    }

    /// <summary>Channel 0 or 1.</summary>
    internal ReadOnlySpan<Vector2> UV(int channel) => (channel == 0 ? firstUV : secondUV).Span;

    private protected override int CreateHandle(IPlatform platform)
    {
        // Creation takes the present data, so an earlier change needs no update afterwards.
        isChanged = false;
        return platform.CreateMesh(this);
    }

    private protected override void BringUpToDate(IPlatform platform, int handle)
    {
        if (isChanged)
            platform.UpdateMesh(handle, this);
        isChanged = false;
    }

    void AddTriangles(ReadOnlySpan<int> indices)
    {
        // One or two indices left over at the end are ignored: 7 indices give 2 triangles.
        for (int i = 0; i + 2 < indices.Length; i += 3)
        {
            int a = indices[i], b = indices[i + 1], c = indices[i + 2];
            // Compares indices, not positions, so corners that merely lie in the same place are
            // kept. Dropped triangles don't count in FineStart or CoarseIndexCount.
            if (a == b || b == c || a == c)
                continue;
            triangles.Items[triangles.Count++] = a;
            triangles.Items[triangles.Count++] = b;
            triangles.Items[triangles.Count++] = c;
        }
    }

    void Changed()
    {
        isChanged = true;
        hasBounds = false;
        ShapeVersion++;
    }

    Bounds FindBounds()
    {
        // Without triangles the extremes below would stay at their starting values and give
        // nonsense.
        if (triangles.Count == 0)
            return default;
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        // Goes by the triangles, so unused vertices in a longer array don't widen the bounds.
        foreach (int index in triangles.Span)
        {
            min = Vector3.Min(min, vertices.Items[index]);
            max = Vector3.Max(max, vertices.Items[index]);
        }
        return new((min + max) / 2, max - min);
    }

    /// <summary>Keeps its array, so that a mesh may be filled anew in every frame.</summary>
    sealed class Values<T>
    {
        public T[] Items = [];
        public int Count;

        public Span<T> Span => Items.AsSpan(0, Count);

        public void Set(ReadOnlySpan<T> values)
        {
            Reserve(values.Length);
            values.CopyTo(Items);
            Count = values.Length;
        }

        public void Reserve(int size)
        {
            // The first array fits exactly, later ones get twice the size asked for: 100 gives
            // 100, then 101 gives 202. Count is left to the caller.
            if (size > Items.Length)
                Array.Resize(ref Items, Items.Length == 0 ? size : size * 2);
        }
    }
}
