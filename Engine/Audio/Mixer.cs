namespace Engine;

/// <summary>Adds up all voices. Runs on the thread of the sound device and allocates nothing there.</summary>
internal sealed class Mixer
{
    public const int Rate = 48000;

    const float Ceiling = 0.9f;

    // Seconds in which the whole gets three times as loud again after it had to be turned down.
    const float Recovery = 0.25f;

    static readonly float keptHeight = MathF.Exp(-1 / (Recovery * Rate));

    readonly List<Voice> voices = new(128);
    float height = Ceiling;

    public int VoiceCount
    {
        get
        {
            lock (voices)
                return voices.Count;
        }
    }

    public void Add(Voice voice)
    {
        lock (voices)
            voices.Add(voice);
    }

    /// <summary>Fills a block with left and right in turn.</summary>
    public void Mix(Span<float> block)
    {
        block.Clear();
        lock (voices)
        {
            for (int i = voices.Count - 1; i >= 0; i--)
            {
                if (voices[i].Mix(block))
                    continue;
                voices[i] = voices[^1];
                voices.RemoveAt(voices.Count - 1);
            }
        }
        Limit(block);
    }

    /// <summary>Turns the whole down while it would be too loud: cutting off single peaks would crackle.</summary>
    void Limit(Span<float> block)
    {
        for (int i = 0; i < block.Length; i += 2)
        {
            float peak = MathF.Max(MathF.Abs(block[i]), MathF.Abs(block[i + 1]));
            height = MathF.Max(MathF.Max(peak, Ceiling), height * keptHeight);
            float gain = Ceiling / height;
            block[i] *= gain;
            block[i + 1] *= gain;
        }
    }
}
