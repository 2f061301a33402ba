namespace com.stonecrow.vyr.scenes.main;

/// <summary>
/// Announcements within the client, delivered at once and in the order of listening. Listeners outlive scenes, so each owner removes
/// its own. Removals during a dispatch wait for its end; adding a listener to the very event that is being dispatched throws.
/// </summary>
public static class EventManager
{
    private static readonly Dictionary<EventID, List<EventListener>> m_listeners = [];
    private static readonly List<(EventID Id, EventListener Listener)> m_removeDictionary = [];
    private static readonly List<EventID> m_removeList = [];
    private static int dispatchCount;

    public delegate void EventListener(Dictionary<string, object?>? args);

    /// <summary>What a listener throws ends the dispatch and reaches the caller.</summary>
    public static void Dispath(EventID id, Dictionary<string, object?>? args = null)
    {
        dispatchCount++;
        try
        {
            foreach (var listener in GetEventListeners(id))
                listener(args);
        }
        finally
        {
            if (--dispatchCount == 0)
                HandleDispatch();
        }
    }

    public static void AddListener(EventID id, EventListener listener)
    {
        var listeners = GetEventListeners(id);
        if (!listeners.Contains(listener))
            listeners.Add(listener);
    }

    public static void SafeRemoveListener(EventID id, EventListener listener)
    {
        if (dispatchCount > 0)
            m_removeDictionary.Add((id, listener));
        else
            GetEventListeners(id).Remove(listener);
    }

    public static void SafeRemoveListener(EventID id)
    {
        if (dispatchCount > 0)
            m_removeList.Add(id);
        else
            m_listeners.Remove(id);
    }

    public static void Clear()
    {
        m_listeners.Clear();
        m_removeDictionary.Clear();
        m_removeList.Clear();
    }

    private static List<EventListener> GetEventListeners(EventID id) => m_listeners.TryGetValue(id, out var listeners) ? listeners : m_listeners[id] = [];

    private static void HandleDispatch()
    {
        foreach (var id in m_removeList)
            SafeRemoveListener(id);
        foreach (var (id, listener) in m_removeDictionary)
            SafeRemoveListener(id, listener);
        m_removeList.Clear();
        m_removeDictionary.Clear();
    }
}
