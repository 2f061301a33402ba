namespace Engine;

public sealed class Shader : Asset
{
    internal Shader(string name) => Name = name;

    /// <summary>Finds a shader by its own name or one of the names in <c>content/shaders.txt</c>.</summary>
    public static Shader? Find(string name) => throw new NotImplementedException();
}
