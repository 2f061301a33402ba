namespace Engine;

internal enum SoundShape { Sine, Triangle, Saw, Chime, Noise }

/// <summary>When a layer of music plays: the whole chord or its lowest note at each change, single notes of it by chance, or every beat.</summary>
internal enum MusicPart { Chord, Root, Tune, Beat }

/// <summary>One tone or noise of a recipe. Ranges run from the layer's start to its end, times are seconds.</summary>
internal sealed record SoundLayer
{
    public required SoundShape Shape { get; init; }
    public FloatRange Pitch { get; init; }
    public float Gain { get; init; }
    public float At { get; init; }
    public float Rise { get; init; }
    public float Hold { get; init; }
    public float Time { get; init; }

    /// <summary>Highest frequency that is let through, and lowest.</summary>
    public FloatRange? Low { get; init; }
    public float High { get; init; }

    /// <summary>Swells and fades so many times a second.</summary>
    public float Beat { get; init; }

    /// <summary>Above 0 the layer is driven into saturation.</summary>
    public float Drive { get; init; }

    /// <summary>
    /// The layer is played once for each of them, so many half tones higher; one that is no number is taken by chance, or
    /// is a rest in music.
    /// </summary>
    public float[] Notes { get; init; } = [0];
    public float Every { get; init; }

    public MusicPart Part { get; init; }
    public int Octave { get; init; }
    public float Chance { get; init; }

    public float NoteLength => Rise + Hold + Time;
    public float Length => At + (Notes.Length - 1) * Every + NoteLength;

    public static SoundLayer Read(TemplateLine line)
    {
        var attributes = new Attributes(line);
        if (!Enum.TryParse(line.Head, true, out SoundShape shape) || char.IsUpper(line.Head[0]))
            throw line.Error($"expected {TextValue.Describe(typeof(SoundShape))}, not '{line.Head}'.");
        var layer = new SoundLayer
        {
            Shape = shape,
            Pitch = attributes.Get("pitch", new FloatRange(440, 440)),
            Gain = attributes.Get("gain", 1f),
            At = attributes.Get("at", 0f),
            Rise = attributes.Get("rise", 0.001f),
            Hold = attributes.Get("hold", 0f),
            Time = attributes.Get("time", 0.1f),
            Low = attributes.Find<FloatRange>("low"),
            High = attributes.Get("high", 0f),
            Beat = attributes.Get("beat", 0f),
            Drive = attributes.Get("drive", 0f),
            Notes = ReadNotes(attributes),
            Every = attributes.Get("every", 0.1f),
            Part = attributes.Get("part", MusicPart.Chord),
            Octave = attributes.Get("octave", 4),
            Chance = attributes.Get("chance", 1f),
        };
        attributes.Finish($"'{line.Head}'");
        return layer;
    }

    static float[] ReadNotes(Attributes attributes) => Array.ConvertAll(attributes.Text("notes", "0").Split(';'), note =>
        note == "?" ? float.NaN
            : TextValue.TryNumber(note, out float number) ? number
            : throw attributes.Expected($"half tones or ? for 'notes', not '{note}'"));
}
