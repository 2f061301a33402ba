using System.Collections;

namespace com.stonecrow.common.utils;

/// <summary>
/// A dictionary in ascending order of the keys that also finds the key of a value. A value belongs
/// to one key at most.
/// </summary>
public class BidirectionalSortedDictionary<TKey, TValue> : IDictionary<TKey, TValue>
{
    private readonly SortedDictionary<TKey, TValue> m_dict = [];
    private readonly Dictionary<TValue, TKey> m_dictRevers = [];

    public ICollection<TKey> Keys => m_dict.Keys;

    public ICollection<TValue> Values => m_dict.Values;

    public int Count => m_dict.Count;

    public bool IsReadOnly => false;

    /// <summary>Writing takes the value away from the key that had it before.</summary>
    public TValue this[TKey key]
    {
        get => m_dict[key];
        set
        {
            ArgumentNullException.ThrowIfNull(value);
            Remove(key);
            if (m_dictRevers.TryGetValue(value, out var holder))
                Remove(holder);
            Add(key, value);
        }
    }

    public void Add(TKey key, TValue value)
    {
        if (m_dict.ContainsKey(key))
            throw new ArgumentException("An item with the same key has already been added. Key: " + key);
        m_dictRevers.Add(value, key);
        m_dict.Add(key, value);
    }

    public void Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    public bool ContainsKey(TKey key) => m_dict.ContainsKey(key);

    public bool ContainsValue(TValue value) => m_dictRevers.ContainsKey(value);

    public bool Contains(KeyValuePair<TKey, TValue> item) =>
        m_dict.TryGetValue(item.Key, out var value) && EqualityComparer<TValue>.Default.Equals(value, item.Value);

    public bool TryGetValue(TKey key, out TValue value) => m_dict.TryGetValue(key, out value);

    public bool TryGetKey(TValue value, out TKey key) => m_dictRevers.TryGetValue(value, out key);

    public bool Remove(TKey key) => m_dict.TryGetValue(key, out var value) && m_dict.Remove(key) && m_dictRevers.Remove(value);

    public bool Remove(KeyValuePair<TKey, TValue> item) => Contains(item) && Remove(item.Key);

    public void Clear()
    {
        m_dict.Clear();
        m_dictRevers.Clear();
    }

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int arrayIndex) => m_dict.CopyTo(array, arrayIndex);

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator() => m_dict.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
