namespace com.stonecrow.serialization;

/// <summary>The number of an object, and whether it was given just now.</summary>
public readonly struct SerializationPair(bool generated, int id)
{
    public bool Generated { get; } = generated;

    public int Id { get; } = id;
}

/// <summary>Numbers the objects of one message as they are first written.</summary>
public interface SerializationIdentity
{
    SerializationPair identity(StoneCrowSerializable obj);

    void reset();
}

/// <summary>Finds the objects of one message by their numbers.</summary>
public interface DeserializationIdentity
{
    void put(StoneCrowSerializable obj, int id);

    StoneCrowSerializable get(int id);

    int nextIdentity();

    void reset();
}

/// <summary>Is told each number that a reader gives.</summary>
public interface OnNewIdentity
{
    void newIdentity(int id);
}

public sealed class OnNewIdentityEmpty : OnNewIdentity
{
    public static readonly OnNewIdentityEmpty instance = new();

    public void newIdentity(int id)
    {
    }
}

public sealed class EmptySerializationIdentity : SerializationIdentity
{
    public static readonly EmptySerializationIdentity instance = new();

    public SerializationPair identity(StoneCrowSerializable obj) => new(false, 0);

    public void reset()
    {
    }
}

public sealed class EmptyDeserializationIdentity : DeserializationIdentity
{
    public static readonly EmptyDeserializationIdentity instance = new();

    public void put(StoneCrowSerializable obj, int id)
    {
    }

    public StoneCrowSerializable get(int id) => null;

    public int nextIdentity() => 0;

    public void reset()
    {
    }
}
