namespace Engine;

/// <summary>A picture's page and its part of it, from 0 to 1 from the lower left.</summary>
internal readonly record struct AtlasPlace(Texture2D Page, Rect UV)
{
    /// <summary>The atlas has let the page go: whoever holds this has to ask for the picture again.</summary>
    public bool IsLost => !ReferenceEquals(Page, null) && Page.IsGone;
}

/// <summary>Sprites and glyphs side by side on a few large pages, so that a whole interface takes few draw calls.</summary>
internal sealed class PictureAtlas
{
    const int PageSize = 2048;

    // In pixels. Larger pictures would soon fill a page, and every change between two pages is a draw call.
    const int LargestPicture = 300 * 300;

    // Around each picture its edge pixels are repeated: stretched pictures keep hard edges, and neighbours stay apart in the half-size copy too.
    const int Rim = 2;

    // Eight pages, or 128 MB.
    const int MostKeptPixels = 8 * PageSize * PageSize;

    readonly List<Texture2D> pages = [];
    Texture2D? page;
    AtlasSpace space = new(PageSize);

    PictureAtlas()
    {
        White = Add(2, 2, Enumerable.Repeat(new Color32(255, 255, 255), 4).ToArray());
        // Its page stays for good.
        pages.Clear();
    }

    public static PictureAtlas Shared { get; } = new();

    /// <summary>For what is plainly coloured.</summary>
    public AtlasPlace White { get; }

    /// <summary>Takes a picture of premultiplied colours, rows from the top down. It stays until <see cref="Trim"/>.</summary>
    public AtlasPlace Add(int width, int height, ReadOnlySpan<Color32> pixels)
    {
        if (width <= 0 || height <= 0)
            return new(White.Page, default);
        int fullWidth = RoundUp(width), fullHeight = RoundUp(height);
        if (fullWidth > PageSize || fullHeight > PageSize || width * height > LargestPicture)
            return WriteAlone(width, height, pixels);
        if (ReferenceEquals(page, null) || !space.Take(fullWidth, fullHeight, out int left, out int top))
        {
            pages.Add(page = new Texture2D(PageSize, PageSize) { Name = "atlas" });
            space = new(PageSize);
            space.Take(fullWidth, fullHeight, out left, out top);
        }
        page.UsedHeight = Math.Max(page.UsedHeight, top + fullHeight);
        return Write(page, left, top, width, height, pixels);
    }

    /// <summary>Each size of the window leaves pictures that no other needs. Once they are many, all go, and those in use are drawn again.</summary>
    public void Trim()
    {
        if (pages.Sum(kept => (long)kept.Pixels.Length) <= MostKeptPixels)
            return;
        pages.ForEach(SceneObject.DestroyNow);
        pages.Clear();
        page = null;
    }

    AtlasPlace WriteAlone(int width, int height, ReadOnlySpan<Color32> pixels)
    {
        var own = new Texture2D(width, height);
        pixels.CopyTo(own.Pixels);
        pages.Add(own);
        return new(own, new(0, 0, 1, 1));
    }

    static AtlasPlace Write(Texture2D page, int x, int y, int width, int height, ReadOnlySpan<Color32> pixels)
    {
        for (int row = -Rim; row < height + Rim; row++)
        {
            ReadOnlySpan<Color32> source = pixels.Slice(Math.Clamp(row, 0, height - 1) * width, width);
            Span<Color32> target = page.Pixels.AsSpan((y + Rim + row) * PageSize + x, width + Rim * 2);
            target[..Rim].Fill(source[0]);
            source.CopyTo(target[Rim..]);
            target[^Rim..].Fill(source[^1]);
        }
        page.Changed(new(x, y, width + Rim * 2, height + Rim * 2));
        return new(page, new((x + Rim) / (float)PageSize, 1 - (y + Rim + height) / (float)PageSize, width / (float)PageSize, height / (float)PageSize));
    }

    static int RoundUp(int size) => (size + Rim * 2 + 1) / 2 * 2;
}
