namespace Engine;

/// <summary>The only way to window, GPU and sound. Events arrive through the host's <c>PointerDown</c>, <c>KeyDown</c>, <c>TypeText</c> and their like.</summary>
public interface IPlatform : IDisposable
{
    Vector2 PixelSize { get; }
    float Density { get; }
    bool IsMinimized { get; }
    string Clipboard { get; set; }

    /// <summary>Hands over the events that came; called before each frame of <see cref="EngineHost.Run"/>.</summary>
    void Poll(EngineHost host);

    /// <summary>The end of a frame: its picture is shown.</summary>
    void Present();

    int CreateMesh(Mesh mesh);

    int CreateTexture(Texture2D texture);

    int CreateTarget(int width, int height, bool depth);

    void Free(int handle);

    void Draw(in DrawBatch batch);

    void ReadPixels(int target, Span<Color32> into);

    /// <summary>False when there is no sound; <paramref name="mix"/> fills two channels at 48,000 Hz on a thread of its own.</summary>
    bool StartSound(Action<Span<float>> mix);
}
