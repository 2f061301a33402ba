/*
 * Decides whether the cache answers a request or the file has to be fetched. The asynchronous
 * methods build a ResourceLoad and pass it to Start, which asks the cache within the call and
 * starts a routine for the repositories or the game server only after a miss or a copy that won't
 * unzip. Both routines bring their bytes to LoadWebResourceFromBuffer, which decodes them and
 * stores them in the cache. The synchronous methods never fetch: they read the cache or a built-in
 * asset. The first component created registers itself in ClientContext, and later ones remove
 * themselves.
 */
using com.stonecrow.serialization;

namespace com.stonecrow.common.resources;

/// <summary>
/// Data is the object that the caller passed when starting the load, handed back unchanged.
/// </summary>
public readonly record struct LoadResourceResult(LoadResourceStatus Status, LoadResourceSource Source, ResourceInfo Resource, object? Data);

/// <summary>Without bytes after a failure.</summary>
public delegate void OnByteResourceLoadedDelegate(LoadResourceResult result, byte[]? buffer);

/// <summary>Without an object after a failure.</summary>
public delegate void OnSerializableResourceLoadedDelegate(LoadResourceResult result, StoneCrowSerializable? obj);

/// <summary>A load under way, kept to watch or to cancel it.</summary>
public interface ILoadingResourceAsyncResult : IAsyncResult
{
    /// <summary>
    /// Becomes 1 when the bytes from the web or the server are there, before they are decoded. A
    /// load that the cache answers leaves it at 0.
    /// </summary>
    float Progress { get; }
}

/// <summary>
/// Loads the files that the servers name: from the cache, else from web repositories or the game server. Every load calls
/// back once, unless it is cancelled; what the cache holds does so within the call. Nothing is thrown at the caller.
/// </summary>
public partial class ResourceManager : SceneComponent
{
    /// <summary>The files come from web repositories.</summary>
    public bool IsRemoteServer { get; set; }

    /// <summary>
    /// A download walks through this very list over many steps, so put a new list here instead of
    /// changing the old one: adding or removing an entry would make a running loop throw.
    /// </summary>
    public List<string> ResourceRepositories { get; set; } = [];

    /// <summary>
    /// Opened at first use and then kept, even if opening failed and the empty cache took its
    /// place.
    /// </summary>
    private IResourceManagerCache Cache => field ??= OpenCache();

    /// <summary>Reads an object that comes with the program.</summary>
    public static LoadResourceStatus LoadSerializableEmberResource<T>(ResourceInfo resource, bool compareCrc, IClientObjectDeserializer deserializer,
        out T? obj)
        where T : class, StoneCrowSerializable
    {
        obj = null;
        if (!CheckResourceInfo(resource, compareCrc))
            return LoadResourceStatus.BadResourceInfo;
        var file = Assets.Load<TextAsset>(resource.Filename);
        if (file == null)
            return LoadResourceStatus.CacheResourceNotFound;
        // Decoded like any other file, so a built-in asset has to be zipped if its resource says
        // so. It doesn't touch the cache.
        var status = new ResourceDecoder(resource, Reader<T>(deserializer)).Decode(file.Bytes, LoadResourceSource.BuiltIn, out var value);
        obj = (T?)value;
        return status;
    }

    /// <summary>From the cache alone.</summary>
    public LoadResourceStatus LoadByteResource(ResourceInfo resource, bool compareCrc, out byte[]? buffer)
    {
        var status = LoadFromCache(new ResourceDecoder(resource, null), compareCrc, out var value);
        buffer = (byte[]?)value;
        return status;
    }

    /// <summary>From the cache alone.</summary>
    public LoadResourceStatus LoadSerializableResource<T>(ResourceInfo resource, bool compareCrc, IClientObjectDeserializer deserializer, out T? obj)
        where T : class, StoneCrowSerializable
    {
        var status = LoadFromCache(new ResourceDecoder(resource, Reader<T>(deserializer)), compareCrc, out var value);
        obj = (T?)value;
        // LoadFromCache has already removed a copy that won't unzip, so for the caller it is the
        // same as a miss. LoadByteResource passes the unzip status on instead.
        return status == LoadResourceStatus.UnzipException ? LoadResourceStatus.CacheResourceNotFound : status;
    }

