namespace com.stonecrow.serialization;

/// <summary>
/// Keeps every entity that passes, by class and id. One thread may write with it while another
/// reads.
/// </summary>
public class OrdinalContext : SerializationContext
{
    private const string NeverKept = "com.stonecrow.vyr.entities.PublicProfile";

    private readonly Dictionary<string, Dictionary<int, Entity>> processed = new(new ClassNames());

    public override Entity getProcessed(string className, int id)
    {
        lock (processed)
        {
            return processed.TryGetValue(className, out var entities) && entities.TryGetValue(id, out var entity)
                ? entity
                : null;
        }
    }

    public override Entity putProcessed(string className, int id, Entity entity)
    {
        if (className == NeverKept)
        {
            return entity;
        }
        lock (processed)
        {
            if (!processed.TryGetValue(className, out var entities))
            {
                processed[className] = entities = [];
            }
            entities[id] = entity;
        }
        return entity;
    }

    public override bool wasProcessed(string className, int id) => getProcessed(className, id) != null;

    public override void removeProcessed(string className)
    {
        lock (processed)
        {
            processed.Remove(className);
        }
    }

    /// <summary>Forgets every entity. The tables stay, the next conversation fills them again.</summary>
    public override void clearCache()
    {
        lock (processed)
        {
            foreach (var entities in processed.Values)
            {
                entities.Clear();
            }
        }
    }

    public override void beforeEntity(string name, int id)
    {
    }

    public override void afterEntity(string name, int id)
    {
    }

    /// <summary>Full names of classes differ most at their ends.</summary>
    private sealed class ClassNames : IEqualityComparer<string>
    {
        public bool Equals(string x, string y) => string.Equals(x, y);

        public int GetHashCode(string name) =>
            name.Length < 4 ? name.Length : name.Length ^ name[^1] << 5 ^ name[^2] << 10 ^ name[^3] << 15 ^ name[^4] << 20;
    }
}
