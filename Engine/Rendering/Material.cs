/*
 * Holds what a shader needs for drawing, and lets a renderer override alpha and colour through
 * MaterialValues. Named values sit in a dictionary, while "_Color" and "_MainTex" lead to Tint and
 * MainTexture. Setters only mark a change; reading ShaderValues then gathers the values in the
 * shader's order and raises Version.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A shader with values, textures and keywords. Materials are equal only to themselves.</summary>
public sealed class Material : Asset
{
    readonly Dictionary<string, Vector4> values = [];
    readonly Dictionary<string, Texture?> textures = [];
    Shader shader;
    Vector4[] shaderValues = [];
    /// <summary>
    /// True from the start, so that the first read of ShaderValues fills the array.
    /// </summary>
    bool isChanged = true;

    public Material(Shader shader)
    {
        this.shader = shader;
        Name = shader.Name;
    }

    /// <summary>A copy with all values, textures and keywords.</summary>
    public Material(Material source) : this(source.Shader)
    {
        // The other constructor has set the shader's name, which is replaced here. The values can
        // be written straight into the dictionary, as a new material is marked as changed anyway.
        Name = source.Name;
        Tint = source.Tint;
        MainTexture = source.MainTexture;
        DrawOrder = source.DrawOrder;
        foreach ((string name, Vector4 value) in source.values)
            values[name] = value;
        foreach ((string name, Texture? value) in source.textures)
            textures[name] = value;
    }

    public Shader Shader
    {
        get => shader;
        set
        {
            // Values set by name stay and are matched to the new shader's list at the next read.
            shader = value;
            isChanged = true;
        }
    }

    public Color Color
    {
        get => new(Tint.X, Tint.Y, Tint.Z, Tint.W);
        set => Tint = new(value.R, value.G, value.B, value.A);
    }

    public Texture? MainTexture { get; set; }

    /// <summary>Higher ones are drawn later; see-through materials always follow all solid ones.</summary>
    public int DrawOrder { get; set; }
    public int PassCount => shader.Source.Passes.Length;

    internal Vector4 Tint { get; private set; } = Vector4.One;

    /// <summary>Parts of its models may be left out.</summary>
    internal bool Cuts => values.ContainsKey("_WaterLevel");

    /// <summary>Counts changes of what <see cref="ShaderValues"/> gives.</summary>
    internal int Version { get; private set; }

    /// <summary>In the order of the shader's own list.</summary>
    internal ReadOnlySpan<Vector4> ShaderValues
    {
        get
        {
            // Version rises here and not in the setters: two calls of SetFloat followed by one
            // read raise it by 1. Read ShaderValues before comparing versions. The array is
            // reused, so a span taken earlier shows the new values.
            if (isChanged)
                CollectValues();
            return shaderValues;
        }
    }

    /// <summary>Whether the material or its shader knows the value.</summary>
    public bool HasValue(string name) =>
        name is "_Color" or "_Alpha" || values.ContainsKey(name) || textures.ContainsKey(name) || FindStart(name) != null;

    public float GetFloat(string name) => GetVector(name).X;

    /// <summary>
    /// A number is kept in X with the rest 0, which is where GetFloat looks.
    /// </summary>
    public void SetFloat(string name, float value) => SetVector(name, new(value, 0, 0, 0));

    public Color GetColor(string name)
    {
        Vector4 value = GetVector(name);
        return new(value.X, value.Y, value.Z, value.W);
    }

    public void SetColor(string name, Color value) => SetVector(name, new(value.R, value.G, value.B, value.A));

    /// <summary>
    /// The material's own value comes first, then the shader's start value, then zero for an
    /// unknown name.
    /// </summary>
    public Vector4 GetVector(string name)
    {
        if (name == "_Color")
            return Tint;
        if (values.TryGetValue(name, out Vector4 value))
            return value;
        return FindStart(name) ?? default;
    }

    public void SetVector(string name, Vector4 value)
    {
        if (name == "_Color")
        {
            Tint = value;
            return;
        }
        // One lookup serves for reading and writing. The reference is valid only while nothing is
        // added to or removed from the dictionary.
        ref Vector4 place = ref CollectionsMarshal.GetValueRefOrAddDefault(values, name, out bool exists);
        // A new name counts as a change even when its value is zero, because the shader's start
        // value applied until now and may differ. The |= keeps an earlier change that hasn't been
        // read yet.
        isChanged |= !exists || place != value;
        place = value;
    }

    public Texture? GetTexture(string name) => name == "_MainTex" ? MainTexture : textures.GetValueOrDefault(name);

    /// <summary>
    /// Doesn't mark a change, since CollectValues leaves the slots of textures at zero.
    /// </summary>
    public void SetTexture(string name, Texture? value)
    {
        if (name == "_MainTex")
            MainTexture = value;
        else
            textures[name] = value;
    }

    /// <summary>Keywords are values of 0 or 1.</summary>
    public void EnableKeyword(string name) => SetFloat(name, 1);

    /// <summary>
    /// Stores 0 and keeps the name, so HasValue stays true and the shader's start value doesn't
    /// come back.
    /// </summary>
    public void DisableKeyword(string name) => SetFloat(name, 0);

    void CollectValues()
    {
        ShaderValue[] known = shader.Source.Values;
        // A new array is needed only when the count differs; otherwise each slot is overwritten
        // below.
        if (shaderValues.Length != known.Length)
            shaderValues = new Vector4[known.Length];
        for (int i = 0; i < known.Length; i++)
            shaderValues[i] = known[i].Kind == ShaderValueKind.Texture ? default : GetVector(known[i].Name);
        isChanged = false;
        Version++;
    }

    /// <summary>
    /// A number in the shader's own Values goes before the start value in its source. Null means
    /// that the name is unknown, which HasValue must tell from a start value of zero.
    /// </summary>
    Vector4? FindStart(string name)
    {
        if (shader.Values.TryGetValue(name, out float number))
            return new(number, 0, 0, 0);
        foreach (ShaderValue value in shader.Source.Values)
            if (value.Name == name)
                return value.Start;
        return null;
    }
}

/// <summary>Values of one renderer that go over those of its material: "_Alpha" and "_Color", nothing else.</summary>
public sealed class MaterialValues
{
    /// <summary>
    /// Null means not set, which differs from an alpha of 0.
    /// </summary>
    internal float? Alpha { get; set; }
    internal Color? Color { get; set; }

    public void Clear() => (Alpha, Color) = (null, null);

    public void SetFloat(string name, float value)
    {
        if (name == "_Alpha")
            Alpha = value;
    }

    public void SetColor(string name, Color value)
    {
        if (name == "_Color")
            Color = value;
    }
}
