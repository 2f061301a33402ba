/*
 * Saves allocations by keeping used collections on a stack: Pop hands one out, or makes a new one
 * when the stack is empty, and Push empties it and takes it back. After Push the caller must drop
 * its reference, since the next Pop may give the same object to someone else. Only the list pool
 * can limit how many it keeps.
 */
namespace com.stonecrow.common.pool;

/// <summary>Keeps emptied lists for reuse. Whoever shares it between threads locks its root around every call.</summary>
public class ListParameterPool<T>
{
    private readonly Stack<List<T>> pool;
    private readonly int itemCapacity;
    private readonly int maxPoolSize;

    /// <summary>A largest size of 0 or less is no limit.</summary>
    public ListParameterPool(int poolCapacity, int itemCapacity, int maxPoolSize)
    {
        pool = new Stack<List<T>>(poolCapacity);
        this.itemCapacity = itemCapacity;
        this.maxPoolSize = maxPoolSize;
        // Filling ignores the largest size: with a poolCapacity of 8 and a maxPoolSize of 4, eight
        // lists wait here, and Push drops lists until fewer than four are left.
        for (var i = 0; i < poolCapacity; i++)
        {
            pool.Push(new List<T>(itemCapacity));
        }
    }

    public object SyncRoot => pool;

    public List<T> Pop() => pool.TryPop(out var list) ? list : new List<T>(itemCapacity);

    public List<T> Pop(int requiredCapacity)
    {
        if (!pool.TryPop(out var list))
        {
            // On a miss the requested capacity alone counts; itemCapacity plays no part.
            return new List<T>(requiredCapacity);
        }
        list.EnsureCapacity(requiredCapacity);
        return list;
    }

    public void Push(List<T> list)
    {
        // Emptied before the size check, so a list that the full pool turns down loses its items
        // too.
        list.Clear();
        if (maxPoolSize <= 0 || pool.Count < maxPoolSize)
        {
            pool.Push(list);
        }
    }

    public void Clear() => pool.Clear();
}

/// <summary>Keeps emptied sets for reuse.</summary>
public class HashSetParameterPool<T>
{
    private readonly Stack<HashSet<T>> pool;

    public HashSetParameterPool(int poolCapacity)
    {
        pool = new Stack<HashSet<T>>(poolCapacity);
        for (var i = 0; i < poolCapacity; i++)
        {
            pool.Push([]);
        }
    }

    public HashSet<T> Pop() => pool.TryPop(out var set) ? set : [];

    public HashSet<T> Pop(IEnumerable<T> collection)
    {
        var set = Pop();
        // Copies the items in, so the set stays independent of the collection; duplicates
        // collapse.
        set.UnionWith(collection);
        return set;
    }

    public void Push(HashSet<T> set)
    {
        set.Clear();
        pool.Push(set);
    }

    public void Clear() => pool.Clear();
}

/// <summary>Keeps emptied dictionaries for reuse.</summary>
public class DictionaryParameterPool<TKey, TValue>
{
    private readonly Stack<Dictionary<TKey, TValue>> pool;
    private readonly int itemCapacity;

    public DictionaryParameterPool(int poolCapacity, int itemCapacity)
    {
        pool = new Stack<Dictionary<TKey, TValue>>(poolCapacity);
        this.itemCapacity = itemCapacity;
        for (var i = 0; i < poolCapacity; i++)
        {
            pool.Push(new Dictionary<TKey, TValue>(itemCapacity));
        }
    }

    public Dictionary<TKey, TValue> Pop() =>
        pool.TryPop(out var dictionary) ? dictionary : new Dictionary<TKey, TValue>(itemCapacity);

    public void Push(Dictionary<TKey, TValue> dictionary)
    {
        dictionary.Clear();
        pool.Push(dictionary);
    }

    public void Clear() => pool.Clear();
}
