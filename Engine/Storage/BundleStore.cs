namespace Engine;

/// <summary>Loads bundles with what they need, as a manifest lists it.</summary>
public sealed class BundleStore
{
    public BundleStore(string manifestFile, string folder, Func<byte[], byte[]>? decrypt = null) => throw new NotImplementedException();

    public bool TryMap(string assetPath, out string bundle, out string asset) => throw new NotImplementedException();

    public BundleRequest Load(IReadOnlyList<string> bundles, Action<BundleRequest>? done = null) => throw new NotImplementedException();

    public AssetRequest LoadAsset(string path, Action<AssetRequest>? done = null) => throw new NotImplementedException();

    public void SetResident(string bundle, bool resident) => throw new NotImplementedException();

    public void Register(AssetBundle bundle) => throw new NotImplementedException();

    public void Unload(string bundle) => throw new NotImplementedException();
}
