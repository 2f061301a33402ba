namespace Engine;

/// <summary>How a material is drawn. Shaders with the same text may differ in name and starting values.</summary>
public sealed class Shader : Asset
{
    internal Shader(string name, ShaderSource source)
    {
        Name = name;
        Source = source;
    }

    internal ShaderSource Source { get; }

    /// <summary>Values that the text's own give way to.</summary>
    internal Dictionary<string, float> Values { get; } = [];
    internal bool IsWidget => Source.Name == "widget";

    /// <summary>Finds a shader by its own name or one of the names in <c>content/shaders.txt</c>.</summary>
    public static Shader? Find(string name) => EngineHost.Current.RenderSystem.Shaders.Find(name);
}
