namespace com.stonecrow.serialization;

/// <summary>Keeps no entity, so that each is carried in full every time.</summary>
public class EverEmptyContext : SerializationContext
{
    /// <summary>Without codecs: for one known codec that needs no other.</summary>
    public static readonly EverEmptyContext instance = new();

    public EverEmptyContext()
    {
        OutLogger = EmptySerializationLogger.instance;
    }

    public override Entity getProcessed(string className, int id) => null;

    public override Entity putProcessed(string className, int id, Entity entity) => null;

    public override bool wasProcessed(string className, int id) => false;

    public override void clearCache()
    {
    }

    public override void removeProcessed(string className)
    {
    }

    public override void beforeEntity(string name, int id)
    {
    }

    public override void afterEntity(string name, int id)
    {
    }
}
