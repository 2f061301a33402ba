namespace Engine;

/// <summary>
/// A template that is "like" another has all that the other has. What it writes under the same name goes over that: values of a component
/// and nodes one by one, clips as a whole.
/// </summary>
internal static class TemplateFamily
{
    const int MaxGenerations = 8;

    public static TemplateLine Extend(TemplateSystem system, TemplateLine root, int generation = 0)
    {
        int place = root.Words.FindIndex(word => word.Name == "like" && word.Value != null);
        if (place < 0)
            return root;
        string name = root.Words[place].Value!;
        TemplateLine other = system.FindSource(name)?.Root ?? throw root.Error($"there is no template '{name}' to be like.");
        if (generation == MaxGenerations)
            throw root.Error($"'{name}' would be like itself.");
        other = Extend(system, other, generation + 1);
        return Overlay(root with { Words = [.. root.Words.Where((_, i) => i != place)] }, other with { Words = other.Words[1..] });
    }

    public static TemplateLine Overlay(TemplateLine own, TemplateLine inherited)
    {
        if (own.Head == "clip")
            return own;
        List<TemplateLine> rest = [.. own.Children], children = [];
        foreach (TemplateLine child in inherited.Children)
        {
            TemplateLine? match = rest.Find(line => line.Head == child.Head && NameOf(line) is { } name && name == NameOf(child));
            if (match != null)
                rest.Remove(match);
            children.Add(match == null ? child : Overlay(match, child));
        }
        return own with
        {
            Words = [.. own.Words, .. inherited.Words.Where(word => !own.Words.Exists(other => other.Name == word.Name || (IsTie(other) && IsTie(word))))],
            Classes = [.. inherited.Classes, .. own.Classes],
            Children = [.. children, .. rest],
        };
    }

    /// <summary>A node is either anchored or stretched.</summary>
    static bool IsTie(TemplateWord word) => word is { Name: "anchor" or "stretch", Value: not null };

    /// <summary>Uses of the same template are told apart by the names that they give it.</summary>
    static string? NameOf(TemplateLine line) =>
        new Attributes(line).Name()
            + (line.Head == "use" && line.Words.Count > 0 ? new Attributes(line with { Words = line.Words[1..] }).Name() : "")
            is { Length: > 0 } name ? name : null;
}
