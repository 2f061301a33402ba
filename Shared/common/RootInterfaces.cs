namespace com.stonecrow;

public interface IEntity
{
    int Id { get; }
}

/// <summary>Has the number by which the codec registry finds the codecs of a value whose class varies.</summary>
public interface StoneCrowSynthetic
{
    int EntityType { get; }
}

/// <summary>Marks every type that travels in the binary format.</summary>
public interface StoneCrowSerializable
{
}

/// <summary>Marks what can fire or explode in a battle: units, buildings and mines.</summary>
public interface IShooter
{
}
