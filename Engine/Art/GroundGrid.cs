namespace Engine;

/// <summary>Cells of a ground, each 1 × 1; surfaces are named in <c>content/art/ground.txt</c>.</summary>
public sealed class GroundGrid
{
    readonly Dictionary<string, GroundSurface> surfaces = GroundSurface.ReadAll(EngineHost.Current.ContentFolder);
    readonly GroundSurface[] cells;
    readonly float[] heights;

    /// <summary>The same seed gives the same ground.</summary>
    /// <param name="margin">So many cells lie all round it, those before the first with negative numbers. They are only looked at.</param>
    public GroundGrid(int width, int height, int seed, int margin = 0)
    {
        if (width < 1 || height < 1)
            throw new ArgumentException($"A ground has at least one cell, not {width} × {height}.");
        (Field, Whole, Seed) = (new(0, 0, width, height), new(-margin, -margin, width + 2 * margin, height + 2 * margin), seed);
        cells = new GroundSurface[Whole.Width * Whole.Height];
        heights = new float[cells.Length];
        Array.Fill(cells, surfaces.Values.FirstOrDefault() ?? new("", Color.Grey, Color.Grey, 0, false, []));
    }

    /// <summary>The cells without the margin, and with it.</summary>
    internal RectInt Field { get; }
    internal RectInt Whole { get; }
    internal int Margin => -Whole.X;
    internal int Seed { get; }

    public void SetCell(int x, int y, string surface, float height)
    {
        if (!Whole.Contains(x, y))
            throw new ArgumentException($"The cell {x},{y} lies outside of a ground of {Field.Width} × {Field.Height}.");
        cells[IndexOf(x, y)] = surfaces.GetValueOrDefault(surface) ?? throw new ArgumentException($"There is no surface '{surface}'.");
        heights[IndexOf(x, y)] = height;
    }

    /// <summary>In cells; 0 within the field.</summary>
    public float WayFromField(float x, float y) => new Vector2(x - Math.Clamp(x, 0, Field.Width), y - Math.Clamp(y, 0, Field.Height)).Length();

    /// <summary>Beyond the edge that of the nearest cell.</summary>
    internal GroundSurface SurfaceAt(int x, int y) => cells[IndexOf(x, y)];

    /// <summary>The first one that fits and lies anywhere; null without any.</summary>
    internal GroundSurface? Find(Predicate<GroundSurface> fits) => Array.Find(cells, fits);

    internal float HeightAt(int x, int y) => heights[IndexOf(x, y)];

    int IndexOf(int x, int y) => Math.Clamp(y + Margin, 0, Whole.Height - 1) * Whole.Width + Math.Clamp(x + Margin, 0, Whole.Width - 1);
}
