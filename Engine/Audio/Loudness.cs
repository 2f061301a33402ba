/*
 * Level measures both channels, brings the louder one to a common loudness shifted by the given
 * decibels, and changes the samples in place. Amplify bends peaks after the gain, so they end at 1
 * at most.
 */
namespace Engine;

/// <summary>Makes sounds equally loud to the ear, which hears low tones less and takes a tenth of a second to judge.</summary>
internal static class Loudness
{
    const float Common = 0.11f;
    const float LowestHeard = 200;
    const int BlocksPerSecond = 100, Window = 10;

    // Above it samples are bent instead of cut off.
    const float Knee = 0.6f;

    public static void Level(float[] left, float[] right, int rate, float decibels)
    {
        float loudest = MathF.Max(Measure(left, rate), Measure(right, rate));
        // A loudness of 0.22 at 0 decibels gives a gain of 0.5. Silence gets 0, which avoids a
        // division by zero.
        float gain = loudest > 0 ? Common / loudest * MathF.Pow(10, decibels / 20) : 0;
        Amplify(left, gain);
        // Both sides may be one array, which must not be amplified twice.
        if (!ReferenceEquals(left, right))
            Amplify(right, gain);
    }

    /// <summary>The loudest tenth of a second.</summary>
    public static float Measure(ReadOnlySpan<float> samples, int rate)
    {
        int size = rate / BlocksPerSecond;
        Span<float> window = stackalloc float[Window];
        float low = 0, follow = 1 - MathF.Exp(-MathF.Tau * LowestHeard / rate), loudest = 0;
        for (int block = 0; block * size < samples.Length; block++)
        {
            float sum = 0;
            foreach (float sample in samples.Slice(block * size, Math.Min(size, samples.Length - block * size)))
            {
                // Follows the low tones, so that subtracting it leaves mainly what lies above
                // LowestHeard.
                low += (sample - low) * follow;
                sum += (sample - low) * (sample - low);
            }
            window[block % Window] = sum;
            float whole = 0;
            foreach (float part in window)
                whole += part;
            loudest = MathF.Max(loudest, whole);
        }
        // Divides by a full window even for shorter sounds, so a brief click counts as softer than
        // a lasting tone.
        return MathF.Sqrt(loudest / (size * Window));
    }

    static void Amplify(float[] samples, float gain)
    {
        foreach (ref float sample in samples.AsSpan())
        {
            sample *= gain;
            float above = MathF.Abs(sample) - Knee;
            // Joins smoothly at the knee: 1.0 becomes 0.6 + 0.4 * tanh(1), about 0.90.
            if (above > 0)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh(above / (1 - Knee)), sample);
        }
    }
}
