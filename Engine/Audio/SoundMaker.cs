/*
 * Renders the layers of a recipe into samples. Make draws a pitch for the id, AddLayer places the
 * notes, and AddNote sends each Tone through filters, envelope and saturation and adds it to the
 * span. MusicMaker calls AddNote itself, with its own rate. The draws come from a generator seeded
 * with the id, so changing their order or number changes the sounds.
 */
namespace Engine;

/// <summary>Makes samples from layers. The same id always sounds the same.</summary>
internal static class SoundMaker
{
    // Filters are tuned anew so many samples apart.
    const int TuningStep = 32;

    // Seconds that filters need to forget their start.
    const float Settling = 0.1f;

    // What an exponential decay has lost at its end: 60 decibels.
    const float Silence = 6.9f;

    static readonly float[] notesByChance = [-5, 0, 2, 4, 7, 9, 12];

    public static SoundWave Make(SoundRecipe recipe, string id)
    {
        var random = new Random(SeedOf(id));
        float pitch = Interval((random.NextSingle() * 2 - 1) * recipe.Shift);
        int length = (int)(recipe.Length * Mixer.Rate);
        float[] samples = new float[length + 1];
        foreach (SoundLayer layer in recipe.Layers)
            AddLayer(layer, samples.AsSpan(0, length), recipe.Loop > 0, pitch, random);
        Loudness.Level(samples, samples, Mixer.Rate, recipe.Level);
        // Set after levelling, so that blending across the seam of a loop meets the final first
        // sample; a sound that ends blends towards 0.
        samples[length] = recipe.Loop > 0 ? samples[0] : 0;
        return new(samples, samples, Mixer.Rate, recipe.Loop > 0);
    }

    /// <summary>The same in every run, unlike the hash of a text.</summary>
    public static int SeedOf(string id) => id.Aggregate(17, (seed, letter) => seed * 31 + letter);

    /// <summary>The factor between two frequencies that are so many half tones apart.</summary>
    public static float Interval(float halfTones) => MathF.Pow(2, halfTones / 12);

    /// <summary>Adds one note of a layer. One that loops fills the whole span and has no seam.</summary>
    public static void AddNote(SoundLayer layer, Span<float> into, bool loops, float pitch, int seed, int rate)
    {
        int length = loops ? into.Length : Math.Min((int)(layer.NoteLength * rate), into.Length);
        var tone = new Tone(layer, pitch, length, loops, seed, rate);
        SoundFilter low = default, high = default;
        high.Tune(layer.High, rate);
        // Dividing by the tanh of Drive keeps a full sample at 1: with Drive 2, 0.5 becomes about
        // 0.79 and 1 stays 1.
        float drive = layer.Drive > 0 ? 1 / MathF.Tanh(layer.Drive) : 0;
        // A loop starts 4800 samples early at a rate of 48000, so that the filters have settled at
        // 0; those samples are not written.
        for (int i = loops ? (int)(-Settling * rate) : 0; i < length; i++)
        {
            float sample = tone.At(i);
            if (layer.Low is { } range)
            {
                // The first i must be a multiple of TuningStep, as an untuned filter gives only
                // zeros: it is 0 for a note and −150 × 32 for a loop. A loop stays at the range's
                // Min, since a sweep would jump at the seam.
                if (i % TuningStep == 0)
                    low.Tune(Sweep(range, loops ? 0 : i / (float)length), rate);
                sample = low.Low(sample);
            }
            if (layer.High > 0)
                sample = high.High(sample);
            if (!loops)
                sample *= Envelope(layer, i / (float)rate);
            if (drive > 0)
                sample = MathF.Tanh(sample * layer.Drive) * drive;
            if (i >= 0)
                into[i] += sample * layer.Gain;
        }
    }

    static void AddLayer(SoundLayer layer, Span<float> into, bool loops, float pitch, Random random)
    {
        for (int i = 0; i < layer.Notes.Length; i++)
        {
            float note = float.IsNaN(layer.Notes[i]) ? notesByChance[random.Next(notesByChance.Length)] : layer.Notes[i];
            // The notes of a loop all sound together over its whole length; At and Every count
            // only without one.
            int start = loops ? 0 : (int)((layer.At + i * layer.Every) * Mixer.Rate);
            AddNote(layer, into[start..], loops, pitch * Interval(note), random.Next(), Mixer.Rate);
        }
    }

    static float Envelope(SoundLayer layer, float time)
    {
        if (time < layer.Rise)
            return time / layer.Rise;
        time -= layer.Rise + layer.Hold;
        return time <= 0 ? 1 : MathF.Exp(-Silence * time / layer.Time);
    }

    /// <summary>
    /// Moves by equal ratios: from 2000 to 500 it is at 1000 halfway.
    /// </summary>
    static float Sweep(FloatRange range, float part) => range.Min * MathF.Pow(range.Max / range.Min, part);

    /// <summary>The bare tone or noise of a layer.</summary>
    struct Tone
    {
        readonly SoundShape shape;
        readonly uint seed;
        readonly int length;
        readonly float beatStep, factor;
        readonly bool loops;
        float phase, step;

        public Tone(SoundLayer layer, float pitch, int length, bool loops, int seed, int rate)
        {
            shape = layer.Shape;
            this.seed = (uint)seed;
            this.length = length;
            this.loops = loops;
            step = layer.Pitch.Min * pitch / rate;
            beatStep = layer.Beat / rate;
            // The length-th root of the ratio, so that the pitch arrives at Max at the end.
            factor = loops ? 1 : MathF.Pow(layer.Pitch.Max / layer.Pitch.Min, 1f / length);
            if (!loops)
                return;
            // Whole turns only, so that the end meets the beginning.
            step = MathF.Round(step * length) / length;
            // A beat of 0.3 in a loop of 2 seconds makes 0.6 swells, rounded to 1; half a swell or
            // less becomes 0 and switches swelling off.
            beatStep = MathF.Round(beatStep * length) / length;
        }

        /// <summary>
        /// Has to be called for each i in order, since phase and step move on with each call.
        /// </summary>
        public float At(int i)
        {
            float sample = shape switch
            {
                SoundShape.Sine => MathF.Sin(phase * MathF.Tau),
                SoundShape.Triangle => 1 - 4 * MathF.Abs(phase - 0.5f),
                SoundShape.Saw => 2 * phase - 1 - Corner(),
                SoundShape.Chime => MathF.Sin((phase + 0.16f * MathF.Sin(phase * 2 * MathF.Tau)) * MathF.Tau),
                _ => Noise((uint)(loops ? (i + length) % length : i)),
            };
            phase += step;
            phase -= MathF.Floor(phase);
            step *= factor;
            if (beatStep == 0)
                return sample;
            float swell = 0.5f - 0.5f * MathF.Cos(i * beatStep % 1 * MathF.Tau);
            return sample * swell * swell;
        }

        /// <summary>Rounds the jump of a saw, which would whistle.</summary>
        readonly float Corner()
        {
            // The correction nears 1 just before the jump and −1 just after it, which brings both
            // ends of the saw to 0.
            if (phase < step)
                return -Square(1 - phase / step);
            return phase > 1 - step ? Square(1 - (1 - phase) / step) : 0;
        }

        readonly float Noise(uint i)
        {
            // Hashes the position without any state, so equal positions in a loop give equal
            // noise.
            uint hash = (i + seed) * 747796405 + 2891336453;
            hash = ((hash >> (int)((hash >> 28) + 4)) ^ hash) * 277803737;
            return ((hash >> 22) ^ hash) / (float)uint.MaxValue * 2 - 1;
        }

        static float Square(float value) => value * value;
    }
}
