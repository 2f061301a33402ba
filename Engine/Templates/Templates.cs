namespace Engine;

/// <summary>All object templates by name. A template is a live tree outside every scene; making an instance is cloning it.</summary>
public static class Templates
{
    public static IReadOnlyList<string> Names => EngineHost.Current.TemplateSystem.Names;

    public static int? FindLayer(string name) => EngineHost.Current.TemplateSystem.Layers.Find(name);

    /// <summary>Null for an unknown name; a mistake in its text is a <see cref="TemplateException"/>.</summary>
    public static SceneObject? Find(string name) => EngineHost.Current.TemplateSystem.Find(name);

    /// <summary>The fields that the default layout had to fill, as "Class.field".</summary>
    public static IReadOnlyList<string> GeneratedIn(string name) => EngineHost.Current.TemplateSystem.GeneratedIn(name);

    /// <summary>Builds a template from a text, without a place among the named ones.</summary>
    public static SceneObject Read(string text) => EngineHost.Current.TemplateSystem.Read(text);

    /// <summary>For the few templates that are easier to compute than to write; built at first use.</summary>
    public static void Register(string name, Func<SceneObject> build) => EngineHost.Current.TemplateSystem.Register(name, build);
}