    public ILoadingResourceAsyncResult LoadByteResourceAsync(
        ResourceInfo resource, object? data, WWWResourceType expectedResourceType, ResourceCategory resourceCategory,
        OnByteResourceLoadedDelegate onResourceLoaded) =>
        LoadByteResourceAsync(resource, data, expectedResourceType, resourceCategory, ResourceRepositories, onResourceLoaded);

    public ILoadingResourceAsyncResult LoadByteResourceAsync(
        ResourceInfo resource, object? data, WWWResourceType expectedResourceType, ResourceCategory resourceCategory, List<string> resourceRepositories,
        OnByteResourceLoadedDelegate onResourceLoaded) => Start(
        new ResourceLoad(new ResourceDecoder(resource, null), data, resourceCategory, (result, value) => onResourceLoaded(result, (byte[]?)value))
        {
            // What travels is the zipped form, so the type that the caller expects can be asked
            // for only if the file isn't zipped.
            ExpectedType = resource.Zipped ? WWWResourceType.Binary : expectedResourceType,
        },
        resourceRepositories);

    /// <summary>Reads with the codec of the connection, so a connector has to be bound.</summary>
    public ILoadingResourceAsyncResult LoadSerializableResourceAsync<T>(
        ResourceInfo resource, object? data, ResourceCategory resourceCategory, OnSerializableResourceLoadedDelegate onResourceLoaded)
        where T : class, StoneCrowSerializable =>
        LoadSerializableResourceAsync<T>(resource, data, resourceCategory, ResourceRepositories, onResourceLoaded);

    public ILoadingResourceAsyncResult LoadSerializableResourceAsync<T>(
        ResourceInfo resource, object? data, ResourceCategory resourceCategory, List<string> resourceRepositories,
        OnSerializableResourceLoadedDelegate onResourceLoaded)
        where T : class, StoneCrowSerializable
    {
        // The reader keeps this serialization manager, even if another connector is bound while
        // the load is under way.
        var decoder = new ResourceDecoder(resource, Reader<T>(m_networkConnector!.Network!.SerializationManager));
        return Start(new ResourceLoad(decoder, data, resourceCategory, (result, value) => onResourceLoaded(result, (T?)value)), resourceRepositories);
    }

    /// <summary>The load will not call back.</summary>
    public void CancelLoadingResourceAsync(IAsyncResult? loading) => (loading as ResourceLoad)?.Cancel();

    public SaveResourceToCacheResult AddResource(ResourceInfo resource, byte[] buffer)
    {
        // The index is stored after the attempt whatever its result, and the caller gets that
        // result.
        var result = Cache.SaveResourceToCache(resource, buffer);
        Cache.Save();
        return result;
    }

    public void RemoveResource(ResourceInfo resource) => RemoveResources([resource]);

    public void RemoveResources(IEnumerable<ResourceInfo> resources)
    {
        foreach (var resource in resources)
            Cache.Remove(resource, RemoveResourceReason.NoLongerNeeded);
        // Once for the whole batch, not after each file.
        Cache.Save();
    }

    public void Clear()
    {
        Cache.Clear();
        Cache.Save();
    }

    protected override void OnCreated()
    {
        // A second manager destroys its own scene object and leaves the registered one, with its
        // cache and its loads, in place.
        if (ClientContext.ResourceManager != null)
        {
            SceneObject.Destroy(SceneObject);
            return;
        }
        ClientContext.ResourceManager = this;
        SceneObject.KeepOverScenes(SceneObject);
        LogEmber.Instance.Init();
    }

    protected override void OnDestroyed()
    {
        // A duplicate that removed itself was never registered, so its end must not close the log
        // that the registered manager uses.
        if (ReferenceEquals(ClientContext.ResourceManager, this))
            LogEmber.Instance.Close();
    }

    /// <summary>
    /// Falls back to the empty cache after any failure: each lookup then misses and files are
    /// fetched anew, but loading still works. A fault of the device is only a warning, so its
    /// handler has to stand before the general one.
    /// </summary>
    private static IResourceManagerCache OpenCache()
    {
        try
        {
            return new ResourceManagerCache();
        }
        catch (ResourceCacheIgnoreException error)
        {
            SCDebug.Warning("ResourceManager::Initialize Cache: " + error);
        }
        catch (Exception error)
        {
            SCDebug.Exception("ResourceManager::Initialize Cache", error);
        }
        return new ResourceManagerCacheEmpty();
    }

