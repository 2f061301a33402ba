namespace Engine;

/// <summary>
/// Components in the order in which they were added; engine classes enter in <c>WhenEnabled</c> and leave in <c>WhenDisabled</c>.
/// The list may change while it is gone through: removed and destroyed ones are left out, added ones come with the next round.
/// </summary>
internal sealed class ActiveList<T>(int capacity = 0) where T : SceneComponent
{
    readonly Dictionary<int, int> places = new(capacity);
    readonly List<T?> items = new(capacity);
    int readers;

    public int Count => places.Count;

    public void Add(T component)
    {
        if (places.TryAdd(component.InstanceId, items.Count))
            items.Add(component);
    }

    public void Remove(T component)
    {
        if (places.Remove(component.InstanceId, out int place))
            items[place] = null;
    }

    public Enumerator GetEnumerator()
    {
        // Closing gaps renumbers all, so it waits until there are many.
        if (readers == 0 && items.Count > places.Count + places.Count / 4)
            CloseGaps();
        return new(this);
    }

    void CloseGaps()
    {
        int end = 0;
        for (int i = 0; i < items.Count; i++)
        {
            T? component = items[i];
            if (ReferenceEquals(component, null))
                continue;
            places[component.InstanceId] = end;
            items[end++] = component;
        }
        items.RemoveRange(end, items.Count - end);
    }

    public struct Enumerator : IDisposable
    {
        readonly ActiveList<T> list;
        readonly int end;
        int index;

        internal Enumerator(ActiveList<T> list)
        {
            this.list = list;
            end = list.items.Count;
            list.readers++;
        }

        public T Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (index < end)
            {
                T? component = list.items[index++];
                if (component == null)
                    continue;
                Current = component;
                return true;
            }
            return false;
        }

        public readonly void Dispose() => list.readers--;
    }
}
