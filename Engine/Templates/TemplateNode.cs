namespace Engine;

/// <summary>A node while it is being built.</summary>
internal sealed class TemplateNode(TemplateLine line, string kind, string? name = null)
{
    readonly List<string> classes = [.. line.Classes];

    public string Kind => kind;
    public TemplateLine Line => line;
    public Attributes Attributes { get; } = new(line);
    public SceneObject Target { get; } = new(name ?? kind);

    /// <summary>Adds the component that the kind brings, or the class derived from it that the line names.</summary>
    public T Bring<T>() where T : SceneComponent
    {
        foreach (string name in classes)
        {
            if (!typeof(T).IsAssignableFrom(ComponentTypes.Find(name, line)))
                continue;
            classes.Remove(name);
            return (T)Target.AddComponent(ComponentTypes.Find(name, line));
        }
        return Target.AddComponent<T>();
    }

    public void AddClasses()
    {
        foreach (string name in classes)
            Target.AddComponent(ComponentTypes.Find(name, line));
    }
}
