/*
 * Passes every property and call of a context on to another, so that a subclass can change single
 * members and leave the rest alone. It keeps no codecs, version or entities for its own use:
 * whatever is set or stored through it lands in the wrapped context, and everyone else who holds
 * that context sees it. The wrapped context must not be null, since nothing here checks for it
 * before the first use.
 */
namespace com.stonecrow.serialization;

public class DelegatingSerializationContext(SerializationContext context) : SerializationContext
{
    /// <summary>
    /// Fixed at construction, so that the codecs and the entities cannot come from different
    /// contexts halfway through a conversation.
    /// </summary>
    public SerializationContext Context { get; } = context;

    public override int Version
    {
        get => Context.Version;
        set => Context.Version = value;
    }

    public override SerializationLogger EventLogger
    {
        get => Context.EventLogger;
        set => Context.EventLogger = value;
    }

    public override SerializationLogger InLogger
    {
        get => Context.InLogger;
        set => Context.InLogger = value;
    }

    public override SerializationLogger OutLogger
    {
        get => Context.OutLogger;
        set => Context.OutLogger = value;
    }

    public override CodecMap<int, EntitySerializer> SyntheticSerializers
    {
        get => Context.SyntheticSerializers;
        set => Context.SyntheticSerializers = value;
    }

    public override CodecMap<int, EntityDeserializer> SyntheticDeserializers
    {
        get => Context.SyntheticDeserializers;
        set => Context.SyntheticDeserializers = value;
    }

    public override CodecMap<string, ObjectSerializer> ObjectSerializers
    {
        get => Context.ObjectSerializers;
        set => Context.ObjectSerializers = value;
    }

    /// <summary>
    /// This map and the others without a setter can't be replaced, but codecs stored in them still
    /// go into the wrapped context.
    /// </summary>
    public override CodecMap<string, ObjectDeserializer> ObjectDeserializers => Context.ObjectDeserializers;

    public override CodecMap<string, EntityDeserializer> Deserializers => Context.Deserializers;

    public override CodecMap<string, EntitySerializer> Serializers => Context.Serializers;

    public override CodecMap<int, MessageDeserializer> MessageDeserializers => Context.MessageDeserializers;

    public override CodecMap<int, MessageSerializer> MessageSerializers => Context.MessageSerializers;

    public override CodecMap<int, ObjectSerializer> SyntheticObjectSerializers
    {
        get => Context.SyntheticObjectSerializers;
        set => Context.SyntheticObjectSerializers = value;
    }

    public override CodecMap<int, ObjectDeserializer> SyntheticObjectDeserializers
    {
        get => Context.SyntheticObjectDeserializers;
        set => Context.SyntheticObjectDeserializers = value;
    }

    public override Entity getProcessed(string className, int id) => Context.getProcessed(className, id);

    public override Entity putProcessed(string className, int id, Entity entity) =>
        Context.putProcessed(className, id, entity);

    public override bool wasProcessed(string className, int id) => Context.wasProcessed(className, id);

    public override void clearCache() => Context.clearCache();

    public override void removeProcessed(string className) => Context.removeProcessed(className);

    public override void beforeEntity(string name, int id) => Context.beforeEntity(name, id);

    public override void afterEntity(string name, int id) => Context.afterEntity(name, id);

    /// <summary>
    /// Passed on although the base class has a version that works by name: the wrapped context may
    /// look up by place directly.
    /// </summary>
    internal override Entity Known(int codec, int id) => Context.Known(codec, id);

    /// <summary>
    /// The inherited version would check and store in two calls. OrdinalContext does both under one
    /// lock, and this keeps it so through the wrapper.
    /// </summary>
    internal override bool Keep(int codec, int id, Entity entity) => Context.Keep(codec, id, entity);
}
