using System.Threading;

namespace com.stonecrow.serialization;

/// <summary>
/// Keeps the entities inside each entity of one class apart from those of the others, and
/// those outside in a cache of their own.
/// </summary>
public class PartialContext : SerializationContext
{
    private readonly Dictionary<int, OrdinalContext> contexts = [];

    // A thread that reads and one that writes may stand inside different entities.
    private ThreadLocal<OrdinalContext> active = new();
    private OrdinalContext normal = new();

    public PartialContext()
    {
    }

    public PartialContext(string clazzName)
    {
        ArgumentNullException.ThrowIfNull(clazzName);
        ClazzName = clazzName;
    }

    public string ClazzName { get; set; }

    private OrdinalContext Current => active.Value ?? normal;

    public override Entity getProcessed(string className, int id) => Current.getProcessed(className, id);

    public override Entity putProcessed(string className, int id, Entity entity) =>
        Current.putProcessed(className, id, entity);

    public override bool wasProcessed(string className, int id) => Current.wasProcessed(className, id);

    public override void removeProcessed(string className) => Current.removeProcessed(className);

    internal override Entity Known(int codec, int id) => Current.Known(codec, id);

    internal override bool Keep(int codec, int id, Entity entity) => Current.Keep(codec, id, entity);

    public override void clearCache()
    {
        lock (contexts)
        {
            contexts.Clear();
        }
        normal = new OrdinalContext();
        active = new ThreadLocal<OrdinalContext>();
    }

    public override void beforeEntity(string name, int id)
    {
        if (name != ClazzName)
        {
            return;
        }
        lock (contexts)
        {
            if (!contexts.TryGetValue(id, out var context))
            {
                contexts[id] = context = new OrdinalContext();
            }
            active.Value = context;
        }
    }

    /// <summary>Back to the outer cache, also when the entity stood inside another of its class.</summary>
    public override void afterEntity(string name, int id)
    {
        if (name == ClazzName)
        {
            active.Value = null;
        }
    }
}

/// <summary>Keeps the entities of each side of a battle apart.</summary>
public class BattlePartialContext : PartialContext
{
    public BattlePartialContext()
    {
        ClazzName = "com.stonecrow.vyr.entities.battle.BattleSide";
    }
}
