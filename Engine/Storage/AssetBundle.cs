namespace Engine;

/// <summary>Assets in a zip file, or in a folder of the same name during development.</summary>
public sealed class AssetBundle : Asset
{
    internal AssetBundle(string name) => Name = name;

    public static AssetBundle? Open(string file) => throw new NotImplementedException();

    public static AssetBundle? Open(byte[] data) => throw new NotImplementedException();

    public T? Load<T>(string name) where T : EngineObject => throw new NotImplementedException();

    public void Unload(bool withLoadedAssets) => throw new NotImplementedException();
}

public sealed class BundleRequest : AsyncRequest
{
    internal BundleRequest()
    {
    }

    public IReadOnlyList<AssetBundle> Bundles { get; internal set; } = [];
}
