namespace Engine;

/// <summary>All object templates by name. A template is a live tree outside every scene.</summary>
public static class Templates
{
    public static IReadOnlyList<string> Names => throw new NotImplementedException();

    public static SceneObject? Find(string name) => throw new NotImplementedException();

    /// <summary>The fields that the default layout had to fill.</summary>
    public static IReadOnlyList<string> GeneratedIn(string name) => throw new NotImplementedException();

    public static SceneObject Read(string text) => throw new NotImplementedException();

    /// <summary>For the few templates that are easier to compute than to write; built at first use.</summary>
    public static void Register(string name, Func<SceneObject> build) => throw new NotImplementedException();
}