    /// <summary>
    /// Whatever the deserializer throws comes out of Read, and Decode turns it into
    /// DeserializationException.
    /// </summary>
    private static ResourceReader Reader<T>(IClientObjectDeserializer deserializer)
        where T : class, StoneCrowSerializable =>
        new(typeof(T), bytes => deserializer.DeserializeObject<T>(new ClientByteBuffer(bytes, bytes.Length), EmptySerializationLogger.instance));

    private static bool CheckResourceInfo(ResourceInfo resource, bool compareCrc)
    {
        // The checksum is required only if it will be compared. If both fields are empty, only the
        // file name is reported.
        var missing = string.IsNullOrEmpty(resource.Filename) ? "Filename" : compareCrc && string.IsNullOrEmpty(resource.Crc) ? "Crc" : null;
        // The folder test comes after the one for empty names, so it never gets null. It looks at
        // whole parts between slashes or backslashes: "maps/../x" has the part ".." and is
        // refused, while "a..b" passes.
        var fault = missing != null ? $"'Resource.{missing}' is null or empty"
            : LeavesFolder(resource.Filename) ? "'Resource.Filename' leads out of its folder" : null;
        if (fault != null)
            SCDebug.Error("ResourceManager::Bad requested resource: field " + fault);
        return fault == null;
    }

    /// <summary>Names come from servers, and become a part of an address and of a path.</summary>
    private static bool LeavesFolder(string filename) => filename.Split('/', '\\').Contains("..");

    /// <summary>A copy that can't be decoded leaves the cache.</summary>
    private LoadResourceStatus LoadFromCache(ResourceDecoder decoder, bool compareCrc, out object? value)
    {
        value = null;
        if (!CheckResourceInfo(decoder.Resource, compareCrc))
            return LoadResourceStatus.BadResourceInfo;
        // Stands for a miss, since the condition below sets another status only after the cache
        // has given bytes.
        var status = LoadResourceStatus.CacheResourceNotFound;
        // Both kinds of decoding failure remove the copy, so that the next request doesn't meet it
        // again.
        if (Cache.TryLoadResourceFromCache(decoder.Resource, compareCrc, out var bytes)
            && (status = decoder.Decode(bytes, LoadResourceSource.Cache, out value)) != LoadResourceStatus.Success)
            Cache.Remove(decoder.Resource, RemoveResourceReason.BadContent);
        Cache.Save();
        return status;
    }

    private ResourceLoad Start(ResourceLoad load, List<string> repositories)
    {
        // Here the checksum is always compared, so an asynchronous load needs a resource with a
        // checksum.
        var status = LoadFromCache(load.Decoder, true, out var value);
        // A bad resource description is not sent on to a server. A cached copy that unzips but
        // can't be read ends the load with that failure; as the copy has been removed, the next
        // request fetches the file.
        if (status is LoadResourceStatus.CacheResourceNotFound or LoadResourceStatus.UnzipException)
            StartRemote(load, repositories);
        else
            load.End(status, status == LoadResourceStatus.BadResourceInfo ? LoadResourceSource.Unknown : LoadResourceSource.Cache, value);
        // If the cache had the answer, the load is already completed here, and the callback ran
        // before the caller got this handle.
        return load;
    }

    private void StartRemote(ResourceLoad load, List<string> repositories)
    {
        // Catches what goes wrong at the start, such as a request without a connector, so that the
        // caller gets a callback with Failed instead of an exception.
        try
        {
            StartRoutine(IsRemoteServer ? LoadFromRepositories(load, repositories) : RequestFromServer(load));
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            load.End(LoadResourceStatus.Failed);
        }
    }

    /// <summary>Only what decodes is stored, as it came.</summary>
    private LoadResourceStatus LoadWebResourceFromBuffer(ResourceLoad load, byte[] bytes, out object? value)
    {
        load.Progress = 1;
        var status = load.Decoder.Decode(bytes, LoadResourceSource.Web, out value);
        // The result of storing is not looked at, so a full disk doesn't turn a good load into a
        // failure. The bytes are kept still zipped, because LoadFromCache decodes them in the same
        // way.
        if (status == LoadResourceStatus.Success)
            AddResource(load.Resource, bytes);
        return status;
    }
}
