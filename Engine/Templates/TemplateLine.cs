namespace Engine;

/// <summary>One line of a template with the lines below it.</summary>
internal sealed record TemplateLine(string File, int Number, string Head, List<TemplateWord> Words, List<string> Classes)
{
    public List<TemplateLine> Children { get; init; } = [];

    public TemplateException Error(string message) => new(File, Number, message);
}

/// <summary>A word by itself, or a name with a value. Words in quotes are never flags.</summary>
internal readonly record struct TemplateWord(string Name, string? Value, bool IsQuoted);
