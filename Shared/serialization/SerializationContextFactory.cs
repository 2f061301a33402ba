namespace com.stonecrow.serialization;

/// <summary>Makes the contexts of new conversations.</summary>
public abstract class SerializationContextFactory
{
    public abstract SerializationContext ordinal();

    public abstract SerializationContext empty();

    /// <summary>A context that keeps the entities inside each entity of the class apart.</summary>
    public abstract SerializationContext partial(string part);

    public abstract SerializationContext battle();
}

public class DelegatingSerializationContextFactory(SerializationContextFactory factory) : SerializationContextFactory
{
    public SerializationContextFactory Factory { protected get; set; } = factory;

    public override SerializationContext ordinal() => Factory.ordinal();

    public override SerializationContext empty() => Factory.empty();

    public override SerializationContext partial(string part) => Factory.partial(part);

    public override SerializationContext battle() => Factory.battle();
}
