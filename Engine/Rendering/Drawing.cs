namespace Engine;

/// <summary>Drawing by code, beside what renderers and widgets show.</summary>
public static class Drawing
{
    public static void Clear(RenderTarget target, Color color) => throw new NotImplementedException();

    public static void Copy(Texture source, RenderTarget? target, Material? material = null, int pass = 0) => throw new NotImplementedException();

    /// <summary>Lines one pixel wide; only inside <c>OnCameraRendered</c>.</summary>
    public static void Lines(ReadOnlySpan<Vector2> screenPoints, Color color, bool closed = false) => throw new NotImplementedException();

    public static void Lines(ReadOnlySpan<Vector3> worldPoints, Color color, Material? material = null) => throw new NotImplementedException();
}
