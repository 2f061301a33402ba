namespace Engine;

/// <summary>Counts what it is asked to draw and does nothing.</summary>
public sealed class HeadlessPlatform(int width, int height) : IPlatform
{
    int lastHandle;

    public Vector2 PixelSize { get; private set; } = new(width, height);
    public float Density => 1;
    public bool IsMinimized { get; set; }
    public string Clipboard { get; set; } = "";

    /// <summary>Draw calls since the start.</summary>
    public int DrawCount { get; private set; }

    public void Resize(int width, int height) => PixelSize = new(width, height);

    public void Poll(EngineHost host)
    {
    }

    public void Present()
    {
    }

    public int CreateMesh(Mesh mesh) => ++lastHandle;

    public int CreateTexture(Texture2D texture) => ++lastHandle;

    public int CreateTarget(int width, int height, bool depth) => ++lastHandle;

    public void Free(int handle)
    {
    }

    public void Draw(in DrawBatch batch) => DrawCount++;

    public void ReadPixels(int target, Span<Color32> into) => into.Clear();

    public bool StartSound(Action<Span<float>> mix) => false;

    public void Dispose()
    {
    }
}
