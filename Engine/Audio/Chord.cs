namespace Engine;

/// <summary>Half tones above C, the root first.</summary>
internal readonly record struct Chord(int[] Tones)
{
    const string Letters = "C.D.EF.G.A.B";

    /// <summary>A letter with # or b, then nothing, m, sus2, sus4, 7, m7, maj7 or add9.</summary>
    public static Chord Read(string name, TemplateLine line)
    {
        int root = name == "" ? -1 : Letters.IndexOf(name[0]);
        if (root < 0 || name[0] == '.')
            throw line.Error($"expected a chord like Am or F#, not '{name}'.");
        int rest = 1;
        if (name.Length > 1 && name[1] is '#' or 'b')
            root += name[rest++] == '#' ? 1 : -1;
        int[] steps = name[rest..] switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "sus2" => [0, 2, 7],
            "sus4" => [0, 5, 7],
            "7" => [0, 4, 7, 10],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "add9" => [0, 4, 7, 14],
            _ => throw line.Error($"there is no kind of chord '{name[rest..]}'."),
        };
        return new(Array.ConvertAll(steps, step => (root + step + 12) % 12));
    }
}
