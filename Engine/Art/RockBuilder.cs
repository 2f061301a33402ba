/*
 * Builds one mesh from the closed cells of a rectangle. Build gives each closed cell nine corners
 * and eight triangles, and AddCorner sets place and colour from the distance to open ground that
 * WayIn finds. Neighbouring cells repeat the corners on their common edge; these meet without gaps
 * because place and height depend only on the half-cell coordinates and the seed.
 */
namespace Engine;

/// <summary>Closed cells as faceted rock that rises from its edge inwards, with corners at every half cell.</summary>
internal sealed class RockBuilder(GroundGrid grid, GroundRelief relief)
{
    const int Reach = 2;
    const float Jitter = 0.36f, Foot = 0.04f;

    readonly List<Vector3> places = [];
    readonly List<Color32> colors = [];
    readonly List<int> triangles = [];

    /// <summary>Null without any closed cell.</summary>
    public Mesh? Build(RectInt cells)
    {
        places.Clear();
        colors.Clear();
        triangles.Clear();
        for (int z = cells.Y; z < cells.Y + cells.Height; z++)
            for (int x = cells.X; x < cells.X + cells.Width; x++)
                if (grid.SurfaceAt(x, z).IsClosed)
                    AddCell(x, z);
        if (triangles.Count == 0)
            return null;
        var mesh = new Mesh("rocks");
        mesh.SetVertices(places.ToArray());
        mesh.SetColors(colors.ToArray());
        mesh.SetTriangles(triangles.ToArray());
        return mesh;
    }

    void AddCell(int x, int z)
    {
        int first = places.Count;
        for (int i = 0; i < 9; i++)
            AddCorner(x * 2 + i % 3, z * 2 + i / 3, grid.SurfaceAt(x, z));
        for (int i = 0; i < 4; i++)
        {
            // The quads start at corners 0, 1, 3 and 4 of the nine. The split alternates so that
            // all four diagonals meet in the cell's middle, corner 4.
            int a = first + (i & 1) + (i >> 1) * 3;
            triangles.AddRange(i is 0 or 3 ? [a, a + 3, a + 4, a, a + 4, a + 1] : [a, a + 3, a + 1, a + 1, a + 3, a + 4]);
        }
    }

    /// <summary>Counts in half cells. The foot wanders over the ground below it, so that nobody sees the grid.</summary>
    void AddCorner(int x, int z, GroundSurface surface)
    {
        // Zero means that the corner touches an open cell: it then sinks slightly below the ground
        // instead of rising.
        float way = WayIn(x, z);
        places.Add(new(
            x / 2f + (Noise.Hash(x, z, grid.Seed + 9) - 0.5f) * Jitter,
            way == 0 ? HeightOnGrid(x, z) - Foot : RiseAt(x, z),
            z / 2f + (Noise.Hash(x, z, grid.Seed + 10) - 0.5f) * Jitter));
        colors.Add(Color.Lerp(surface.Color, surface.Patches, Math.Clamp(way * 0.45f + Noise.Hash(x, z, grid.Seed + 8) * 0.5f - 0.2f, 0, 1)));
    }

    /// <summary>
    /// An odd coordinate lies between two grid points and takes their mean: x = 5, z = 4 averages
    /// the tops at (2, 2) and (3, 2). Even ones take the same point twice.
    /// </summary>
    float HeightOnGrid(int x, int z) => (relief.TopAt(x >> 1, z >> 1) + relief.TopAt(x + 1 >> 1, z + 1 >> 1)) / 2;

    /// <summary>Height at a corner of half cells inside of the rock.</summary>
    public float RiseAt(int x, int z)
    {
        float height = grid.HeightAt(x >> 1, z >> 1);
        float chance = Noise.Smooth(x * 0.4f, z * 0.4f, grid.Seed + 11) * 0.9f + Noise.Hash(x, z, grid.Seed + 12) * 0.3f;
        // The rise grows inwards: a factor of 0.525 half a cell in, 0.7 at one cell, and 1 from
        // about 1.86 cells on.
        return height * MathF.Min(0.35f + 0.35f * WayIn(x, z), 1) * (0.45f + chance);
    }

    /// <summary>From the nearest open cell, in cells.</summary>
    float WayIn(int x, int z)
    {
        float nearest = Reach;
        // Covers every cell nearer than Reach, which also caps the result. Building asks for
        // surfaces up to three cells outside of its rectangle.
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
