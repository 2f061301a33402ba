/*
 * Wraps the serialization manager for callers that have no conversation at hand. Each call makes a
 * fresh manager, so nothing written or read earlier can be referred to, and a buffer made here can
 * be read on its own. The Serialize methods return a rewound buffer that goes straight into the
 * matching Deserialize method, which is how CopyEntity works.
 */
using System.Text;
using com.stonecrow.serialization;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common.network;

/// <summary>One-call writing, reading and copying, each with a conversation of its own.</summary>
public static class SerializationHelpers
{
    /// <summary>
    /// The trace is discarded; the codecs still need a logger to be passed.
    /// </summary>
    private static SerializationLogger Logger => EmptySerializationLogger.instance;

    public static IClientByteBuffer SerializeMessage(Message message, int bufferCapacity, int bufferMaxCapacity)
    {
        var buffer = new ClientExpandableByteBuffer(bufferCapacity, bufferMaxCapacity);
        // The returned position of the client sequence number is dropped, so a caller that must
        // fill in that number later needs the manager itself.
        ThreadSafeSerializationManager.CreateOrdinal().SerializeMessage(message, buffer, Logger);
        // Writing leaves the position behind the last byte; without the rewind a reader would
        // start at the end.
        buffer.Position = 0;
        return buffer;
    }

    public static IClientByteBuffer SerializeEntity(Entity entity, int bufferCapacity, int bufferMaxCapacity)
    {
        var buffer = new ClientExpandableByteBuffer(bufferCapacity, bufferMaxCapacity);
        ThreadSafeSerializationManager.CreateOrdinal().SerializeEntity(entity, buffer, Logger);
        buffer.Position = 0;
        return buffer;
    }

    public static IClientByteBuffer SerializeObject(StoneCrowSerializable obj, int bufferCapacity, int bufferMaxCapacity)
    {
        var buffer = new ClientExpandableByteBuffer(bufferCapacity, bufferMaxCapacity);
        ThreadSafeSerializationManager.CreateOrdinal().SerializeObject(obj, buffer, Logger);
        buffer.Position = 0;
        return buffer;
    }

    public static Message DeserializeMessage(IClientBuffer buffer, int messageType) =>
        ThreadSafeSerializationManager.CreateOrdinal().DeserializeMessage(messageType, buffer, Logger);

    public static Entity DeserializeEntity(IClientBuffer buffer, int entityType) =>
        ThreadSafeSerializationManager.CreateOrdinal().DeserializeEntity(entityType, buffer, Logger);

    public static T DeserializeMessage<T>(IClientBuffer buffer)
        where T : Message, new() =>
        ThreadSafeSerializationManager.CreateOrdinal().DeserializeMessage<T>(buffer, Logger);

    /// <summary>
    /// The codec is found by the full name of T, not by anything in the buffer, so T has to be the
    /// very class that was written.
    /// </summary>
    public static T DeserializeEntity<T>(IClientBuffer buffer)
        where T : Entity =>
        ThreadSafeSerializationManager.CreateOrdinal().DeserializeEntity<T>(buffer, Logger);

    public static T DeserializeObject<T>(IClientBuffer buffer)
        where T : class, StoneCrowSerializable =>
        ThreadSafeSerializationManager.CreateOrdinal().DeserializeObject<T>(buffer, Logger);

    /// <summary>A copy that shares nothing with the entity and holds what travels of it.</summary>
    public static T CopyEntity<T>(T entity, int bufferCapacity, int bufferMaxCapacity)
        where T : Entity =>
        DeserializeEntity<T>(SerializeEntity(entity, bufferCapacity, bufferMaxCapacity));
}

/// <summary>Collects the trace of a message as text.</summary>
public class ConsoleSerializationLoggerImpl : ConsoleSerializationLogger
{
    private readonly StringBuilder text = new();

    /// <summary>
    /// Lines pile up for the life of the logger, so use a new one for each trace that should stand
    /// alone.
    /// </summary>
    protected override void print(string str) => text.AppendLine(str);

    public override string ToString() => text.ToString();
}
