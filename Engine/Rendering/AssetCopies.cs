namespace Engine;

/// <summary>The platform's copies of assets. Each goes when its owner is destroyed, or once nobody holds the owner any more.</summary>
internal sealed class AssetCopies(IPlatform platform)
{
    /// <summary>By the handles of their copies, which the platform gives out again once they are free.</summary>
    readonly Dictionary<int, WeakReference<Asset>> owners = [];

    public int Count => owners.Count;

    public void Add(int handle, Asset owner) => owners[handle] = new(owner);

    public void Free(int handle)
    {
        owners.Remove(handle);
        platform.Free(handle);
    }

    /// <summary>Only a collection finds those that nobody holds.</summary>
    public void FreeForgotten()
    {
        foreach ((int handle, WeakReference<Asset> owner) in owners)
            if (!owner.TryGetTarget(out _))
                Free(handle);
    }
}
