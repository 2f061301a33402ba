namespace Engine;

/// <summary>The heights of a <see cref="GroundGrid"/> at the corners of its cells, and where that makes water.</summary>
internal sealed class GroundRelief
{
    /// <summary>Of the water's surface.</summary>
    public const float WaterHeight = -0.14f;

    /// <summary>Where water is as deep as can be, the ground lies so far below the cell's height.</summary>
    public const float Bottom = 1.1f;

    /// <summary>The shoreline is painted up to so far below the surface, by chance: thus it doesn't follow the grid.</summary>
    const float ShoreWander = 0.2f;

    /// <summary>Little, so that whoever walks along a shore keeps dry.</summary>
    const float WeightOfWater = 0.3f;

    /// <summary>Water is deeper by the basin where there is nothing else within the offing, in cells.</summary>
    const float Basin = Bottom / 2;
    const int Offing = 6;

    readonly GroundGrid grid;
    readonly float[] tops, floors;

    public GroundRelief(GroundGrid grid)
    {
        this.grid = grid;
        var rocks = new RockBuilder(grid, this);
        RectInt whole = grid.Whole;
        tops = new float[(whole.Width + 1) * (whole.Height + 1)];
        floors = new float[tops.Length];
        for (int z = whole.Y; z <= whole.Y + whole.Height; z++)
            for (int x = whole.X; x <= whole.X + whole.Width; x++)
            {
                float? open = MeanOfOpenCells(x, z) - BasinAt(x, z);
                (tops[IndexOf(x, z)], floors[IndexOf(x, z)]) = (open ?? rocks.RiseAt(x * 2, z * 2), open ?? 0);
            }
    }

    /// <summary>On top of the rocks.</summary>
    public float TopAt(int x, int z) => tops[IndexOf(x, z)];

    /// <summary>Below the rocks.</summary>
    public float FloorAt(int x, int z) => floors[IndexOf(x, z)];

    /// <summary>Of the field, row by row, with x growing first: one more each way than there are cells.</summary>
    public float[] Tops()
    {
        int row = grid.Field.Width + 1;
        return [.. Enumerable.Range(0, row * (grid.Field.Height + 1)).Select(i => TopAt(i % row, i / row))];
    }

    public bool IsWet(int x, int z) => MathF.Min(MathF.Min(TopAt(x, z), TopAt(x + 1, z)), MathF.Min(TopAt(x, z + 1), TopAt(x + 1, z + 1))) < WaterHeight;

    /// <summary>0 at the shoreline and about 1 where it is deepest; less than 0 on land.</summary>
    public float DepthAt(float x, float z)
    {
        // From around the place, which rounds the corners that the grid gives to a shore.
        float floor = (Between(x - 0.5f, z - 0.3f) + Between(x + 0.3f, z - 0.5f) + Between(x + 0.5f, z + 0.3f) + Between(x - 0.3f, z + 0.5f)) / 4;
        float depth = WaterHeight - MathF.Max(floor, Between(x, z) + 0.02f);
        return (depth - Noise.Smooth(x * 0.6f, z * 0.6f, grid.Seed + 17) * ShoreWander) / (Bottom + WaterHeight - ShoreWander);
    }

    /// <summary>Rise for one cell of way, along x and along z. From as far around the place as rounds the corners of the grid.</summary>
    public Vector2 SlopeAt(float x, float z) =>
        new Vector2(Between(x + 0.7f, z) - Between(x - 0.7f, z), Between(x, z + 0.7f) - Between(x, z - 0.7f)) / 1.4f;

    float Between(float x, float z)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(z);
        float below = MathEx.LerpUnclamped(TopAt(column, row), TopAt(column + 1, row), x - column);
        return MathEx.LerpUnclamped(below, MathEx.LerpUnclamped(TopAt(column, row + 1), TopAt(column + 1, row + 1), x - column), z - row);
    }

    /// <summary>Null inside of the rock.</summary>
    float? MeanOfOpenCells(int x, int z)
    {
        float sum = 0, weights = 0;
        for (int i = 0; i < 4; i++)
        {
            (int column, int row) = (x - (i & 1), z - (i >> 1));
            if (grid.SurfaceAt(column, row) is not { IsClosed: false } surface)
                continue;
            float weight = surface.IsWater ? WeightOfWater : 1;
            (sum, weights) = (sum + (grid.HeightAt(column, row) - surface.Depth * Bottom) * weight, weights + weight);
        }
        return weights > 0 ? sum / weights : null;
    }

    /// <summary>By how much of all around is water: thus its border is softer than the coast and rounder than the cells.</summary>
    float BasinAt(int x, int z) => IsAmidWater(x, z) ? Basin * Noise.Ease(Math.Clamp((ShareOfWater(x, z) - 0.75f) * 4, 0, 1)) : 0;

    bool IsAmidWater(int x, int z) =>
        grid.SurfaceAt(x, z).IsWater && grid.SurfaceAt(x - 1, z).IsWater && grid.SurfaceAt(x, z - 1).IsWater && grid.SurfaceAt(x - 1, z - 1).IsWater;

    float ShareOfWater(int x, int z)
    {
        int cells = 0, wet = 0;
        for (int row = -Offing; row < Offing; row++)
            for (int column = -Offing; column < Offing; column++)
                if (new Vector2(column + 0.5f, row + 0.5f).Length() < Offing)
                    (cells, wet) = (cells + 1, wet + (grid.SurfaceAt(x + column, z + row).IsWater ? 1 : 0));
        return wet / (float)cells;
    }

    int IndexOf(int x, int z) => Math.Clamp(z + grid.Margin, 0, grid.Whole.Height) * (grid.Whole.Width + 1) + Math.Clamp(x + grid.Margin, 0, grid.Whole.Width);
}
