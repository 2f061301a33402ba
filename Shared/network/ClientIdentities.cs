using com.stonecrow.serialization;

namespace com.stonecrow.common.network;

/// <summary>Numbers the objects of one message as they are written.</summary>
public class ClientSerializationIdentity : SerializationIdentity
{
    public const int DefaultCapacity = 32;

    private Dictionary<StoneCrowSerializable, int> idsByObjects = new(DefaultCapacity);
    private int nextId;

    public SerializationPair identity(StoneCrowSerializable obj)
    {
        if (!idsByObjects.TryAdd(obj, nextId))
        {
            return new SerializationPair(false, idsByObjects[obj]);
        }
        return new SerializationPair(true, nextId++);
    }

    public void reset()
    {
        idsByObjects.Clear();
        nextId = 0;
    }

    /// <summary>Releases the memory that a large message took.</summary>
    public void ResetBuffers() => idsByObjects = new Dictionary<StoneCrowSerializable, int>(DefaultCapacity);
}

/// <summary>Keeps the objects of one message by their numbers, which follow each other, as they are read.</summary>
public class ClientDeserializationIdentity : DeserializationIdentity
{
    public const int DefaultCapacity = 32;

    private List<StoneCrowSerializable> objects = new(DefaultCapacity);
    private int nextId;

    public int nextIdentity() => nextId++;

    public void put(StoneCrowSerializable obj, int id)
    {
        if (id != objects.Count)
        {
            throw new ArgumentException("An element with the same key already exists in the dictionary (key='" + id + "').");
        }
        objects.Add(obj);
    }

    public StoneCrowSerializable get(int id) => (uint)id < (uint)objects.Count
        ? objects[id]
        : throw new KeyNotFoundException("The key is not found in the dictionary (key='" + id + "').");

    public void reset()
    {
        objects.Clear();
        nextId = 0;
    }

    /// <summary>Releases the memory that a large message took.</summary>
    public void ResetBuffers() => objects = new List<StoneCrowSerializable>(DefaultCapacity);
}
