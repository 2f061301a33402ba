namespace Engine;

public abstract class Texture : Asset
{
    public int Width { get; internal set; }
    public int Height { get; internal set; }
}

/// <summary>A picture in memory and on the GPU; rows run from the top down.</summary>
public sealed class Texture2D : Texture
{
    public Texture2D(int width, int height, ReadOnlySpan<Color32> pixels)
    {
        Width = width;
        Height = height;
        Pixels = pixels.ToArray();
    }

    internal Color32[] Pixels { get; }

    /// <summary>Reads a PNG, JPEG, GIF or WebP file; <c>null</c> when it is none.</summary>
    public static Texture2D? Decode(ReadOnlySpan<byte> file) => throw new NotImplementedException();

    public byte[] EncodePng() => throw new NotImplementedException();
}

/// <summary>A picture that cameras draw into.</summary>
public sealed class RenderTarget : Texture
{
    public RenderTarget(int width, int height, bool depth = true)
    {
        Width = width;
        Height = height;
    }

    /// <summary>A target of this size from the common stock, until <see cref="GiveBack"/>.</summary>
    public static RenderTarget Borrow(int width, int height) => throw new NotImplementedException();

    public void GiveBack() => throw new NotImplementedException();
}
