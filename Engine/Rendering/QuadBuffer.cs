namespace Engine;

/// <summary>
/// One corner of a quad in the units of <see cref="QuadBuffer.Place"/>; <see cref="UV"/> runs from 0 to 1 over the
/// texture, from the lower left.
/// </summary>
internal struct QuadVertex(float x, float y, float u, float v, Color32 color)
{
    public Vector2 Position = new(x, y), UV = new(u, v);
    public Color32 Color = color;
}

/// <summary>
/// Quads in the order in which they are drawn: widgets, glyphs, particles, trails, lines. Quads that follow each other with the
/// same texture and material make one draw call. Kept and filled anew, so that a frame allocates nothing.
/// </summary>
internal sealed class QuadBuffer
{
    static readonly Rect white = new(PictureAtlas.Shared.White.UV.Center.X, PictureAtlas.Shared.White.UV.Center.Y, 0, 0);

    DrawVertex[] vertices = new DrawVertex[1024];
    Run[] runs = new Run[16];
    int count;
    Material? material;
    float gray;
    Vector4 tint;
    ClipEdges clip;
    bool isClipped;

    public QuadBuffer() => Clear();

    /// <summary>Quads since the last drawing.</summary>
    public int Count => count / 4;
    public int RunCount { get; private set; }

    // What the quads written next get. It stays until changed.

    /// <summary>Where they take their picture from; without one they are plainly coloured.</summary>
    public Texture? Texture { get; set; }

    /// <summary>Without one they are drawn as widgets. A grey or coloured widget material doesn't end the draw call.</summary>
    public Material? Material
    {
        get => material;
        set
        {
            material = value;
            bool isWidget = value != null && value.Shader.IsWidget;
            gray = isWidget ? value!.GetFloat("_Gray") : 0;
            tint = isWidget ? value!.Tint : Vector4.One;
        }
    }

    /// <summary>From the units in which they are written into the world.</summary>
    public Matrix4x4 Place { get; set; }

    /// <summary>Multiplies that of their colours.</summary>
    public float Alpha { get; set; }

    public ClipEdges Clip
    {
        get => clip;
        set
        {
            clip = value;
            isClipped = value != ClipEdges.None;
        }
    }

    /// <summary>Forgets all quads and settings.</summary>
    public void Clear()
    {
        count = RunCount = 0;
        Reset();
    }

    /// <summary>Sets back what the quads written next get.</summary>
    public void Reset()
    {
        Texture = null;
        Material = null;
        Place = Matrix4x4.Identity;
        Alpha = 1;
        Clip = ClipEdges.None;
    }

    /// <summary>A rectangle; <paramref name="uv"/> is its part of the texture.</summary>
    public void Add(Rect place, Rect uv, Color32 color)
    {
        float right = place.X + place.Width, top = place.Y + place.Height, u = uv.X + uv.Width, v = uv.Y + uv.Height;
        Add(new(place.X, place.Y, uv.X, uv.Y, color), new(place.X, top, uv.X, v, color), new(right, top, u, v, color), new(right, place.Y, u, uv.Y, color));
    }

    /// <summary>Any four corners, clockwise; two at the same place make a triangle.</summary>
    public void Add(in QuadVertex a, in QuadVertex b, in QuadVertex c, in QuadVertex d)
    {
        Span<DrawVertex> quad = Add();
        Write(a, ref quad[0]);
        Write(b, ref quad[1]);
        Write(c, ref quad[2]);
        Write(d, ref quad[3]);
    }

    /// <summary>A strip in the world that turns its broad side to the camera.</summary>
    public void AddRibbon(Vector3 from, Vector3 to, float fromWidth, float toWidth, Color32 fromColor, Color32 toColor, DrawView view)
    {
        Vector3 side = Vector3.Cross(to - from, view.LookAt(from));
        if (side.LengthSquared() < 1e-12f)
            return;
        side = Vector3.Normalize(side) / 2;
        Span<DrawVertex> quad = Add();
        quad[0].Position = from - side * fromWidth;
        quad[1].Position = from + side * fromWidth;
        quad[2].Position = to + side * toWidth;
        quad[3].Position = to - side * toWidth;
        quad[0].Color = quad[1].Color = Premultiply(fromColor, Alpha);
        quad[2].Color = quad[3].Color = Premultiply(toColor, Alpha);
    }

    /// <summary>
    /// Four corners to be filled with places in the world and premultiplied colours. The rest is set; their texture
    /// places span the whole picture.
    /// </summary>
    public Span<DrawVertex> Add()
    {
        if (count + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        ExtendRun();
        runs[RunCount - 1].IsClipped |= isClipped;
        Span<DrawVertex> quad = vertices.AsSpan(count, 4);
        count += 4;
        Rect uv = ReferenceEquals(Texture, null) ? white : new(0, 0, 1, 1);
        for (int i = 0; i < 4; i++)
        {
            quad[i].UV = new(i < 2 ? uv.X : uv.X + uv.Width, i is 0 or 3 ? uv.Y : uv.Y + uv.Height);
            quad[i].Clip = Clip;
            quad[i].Gray = gray;
        }
        return quad;
    }

    /// <summary>The quads of one draw call.</summary>
    public ReadOnlySpan<DrawVertex> Read(int run, out Texture texture, out Material? material, out bool isClipped)
    {
        isClipped = runs[run].IsClipped;
        texture = runs[run].Texture;
        material = runs[run].Material;
        int end = run + 1 < RunCount ? runs[run + 1].First : count;
        return vertices.AsSpan(runs[run].First, end - runs[run].First);
    }

    /// <summary>As <see cref="DrawVertex.Color"/> wants it.</summary>
    public static Color32 Premultiply(Color32 color, float alpha = 1)
    {
        float a = color.A * alpha, factor = a / 255;
        return new((byte)(color.R * factor + 0.5f), (byte)(color.G * factor + 0.5f), (byte)(color.B * factor + 0.5f), (byte)(a + 0.5f));
    }

    void Write(in QuadVertex from, ref DrawVertex to)
    {
        to.Position = Vector3.Transform(new Vector3(from.Position, 0), Place);
        if (!ReferenceEquals(Texture, null))
            to.UV = from.UV;
        Color32 color = from.Color;
        if (tint != Vector4.One)
            color = new Color(color.R * tint.X / 255, color.G * tint.Y / 255, color.B * tint.Z / 255, color.A * tint.W / 255);
        to.Color = Premultiply(color, Alpha);
    }

    void ExtendRun()
    {
        Material? own = material != null && material.Shader.IsWidget ? null : material;
        Texture texture = ReferenceEquals(Texture, null) ? PictureAtlas.Shared.White.Page : Texture;
        if (RunCount > 0 && ReferenceEquals(runs[RunCount - 1].Texture, texture) && ReferenceEquals(runs[RunCount - 1].Material, own))
            return;
        if (RunCount == runs.Length)
            Array.Resize(ref runs, runs.Length * 2);
        runs[RunCount++] = new() { First = count, Texture = texture, Material = own };
    }

    struct Run
    {
        public int First;
        public Texture Texture;
        public Material? Material;
        public bool IsClipped;
    }
}
