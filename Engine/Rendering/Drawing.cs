namespace Engine;

/// <summary>Drawing by code, beside what renderers and widgets show.</summary>
public static class Drawing
{
    static RenderSystem System => EngineHost.Current.RenderSystem;

    public static void Clear(RenderTarget target, Color color)
    {
        System.BeginPicture(target.Handle, target.Width, target.Height);
        EngineHost.Current.Platform.Clear(color);
        System.EndPixels();
    }

    /// <summary>
    /// Fills a target with a picture, through a pass of the material if there is one. Without a target that is what the
    /// present camera draws into, or the window.
    /// </summary>
    public static void Copy(Texture source, RenderTarget? target, Material? material = null, int pass = 0)
    {
        if (target != null)
            System.BeginPicture(target.Handle, target.Width, target.Height);
        else
            System.BeginPicture();
        QuadBuffer quads = System.Quads;
        quads.Texture = source;
        quads.Add(new Rect(-1, -1, 2, 2), new Rect(0, 0, 1, 1), Color.White);
        EngineHost.Current.Platform.Draw(new()
        {
            Material = material != null ? material : System.Shaders.FindMaterial("copy")!, Pass = pass,
            Texture = source, Quads = quads.Read(0, out _, out _, out _), Variant = ShaderVariant.Textured,
        });
        quads.Clear();
        System.EndPixels();
    }

    /// <summary>Lines one pixel wide; only inside <c>OnCameraRendered</c>.</summary>
    public static void Lines(ReadOnlySpan<Vector2> screenPoints, Color color)
    {
        System.BeginPixels();
        for (int i = 1; i < screenPoints.Length; i++)
            AddLine(screenPoints[i - 1], screenPoints[i], color);
        System.DrawQuads();
        System.EndPixels();
    }

    /// <summary>Lines one pixel wide in the world, hidden by what stands before them; only inside <c>OnCameraRendered</c>.</summary>
    public static void Lines(ReadOnlySpan<Vector3> worldPoints, Color color)
    {
        DrawView view = System.CurrentView;
        QuadBuffer quads = System.Quads;
        quads.Material = System.Shaders.FindMaterial("plain");
        for (int i = 1; i < worldPoints.Length; i++)
            quads.AddRibbon(worldPoints[i - 1], worldPoints[i], PixelAt(worldPoints[i - 1], view), PixelAt(worldPoints[i], view), color, color, view);
        System.DrawQuads();
    }

    /// <summary>Size of a pixel in the world at that place.</summary>
    static float PixelAt(Vector3 place, DrawView view)
    {
        Matrix4x4 matrix = view.Constants.ViewProjection;
        float w = Vector4.Transform(new Vector4(place, 1), matrix).W;
        float scale = new Vector3(matrix.M12, matrix.M22, matrix.M32).Length();
        return 2 * MathF.Abs(w) / (scale * view.Viewport.Height);
    }

    static void AddLine(Vector2 from, Vector2 to, Color color)
    {
        Vector2 way = to - from;
        if (way == Vector2.Zero)
            return;
        Vector2 along = Vector2.Normalize(way) / 2, side = new(-along.Y, along.X);
        Vector2 a = from - along, b = to + along;
        QuadBuffer quads = System.Quads;
        quads.Add(Corner(a - side), Corner(a + side), Corner(b + side), Corner(b - side));

        QuadVertex Corner(Vector2 at) => new(at.X, at.Y, 0, 0, color);
    }
}
