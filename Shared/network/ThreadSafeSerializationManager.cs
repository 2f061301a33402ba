/*
 * Runs the codecs of a SerializationContext under two locks, one for each direction. A call looks
 * up its codec by type number or class name, takes the lock of its direction, runs the codec and
 * resets the identity that tracked back-references during the call. The context lives on between
 * calls and carries what the conversation remembers of its entities until Clear.
 */
using System.Threading;
using com.stonecrow.extensions;
using com.stonecrow.serialization;
using com.stonecrow.serialization.serializers;
using com.stonecrow.vyr.messages;

namespace com.stonecrow.common.network;

/// <summary>
/// Writes and reads the messages, entities and objects of one conversation. One thread may write
/// while another reads. Every call is complete in itself but for the entities, which the
/// conversation carries once.
/// </summary>
public class ThreadSafeSerializationManager(
    SerializationContext context,
    ClientSerializationIdentity serializationIdentity,
    ClientDeserializationIdentity deserializationIdentity)
    : IClientSerializationManager, IClientObjectSerializer, IClientObjectDeserializer, IClientEntitySerializer,
        IClientEntityDeserializer, IClientMessageSerializer, IClientMessageDeserializer
{
    /// <summary>
    /// Guards serializationIdentity, and deserializationLock guards deserializationIdentity. No
    /// method holds both at once, so the two directions can't block each other.
    /// </summary>
    private readonly Lock serializationLock = new();
    private readonly Lock deserializationLock = new();

    public SerializationContext Context { get; } = context;

    /// <summary>A manager that keeps the entities of the whole conversation together.</summary>
    public static ThreadSafeSerializationManager CreateOrdinal() => Create(new FilledSerializationContextFactory().ordinal());

    /// <summary>A manager over a context of the factory, with back-references to objects.</summary>
    public static ThreadSafeSerializationManager Create(SerializationContext context)
    {
        var identity = new ClientSerializationIdentity();
        var didentity = new ClientDeserializationIdentity();
        // The same two identities go into the context, where the codecs reach them, and into the
        // manager, which resets them. With different instances the resets would miss the ones in
        // use.
        return new ThreadSafeSerializationManager(
            new SessionIdentitySerializationContext(context, identity, didentity), identity, didentity);
    }

    public void Clear() => Context.clearCache();

    public void ResetBuffers()
    {
        // Waits for a write in progress, so its buffers aren't reset under it. This lock is
        // released before the other is taken.
        lock (serializationLock)
        {
            serializationIdentity.ResetBuffers();
        }
        lock (deserializationLock)
        {
            deserializationIdentity.ResetBuffers();
        }
    }

    public void SerializeObject(StoneCrowSerializable obj, StoneCrowByteBuffer buffer, SerializationLogger logger)
    {
        // Found by the runtime class, so a subclass needs a codec of its own. The lookup comes
        // before the lock and before any writing: an unknown class throws with the buffer
        // untouched.
        var serializer = Find(Context.ObjectSerializers, obj.GetType().FullName);
        lock (serializationLock)
        {
            try
            {
                serializer.serialize(obj, buffer, Context, logger);
            }
            finally
            {
                // In finally, because a codec that throws halfway would otherwise leave its
                // objects behind, and the next call could write references to things its reader
                // never got.
                serializationIdentity.reset();
            }
        }
    }

    public void SerializeEntity(Entity entity, StoneCrowByteBuffer buffer, SerializationLogger logger)
    {
        var serializer = Find(Context.SyntheticSerializers, entity.EntityType);
        lock (serializationLock)
        {
            try
            {
                serializer.serialize(entity, buffer, Context, logger);
            }
            finally
            {
                serializationIdentity.reset();
            }
        }
    }

    public int SerializeMessage(Message message, StoneCrowByteBuffer buffer, SerializationLogger logger)
    {
        var serializer = Find(Context.MessageSerializers, message.Type);
        lock (serializationLock)
        {
            try
            {
                // The position is worked out before the finally block runs, so the reset doesn't
                // affect it.
                return serializer.serialize(message, buffer, Context, logger);
            }
            finally
            {
                serializationIdentity.reset();
            }
        }
    }

    public T DeserializeObject<T>(StoneCrowByteBuffer buffer, SerializationLogger logger)
        where T : class, StoneCrowSerializable
    {
        var deserializer = Find(Context.ObjectDeserializers, typeof(T).FullName);
        lock (deserializationLock)
        {
            try
            {
                return Extensions.Cast<T>(deserializer.deserialize(buffer, Context, logger));
            }
            finally
            {
                // Back-references count within one call only; the reset keeps those of the next
                // call from resolving to objects of this one.
                deserializationIdentity.reset();
            }
        }
    }

    /// <summary>
    /// Looks up by type number, while the generic overload looks up by class name in another map;
    /// both then share Read.
    /// </summary>
    public Entity DeserializeEntity(int entityType, StoneCrowByteBuffer buffer, SerializationLogger logger) =>
        Read(Find(Context.SyntheticDeserializers, entityType), buffer, logger);

    public T DeserializeEntity<T>(StoneCrowByteBuffer buffer, SerializationLogger logger)
        where T : Entity =>
        Extensions.Cast<T>(Read(Find(Context.Deserializers, typeof(T).FullName), buffer, logger));

    public Message DeserializeMessage(int messageType, StoneCrowByteBuffer buffer, SerializationLogger logger)
    {
        var deserializer = Find(Context.MessageDeserializers, messageType);
        lock (deserializationLock)
        {
            try
            {
                return deserializer.deserialize(buffer, Context, logger);
            }
            finally
            {
                deserializationIdentity.reset();
            }
        }
    }

    /// <summary>
    /// Creates a T just to ask for its number, then follows the same path as the overload above.
    /// </summary>
    public T DeserializeMessage<T>(StoneCrowByteBuffer buffer, SerializationLogger logger)
        where T : Message, new() =>
        Extensions.Cast<T>(DeserializeMessage(new T().Type, buffer, logger));

    private Entity Read(EntityDeserializer deserializer, StoneCrowByteBuffer buffer, SerializationLogger logger)
    {
        lock (deserializationLock)
        {
            try
            {
                return deserializer.deserialize(buffer, Context, logger);
            }
            finally
            {
                deserializationIdentity.reset();
            }
        }
    }

    /// <summary>
    /// Turns a missing codec, which the map reports as null, into an exception that names the key,
    /// such as key='11'.
    /// </summary>
    private static TCodec Find<TKey, TCodec>(CodecMap<TKey, TCodec> codecs, TKey key)
        where TCodec : class =>
        codecs[key] ?? throw new KeyNotFoundException("The key is not found in the dictionary (key='" + key + "').");
}
