/*
 * Holds what the battlefield shows, looked up by id: a single entity per id in one class, a list
 * of mark objects per id in the other. The entity dictionary pairs its map with a set of the same
 * entities, and Add, Remove and Clear must change both together. Those changes also give Version a
 * new number, so a reader can keep the last one it saw and compare. The mark dictionary only holds
 * references and leaves the objects themselves alone.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>The view objects of one kind, by the id of what they show. Main thread only.</summary>
public sealed class EntityDictionary<T>(int capacity = 0) where T : class, IEntity
{
    private readonly Dictionary<int, T> m_entities = new(capacity);
    /// <summary>
    /// Compares by reference, so one object can't be entered twice, even if its id has changed
    /// since it was added.
    /// </summary>
    private readonly HashSet<T> m_known = new(capacity, ReferenceEqualityComparer.Instance);

    /// <summary>Differs after every change.</summary>
    public int Version { get; private set; }

    public int Count => m_entities.Count;

    public Dictionary<int, T>.KeyCollection Keys => m_entities.Keys;

    public Dictionary<int, T>.ValueCollection Values => m_entities.Values;

    public bool Contains(int id) => m_entities.ContainsKey(id);

    public T GetValue(int id) => GetValueOrNull(id) ?? throw NotFound(id);

    public T? GetValueOrNull(int id) => m_entities.TryGetValue(id, out var entity) ? entity : null;

    public void GetValues(int[] ids, List<T> toList, bool isUnitsMayNotExist)
    {
        toList.EnsureCapacity(toList.Count + ids.Length);
        // With isUnitsMayNotExist unknown ids are skipped. Without it the first unknown id throws,
        // and the entities found before it are already in toList.
        foreach (var id in ids)
            if (!isUnitsMayNotExist || Contains(id))
                toList.Add(GetValue(id));
    }

    /// <summary>Never takes the place of an entry: a second one is reported and ignored.</summary>
    public void Add(T entity)
    {
        VYRDebug.AssertMainThread();
        if (Contains(entity.Id))
            ReportKnown("The id of", $"id={entity.Id}");
        else if (!m_known.Add(entity))
            ReportKnown("Value of", $"entity={entity}");
        else
        {
            m_entities.Add(entity.Id, entity);
            Version = ClientBattleContext.NextVersion;
        }
    }

    public void Remove(T entity)
    {
        VYRDebug.AssertMainThread();
        // Another entity under the same id counts as not found, so a leftover object can't take
        // its successor out.
        if (!ReferenceEquals(GetValueOrNull(entity.Id), entity))
            throw NotFound(entity.Id);
        m_entities.Remove(entity.Id);
        m_known.Remove(entity);
        Version = ClientBattleContext.NextVersion;
    }

    public void Clear()
    {
        // Asked before the maps are emptied, when Count still tells whether anything changes;
        // clearing an empty dictionary keeps its Version.
        if (Count > 0)
            Version = ClientBattleContext.NextVersion;
        m_entities.Clear();
        m_known.Clear();
    }

    private static SCException NotFound(int id) =>
        new($"{typeof(T).Name} is not found in the dictionary", new ClientEventPairList { { CEParamNameI.EntityId, id } });

    private static void ReportKnown(string what, string detail)
    {
        var message = $"{what} {typeof(T).Name} is already in the dictionary";
        SCDebug.Error($"{message} ({detail})", message);
    }
}

/// <summary>Marks on the battlefield, grouped so that all of one id can be taken away together.</summary>
public sealed class MarkDictionary
{
    private readonly Dictionary<int, List<SceneObject>> m_dictionary = [];

    public Dictionary<int, List<SceneObject>>.ValueCollection Values => m_dictionary.Values;

    public void Add(int id, Transform? mark, Transform? second = null) => Add(id, [mark, second]);

    public void Add(int id, IEnumerable<Transform?>? marks)
    {
        // The list is made even when no mark follows, so Remove then returns an empty list, and
        // null only for an id that was never added or is already gone.
        if (!m_dictionary.TryGetValue(id, out var list))
            m_dictionary.Add(id, list = []);
        foreach (var mark in marks ?? [])
            if (mark != null)
                list.Add(mark.SceneObject);
    }

    /// <summary>The marks themselves are left to the caller.</summary>
    public List<SceneObject>? Remove(int id) => m_dictionary.Remove(id, out var marks) ? marks : null;

    public void Clear() => m_dictionary.Clear();
}
