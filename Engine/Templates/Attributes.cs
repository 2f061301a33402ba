namespace Engine;

/// <summary>The words of one line, each asked for by who knows it. What nobody asked for is a mistake.</summary>
internal sealed class Attributes(TemplateLine line)
{
    // A node may only bear one of these names when it stands in quotes.
    static readonly HashSet<string> flags = ["off", "static", "safe", "hit", "clip", "region", "bold", "upper", "on", "keep", "even", "fits",
        "noshadow", "loop", "still", "flat", "sun", "shadows", "playing", "side", "fine", "coarse", "mirror", "default"];

    readonly HashSet<int> taken = [];
    readonly List<string> known = [];
    bool hasName;

    public TemplateLine Line => line;

    /// <summary>The first word by itself that is no flag.</summary>
    public string? Name()
    {
        if (line.Words.Count == 0 || line.Words[0] is not { Value: null } word || (flags.Contains(word.Name) && !word.IsQuoted))
            return null;
        hasName = taken.Add(0) || hasName;
        return word.Name;
    }

    /// <summary>"no" takes back what an inherited line says.</summary>
    public bool Flag(string name) => Take(name, out string? value) && value != "no" && (value == null ? true : throw Expected($"'{name}' without a value"));

    public string? Text(string name)
    {
        if (!Take(name, out string? value))
            return null;
        return value ?? throw Expected($"a value for '{name}'");
    }

    public string Text(string name, string fallback) => Text(name) ?? fallback;

    public T? Find<T>(string name) where T : struct
    {
        if (Text(name) is not { } text)
            return null;
        return (T)(TextValue.Read(typeof(T), text) ?? throw Expected($"{TextValue.Describe(typeof(T))} for '{name}', not '{text}'"));
    }

    public T Get<T>(string name, T fallback) where T : struct => Find<T>(name) ?? fallback;

    /// <summary>One of some words, each with its value.</summary>
    public T Choose<T>(string name, T fallback, params (string Word, T Value)[] choices)
    {
        if (Text(name) is not { } text)
            return fallback;
        foreach ((string word, T value) in choices)
            if (word == text)
                return value;
        throw Expected($"{string.Join(", ", choices.Select(choice => choice.Word))} for '{name}', not '{text}'");
    }

    /// <summary>The attribute as a flag or with a number.</summary>
    public bool Flag(string name, out float number)
    {
        number = 0;
        if (!Take(name, out string? value))
            return false;
        if (value != null && !TextValue.TryNumber(value, out number))
            throw Expected($"a number for '{name}', not '{value}'");
        return true;
    }

    public TemplateException Expected(string what) => line.Error($"expected {what}.");

    /// <summary>To be called when all have been asked for.</summary>
    public void Finish(string what)
    {
        for (int i = 0; i < line.Words.Count; i++)
            if (!taken.Contains(i))
                throw line.Error($"{what} has no attribute '{line.Words[i].Name}'{Hint(i)}; expected {string.Join(", ", known)}.");
    }

    string Hint(int word)
    {
        (string name, string? value, bool isQuoted) = line.Words[word];
        return (known.Contains(name) ? " twice" : "") + (flags.Contains(name) && value == null && !isQuoted ? " (as a name it stands in quotes)" : "");
    }

    bool Take(string name, out string? value)
    {
        if (!known.Contains(name))
            known.Add(name);
        value = null;
        for (int i = hasName ? 1 : 0; i < line.Words.Count; i++)
            if (line.Words[i].Name == name && (line.Words[i].Value != null || !line.Words[i].IsQuoted))
            {
                taken.Add(i);
                value = line.Words[i].Value;
                return true;
            }
        return false;
    }
}
