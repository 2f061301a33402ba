/*
 * Provides grids of numbers and repeatable noise for making pictures. A Layer is filled once and
 * then only read; Map and Blur make new ones. Noise adds up waves of falling size, and its Between
 * blends four corners both for these waves and for reading a layer between its pixels.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A number for each pixel of a picture. Beyond the edges the last pixels go on.</summary>
internal sealed class Layer
{
    private readonly float[] values;

    public Layer(int width, int height, Func<int, int, float> valueAt)
    {
        (Width, Height, values) = (width, height, new float[width * height]);
        // Rows are filled on several threads, so valueAt must bear calls at the same time.
        Parallel.For(0, height, y =>
        {
            for (int x = 0; x < width; x++)
                values[y * width + x] = valueAt(x, y);
        });
    }

    public int Width { get; }

    public int Height { get; }

    public float this[int x, int y] => values[Math.Clamp(y, 0, Height - 1) * Width + Math.Clamp(x, 0, Width - 1)];

    public float this[Vector2 at] => Noise.Between(at, (x, y) => this[x, y]);

    public static Layer Of(Texture2D picture, Func<Color32, byte> channel)
    {
        var pixels = picture.ReadPixels().ToArray();
        return new(picture.Width, picture.Height, (x, y) => channel(pixels[y * picture.Width + x]) / 255f);
    }

    public Layer Map(Func<Vector2, float> valueAt) => new(Width, Height, (x, y) => valueAt(new(x, y)));

    /// <summary>
    /// The second round turns the even weights of the first into ones that fall off, which softens
    /// the edges of the box.
    /// </summary>
    public Layer Blur(int radius) => Smear(radius, 0).Smear(0, radius).Smear(radius, 0).Smear(0, radius);

    private Layer Smear(int alongX, int alongY) => new(Width, Height, (x, y) =>
    {
        const int Steps = 6;
        float sum = 0;
        // Takes 13 samples whatever the radius. The whole-number division cuts towards 0: radius 3
        // reads offset 0 three times, 1 and 2 twice and 3 once on each side, while beyond 6 pixels
        // are left out.
        for (int step = -Steps; step <= Steps; step++)
            sum += this[x + alongX * step / Steps, y + alongY * step / Steps];
        return sum / (2 * Steps + 1);
    });
}

/// <summary>Smooth chance, the same at every run. Sizes are those of its largest shapes, in pixels.</summary>
internal static class Noise
{
    /// <summary>
    /// Doubles the frequency, while the turn and the shift keep the grids of the octaves from
    /// lining up.
    /// </summary>
    private static readonly Matrix3x2 NextOctave = Matrix3x2.CreateRotation(0.6f) * Matrix3x2.CreateScale(2) * Matrix3x2.CreateTranslation(17, 31);

    /// <summary>Around 0, seldom beyond a half.</summary>
    public static float Clouds(Vector2 at, float size, int octaves = 4)
    {
        float sum = 0;
        at /= size;
        for (float weight = 1; octaves-- > 0; weight /= 2, at = Vector2.Transform(at, NextOctave))
            sum += Wave(at) * weight;
        return sum;
    }

    /// <summary>Sharp crests with smooth valleys between them, from 0 to about 1.</summary>
    public static float Ridges(Vector2 at, float size, int octaves = 6)
    {
        float sum = 0, above = 1;
        at /= size;
        for (float weight = 0.6f; octaves-- > 0; weight /= 2, at = Vector2.Transform(at, NextOctave))
        {
            // Is 1 where the wave crosses 0 and 0 from about 0.56 on either side; a wave of 0.25
            // gives 0.55 squared, about 0.3.
            float crest = MathF.Pow(1 - MathF.Min(MathF.Abs(Wave(at)) * 1.8f, 1), 2);
            sum += crest * above * weight;
            // Finer crests count only as far as the coarser one here was high, which keeps the
            // valleys smooth.
            above = MathF.Min(crest * above * 1.8f, 1);
        }
        return sum;
    }

    /// <summary>A place near by, so that what is read there gets frayed edges.</summary>
    public static Vector2 Stray(Vector2 at, float size, float way) => at + way * new Vector2(Clouds(at, size), Clouds(at + new Vector2(5000, 3000), size));

    public static float Between(Vector2 at, Func<int, int, float> corner, bool isEased = false)
    {
        (int x, int y) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        // Floor, unlike a bare cast, keeps the share from 0 to 1 left of the origin too: -0.25
        // gives corner -1 and share 0.75.
        var share = at - new Vector2(x, y);
        // Flattens the blend at both ends, so that neighbouring cells meet without a crease; 0.25
        // becomes about 0.16.
        if (isEased)
            share = share * share * (new Vector2(3) - 2 * share);
        return float.Lerp(float.Lerp(corner(x, y), corner(x + 1, y), share.X), float.Lerp(corner(x, y + 1), corner(x + 1, y + 1), share.X), share.Y);
    }

    /// <summary>
    /// Each corner adds its slope times the way from it, so the wave is 0 at whole coordinates.
    /// </summary>
    private static float Wave(Vector2 at) => Between(at, (x, y) => Vector2.Dot(Slope(x, y), at - new Vector2(x, y)), isEased: true);

    private static Vector2 Slope(int x, int y)
    {
        // Mixes the coordinates by products that wrap around, then picks one of 1024 directions.
        // The same corner gets the same slope in each cell that touches it, or the cells wouldn't
        // join.
        uint hash = (uint)(x * 374761393 + y * 668265263);
        hash = (hash ^ hash >> 13) * 1274126177;
        var (sin, cos) = MathF.SinCos((hash ^ hash >> 16) % 1024 * MathF.Tau / 1024);
        return new(cos, sin);
    }
}
