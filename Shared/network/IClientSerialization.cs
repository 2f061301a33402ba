/*
 * Contracts for writing and reading the messages, entities and objects of one conversation, split
 * so that a caller can depend on a single kind and direction. ThreadSafeSerializationManager
 * implements all of them over one SerializationContext.
 */
using com.stonecrow.serialization;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common.network;

public interface IClientSerializationManager
{
    SerializationContext Context { get; }

    /// <summary>Forgets every entity that the conversation has carried.</summary>
    void Clear();

    /// <summary>Gives back the memory that a very large message took.</summary>
    void ResetBuffers();
}

public interface IClientObjectSerializer
{
    void SerializeObject(StoneCrowSerializable obj, StoneCrowByteBuffer buffer, SerializationLogger logger);
}

public interface IClientObjectDeserializer
{
    T DeserializeObject<T>(StoneCrowByteBuffer buffer, SerializationLogger logger)
        where T : class, StoneCrowSerializable;
}

public interface IClientEntitySerializer
{
    void SerializeEntity(Entity entity, StoneCrowByteBuffer buffer, SerializationLogger logger);
}

public interface IClientEntityDeserializer
{
    /// <summary>
    /// The caller brings the type number, because the codec is chosen by it before anything is read
    /// from the buffer.
    /// </summary>
    Entity DeserializeEntity(int entityType, StoneCrowByteBuffer buffer, SerializationLogger logger);

    T DeserializeEntity<T>(StoneCrowByteBuffer buffer, SerializationLogger logger)
        where T : Entity;
}

public interface IClientMessageSerializer
{
    /// <summary>Writes the message and returns the position of its client sequence number.</summary>
    int SerializeMessage(Message message, StoneCrowByteBuffer buffer, SerializationLogger logger);
}

public interface IClientMessageDeserializer
{
    Message DeserializeMessage(int messageType, StoneCrowByteBuffer buffer, SerializationLogger logger);

    /// <summary>
    /// The new() constraint lets the implementation take the type number from a fresh T, so none
    /// has to be passed.
    /// </summary>
    T DeserializeMessage<T>(StoneCrowByteBuffer buffer, SerializationLogger logger)
        where T : Message, new();
}
