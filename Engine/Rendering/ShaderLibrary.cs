/*
 * Turns names into shaders and materials and keeps each result, so a repeated name gives the same
 * object. The constructor reads both text files: lines for shaders are built at once, those for
 * materials are only kept as recipes. FindMaterial later splits off a colour, looks up the recipe
 * or takes the name as a shader's, and sets the values through SetValue. A faulty line or value is
 * logged and skipped, and the rest still loads.
 */
using System.Globalization;
using System.IO;

namespace Engine;

/// <summary>Shaders and materials by name. <c>content/shaders.txt</c> has a line for each further name: <c>NAME = SHADER [VALUE=NUMBER …]</c>.</summary>
internal sealed class ShaderLibrary
{
    readonly Dictionary<string, Shader?> shaders = [];
    readonly Dictionary<string, Material> materials = [];
    readonly Dictionary<string, string[]> recipes = [];

    public ShaderLibrary(string contentFolder)
    {
        // Must come first, as the lines for materials are checked against the shaders named here.
        ReadFile(Path.Combine(contentFolder, "shaders.txt"), "NUMBER", AddShader);
        ReadFile(Path.Combine(contentFolder, "materials.txt"), "NUMBER|COLOUR|PICTURE", (name, words) => Find(words[0]) != null && recipes.TryAdd(name, words));
    }

    public Shader? Find(string name)
    {
        // A miss is kept as null, so an unknown name is searched for only once.
        if (!shaders.TryGetValue(name, out Shader? shader))
            shaders[name] = shader = ShaderSource.Find(name) is { } source ? new(name, source) : null;
        return shader;
    }

    /// <summary>One of <c>materials.txt</c>, or that of a shader with its starting values; "NAME:COLOUR" is the same in a colour.</summary>
    public Material? FindMaterial(string name)
    {
        if (materials.TryGetValue(name, out Material? material) && material != null)
            return material;
        string[] parts = name.Split(':', 2);
        string[] recipe = recipes.GetValueOrDefault(parts[0]) ?? [parts[0]];
        Shader? shader = Find(recipe[0]);
        if (shader == null)
            return null;
        material = new Material(shader) { Name = name };
        // The colour comes last and so wins over the recipe's own: "brick:red" ends with
        // "_Color=red".
        foreach (string word in recipe[1..].Concat(parts[1..].Select(color => $"_Color={color}")))
            if (!SetValue(material, word.Split('=')))
                EngineLog.Write(LogKind.Error, $"The material '{name}' expected a value of its shader with a number, colour or picture, not '{word}'.");
        return materials[name] = material;
    }

    static bool SetValue(Material material, string[] pair)
    {
        if (pair is not [var name, var text] || !material.HasValue(name))
            return false;
        if (TextValue.ReadColor(text) is { } color)
            material.SetColor(name, color);
        else if (TextValue.TryNumber(text, out float number))
            material.SetFloat(name, number);
        else if (EngineHost.Current.StorageSystem.Load(text, typeof(Texture2D)) is Texture2D picture)
            material.SetTexture(name, picture);
        else
            return false;
        return true;
    }

    static void ReadFile(string file, string values, Func<string, string[], bool> add)
    {
        string[] lines = File.Exists(file) ? File.ReadAllLines(file) : [];
        for (int i = 0; i < lines.Length; i++)
        {
            if (lines[i].Trim() is not { Length: > 0 } line || line.StartsWith("//"))
                continue;
            // Only the first "=" splits, so "glass = lit _Alpha=0.5" gives "glass" and "lit
            // _Alpha=0.5". A repeated material name also ends here, and its first recipe stays.
            if (line.Split('=', 2, StringSplitOptions.TrimEntries) is not [var name, { Length: > 0 } rest]
                || !add(name, rest.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
                EngineLog.Write(LogKind.Error, $"{file}:{i + 1}: expected NAME = SHADER [VALUE={values} …] with a shader that exists.");
        }
    }

    /// <summary>The first name given for a shader is also the name that the shader itself bears.</summary>
    bool AddShader(string name, string[] words)
    {
        // Asks the source, not Find, which would store an entry under this name and make the
        // TryAdd below fail.
        if (ShaderSource.Find(words[0]) is not { } source)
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
        // After "glass = lit", "lit" gives this same shader, unless it is already taken; a line
        // with values leaves "lit" alone.
        if (words.Length == 1)
            shaders.TryAdd(words[0], shader);
        return true;
    }
}
