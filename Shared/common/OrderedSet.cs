using System.Collections;

namespace com.stonecrow.common;

/// <summary>
/// A set that is always walked in the order of insertion, also after removals. Every client
/// of a battle walks its sets alike, which a plain hash set doesn't promise.
/// </summary>
public sealed class OrderedSet<T> : ICollection<T>, IReadOnlyCollection<T>
{
    private readonly OrderedDictionary<T, bool> items = [];

    public int Count => items.Count;

    public bool IsReadOnly => false;

    public T this[int index] => items.GetAt(index).Key;

    public bool Add(T item) => items.TryAdd(item, true);

    public bool Remove(T item) => items.Remove(item);

    public bool Contains(T item) => items.ContainsKey(item);

    public void Clear() => items.Clear();

    public void CopyTo(T[] array, int arrayIndex) => items.Keys.CopyTo(array, arrayIndex);

    public OrderedDictionary<T, bool>.KeyCollection.Enumerator GetEnumerator() => items.Keys.GetEnumerator();

    void ICollection<T>.Add(T item) => Add(item);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
