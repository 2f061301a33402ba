using System.Globalization;
using System.IO;

namespace Engine;

/// <summary>Shaders and plain materials by name. <c>content/shaders.txt</c> has a line for each further name: <c>NAME = SHADER [VALUE=NUMBER …]</c>.</summary>
internal sealed class ShaderLibrary
{
    readonly Dictionary<string, Shader?> shaders = [];
    readonly Dictionary<string, Material> materials = [];

    public ShaderLibrary(string contentFolder)
    {
        string file = Path.Combine(contentFolder, "shaders.txt");
        if (!File.Exists(file))
            return;
        string[] lines = File.ReadAllLines(file);
        for (int i = 0; i < lines.Length; i++)
            if (lines[i].Trim() is { Length: > 0 } line && !line.StartsWith("//") && !ReadLine(line))
                EngineLog.Write(LogKind.Error, $"{file}:{i + 1}: expected NAME = SHADER [VALUE=NUMBER …] with a shader that exists.");
    }

    public Shader? Find(string name)
    {
        if (!shaders.TryGetValue(name, out Shader? shader))
            shaders[name] = shader = ShaderSource.Find(name) is { } source ? new(name, source) : null;
        return shader;
    }

    /// <summary>One material for each shader with its starting values, and "glow", which adds light.</summary>
    public Material? FindMaterial(string name)
    {
        if (materials.TryGetValue(name, out Material? material) && material != null)
            return material;
        Shader? shader = Find(name == "glow" ? "plain" : name);
        if (shader == null)
            return null;
        material = new Material(shader) { Name = name };
        if (name == "glow")
            material.SetFloat("_Adds", 1);
        return materials[name] = material;
    }

    /// <summary>The first name given for a shader is also the name that the shader itself bears.</summary>
    bool ReadLine(string line)
    {
        int equals = line.IndexOf('=');
        if (equals < 0)
            return false;
        string name = line[..equals].Trim();
        string[] words = line[(equals + 1)..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || ShaderSource.Find(words[0]) is not { } source)
            return false;
        var shader = new Shader(name, source);
        foreach (string word in words.AsSpan(1))
        {
            string[] pair = word.Split('=');
            if (pair.Length != 2 || !float.TryParse(pair[1], CultureInfo.InvariantCulture, out float value))
                return false;
            shader.Values[pair[0]] = value;
        }
        shaders[name] = shader;
        if (words.Length == 1)
            shaders.TryAdd(words[0], shader);
        return true;
    }
}
