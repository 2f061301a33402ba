/*
 * Wraps one object codec in another, so that a subclass such as the identity codecs can add work
 * around calls that otherwise pass straight through to a codec that can be swapped.
 */
namespace com.stonecrow.serialization;

public class DelegatingObjectSerializer(ObjectSerializer serializer) : ObjectSerializer
{
    public virtual ObjectSerializer Serializer { get; set; } = serializer;

    public virtual void serialize(object data, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger) =>
        Serializer.serialize(data, buffer, context, logger);
}

/// <summary>
/// The inherited deserialize calls create and content here, so an inner codec's own deserialize is
/// not entered.
/// </summary>
public class DelegatingObjectDeserializer(ObjectDeserializer deserializer) : ObjectDeserializer
{
    public virtual ObjectDeserializer Deserializer { get; set; } = deserializer;

    public override object create(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger) =>
        Deserializer.create(buffer, context, logger);

    public override void content(object entity, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger) =>
        Deserializer.content(entity, buffer, context, logger);
}
