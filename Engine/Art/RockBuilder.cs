namespace Engine;

/// <summary>Closed cells as faceted rock that rises from its edge inwards, with corners at every half cell; and the boulders that line a cliff.</summary>
internal sealed class RockBuilder(GroundGrid grid, GroundRelief relief)
{
    const int Reach = 2;
    const float Jitter = 0.36f, Foot = 0.04f;

    /// <summary>Between open cells a greater step than this is a cliff.</summary>
    const float CliffHeight = 0.6f;
    const int BoulderSides = 5;

    readonly Color boulder = EngineHost.Current.TemplateSystem.Palette.Find("rock") ?? Color.Grey;
    readonly Color boulderTop = EngineHost.Current.TemplateSystem.Palette.Find("rock-light") ?? Color.Grey;
    readonly List<Vector3> places = [];
    readonly List<Color32> colors = [];
    readonly List<int> triangles = [];

    /// <summary>Null without any.</summary>
    public Mesh? Build(RectInt cells)
    {
        places.Clear();
        colors.Clear();
        triangles.Clear();
        for (int z = cells.Y; z < cells.Y + cells.Height; z++)
            for (int x = cells.X; x < cells.X + cells.Width; x++)
                if (grid.SurfaceAt(x, z).IsClosed)
                    AddCell(x, z);
                else
                {
                    AddCliff(x, z, 1, 0);
                    AddCliff(x, z, 0, 1);
                }
        if (triangles.Count == 0)
            return null;
        var mesh = new Mesh("rocks");
        mesh.SetVertices(places.ToArray());
        mesh.SetColors(colors.ToArray());
        mesh.SetTriangles(triangles.ToArray());
        return mesh;
    }

    /// <summary>On the border to the next cell that way.</summary>
    void AddCliff(int x, int z, int alongX, int alongZ)
    {
        (float here, float there) = (grid.HeightAt(x, z), grid.HeightAt(x + alongX, z + alongZ));
        if (grid.SurfaceAt(x + alongX, z + alongZ).IsClosed || MathF.Abs(here - there) < CliffHeight)
            return;
        var middle = new Vector3(x + 0.5f + alongX / 2f, MathF.Min(here, there), z + 0.5f + alongZ / 2f);
        AddBoulder(middle + new Vector3(alongZ, 0, alongX) / 4, MathF.Abs(here - there));
        AddBoulder(middle - new Vector3(alongZ, 0, alongX) / 4, MathF.Abs(here - there));
    }

    /// <summary>A ring at its foot, a smaller one above, and a peak.</summary>
    void AddBoulder(Vector3 foot, float height)
    {
        int first = places.Count, peak = first + 2 * BoulderSides;
        height *= 0.85f + Chance(0) * 0.35f;
        for (int i = 0; i < 2 * BoulderSides; i++)
        {
            bool isUpper = i >= BoulderSides;
            (float sine, float cosine) = MathF.SinCos((i + Chance(i) * 0.7f) * MathF.Tau / BoulderSides);
            places.Add(foot + new Vector3(cosine, 0, sine) * (isUpper ? 0.3f : 0.52f) + Axis.Up * (isUpper ? height * (0.8f + Chance(i) * 0.15f) : 0));
            colors.Add(isUpper ? Color.Lerp(boulder, boulderTop, Chance(i)) : boulder);
            int next = first + i / BoulderSides * BoulderSides + (i + 1) % BoulderSides;
            triangles.AddRange(isUpper
                ? [first + i, peak, next]
                : [first + i, first + i + BoulderSides, next + BoulderSides, first + i, next + BoulderSides, next]);
        }
        places.Add(foot + Axis.Up * height);
        colors.Add(boulderTop);

        float Chance(int corner) => Noise.Hash((int)(foot.X * 4), (int)(foot.Z * 4), grid.Seed + 20 + corner);
    }

    void AddCell(int x, int z)
    {
        int first = places.Count;
        for (int i = 0; i < 9; i++)
            AddCorner(x * 2 + i % 3, z * 2 + i / 3, grid.SurfaceAt(x, z));
        for (int i = 0; i < 4; i++)
        {
            int a = first + (i & 1) + (i >> 1) * 3;
            triangles.AddRange(i is 0 or 3 ? [a, a + 3, a + 4, a, a + 4, a + 1] : [a, a + 3, a + 1, a + 1, a + 3, a + 4]);
        }
    }

    /// <summary>Counts in half cells. The foot wanders over the ground below it, so that nobody sees the grid.</summary>
    void AddCorner(int x, int z, GroundSurface surface)
    {
        float way = WayIn(x, z);
        places.Add(new(
            x / 2f + (Noise.Hash(x, z, grid.Seed + 9) - 0.5f) * Jitter,
            way == 0 ? HeightOnGrid(x, z) - Foot : RiseAt(x, z),
            z / 2f + (Noise.Hash(x, z, grid.Seed + 10) - 0.5f) * Jitter));
        colors.Add(Color.Lerp(surface.Color, surface.Patches, Math.Clamp(way * 0.45f + Noise.Hash(x, z, grid.Seed + 8) * 0.5f - 0.2f, 0, 1)));
    }

    float HeightOnGrid(int x, int z) => (relief.TopAt(x >> 1, z >> 1) + relief.TopAt(x + 1 >> 1, z + 1 >> 1)) / 2;

    /// <summary>Height at a corner of half cells inside of the rock.</summary>
    public float RiseAt(int x, int z)
    {
        float height = grid.HeightAt(x >> 1, z >> 1);
        float chance = Noise.Smooth(x * 0.4f, z * 0.4f, grid.Seed + 11) * 0.9f + Noise.Hash(x, z, grid.Seed + 12) * 0.3f;
        return height * MathF.Min(0.35f + 0.35f * WayIn(x, z), 1) * (0.45f + chance);
    }

    /// <summary>From the nearest open cell, in cells.</summary>
    float WayIn(int x, int z)
    {
        float nearest = Reach;
        for (int row = (z >> 1) - Reach - 1; row <= (z >> 1) + Reach; row++)
            for (int column = (x >> 1) - Reach - 1; column <= (x >> 1) + Reach; column++)
            {
                if (grid.SurfaceAt(column, row).IsClosed)
                    continue;
                float across = MathF.Max(MathF.Max(column - x / 2f, x / 2f - column - 1), 0), along = MathF.Max(MathF.Max(row - z / 2f, z / 2f - row - 1), 0);
                nearest = MathF.Min(nearest, MathF.Sqrt(across * across + along * along));
            }
        return nearest;
    }
}
