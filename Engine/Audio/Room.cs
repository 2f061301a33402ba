namespace Engine;

/// <summary>The echoes of a large hall around a piece that repeats.</summary>
internal static class Room
{
    const float Share = 0.08f, Kept = 0.84f, Damping = 0.3f;

    // Lower tones would boom.
    const float Lowest = 220;

    // Echoes of echoes come closer together.
    const float Scatter = 0.6f;

    // Seconds between the echoes; none is a multiple of another.
    static readonly float[] walls = [0.0297f, 0.0371f, 0.0411f, 0.0437f, 0.0531f, 0.0617f], corners = [0.0127f, 0.0051f];

    /// <summary>The first time round only lets the echoes build up that the beginning needs.</summary>
    public static void Fill(Span<float> samples, int rate, float size)
    {
        float[] heard = new float[samples.Length], echoes = new float[samples.Length];
        var filter = new SoundFilter();
        filter.Tune(Lowest, rate);
        for (int i = 0; i < heard.Length; i++)
            heard[i] = filter.High(samples[i]) * Share;
        foreach (float wall in walls)
            Reflect(heard, echoes, new float[(int)(wall * size * rate)]);
        foreach (float corner in corners)
            Spread(echoes, new float[(int)(corner * size * rate)]);
        for (int i = 0; i < echoes.Length; i++)
            samples[i] += echoes[i];
    }

    static void Reflect(float[] heard, float[] echoes, float[] line)
    {
        float soft = 0;
        int place = 0;
        for (int round = 0; round < 2; round++)
        {
            for (int i = 0; i < heard.Length; i++)
            {
                float echo = line[place];
                soft += (echo - soft) * (1 - Damping);
                line[place] = heard[i] + soft * Kept;
                place = place + 1 < line.Length ? place + 1 : 0;
                if (round > 0)
                    echoes[i] += echo;
            }
        }
    }

    static void Spread(float[] echoes, float[] line)
    {
        int place = 0;
        for (int i = -line.Length * 8; i < echoes.Length; i++)
        {
            float sample = echoes[i < 0 ? i + echoes.Length : i], old = line[place];
            float inner = sample + old * Scatter;
            line[place] = inner;
            place = place + 1 < line.Length ? place + 1 : 0;
            if (i >= 0)
                echoes[i] = old - inner * Scatter;
        }
    }
}
