namespace Engine;

/// <summary>All object templates by name. A template is a live tree outside every scene.</summary>
public static class Templates
{
    static readonly Dictionary<string, Func<SceneObject>> builders = [];
    static readonly Dictionary<string, SceneObject> built = [];

    public static IReadOnlyList<string> Names => builders.Keys.ToArray();

    public static SceneObject? Find(string name)
    {
        if (built.TryGetValue(name, out SceneObject? template))
            return template;
        return builders.TryGetValue(name, out Func<SceneObject>? build) ? built[name] = SceneObject.BuildTemplate(build) : null;
    }

    /// <summary>The fields that the default layout had to fill.</summary>
    public static IReadOnlyList<string> GeneratedIn(string name) => throw new NotImplementedException();

    public static SceneObject Read(string text) => throw new NotImplementedException();

    /// <summary>For the few templates that are easier to compute than to write; built at first use.</summary>
    public static void Register(string name, Func<SceneObject> build)
    {
        builders[name] = build;
        built.Remove(name);
    }
}
