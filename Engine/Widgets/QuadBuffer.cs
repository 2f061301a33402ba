namespace Engine;

/// <summary>One corner of a quad in a widget's own units; <see cref="UV"/> runs from 0 to 1 over the texture.</summary>
internal struct QuadVertex
{
    public Vector2 Position, UV;
    public Color32 Color;
}

/// <summary>Quads of widgets, four vertices each, clockwise from the lower left. Kept and filled anew, so that a frame allocates nothing.</summary>
internal sealed class QuadBuffer
{
    QuadVertex[] vertices = new QuadVertex[256];

    public int Count { get; private set; }

    /// <summary>Where the quads written next take their picture from.</summary>
    public Texture? Texture { get; set; }

    public Span<QuadVertex> Vertices => vertices.AsSpan(0, Count);

    public void Clear() => Count = 0;

    /// <summary>Room for one more quad.</summary>
    public Span<QuadVertex> Add()
    {
        if (Count + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        Count += 4;
        return vertices.AsSpan(Count - 4, 4);
    }

    public void Add(Rect place, Rect uv, Color32 color)
    {
        Span<QuadVertex> quad = Add();
        quad[0] = new() { Position = new(place.X, place.Y), UV = new(uv.X, uv.Y), Color = color };
        quad[1] = new() { Position = new(place.X, place.Y + place.Height), UV = new(uv.X, uv.Y + uv.Height), Color = color };
        quad[2] = new() { Position = new(place.X + place.Width, place.Y + place.Height), UV = new(uv.X + uv.Width, uv.Y + uv.Height), Color = color };
        quad[3] = new() { Position = new(place.X + place.Width, place.Y), UV = new(uv.X + uv.Width, uv.Y), Color = color };
    }
}
