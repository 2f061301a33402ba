namespace Engine;

/// <summary>The colours that a particle or a ribbon runs through, from 0 to 1.</summary>
internal sealed class ColorRamp
{
    const int Steps = 63;

    readonly Vector4[] colors = new Vector4[Steps + 1];

    /// <summary>Colours with their times, in ascending order.</summary>
    public ColorRamp(ReadOnlySpan<(float Time, Color Color)> stops)
    {
        int next = 0;
        for (int i = 0; i <= Steps; i++)
        {
            float time = i / (float)Steps;
            while (next < stops.Length - 1 && stops[next].Time <= time)
                next++;
            (float start, Color from) = stops[Math.Max(next - 1, 0)];
            (float end, Color to) = stops[next];
            Color color = Color.Lerp(from, to, end > start ? Math.Clamp((time - start) / (end - start), 0, 1) : 1);
            colors[i] = new(color.R, color.G, color.B, color.A);
        }
    }

    public static ColorRamp White { get; } = new([(0, Color.White)]);

    /// <summary>Red, green, blue and alpha.</summary>
    public Vector4 At(float time) => colors[(int)(Math.Clamp(time, 0, 1) * Steps + 0.5f)];
}
