namespace Engine;

/// <summary>
/// The only way to window, GPU and sound. Events arrive through the host's <c>PointerDown</c>, <c>KeyDown</c>,
/// <c>TypeText</c> and their like.
/// </summary>
public interface IPlatform : IDisposable
{
    /// <summary>The window's picture in pixels.</summary>
    Vector2 PixelSize { get; }

    /// <summary>Size of the interface that the desktop asks for; 1 is the usual one.</summary>
    float Density { get; }
    Vector2 ScreenSize { get; }
    bool IsMinimized { get; set; }

    /// <summary>The keys go to this window.</summary>
    bool IsFocused { get; }
    bool IsFullScreen { get; set; }
    bool IsCursorVisible { get; set; }
    string Clipboard { get; set; }

    /// <summary>The window's, in the title bar and in lists of windows.</summary>
    void SetIcon(Texture2D picture);

    /// <summary>Name of the graphics card or of the program that stands in for it.</summary>
    string GraphicsName { get; }

    /// <summary>0 when the processor draws.</summary>
    int GraphicsMemoryMb { get; }

    /// <summary>The processor draws: every triangle counts.</summary>
    bool DrawsBySoftware { get; }

    /// <summary>Hands over the events that came; called before each frame of <see cref="EngineHost.Run()"/>.</summary>
    void Poll(EngineHost host);

    /// <summary>The end of a frame: its picture is shown.</summary>
    void Present();

    /// <summary>
    /// From here on keys make text, until <see cref="EndTyping"/>; lists of the input method open below the field, given
    /// in pixels from the bottom left.
    /// </summary>
    void BeginTyping(Rect field);

    void EndTyping();

    /// <summary>False when nothing here opens such addresses.</summary>
    bool OpenUrl(string url);

    BatteryStatus ReadBattery(out float level);

    int CreateMesh(Mesh mesh);

    void UpdateMesh(int handle, Mesh mesh);

    int CreateTexture(Texture2D texture);

    void UpdateTexture(int handle, Texture2D texture, RectInt area);

    /// <summary>Something to draw into and to use as a texture. <paramref name="samples"/> above 1 smooth its edges.</summary>
    int CreateTarget(int width, int height, int samples);

    /// <summary>A target that holds depth only, to be compared with by shaders.</summary>
    int CreateDepthMap(int width, int height);

    void Free(int handle);

    /// <summary>Where and how the following draws happen; <paramref name="view"/> is read during the call only.</summary>
    void SetView(DrawView view);

    /// <summary>Clears the depth within the present view, and with a colour the picture too.</summary>
    void Clear(Color? color);

    void Draw(in DrawBatch batch);

    /// <summary>Copies a whole picture, stretched when the sizes differ; 0 is the window.</summary>
    void Copy(int source, int target);

    /// <summary>Copies the depth of the present view's target into a depth map of the same size.</summary>
    void CopyDepth(int map);

    /// <summary>Rows from the top down.</summary>
    void ReadPixels(int target, Span<Color32> into);

    /// <summary>False when there is no sound; <paramref name="mix"/> fills two channels at 48,000 Hz on a thread of its own.</summary>
    bool StartSound(Action<Span<float>> mix);
}
