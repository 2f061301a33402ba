/*
 * Gives objects running numbers, so that a repeated one can be referred to by its number. The
 * writing side looks an object up and counts on if it is new; the reading side takes numbers from
 * nextIdentity and stores objects with put. The two agree only if they meet objects in the same
 * order and reset at the same points.
 */
namespace com.stonecrow.serialization;

/// <summary>Numbers objects from 0 in the order in which they are met, equal ones alike.</summary>
public abstract class ThroughSerializationIdentity(int capacity) : SerializationIdentity
{
    public virtual Dictionary<StoneCrowSerializable, int> IdentifiersByObjects { get; protected set; } = new(capacity);

    public virtual int Counter { get; protected set; }

    public SerializationPair identity(StoneCrowSerializable obj)
    {
        // Objects A, B, A give (true, 0), (true, 1), (false, 0): the flag tells whether the object
        // is new.
        if (IdentifiersByObjects.TryGetValue(obj, out var id))
        {
            return new SerializationPair(false, id);
        }
        IdentifiersByObjects.Add(obj, Counter);
        return new SerializationPair(true, Counter++);
    }

    public abstract void reset();

    public override string ToString() => "ThroughSerializationIdentity{counter=" + Counter
        + ", identifiersByObjects=[" + string.Join(", ", IdentifiersByObjects.Select(pair => pair.Key + "=" + pair.Value)) + "]}";
}

public class ThroughSerializationIdentityRecreate(int capacity) : ThroughSerializationIdentity(capacity)
{
    public override void reset()
    {
        // Counter still holds the number of objects met and sizes the new dictionary, so it may be
        // cleared only afterwards.
        IdentifiersByObjects = new Dictionary<StoneCrowSerializable, int>(Counter);
        Counter = 0;
    }

    public override string ToString() => "ThroughSerializationIdentityRecreate{} " + base.ToString();
}

/// <summary>Starts numbering anew at each reset; the old objects stay until others take their numbers.</summary>
public class ThroughDeserializationIdentity(int capacity) : DeserializationIdentity
{
    private int counter;

    public virtual Dictionary<int, StoneCrowSerializable> ObjectsByIdentifiers { get; protected set; } = new(capacity);

    public void put(StoneCrowSerializable obj, int id) => ObjectsByIdentifiers[id] = obj;

    /// <summary>
    /// Throws KeyNotFoundException for a number that has no object.
    /// </summary>
    public StoneCrowSerializable get(int id) => ObjectsByIdentifiers[id];

    public int nextIdentity() => counter++;

    public virtual void reset() => counter = 0;
}

public class ThroughDeserializationIdentityClear(int capacity) : ThroughDeserializationIdentity(capacity)
{
    public override void reset()
    {
        base.reset();
        // A number from before the reset no longer finds its old object, while the dictionary
        // keeps its capacity.
        ObjectsByIdentifiers.Clear();
    }
}

public class ThroughDeserializationIdentityRecreate(int capacity) : ThroughDeserializationIdentity(capacity)
{
    public override void reset()
    {
        base.reset();
        ObjectsByIdentifiers = new Dictionary<int, StoneCrowSerializable>(ObjectsByIdentifiers.Count);
    }
}
