namespace Engine;

/// <summary>A shader with values, textures and keywords. Materials are equal only to themselves.</summary>
public sealed class Material : Asset
{
    public Material(Shader shader) => Shader = shader;

    public Material(Material source) => throw new NotImplementedException();

    public Shader Shader { get; set; }
    public Color Color { get; set; } = Color.White;
    public Texture? MainTexture { get; set; }
    public int DrawOrder { get; set; }
    public int PassCount => throw new NotImplementedException();

    public bool HasValue(string name) => throw new NotImplementedException();

    public float GetFloat(string name) => throw new NotImplementedException();

    public void SetFloat(string name, float value) => throw new NotImplementedException();

    public Color GetColor(string name) => throw new NotImplementedException();

    public void SetColor(string name, Color value) => throw new NotImplementedException();

    public Vector4 GetVector(string name) => throw new NotImplementedException();

    public void SetVector(string name, Vector4 value) => throw new NotImplementedException();

    public Texture? GetTexture(string name) => throw new NotImplementedException();

    public void SetTexture(string name, Texture? value) => throw new NotImplementedException();

    public void EnableKeyword(string name) => throw new NotImplementedException();

    public void DisableKeyword(string name) => throw new NotImplementedException();

    public bool IsKeywordEnabled(string name) => throw new NotImplementedException();
}

/// <summary>Values of one renderer that go over those of its material.</summary>
public sealed class MaterialValues
{
    public void Clear() => throw new NotImplementedException();

    public float GetFloat(string name) => throw new NotImplementedException();

    public void SetFloat(string name, float value) => throw new NotImplementedException();

    public void SetColor(string name, Color value) => throw new NotImplementedException();
}
