namespace Engine;

/// <summary>
/// What is finer than the painting of a ground, as one picture that repeats: grain and pebbles of bare soil in red, tufts of grass in green,
/// and the ripples of water in blue. Middle grey changes nothing.
/// </summary>
internal static class GroundDetail
{
    const int Size = 512, Pebbles = 420, Tufts = 2600, BladesOfTuft = 5;

    static readonly Lazy<Color32[]> pixels = new(Paint);

    public static Texture2D Create() => new(Size, Size, pixels.Value) { Repeats = true };

    static Color32[] Paint()
    {
        var tones = new Vector3[Size * Size];
        for (int i = 0; i < tones.Length; i++)
            tones[i] = ToneAt(i % Size, i / Size);
        var chance = new Random(1);
        for (int i = 0; i < Pebbles; i++)
            AddPebble(tones, chance);
        for (int i = 0; i < Tufts; i++)
            AddTuft(tones, chance);
        return Array.ConvertAll(tones, tone => (Color32)new Color(0.5f + tone.X, 0.5f + tone.Y, 0.5f + tone.Z));
    }

    static Vector3 ToneAt(int x, int y)
    {
        float grain = Waves(x, y, 2, 1), clods = Waves(x, y, 8, 2) - Waves(x + 2, y + 2, 8, 2), swell = Waves(x, y, 32, 3) - Waves(x + 4, y + 4, 32, 3);
        float crests = 0.5f - MathF.Abs(Waves(x, y * 2, 64, 4) + Waves(x, y * 2, 32, 5) * 0.6f + Waves(x, y * 2, 16, 6) * 0.25f) * 2;
        return new(grain * 0.05f + clods * 0.05f + swell * 0.09f, grain * 0.06f + clods * 0.08f + Waves(x, y, 16, 7) * 0.04f, crests);
    }

    /// <summary>From −0.5 to 0.5, and the same at opposite edges.</summary>
    static float Waves(int x, int y, int length, int seed) => Noise.Smooth(x / (float)length, y / (float)length, seed, Size / length) - 0.5f;

    /// <summary>A light one with its shadow.</summary>
    static void AddPebble(Vector3[] tones, Random chance)
    {
        Vector2 place = new Vector2(chance.NextSingle(), chance.NextSingle()) * Size;
        float radius = 1 + MathF.Pow(chance.NextSingle(), 3) * 2.4f;
        AddDot(tones, place + new Vector2(radius, -radius) * 0.6f, radius, new(-0.11f, 0, 0));
        AddDot(tones, place, radius, new(0.1f, 0, 0));
    }

    /// <summary>Blades that spread from a dark root.</summary>
    static void AddTuft(Vector3[] tones, Random chance)
    {
        Vector2 root = new Vector2(chance.NextSingle(), chance.NextSingle()) * Size;
        float strength = 0.25f + MathF.Pow(chance.NextSingle(), 2);
        AddDot(tones, root, 2.6f, new(0, -0.07f * strength, 0));
        for (int blade = 0; blade < BladesOfTuft; blade++)
        {
            (float sine, float cosine) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
            for (int step = 2; step < 6; step++)
                AddDot(tones, root + new Vector2(cosine, sine) * step, 0.9f, new(0, 0.045f * strength, 0));
        }
    }

    static void AddDot(Vector3[] tones, Vector2 centre, float radius, Vector3 tone)
    {
        for (int y = (int)(centre.Y - radius - 1); y <= centre.Y + radius + 1; y++)
            for (int x = (int)(centre.X - radius - 1); x <= centre.X + radius + 1; x++)
                tones[(y & Size - 1) * Size + (x & Size - 1)] += tone * Math.Clamp(radius + 0.5f - Vector2.Distance(new(x, y), centre), 0, 1);
    }
}
