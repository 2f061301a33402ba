namespace Engine;

/// <summary>Cells of a ground, each 1 × 1; surfaces are named in <c>content/art/ground.txt</c>.</summary>
public sealed class GroundGrid
{
    /// <summary>Where water is as deep as can be, the ground lies so far below the cell's height.</summary>
    const float Bottom = 1.1f;

    /// <summary>Of the water's surface.</summary>
    internal const float WaterHeight = -0.14f;

    readonly Dictionary<string, GroundSurface> surfaces = GroundSurface.ReadAll(EngineHost.Current.ContentFolder);
    readonly GroundSurface[] cells;
    readonly float[] heights;

    /// <summary>The same seed gives the same ground.</summary>
    public GroundGrid(int width, int height, int seed)
    {
        if (width < 1 || height < 1)
            throw new ArgumentException($"A ground has at least one cell, not {width} × {height}.");
        (Width, Height, Seed) = (width, height, seed);
        cells = new GroundSurface[width * height];
        heights = new float[width * height];
        Array.Fill(cells, surfaces.Values.FirstOrDefault() ?? new("", Color.Grey, Color.Grey, 0, false, []));
    }

    internal int Width { get; }
    internal int Height { get; }
    internal int Seed { get; }

    public void SetCell(int x, int y, string surface, float height)
    {
        if (x < 0 || y < 0 || x >= Width || y >= Height)
            throw new ArgumentException($"The cell {x},{y} lies outside of a ground of {Width} × {Height}.");
        cells[y * Width + x] = surfaces.GetValueOrDefault(surface) ?? throw new ArgumentException($"There is no surface '{surface}'.");
        heights[y * Width + x] = height;
    }

    /// <summary>Beyond the edge that of the nearest cell.</summary>
    internal GroundSurface SurfaceAt(int x, int y) => cells[IndexOf(x, y)];

    internal float HeightAt(int x, int y) => heights[IndexOf(x, y)];

    /// <summary>Row by row, with x growing first: one more each way than there are cells.</summary>
    internal float[] CornerHeights(bool withRocks = true)
    {
        var rocks = new RockBuilder(this);
        var corners = new float[(Width + 1) * (Height + 1)];
        for (int y = 0; y <= Height; y++)
            for (int x = 0; x <= Width; x++)
                corners[y * (Width + 1) + x] = CornerHeight(x, y) ?? (withRocks ? rocks.RiseAt(x * 2, y * 2) : 0);
        return corners;
    }

    /// <summary>The mean of the open cells around it; null inside of the rock.</summary>
    float? CornerHeight(int x, int y)
    {
        float sum = 0;
        int count = 0;
        for (int i = 0; i < 4; i++)
        {
            int cell = IndexOf(x - (i & 1), y - (i >> 1));
            if (!cells[cell].IsClosed)
                (sum, count) = (sum + heights[cell] - cells[cell].Depth * Bottom, count + 1);
        }
        return count > 0 ? sum / count : null;
    }

    int IndexOf(int x, int y) => Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1);
}
