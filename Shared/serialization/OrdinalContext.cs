using System.Runtime.InteropServices;
using System.Threading;
using com.stonecrow.serialization.serializers;

namespace com.stonecrow.serialization;

/// <summary>
/// Keeps every entity that passes, by class and id. One thread may write with it while another
/// reads.
/// </summary>
public class OrdinalContext : SerializationContext
{
    private readonly Lock gate = new();

    // By the places of the registry; the classes that it doesn't know come behind.
    private Dictionary<int, Entity>[] tables = new Dictionary<int, Entity>[CodecRegistry.EntityNames.Length];
    private Dictionary<string, int> others;

    public override Entity getProcessed(string className, int id)
    {
        var place = PlaceOf(className, false);
        return place < 0 ? null : Known(place, id);
    }

    public override Entity putProcessed(string className, int id, Entity entity)
    {
        var place = PlaceOf(className, true);
        if (place == EntitySlot.PublicProfile)
        {
            return entity;
        }
        lock (gate)
        {
            (tables[place] ??= [])[id] = entity;
        }
        return entity;
    }

    public override bool wasProcessed(string className, int id) => getProcessed(className, id) != null;

    public override void removeProcessed(string className)
    {
        var place = PlaceOf(className, false);
        if (place < 0)
        {
            return;
        }
        lock (gate)
        {
            tables[place] = null;
        }
    }

    /// <summary>Forgets every entity. The tables stay, the next conversation fills them again.</summary>
    public override void clearCache()
    {
        lock (gate)
        {
            foreach (var table in tables)
            {
                table?.Clear();
            }
        }
    }

    public override void beforeEntity(string name, int id)
    {
    }

    public override void afterEntity(string name, int id)
    {
    }

    internal override Entity Known(int codec, int id)
    {
        lock (gate)
        {
            return tables[codec] is { } table && table.TryGetValue(id, out var entity) ? entity : null;
        }
    }

    internal override bool Keep(int codec, int id, Entity entity)
    {
        // Players change all the time: they are carried in full whenever they are met.
        if (codec == EntitySlot.PublicProfile)
        {
            return true;
        }
        lock (gate)
        {
            ref var kept = ref CollectionsMarshal.GetValueRefOrAddDefault(tables[codec] ??= [], id, out var known);
            if (!known)
            {
                kept = entity;
            }
            return !known;
        }
    }

    private int PlaceOf(string className, bool make)
    {
        if (CodecRegistry.Entities.TryGetValue(className, out var place))
        {
            return place;
        }
        lock (gate)
        {
            if (others != null && others.TryGetValue(className, out place))
            {
                return place;
            }
            if (!make)
            {
                return -1;
            }
            others ??= [];
            others[className] = place = tables.Length;
            Array.Resize(ref tables, tables.Length + 1);
            return place;
        }
    }
}
