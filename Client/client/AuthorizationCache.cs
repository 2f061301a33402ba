/*
 * Holds serialized logon messages by type and the resource records of dictionaries by class name,
 * in memory and in one file. The Serialize methods fill the two tables and Save writes them out;
 * after a restart Load must refill them before the Deserialize methods can find anything. A
 * dictionary's content is not in the file: DeserializeDictionary reads the record and asks the
 * resource manager for the content. Save, Load and Delete report their errors instead of throwing,
 * while the Deserialize methods throw.
 */
using com.stonecrow.serialization;

namespace com.stonecrow.vyr.client.utils;

/// <summary>
/// What the server sent at the last logon: three messages, and where the dictionaries lie in the cache of
/// resources. With it a battle that was cut short is taken up again without a whole logon.
/// </summary>
public class AuthorizationCache
{
    private const string Filename = "rbi";
    private const int BufferCapacity = 1024;

    private readonly ThreadSafeSerializationManager m_serializationManager = ThreadSafeSerializationManager.CreateOrdinal();
    private readonly Dictionary<int, byte[]> m_storedMessages = new(4);
    private readonly Dictionary<string, byte[]> m_storedDictionaryResourceInfo = new(4);

    public static string GetFilename() => ResourceHelper.GetPersistentDataPath(Filename);

    public static void Delete()
    {
        try
        {
            // File.Delete is silent about a missing file but throws for a missing directory, hence
            // the separate catch.
            File.Delete(GetFilename());
        }
        catch (DirectoryNotFoundException)
        {
            // Then there is no file either.
        }
        catch (Exception error)
        {
            Report("AuthorizationCache.Delete::Unable to delete file", error);
        }
    }

    public void SerializeMessage(Message message)
    {
        var buffer = new ClientExpandableByteBuffer(BufferCapacity, int.MaxValue);
        m_serializationManager.SerializeMessage(message, buffer, EmptySerializationLogger.instance);
        // A second message of the same type replaces the first.
        m_storedMessages[message.Type] = ToArray(buffer);
    }

    /// <summary>Notes where the dictionary lies; its content stays there.</summary>
    public void SerializeDictionary(StoneCrowSerializable dictionary, ResourceInfo resource)
    {
        var buffer = new ClientExpandableByteBuffer(BufferCapacity, int.MaxValue);
        m_serializationManager.SerializeObject(resource, buffer, EmptySerializationLogger.instance);
        // The key is the simple name of the runtime class. DeserializeDictionary looks up
        // typeof(T).Name, so T must be that very class, not a base of it; renaming the class makes
        // stored entries unreachable.
        m_storedDictionaryResourceInfo[dictionary.GetType().Name] = ToArray(buffer);
    }

    /// <summary>The message that was stored; fails without one.</summary>
    public TMessage DeserializeMessage<TMessage>()
        where TMessage : Message, new()
    {
        var bytes = m_storedMessages[MessageHelper.GetMessageType<TMessage>()];
        return m_serializationManager.DeserializeMessage<TMessage>(new ClientByteBuffer(bytes, bytes.Length), EmptySerializationLogger.instance);
    }

    /// <summary>The dictionary from the cache of resources; fails when it isn't there any more.</summary>
    public T DeserializeDictionary<T>()
        where T : class, StoneCrowSerializable
    {
        var bytes = m_storedDictionaryResourceInfo[typeof(T).Name];
        var resource = m_serializationManager.DeserializeObject<ResourceInfo>(new ClientByteBuffer(bytes, bytes.Length), EmptySerializationLogger.instance);
        var status = ClientContext.ResourceManager!.LoadSerializableResource<T>(resource, true, m_serializationManager, out var dictionary);
        return status == LoadResourceStatus.Success
            ? dictionary!
            : throw new SCException("Could not load dictionary resource from the cache (status=" + status + ")");
    }

    public void Save()
    {
        try
        {
            using var content = new MemoryStream();
            using var writer = new BinaryWriter(content);
            // Layout: a count, then type, length and bytes for every message; then a second count,
            // with a name in place of the type. Load reads in this order, so change both together.
            writer.Write(m_storedMessages.Count);
            foreach (var (type, bytes) in m_storedMessages)
            {
                writer.Write(type);
                writer.Write(bytes.Length);
                writer.Write(bytes);
            }
            writer.Write(m_storedDictionaryResourceInfo.Count);
            foreach (var (name, bytes) in m_storedDictionaryResourceInfo)
            {
                writer.Write(name);
                writer.Write(bytes.Length);
                writer.Write(bytes);
            }
            // The content is complete in memory before the file is touched; an error while
            // building it leaves the old file as it was.
            ProtectedFile.Write(GetFilename(), content.ToArray());
        }
        catch (Exception error)
        {
            Report("AuthorizationCache.Save::Could not save to file", error);
        }
    }

    /// <summary>False when nothing, or nothing readable, is stored; then the cache is empty.</summary>
    public bool Load()
    {
        // Cleared before the read, so that a missing file doesn't leave entries from earlier
        // calls.
        m_storedMessages.Clear();
        m_storedDictionaryResourceInfo.Clear();
        try
        {
            if (ProtectedFile.Read(GetFilename()) is not { } content)
                return false;
            using var reader = new BinaryReader(new MemoryStream(content));
            // C# evaluates the index before the right-hand side, so the type is read first, then
            // the length, then the bytes, just as Save wrote them.
            for (var count = reader.ReadInt32(); count > 0; count--)
                m_storedMessages[reader.ReadInt32()] = reader.ReadBytes(reader.ReadInt32());
            for (var count = reader.ReadInt32(); count > 0; count--)
                m_storedDictionaryResourceInfo[reader.ReadString()] = reader.ReadBytes(reader.ReadInt32());
            return true;
        }
        catch (Exception error)
        {
            // The error may come halfway, with some entries already stored; a partial cache must
            // not pass for a whole one.
            m_storedMessages.Clear();
            m_storedDictionaryResourceInfo.Clear();
            Report("AuthorizationCache.Load::Could not load file", error);
            return false;
        }
    }

    /// <summary>
    /// The buffer's array can be longer than what was written, so the first Length bytes alone are
    /// copied.
    /// </summary>
    private static byte[] ToArray(ClientExpandableByteBuffer buffer) => buffer.GetBuffer().AsSpan(0, buffer.Length).ToArray();

    private static void Report(string message, Exception error)
    {
        var parameters = new ClientEventPairList { { CEParamNameS.Filename, GetFilename() } };
        // A refused access or a full disk comes from the player's machine and is logged as a
        // warning; anything else is logged as an exception.
        if (error is UnauthorizedAccessException || ExceptionUtils.IsDiskFullException(error))
            SCDebug.Warning(message, parameters, error);
        else
            SCDebug.Exception(message, parameters, error);
    }
}
