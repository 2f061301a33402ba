namespace com.stonecrow.serialization;

/// <summary>Stands in for the codec of an absent value: writes nothing.</summary>
public sealed class NullEntitySerializer : EntitySerializer
{
    public static readonly NullEntitySerializer instance = new();

    public void serialize(Entity entity, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
    }
}

/// <summary>Stands in for the codec of an absent value: reads nothing.</summary>
public sealed class NullEntityDeserializer : EntityDeserializer
{
    public static readonly NullEntityDeserializer instance = new();

    public Entity deserialize(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger) => null;
}

/// <summary>Stands in for the codec of an absent value: writes nothing.</summary>
public sealed class NullObjectSerializer : ObjectSerializer
{
    public static readonly NullObjectSerializer instance = new();

    public void serialize(object data, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
    }
}

/// <summary>Stands in for the codec of an absent value: reads nothing.</summary>
public sealed class NullObjectDeserializer : ObjectDeserializer
{
    public static readonly NullObjectDeserializer instance = new();

    public override object create(StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger) => null;

    public override void content(object entity, StoneCrowByteBuffer buffer, SerializationContext context, SerializationLogger logger)
    {
    }
}
