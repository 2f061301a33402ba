namespace Engine;

/// <summary>The window's picture, in pixels.</summary>
public static class Display
{
    public static int Width => (int)EngineHost.Current.Platform.PixelSize.X;
    public static int Height => (int)EngineHost.Current.Platform.PixelSize.Y;
    public static int NativeWidth => throw new NotImplementedException();
    public static int NativeHeight => throw new NotImplementedException();
    public static float Dpi => throw new NotImplementedException();
    public static Rect SafeArea => new(0, 0, Width, Height);

    /// <summary>Thins out the picture of the world, not of the interface.</summary>
    public static float RenderScale { get; set; } = 1;

    public static bool IsFullScreen { get; set; }
    public static Action? Resized { get; set; }

    /// <summary>The drawn picture; works in a routine after <see cref="RoutineWait.EndOfFrame"/>.</summary>
    public static Texture2D Capture()
    {
        var picture = new Texture2D(Width, Height);
        EngineHost.Current.Platform.ReadPixels(0, picture.Pixels);
        foreach (ref Color32 pixel in picture.Pixels.AsSpan())
            pixel.A = 255;
        return picture;
    }
}
