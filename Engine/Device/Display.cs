namespace Engine;

/// <summary>The window's picture, in pixels.</summary>
public static class Display
{
    const float UsualDpi = 96;

    static IPlatform Platform => EngineHost.Current.Platform;

    public static int Width => (int)Platform.PixelSize.X;
    public static int Height => (int)Platform.PixelSize.Y;
    public static int NativeWidth => (int)Platform.ScreenSize.X;
    public static int NativeHeight => (int)Platform.ScreenSize.Y;

    /// <summary>As the desktop's scale tells it; 0 when it doesn't.</summary>
    public static float Dpi => Platform.Density * UsualDpi;
    public static Rect SafeArea => new(0, 0, Width, Height);

    /// <summary>Thins out the picture of the world, not of the interface.</summary>
    public static float RenderScale { get; set; } = 1;

    public static bool IsFullScreen
    {
        get => Platform.IsFullScreen;
        set => Platform.IsFullScreen = value;
    }

    public static Action? Resized { get; set; }

    public static void SetIcon(Texture2D picture) => Platform.SetIcon(picture);

    /// <summary>The drawn picture; works in a routine after <see cref="RoutineWait.EndOfFrame"/>.</summary>
    public static Texture2D Capture()
    {
        var picture = new Texture2D(Width, Height);
        Platform.ReadPixels(0, picture.Pixels);
        foreach (ref Color32 pixel in picture.Pixels.AsSpan())
            pixel.A = 255;
        return picture;
    }

    internal static void Reset()
    {
        RenderScale = 1;
        Resized = null;
    }
}
