/*
 * Runs a filter of second order one sample at a time. Tune changes only the coefficients and keeps
 * the state, while Low and High both advance it, so a filter serves one of them per sample.
 */
namespace Engine;

/// <summary>Lets through what lies below or above a frequency; it may move while it runs.</summary>
internal struct SoundFilter
{
    const float Damping = 1.414f;

    float a1, a2, a3, first, second;

    public void Tune(float frequency, int rate)
    {
        // The tangent has a pole at half the rate; 0.45 stops short of it, at 21600 for a rate of
        // 48000.
        float g = MathF.Tan(MathF.PI * MathF.Min(frequency / rate, 0.45f));
        a1 = 1 / (1 + g * (g + Damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public float Low(float sample)
    {
        Step(sample, out _, out float low);
        return low;
    }

    public float High(float sample)
    {
        Step(sample, out float band, out float low);
        return sample - Damping * band - low;
    }

    void Step(float sample, out float band, out float low)
    {
        float rest = sample - second;
        band = a1 * first + a2 * rest;
        low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
    }
}
