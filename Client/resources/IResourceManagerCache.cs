using System.Diagnostics.CodeAnalysis;

namespace com.stonecrow.common.resources;

/// <summary>Files that were fetched before, by name and checksum. No operation throws.</summary>
public interface IResourceManagerCache
{
    bool TryLoadResourceFromCache(ResourceInfo resource, bool compareCrc, [NotNullWhen(true)] out byte[]? buffer);

    SaveResourceToCacheResult SaveResourceToCache(ResourceInfo resource, byte[] buffer);

    void Remove(ResourceInfo resource, RemoveResourceReason reason);

    void Clear();

    /// <summary>Stores the index if it has changed.</summary>
    void Save();
}

/// <summary>Those below zero should not happen.</summary>
public enum RemoveResourceReason
{
    Exception = -5,
    BadContent = -4,
    FileNotFound = -3,
    DirectoryNotFound = -2,
    UncachedFile = -1,
    InconsistentCrc = 1,
    Resave = 2,
    NoLongerNeeded = 3,
}

public enum SaveResourceToCacheResult
{
    Success,
    DiskFull,
    Failed,
}

/// <summary>Stands in for a cache that can't be opened.</summary>
public sealed class ResourceManagerCacheEmpty : IResourceManagerCache
{
    public bool TryLoadResourceFromCache(ResourceInfo resource, bool compareCrc, [NotNullWhen(true)] out byte[]? buffer)
    {
        buffer = null;
        return false;
    }

    public SaveResourceToCacheResult SaveResourceToCache(ResourceInfo resource, byte[] buffer) => SaveResourceToCacheResult.Success;

    public void Remove(ResourceInfo resource, RemoveResourceReason reason)
    {
    }

    public void Clear()
    {
    }

    public void Save()
    {
    }
}

public class ResourceCacheException(string message, ClientEventPairList parameters, Exception inner) : SCException(message, parameters, inner);

/// <summary>The device is to blame, so it is worth a warning only.</summary>
public class ResourceCacheIgnoreException(string message, ClientEventPairList parameters, Exception inner) : SCException(message, parameters, inner);
