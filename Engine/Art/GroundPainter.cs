using System.Threading.Tasks;

namespace Engine;

/// <summary>Paints a ground from above: surfaces flow into each other, slopes show rock, shores have sand and foam.</summary>
internal sealed class GroundPainter(GroundGrid grid)
{
    const float Wander = 0.8f, Shore = 0.13f, Relief = 0.22f;

    readonly float[] heights = grid.CornerHeights();
    readonly Color rock = Find("rock"), sand = Find("sand"), foam = Find("snow"), shallow = Find("water"), deep = Find("deep-water");

    public Texture2D Paint(int pixelsPerCell)
    {
        int width = grid.Width * pixelsPerCell, height = grid.Height * pixelsPerCell;
        var pixels = new Color32[width * height];
        Parallel.For(0, height, row =>
        {
            float z = (height - row - 0.5f) / pixelsPerCell;
            for (int column = 0; column < width; column++)
                pixels[row * width + column] = ColorAt((column + 0.5f) / pixelsPerCell, z);
        });
        return new(width, height, pixels);
    }

    static Color Find(string name) => EngineHost.Current.TemplateSystem.Palette.Find(name) ?? Color.Grey;

    /// <summary>Borders between cells wander, so that nobody sees the grid.</summary>
    Color ColorAt(float x, float z)
    {
        float wanderX = x + (Noise.Smooth(x * 1.1f, z * 1.1f, grid.Seed + 1) - 0.5f) * Wander - 0.5f;
        float wanderZ = z + (Noise.Smooth(x * 1.1f, z * 1.1f, grid.Seed + 2) - 0.5f) * Wander - 0.5f;
        int column = (int)MathF.Floor(wanderX), row = (int)MathF.Floor(wanderZ);
        float right = wanderX - column, up = wanderZ - row, patches = Noise.Smooth(x * 0.23f, z * 0.23f, grid.Seed + 3) * 0.65f + Noise.Smooth(x * 1.3f, z * 1.3f, grid.Seed + 4) * 0.35f;
        Vector3 color = default;
        float depth = 0, closed = 0;
        for (int i = 0; i < 4; i++)
        {
            GroundSurface surface = grid.SurfaceAt(column + (i & 1), row + (i >> 1));
            float across = (i & 1) == 0 ? 1 - right : right, along = i < 2 ? 1 - up : up;
            depth += across * along * surface.Depth;
            closed += surface.IsClosed ? across * along : 0;
            color += Sharpen(across) * Sharpen(along) * Mix(surface.Color, surface.Patches, Step(0.52f, 0.78f, patches) * 0.7f);
        }
        Vector2 slope = SlopeAt(x, z);
        color = Vector3.Lerp(color, ToVector(rock), Step(0.45f, 0.8f, slope.Length()) * (1 - closed)) * (1 + Math.Clamp(slope.X - slope.Y, -1, 1) * Relief);
        if (depth > 0)
            color = PaintWater(color, depth);
        color *= 1 + TuftAt(x, z) * (1 - Step(0, 0.05f, depth));
        float grain = Noise.Smooth(x * 3.1f, z * 3.1f, grid.Seed + 5) * 0.6f + Noise.Smooth(x * 7, z * 7, grid.Seed + 6) * 0.4f;
        return ToColor(color * (1 + (grain - 0.5f) * 0.16f * (1 - Step(0, 0.3f, depth))));
    }

    /// <summary>Small dark and light spots, some way from each other.</summary>
    float TuftAt(float x, float z)
    {
        const float perCell = 1.7f;
        int column = (int)MathF.Floor(x * perCell), row = (int)MathF.Floor(z * perCell);
        float chance = Noise.Hash(column, row, grid.Seed + 13);
        if (chance > 0.22f)
            return 0;
        float across = x * perCell - column - 0.25f - 0.5f * Noise.Hash(column, row, grid.Seed + 14), along = z * perCell - row - 0.25f - 0.5f * Noise.Hash(column, row, grid.Seed + 15);
        float spot = 1 - Step(0.04f, 0.2f, MathF.Sqrt(across * across + along * along * 2));
        return spot * (chance < 0.15f ? -0.15f : 0.12f);
    }

    Vector3 PaintWater(Vector3 color, float depth)
    {
        color = Vector3.Lerp(color, ToVector(sand), Step(0.01f, 0.05f, depth));
        Vector3 water = Vector3.Lerp(ToVector(shallow), ToVector(deep), Step(0.3f, 0.95f, depth));
        color = Vector3.Lerp(color, water, Step(Shore, Shore * 2.2f, depth));
        return Vector3.Lerp(color, ToVector(foam), 0.5f * Step(Shore * 0.8f, Shore, depth) * (1 - Step(Shore, Shore * 1.5f, depth)));
    }

    /// <summary>Rise for one cell of way, along x and along z.</summary>
    Vector2 SlopeAt(float x, float z)
    {
        int column = Math.Min((int)x, grid.Width - 1), row = Math.Min((int)z, grid.Height - 1), corner = row * (grid.Width + 1) + column;
        float a = heights[corner], b = heights[corner + 1], c = heights[corner + grid.Width + 1], d = heights[corner + grid.Width + 2];
        float right = x - column, up = z - row;
        float alongX = MathEx.Lerp(b - a, d - c, up), alongZ = MathEx.Lerp(c - a, d - b, right);
        return a + b + c + d < 4 * GroundGrid.WaterHeight ? default : new(alongX, alongZ);
    }

    static float Sharpen(float weight) => Step(0.2f, 0.8f, weight);

    static float Step(float from, float to, float value) => Noise.Ease(Math.Clamp((value - from) / (to - from), 0, 1));

    static Vector3 Mix(Color a, Color b, float t) => Vector3.Lerp(ToVector(a), ToVector(b), t);

    static Vector3 ToVector(Color color) => new(color.R, color.G, color.B);

    static Color ToColor(Vector3 color) => new(color.X, color.Y, color.Z);
}
