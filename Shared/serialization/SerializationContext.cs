using com.stonecrow.serialization.serializers;

namespace com.stonecrow.serialization;

/// <summary>
/// What one conversation knows: its codecs, its format version and the entities that it has
/// already carried. Belongs to one conversation alone.
/// </summary>
public abstract class SerializationContext
{
    public virtual int Version { get; set; }

    public virtual SerializationLogger EventLogger { get; set; }

    public virtual SerializationLogger InLogger { get; set; }

    public virtual SerializationLogger OutLogger { get; set; }

    public virtual CodecMap<int, EntitySerializer> SyntheticSerializers { get; set; } = new();

    public virtual CodecMap<int, EntityDeserializer> SyntheticDeserializers { get; set; } = new();

    public virtual CodecMap<string, ObjectSerializer> ObjectSerializers { get; set; } = new();

    public virtual CodecMap<string, ObjectDeserializer> ObjectDeserializers { get; } = new();

    public virtual CodecMap<string, EntityDeserializer> Deserializers { get; } = new();

    public virtual CodecMap<string, EntitySerializer> Serializers { get; } = new();

    public virtual CodecMap<int, MessageDeserializer> MessageDeserializers { get; } = new();

    public virtual CodecMap<int, MessageSerializer> MessageSerializers { get; } = new();

    public virtual CodecMap<int, ObjectSerializer> SyntheticObjectSerializers { get; set; } = new();

    public virtual CodecMap<int, ObjectDeserializer> SyntheticObjectDeserializers { get; set; } = new();

    /// <summary>The entity that the conversation has carried under the class and the id, or null.</summary>
    public abstract Entity getProcessed(string className, int id);

    public abstract Entity putProcessed(string className, int id, Entity entity);

    public abstract bool wasProcessed(string className, int id);

    public abstract void clearCache();

    public abstract void removeProcessed(string className);

    /// <summary>Called before an entity is written or read, and <see cref="afterEntity"/> behind it.</summary>
    public abstract void beforeEntity(string name, int id);

    public abstract void afterEntity(string name, int id);

    /// <summary>What <see cref="getProcessed"/> gives for an entity of the registry, by its place there.</summary>
    internal virtual Entity Known(int codec, int id) => getProcessed(CodecRegistry.EntityNames[codec], id);

    /// <summary>Keeps an entity of the registry; false when the conversation has carried it before.</summary>
    internal virtual bool Keep(int codec, int id, Entity entity)
    {
        var name = CodecRegistry.EntityNames[codec];
        if (wasProcessed(name, id))
        {
            return false;
        }
        putProcessed(name, id, entity);
        return true;
    }
}
