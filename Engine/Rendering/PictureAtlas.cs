namespace Engine;

/// <summary>A picture's page and its part of it, from 0 to 1 from the lower left.</summary>
internal readonly record struct AtlasPlace(Texture2D Page, Rect UV);

/// <summary>Sprites and glyphs side by side on a few large pages, so that a whole interface takes few draw calls.</summary>
internal sealed class PictureAtlas
{
    const int PageSize = 2048;

    // Places begin at multiples of this, so that neighbours stay apart in the smaller copies too.
    const int Grid = 4;

    readonly List<Shelf> shelves = [];
    Texture2D? page;
    int usedHeight;

    PictureAtlas() => White = Add(Grid, Grid, Enumerable.Repeat(new Color32(255, 255, 255), Grid * Grid).ToArray());

    public static PictureAtlas Shared { get; } = new();

    /// <summary>For what is plainly coloured.</summary>
    public AtlasPlace White { get; }

    /// <summary>Takes a picture of premultiplied colours, rows from the top down. It stays for good.</summary>
    public AtlasPlace Add(int width, int height, ReadOnlySpan<Color32> pixels)
    {
        int fullWidth = RoundUp(width), fullHeight = RoundUp(height);
        if (fullWidth > PageSize || fullHeight > PageSize)
            return Write(new Texture2D(width, height), 0, 0, width, height, pixels);
        Shelf shelf = FindShelf(fullWidth, fullHeight);
        AtlasPlace place = Write(page!, shelf.Used, shelf.Top, width, height, pixels);
        shelf.Used += fullWidth;
        return place;
    }

    /// <summary>The lowest one that fits well, or a new one, on a new page if need be.</summary>
    Shelf FindShelf(int width, int height)
    {
        Shelf? best = null;
        foreach (Shelf shelf in shelves)
            if (shelf.Height >= height && shelf.Height <= height * 5 / 4 + Grid && shelf.Used + width <= PageSize && (best == null || shelf.Height < best.Height))
                best = shelf;
        if (best != null)
            return best;
        if (ReferenceEquals(page, null) || usedHeight + height > PageSize)
        {
            page = new Texture2D(PageSize, PageSize) { Name = "atlas" };
            shelves.Clear();
            usedHeight = 0;
        }
        shelves.Add(best = new() { Top = usedHeight, Height = height });
        usedHeight += height;
        return best;
    }

    static AtlasPlace Write(Texture2D page, int x, int y, int width, int height, ReadOnlySpan<Color32> pixels)
    {
        for (int row = 0; row < height; row++)
            pixels.Slice(row * width, width).CopyTo(page.Pixels.AsSpan((y + row) * page.Width + x));
        page.Changed(new(x, y, width, height));
        return new(page, new(x / (float)page.Width, 1 - (y + height) / (float)page.Height, width / (float)page.Width, height / (float)page.Height));
    }

    /// <summary>At least one clear pixel stays between neighbours.</summary>
    static int RoundUp(int size) => (size + Grid) / Grid * Grid;

    sealed class Shelf
    {
        public int Top, Height, Used;
    }
}
