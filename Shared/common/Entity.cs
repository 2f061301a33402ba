namespace com.stonecrow;

/// <summary>A record with an identifier. Two records are equal only when they are the same object.</summary>
public abstract class Entity : StoneCrowSynthetic, StoneCrowSerializable, IEntity
{
    protected Entity()
    {
    }

    /// <summary>Copies the identifier and nothing else.</summary>
    protected Entity(Entity source)
    {
        Id = source.Id;
    }

    public int Id { get; set; }

    public abstract int EntityType { get; }

    public override string ToString() => TextForm.Of(this);
}
