using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.common.utils;
using com.stonecrow.ember.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.authorization;

namespace com.stonecrow.common.resources;

public readonly record struct LoadResourceResult(LoadResourceStatus Status, LoadResourceSource Source, ResourceInfo Resource, object? Data);

/// <summary>A load under way, kept to cancel it.</summary>
public interface ILoadingResourceAsyncResult
{
    bool IsCompleted { get; }
}

/// <summary>Loads the files that the servers name. So far it asks the game server each time.</summary>
public partial class ResourceManager : SceneComponent
{
    private const int InflatedSize = 16384;

    private readonly List<Load> m_loads = [];
    private AbstractClientNetworkConnector? m_networkConnector;

    /// <summary>The files come from web repositories.</summary>
    public bool IsRemoteServer { get; set; }

    public List<string> ResourceRepositories { get; set; } = [];

    /// <summary>Reads an object that comes with the program.</summary>
    public static LoadResourceStatus LoadSerializableEmberResource<T>(ResourceInfo resource, bool compareCrc, IClientObjectDeserializer deserializer, out T? obj)
        where T : class, StoneCrowSerializable
    {
        obj = null;
        var file = Assets.Load<TextAsset>(resource.Filename);
        return file == null ? LoadResourceStatus.CacheResourceNotFound : Read(resource, file.Bytes, deserializer, out obj);
    }

    /// <summary>Uses the connector's server from now on.</summary>
    public void Initialize(AbstractClientNetworkConnector networkConnector)
    {
        Deinitialize();
        m_networkConnector = networkConnector;
        networkConnector.Network!.MessageDispatcher.Register(MessageTypes.RESOURCE_ANSWER, OnResourceAnswerMessageReceived);
    }

    public void Deinitialize()
    {
        if (m_networkConnector != null && m_networkConnector.Network is { IsDisposed: false } network)
            network.MessageDispatcher.SafeUnregister(OnResourceAnswerMessageReceived);
        m_networkConnector = null;
    }

    public LoadResourceStatus LoadSerializableResource<T>(ResourceInfo resource, bool compareCrc, IClientObjectDeserializer deserializer, out T? obj)
        where T : class, StoneCrowSerializable
    {
        obj = null;
        return LoadResourceStatus.CacheResourceNotFound;
    }

    /// <summary>Calls back once with the bytes or, after a failure, with null.</summary>
    public ILoadingResourceAsyncResult LoadByteResourceAsync(
        ResourceInfo resource, object? data, WWWResourceType expectedResourceType, ResourceCategory resourceCategory, Action<LoadResourceResult, byte[]?> onResourceLoaded) =>
        Start(resource, bytes =>
        {
            var status = Unpack(resource, bytes, out var content);
            onResourceLoaded(new LoadResourceResult(status, LoadResourceSource.Web, resource, data), content);
        });

    /// <summary>Calls back once with the object or, after a failure, with null.</summary>
    public ILoadingResourceAsyncResult LoadSerializableResourceAsync<T>(
        ResourceInfo resource, object? data, ResourceCategory resourceCategory, Action<LoadResourceResult, StoneCrowSerializable?> onResourceLoaded)
        where T : class, StoneCrowSerializable =>
        Start(resource, bytes =>
        {
            var status = Read<T>(resource, bytes, m_networkConnector!.Network!.SerializationManager, out var obj);
            onResourceLoaded(new LoadResourceResult(status, LoadResourceSource.Web, resource, data), obj);
        });

    /// <summary>The load will not call back.</summary>
    public void CancelLoadingResourceAsync(ILoadingResourceAsyncResult? loading)
    {
        if (loading is Load load)
            load.IsCompleted = true;
    }

    /// <summary>Drops the copy in the cache.</summary>
    public void RemoveResource(ResourceInfo resource)
    {
    }

    private static LoadResourceStatus Read<T>(ResourceInfo resource, byte[]? bytes, IClientObjectDeserializer deserializer, out T? obj)
        where T : class, StoneCrowSerializable
    {
        obj = null;
        var status = Unpack(resource, bytes, out var content);
        if (status != LoadResourceStatus.Success)
            return status;
        try
        {
            obj = deserializer.DeserializeObject<T>(new ClientByteBuffer(content!, content!.Length), EmptySerializationLogger.instance);
            return LoadResourceStatus.Success;
        }
        catch (Exception error)
        {
            SCDebug.Exception("ResourceManager::Error while deserializing a object", error);
            return LoadResourceStatus.DeserializationException;
        }
    }

    /// <param name="bytes">Null when the server has no such file.</param>
    private static LoadResourceStatus Unpack(ResourceInfo resource, byte[]? bytes, out byte[]? content)
    {
        content = bytes;
        if (bytes == null)
            return LoadResourceStatus.BadServerResourceAnswer;
        if (!resource.Zipped)
            return LoadResourceStatus.Success;
        try
        {
            using var inflated = new System.IO.MemoryStream(InflatedSize);
            ClientArrayUtils.ZipDecompress(new System.IO.MemoryStream(bytes), inflated, new byte[4096]);
            content = inflated.ToArray();
            return LoadResourceStatus.Success;
        }
        catch (System.IO.InvalidDataException error)
        {
            SCDebug.Exception("Unable to unzip resource", error);
            content = null;
            return LoadResourceStatus.UnzipException;
        }
    }

    private Load Start(ResourceInfo resource, Action<byte[]?> onLoaded)
    {
        var load = new Load(resource, onLoaded);
        m_loads.Add(load);
        m_networkConnector!.Network!.SendMessageAsync(new ResourceRequest { Resource = resource });
        return load;
    }

    private void OnResourceAnswerMessageReceived(Message message)
    {
        var answer = (ResourceAnswer)message;
        var load = m_loads.Find(load => load.Resource.Filename == answer.Resource.Filename);
        if (load == null)
            return;
        m_loads.Remove(load);
        if (load.IsCompleted)
            return;
        load.IsCompleted = true;
        load.OnLoaded(answer.Data == null ? null : ClientArrayUtils.SBytesToBytes(answer.Data));
    }

    private sealed record Load(ResourceInfo Resource, Action<byte[]?> OnLoaded) : ILoadingResourceAsyncResult
    {
        public bool IsCompleted { get; set; }
    }
}
