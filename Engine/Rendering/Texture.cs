using System.Runtime.InteropServices;
using System.Threading.Tasks;
using SkiaSharp;

namespace Engine;

public abstract class Texture : Asset
{
    public int Width { get; internal set; }
    public int Height { get; internal set; }
}

/// <summary>A picture in memory and on the GPU; rows run from the top down.</summary>
public sealed class Texture2D : Texture
{
    /// <summary>Every graphics card takes textures of this size.</summary>
    const int GreatestSide = 8192;

    readonly List<RectInt> changed = [];
    Task? painting;

    /// <summary>Colours as usual, not premultiplied.</summary>
    public Texture2D(int width, int height, ReadOnlySpan<Color32> pixels) : this(width, height)
    {
        for (int i = 0; i < Pixels.Length; i++)
            Pixels[i] = QuadBuffer.Premultiply(pixels[i]);
    }

    /// <summary>Clear all over.</summary>
    internal Texture2D(int width, int height)
    {
        Width = width;
        Height = height;
        UsedHeight = height;
        Pixels = new Color32[width * height];
    }

    /// <summary>Premultiplied; after changing some tell <see cref="Changed"/>.</summary>
    internal Color32[] Pixels
    {
        get
        {
            painting?.GetAwaiter().GetResult();
            painting = null;
            return field;
        }
    }

    /// <summary>So many rows from the top hold something; the others needn't reach the GPU yet.</summary>
    internal int UsedHeight { get; set; }

    /// <summary>A copy of half the size exists too, so that the picture looks right when it is shown smaller.</summary>
    internal bool HasSmallCopy { get; init; } = true;

    /// <summary>Goes on beyond its edges instead of repeating their last pixels.</summary>
    internal bool Repeats { get; init; }

    /// <summary>Reads a PNG, JPEG, GIF or WebP file; <c>null</c> when it is none or too large.</summary>
    public static Texture2D? Decode(ReadOnlySpan<byte> file)
    {
        using SKCodec? codec = OpenPicture(file);
        if (codec == null)
            return null;
        var texture = new Texture2D(codec.Info.Width, codec.Info.Height);
        GCHandle pixels = GCHandle.Alloc(texture.Pixels, GCHandleType.Pinned);
        try
        {
            SKCodecResult result = codec.GetPixels(texture.Info, pixels.AddrOfPinnedObject());
            return result is SKCodecResult.Success or SKCodecResult.IncompleteInput ? texture : null;
        }
        finally
        {
            pixels.Free();
        }
    }

    /// <summary>Pictures come from strangers, and a few bytes can claim to hold more pixels than there is memory.</summary>
    internal static SKCodec? OpenPicture(ReadOnlySpan<byte> file)
    {
        SKCodec? codec = SKCodec.Create(SKData.CreateCopy(file));
        if (codec?.Info is not { } info || info is { Width: > 0 and <= GreatestSide, Height: > 0 and <= GreatestSide })
            return codec;
        codec.Dispose();
        return null;
    }

    /// <summary>Draws the text of an SVG file in its own size.</summary>
    public static Texture2D FromSvg(string text) => SvgPicture.DrawTexture(text);

    /// <summary>Premultiplied, row by row from the top.</summary>
    public ReadOnlySpan<Color32> ReadPixels() => Pixels;

    public byte[] EncodePng() => Encode(SKEncodedImageFormat.Png, 100);

    /// <param name="quality">Up to 100.</param>
    public byte[] EncodeJpeg(int quality) => Encode(SKEncodedImageFormat.Jpeg, quality);

    unsafe byte[] Encode(SKEncodedImageFormat format, int quality)
    {
        fixed (Color32* pixels = Pixels)
        {
            using var map = new SKPixmap(Info, (nint)pixels);
            using SKData data = map.Encode(format, quality)!;
            return data.ToArray();
        }
    }

    /// <summary>Other threads fill the rows while this one goes on; whoever needs the pixels waits for them.</summary>
    internal void PaintRows(Action<int, Span<Color32>> paint)
    {
        Color32[] pixels = Pixels;
        painting = Task.Run(() => Parallel.For(0, Height, row => paint(row, pixels.AsSpan(row * Width, Width))));
    }

    /// <summary>The area, counted from the top left, goes to the GPU before the next use.</summary>
    internal void Changed(RectInt area)
    {
        if (!HasHandle)
            return;
        // Far ones stay apart, or all that lies between them would go, too.
        if (changed.Count > 0 && Union(changed[^1], area) is var both && AreaOf(both) <= 2 * (AreaOf(changed[^1]) + AreaOf(area)))
            changed[^1] = both;
        else
            changed.Add(area);
    }

    static RectInt Union(RectInt a, RectInt b)
    {
        int left = Math.Min(a.X, b.X), top = Math.Min(a.Y, b.Y);
        return new(left, top, Math.Max(a.X + a.Width, b.X + b.Width) - left, Math.Max(a.Y + a.Height, b.Y + b.Height) - top);
    }

    static int AreaOf(RectInt area) => area.Width * area.Height;

    private protected override int CreateHandle(IPlatform platform)
    {
        changed.Clear();
        return platform.CreateTexture(this);
    }

    private protected override void BringUpToDate(IPlatform platform, int handle)
    {
        foreach (RectInt area in changed)
            platform.UpdateTexture(handle, this, area);
        changed.Clear();
    }

    SKImageInfo Info => new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
}

/// <summary>A picture that cameras draw into.</summary>
public sealed class RenderTarget : Texture
{
    bool hasColor = true;

    public RenderTarget(int width, int height) : this(width, height, samples: 0)
    {
    }

    internal RenderTarget(int width, int height, int samples)
    {
        Width = Math.Max(width, 1);
        Height = Math.Max(height, 1);
        Samples = samples;
    }

    internal int Samples { get; }

    /// <summary>A target of this size from the common stock, until <see cref="GiveBack"/>.</summary>
    public static RenderTarget Borrow(int width, int height)
    {
        List<RenderTarget> stock = EngineHost.Current.RenderSystem.FreeTargets;
        stock.RemoveAll(target => target.IsGone);
        int place = stock.FindIndex(target => target.Width == width && target.Height == height);
        if (place < 0)
            return new(width, height);
        RenderTarget found = stock[place];
        stock.RemoveAt(place);
        return found;
    }

    public void GiveBack()
    {
        List<RenderTarget> stock = EngineHost.Current.RenderSystem.FreeTargets;
        if (!IsGone && !stock.Contains(this))
            stock.Add(this);
    }

    internal static RenderTarget DepthOnly(int width, int height) => new(width, height) { hasColor = false };

    private protected override int CreateHandle(IPlatform platform) =>
        hasColor ? platform.CreateTarget(Width, Height, Samples) : platform.CreateDepthMap(Width, Height);
}
