namespace Engine;

/// <summary>How the copies of one list differ from those of the others of its group.</summary>
[Flags]
internal enum CopyKind { None = 0, Far = 1, Cuts = 2, Mirrored = 4, Unshadowed = 8, Count = 16 }

/// <summary>All copies of a mesh with one material that the present camera draws. Renderers remember theirs.</summary>
internal sealed class MeshGroup(Mesh mesh, Material material)
{
    readonly CopyList?[] lists = new CopyList?[(int)CopyKind.Count];

    public Mesh Mesh { get; } = mesh;
    public Material Material { get; } = material;

    /// <summary>Copies for the present camera.</summary>
    public int Count { get; private set; }
    public int LastUse { get; set; }

    /// <summary>Not used for long: whoever remembers it has to ask for a new one.</summary>
    public bool IsDropped { get; set; }

    public void Add(CopyKind kind, in DrawInstance copy)
    {
        (lists[(int)kind] ??= new()).Add(copy);
        Count++;
    }

    public ReadOnlySpan<DrawInstance> CopiesOf(CopyKind kind) => lists[(int)kind] is { } list ? list.Copies : default;

    public void Clear()
    {
        Count = 0;
        foreach (CopyList? list in lists)
            list?.Clear();
    }
}

/// <summary>Keeps its array from frame to frame.</summary>
internal sealed class CopyList
{
    DrawInstance[] copies = new DrawInstance[4];
    int count;

    public ReadOnlySpan<DrawInstance> Copies => copies.AsSpan(0, count);

    public void Add(in DrawInstance copy)
    {
        if (count == copies.Length)
            Array.Resize(ref copies, count * 2);
        copies[count++] = copy;
    }

    public void Clear() => count = 0;
}
