using com.stonecrow.vyr.messages;

namespace com.stonecrow.serialization;

public interface EntitySerializer
{
    void serialize(Entity entity, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger);
}

public interface EntityDeserializer
{
    Entity deserialize(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger);
}

public interface MessageSerializer
{
    /// <summary>Writes the message and returns the position of its client sequence number.</summary>
    int serialize(Message message, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger);
}

public interface MessageDeserializer
{
    Message deserialize(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger);
}

public interface ObjectSerializer
{
    void serialize(object data, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger);
}

/// <summary>
/// Reads in two steps, so that an object can be referred to from inside its own body.
/// </summary>
public abstract class ObjectDeserializer
{
    public virtual object deserialize(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
        var entity = create(buffer, context, logger);
        if (entity != null)
        {
            content(entity, buffer, context, logger);
        }
        return entity;
    }

    /// <summary>Reads the presence marker and makes the empty instance, or null.</summary>
    public abstract object create(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger);

    /// <summary>Reads the body into the instance.</summary>
    public abstract void content(object entity, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger);
}

public interface EntityLogger
{
    void log(Entity entity, SerializationContext context);
}

public interface MessageLogger
{
    void log(Message message, SerializationContext context);
}

public interface ObjectLogger
{
    void log(StoneCrowSerializable data, SerializationContext context);
}
