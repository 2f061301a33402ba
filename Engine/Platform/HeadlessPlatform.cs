/*
 * Answers for window, GPU and sound without calling any of them, so it needs neither display nor
 * driver. Meshes, textures, targets and depth maps draw their handles from one shared counter, and
 * freed numbers are not given out again. The size changes only through Resize, which leaves
 * telling the host to the caller. Draw raises a count that nothing here resets.
 */
namespace Engine;

/// <summary>Counts what it is asked to draw and does nothing.</summary>
public sealed class HeadlessPlatform(int width, int height) : IPlatform
{
    /// <summary>
    /// Raised before it is handed out, so the first handle is 1; 0 stays free, which Copy takes for
    /// the window.
    /// </summary>
    int lastHandle;

    public Vector2 PixelSize { get; private set; } = new(width, height);
    public float Density => 1;
    public Vector2 ScreenSize => PixelSize;
    public bool IsMinimized { get; set; }
    public bool IsFocused { get; set; } = true;
    public bool IsFullScreen { get; set; }
    public bool IsCursorVisible { get; set; } = true;
    public string Clipboard { get; set; } = "";
    public string GraphicsName => "none";
    public int GraphicsMemoryMb => DrawsBySoftware ? SdlPlatform.SoftwareMemoryMb : 0;

    /// <summary>Makes the game choose and draw as it would for the software renderer.</summary>
    public bool DrawsBySoftware { get; init; }

    /// <summary>Draw calls since the start.</summary>
    public int DrawCount { get; private set; }

    public void Resize(int width, int height) => PixelSize = new(width, height);

    public void Poll(EngineHost host)
    {
    }

    public void Present()
    {
    }

    public void SetIcon(Texture2D picture)
    {
    }

    public void BeginTyping(Rect field)
    {
    }

    public void EndTyping()
    {
    }

    public bool OpenUrl(string url) => true;

    public BatteryStatus ReadBattery(out float level)
    {
        // An out value must be set; SdlPlatform also reports 1 when the charge is unknown.
        level = 1;
        return BatteryStatus.Unknown;
    }

    public int CreateMesh(Mesh mesh) => ++lastHandle;

    public void UpdateMesh(int handle, Mesh mesh)
    {
    }

    public int CreateTexture(Texture2D texture) => ++lastHandle;

    public void UpdateTexture(int handle, Texture2D texture, RectInt area)
    {
    }

    public int CreateTarget(int width, int height, int samples) => ++lastHandle;

    public int CreateDepthMap(int width, int height) => ++lastHandle;

    public void Free(int handle)
    {
    }

    public void SetView(DrawView view)
    {
    }

    public void Clear(Color? color)
    {
    }

    public void Draw(in DrawBatch batch) => DrawCount++;

    public void Copy(int source, int target)
    {
    }

    public void CopyDepth(int map)
    {
    }

    /// <summary>
    /// Zeroes the span, so the caller doesn't take leftovers in its own buffer for a picture.
    /// </summary>
    public void ReadPixels(int target, Span<Color32> into) => into.Clear();

    public bool StartSound(Action<Span<float>> mix) => false;

    public void Dispose()
    {
    }
}
