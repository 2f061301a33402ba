/*
 * Renders a looping piece of music in stereo. Make walks the layers and chords, PlayChord picks
 * the notes, Play renders each note once per side and Add mixes it in, going round past the end.
 * Echoes, loudness and the closing sample follow when the notes are in. One generator seeded from
 * the id is drawn from throughout, so a changed order of draws changes the piece.
 */
namespace Engine;

/// <summary>Plays the layers of a recipe over its chords. What still sounds at the end is heard at the beginning, so the piece has no seam.</summary>
internal static class MusicMaker
{
    // Slow and soft as it is, half the rate is enough.
    const int Rate = Mixer.Rate / 2;
    const int BeatsPerChord = 8;

    // Left and right are so much out of tune that the sound gets wide.
    const float Width = 0.06f;

    const float LowestC = 16.3516f;

    public static SoundWave Make(SoundRecipe recipe, string id)
    {
        int length = (int)(recipe.Length * Rate);
        // The extra sample lies outside the spans and repeats the first, for blending across the
        // seam. It is copied last, when echoes and levelling have settled that first sample.
        float[] left = new float[length + 1], right = new float[length + 1];
        var random = new Random(SoundMaker.SeedOf(id));
        foreach (SoundLayer layer in recipe.Layers)
            for (int i = 0; i < recipe.Chords.Length; i++)
                PlayChord(layer, recipe.Chords[i], i * recipe.ChordLength, recipe.ChordLength / BeatsPerChord,
                    random, left.AsSpan(0, length), right.AsSpan(0, length));
        Room.Fill(left.AsSpan(0, length), Rate, 1);
        // A size 5 percent larger gives this side other echo times than the left.
        Room.Fill(right.AsSpan(0, length), Rate, 1.05f);
        Loudness.Level(left, right, Rate, recipe.Level);
        (left[length], right[length]) = (left[0], right[0]);
        return new(left, right, Rate, true);
    }

    static void PlayChord(SoundLayer layer, Chord chord, float start, float beat, Random random, Span<float> left, Span<float> right)
    {
        switch (layer.Part)
        {
            case MusicPart.Chord:
                foreach (int tone in chord.Tones)
                    Play(layer, tone, start, 0, random, left, right);
                break;
            case MusicPart.Root:
                Play(layer, chord.Tones[0], start, 0, random, left, right);
                break;
            case MusicPart.Tune:
                for (int i = 0; i < BeatsPerChord; i++)
                    if (random.NextSingle() < layer.Chance)
                        Play(layer, chord.Tones[random.Next(chord.Tones.Length)] + random.Next(2) * 12,
                            start + i * beat, random.NextSingle() - 0.5f, random, left, right);
                break;
            case MusicPart.Beat:
                for (int i = 0; i < BeatsPerChord; i++)
                    if (!float.IsNaN(layer.Notes[i % layer.Notes.Length]))
                        Play(layer, chord.Tones[0] + layer.Notes[i % layer.Notes.Length], start + i * beat, 0, random, left, right);
                break;
        }
    }

    static void Play(SoundLayer layer, float tone, float start, float side, Random random, Span<float> left, Span<float> right)
    {
        // Tone multiplies by Pitch.Min again, so only the ratio of Max to Min is left, as a glide.
        // Tone 0 in octave 4 gives 16.3516 × 16, about 261.6 Hz.
        float pitch = LowestC * SoundMaker.Interval(tone + layer.Octave * 12) / layer.Pitch.Min;
        int seed = random.Next();
        float[] note = new float[(int)(layer.NoteLength * Rate)];
        int place = (int)((start + layer.At) * Rate);
        SoundMaker.AddNote(layer, note, false, pitch * SoundMaker.Interval(Width), seed, Rate);
        Add(note, left, place, 0.5f - side);
        // AddNote adds to what is there, so the left note has to go first.
        note.AsSpan().Clear();
        SoundMaker.AddNote(layer, note, false, pitch / SoundMaker.Interval(Width), seed, Rate);
        Add(note, right, place, 0.5f + side);
    }

    static void Add(float[] note, Span<float> into, int place, float gain)
    {
        foreach (float sample in note)
        {
            // One subtraction is enough as place grows by 1, provided it begins below twice the
            // length. A note longer than the piece goes round again.
            if (place >= into.Length)
                place -= into.Length;
            into[place++] += sample * gain;
        }
    }
}
