using System.IO.Enumeration;

namespace Engine;

/// <summary>How all sounds are made whose ids match one of the patterns.</summary>
internal sealed record SoundRecipe
{
    public required string[] Patterns { get; init; }
    public required string Category { get; init; }

    /// <summary>Heard from its place in the world, not just played.</summary>
    public bool IsInWorld { get; init; }

    /// <summary>Seconds after which it begins again, or 0.</summary>
    public float Loop { get; init; }
    public float FadeOut { get; init; }

    /// <summary>Decibels above or below the common loudness.</summary>
    public float Level { get; init; }

    /// <summary>Half tones by which the sounds of one recipe may differ.</summary>
    public float Shift { get; init; }

    public Chord[] Chords { get; init; } = [];

    /// <summary>Seconds for each chord.</summary>
    public float ChordLength { get; init; }
    public required SoundLayer[] Layers { get; init; }

    public bool IsMusic => Chords.Length > 0;
    public float Length => IsMusic ? Chords.Length * ChordLength : Loop > 0 ? Loop : Layers.Max(layer => layer.Length);

    public static bool Matches(string pattern, string id) => FileSystemName.MatchesSimpleExpression(pattern, id, false);

    public static SoundRecipe Read(string category, Attributes group, TemplateLine line)
    {
        if (line.Head is not ("sound" or "music"))
            throw line.Error($"expected sound or music, not '{line.Head}'.");
        var attributes = new Attributes(line);
        string patterns = attributes.Name() ?? throw attributes.Expected("ids with ; between them");
        Chord[] chords = line.Head == "music"
            ? Array.ConvertAll((attributes.Text("chords") ?? throw attributes.Expected("'chords'")).Split(';'), name => Chord.Read(name, line))
            : [];
        var recipe = new SoundRecipe
        {
            Patterns = patterns.Split(';'),
            Category = category,
            IsInWorld = group.Flag("world"),
            Loop = attributes.Get("loop", 0f),
            FadeOut = group.Get("fade", 0.05f),
            Level = group.Get("level", 0f) + attributes.Get("level", 0f),
            Shift = attributes.Get("shift", 1f),
            Chords = chords,
            ChordLength = chords.Length > 0 ? attributes.Get("every", 5f) : 0,
            Layers = line.Children.Select(SoundLayer.Read).ToArray(),
        };
        attributes.Finish($"'{line.Head}'");
        return recipe.Layers.Length > 0 ? recipe : throw attributes.Expected("layers below the line");
    }
}
