namespace Engine;

/// <summary>Paints a ground from above: surfaces flow into each other, slopes show rock, shores have wet sand, and woods and rocks darken their foot.</summary>
internal sealed class GroundPainter(GroundGrid grid, GroundRelief relief)
{
    const float Wander = 0.9f, Fray = 0.4f, Relief = 0.2f, FootShade = 0.3f, WetShade = 0.2f, SlopeRock = 0.75f;

    /// <summary>The depth up to which the land has to do with the water, and that from which the picture of depths counts.</summary>
    const float Beach = -0.34f, DepthStart = -0.25f;

    /// <summary>Every surface has darker and cooler places beside its patches.</summary>
    static readonly Vector3 Hollows = new(0.86f, 0.9f, 0.93f);

    readonly Vector3 shallow = Find("shallow-water"), water = Find("water"), deep = Find("deep-water");
    readonly GroundSurface rock = grid.Find(surface => surface.IsClosed) ?? grid.SurfaceAt(0, 0);
    readonly GroundSurface? shore = grid.Find(surface => surface is { Depth: > 0, IsWater: false });

    public Texture2D Paint(RectInt cells, int pixelsPerCell) => Draw(cells, pixelsPerCell, (x, z) => ToColor(ColorAt(x, z)));

    /// <summary>What the water's shader needs: the depth in red, with the shoreline at 0.2.</summary>
    public Texture2D PaintDepths(RectInt cells, int pixelsPerCell) =>
        Draw(cells, pixelsPerCell, (x, z) => new Color(Math.Clamp((relief.DepthAt(x, z) - DepthStart) / (1 - DepthStart), 0, 1), 0, 0));

    static Texture2D Draw(RectInt cells, int pixelsPerCell, Func<float, float, Color> colorAt)
    {
        var picture = new Texture2D(cells.Width * pixelsPerCell, cells.Height * pixelsPerCell) { HasSmallCopy = false };
        picture.PaintRows((row, pixels) =>
        {
            float z = cells.Y + (picture.Height - row - 0.5f) / pixelsPerCell;
            for (int column = 0; column < picture.Width; column++)
                pixels[column] = colorAt(cells.X + (column + 0.5f) / pixelsPerCell, z);
        });
        return picture;
    }

    static Vector3 Find(string name) => ToVector(EngineHost.Current.TemplateSystem.Palette.Find(name) ?? Color.Grey);

    Vector3 ColorAt(float x, float z)
    {
        float fine = Chance(x, z, 3.3f, 5);
        Vector3 color = SurfaceColorAt(x, z, fine, out float closed, out float wetness);
        Vector2 slope = wetness > 0 ? default : relief.SlopeAt(x, z);
        // Rock comes through in places, and light ones: an even grey would look like a road.
        color = Vector3.Lerp(color, Vector3.Lerp(ToVector(rock.Color), ToVector(rock.Patches), fine * fine * 0.5f),
            Step(0.24f, 0.4f, slope.Length() * (0.5f + fine)) * (1 - closed) * SlopeRock);
        color *= 1 + Math.Clamp(slope.X - slope.Y, -1, 1) * Relief;
        color *= 0.9f + Chance(x, z, 0.07f, 6) * 0.14f + fine * 0.06f;
        return wetness > 0 ? PaintWater(color, relief.DepthAt(x, z)) : color;
    }

    /// <summary>Borders between cells wander and fray, so that nobody sees the grid.</summary>
    Vector3 SurfaceColorAt(float x, float z, float fine, out float closed, out float wetness)
    {
        float east = Chance(x, z, 0.6f, 1), north = Chance(x, z, 0.6f, 2), fray = (fine - 0.5f) * Fray - 0.5f;
        float wanderX = x + (east - 0.5f) * Wander + fray, wanderZ = z + (north - 0.5f) * Wander + fray;
        int column = (int)MathF.Floor(wanderX), row = (int)MathF.Floor(wanderZ);
        float right = wanderX - column, up = wanderZ - row, patches = Chance(x, z, 0.17f, 3) * 0.62f + east * 0.26f + fine * 0.12f;
        float hollow = 1 - Step(0.28f, 0.38f, patches);
        patches = Step(0.38f, 0.56f, patches) * 0.3f + Step(0.56f, 0.66f, patches) * 0.6f;
        ReadOnlySpan<GroundSurface> surfaces =
            [PaintedAt(column, row), PaintedAt(column + 1, row), PaintedAt(column, row + 1), PaintedAt(column + 1, row + 1)];
        ReadOnlySpan<float> shares = [(1 - right) * (1 - up), right * (1 - up), (1 - right) * up, right * up];
        Vector3 color = default;
        float shade = 0, weights = 0;
        (closed, wetness) = (0, 0);
        for (int i = 0; i < surfaces.Length; i++)
        {
            GroundSurface surface = surfaces[i];
            wetness += surface.Depth;
            closed += surface.IsClosed ? shares[i] : 0;
            shade += surface.IsClosed || surface.IsDense ? shares[i] : 0;
            // What has most of the place prevails, however many cells it has it from: that rounds their corners.
            float alike = ShareOf(surface, surfaces, shares), weight = shares[i] * alike * alike;
            weights += weight;
            color += weight * Vector3.Lerp(ToVector(surface.Color), ToVector(surface.Patches), patches);
        }
        color *= Vector3.Lerp(Vector3.One, Hollows, hollow) / weights;
        return color * (1 - FootShade * Step(0, 0.4f, shade) * (1 - Step(0.6f, 1, shade)));
    }

    /// <summary>The shore goes on below the water, which gets its own colours from its depth.</summary>
    GroundSurface PaintedAt(int x, int z)
    {
        GroundSurface surface = grid.SurfaceAt(x, z);
        return surface.IsWater ? shore ?? surface : surface;
    }

    static float ShareOf(GroundSurface surface, ReadOnlySpan<GroundSurface> surfaces, ReadOnlySpan<float> shares)
    {
        float sum = 0;
        for (int i = 0; i < surfaces.Length; i++)
            sum += ReferenceEquals(surfaces[i], surface) ? shares[i] : 0;
        return sum;
    }

    Vector3 PaintWater(Vector3 color, float depth)
    {
        color *= 1 - WetShade * Step(Beach, 0, depth);
        color = Vector3.Lerp(color, shallow, Step(0.02f, 0.18f, depth));
        return Vector3.Lerp(Vector3.Lerp(color, water, Step(0.12f, 0.5f, depth)), deep, Step(0.45f, 1.05f, depth));
    }

    /// <summary>Its patches lean to its axes, which are turned away from those of the cells.</summary>
    float Chance(float x, float z, float perCell, int kind) =>
        Noise.Smooth((x * 0.8f - z * 0.6f) * perCell, (x * 0.6f + z * 0.8f) * perCell, grid.Seed + kind);

    static float Step(float from, float to, float value) => Noise.Ease(Math.Clamp((value - from) / (to - from), 0, 1));

    static Vector3 ToVector(Color color) => new(color.R, color.G, color.B);

    static Color ToColor(Vector3 color) => new(color.X, color.Y, color.Z);
}
