using System.Threading.Tasks;

namespace Engine;

/// <summary>One sound on its way through the mixer. The main thread sets where it should go, the mixer's thread takes it there without a click.</summary>
internal sealed class Voice(Task<SoundWave> wave, double start, float pitch)
{
    // Shorter changes of loudness are heard as clicks.
    const float ShortestFade = 0.005f;

    double position = -1;
    float left, right;
    float fade = 1;
    volatile float fadeStep;

    /// <summary>The loudness on both sides.</summary>
    public float Left { get; set; }
    public float Right { get; set; }
    public bool IsPaused { get; set; }

    public void FadeIn(float seconds)
    {
        fade = 0;
        fadeStep = 1 / (MathF.Max(seconds, ShortestFade) * Mixer.Rate);
    }

    public void FadeOut(float seconds) => fadeStep = -1 / (MathF.Max(seconds, ShortestFade) * Mixer.Rate);

    /// <summary>Adds its part to a block of both sides; false when it has ended.</summary>
    public bool Mix(Span<float> block)
    {
        if (!wave.IsCompletedSuccessfully)
            return !wave.IsCompleted && fadeStep >= 0;
        float leftGoal = IsPaused ? 0 : Left, rightGoal = IsPaused ? 0 : Right;
        SoundWave samples = wave.Result;
        if (position < 0)
        {
            position = start * samples.Rate;
            (left, right) = (leftGoal, rightGoal);
        }
        else if (IsPaused && left == 0 && right == 0)
            return fadeStep >= 0;
        return Add(samples, block, leftGoal, rightGoal);
    }

    bool Add(SoundWave samples, Span<float> block, float leftGoal, float rightGoal)
    {
        float[] leftSamples = samples.Left, rightSamples = samples.Right;
        double step = pitch * samples.Rate / Mixer.Rate;
        float leftStep = (leftGoal - left) / (block.Length / 2), rightStep = (rightGoal - right) / (block.Length / 2);
        for (int i = 0; i < block.Length; i += 2)
        {
            if (position >= samples.Length)
            {
                if (!samples.Loops)
                    return false;
                position %= samples.Length;
            }
            int at = (int)position;
            float part = (float)(position - at);
            fade = Math.Clamp(fade + fadeStep, 0, 1);
            left += leftStep;
            right += rightStep;
            block[i] += (leftSamples[at] + (leftSamples[at + 1] - leftSamples[at]) * part) * left * fade;
            block[i + 1] += (rightSamples[at] + (rightSamples[at + 1] - rightSamples[at]) * part) * right * fade;
            position += step;
        }
        (left, right) = (leftGoal, rightGoal);
        return fade > 0 || fadeStep >= 0;
    }
}
