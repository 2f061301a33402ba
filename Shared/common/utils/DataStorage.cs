using com.stonecrow.common.logging;

namespace com.stonecrow.common.utils;

/// <summary>Objects of any type, read back with a check of their type.</summary>
public class DataStorage<TKey>
{
    private readonly Dictionary<TKey, object> m_storage = [];

    public void Set(TKey key, object data) => m_storage[key] = data;

    /// <summary>False when nothing is stored under the key, or something of another type, which is logged.</summary>
    public bool Get<T>(TKey key, out T data)
        where T : class
    {
        data = null;
        if (!m_storage.TryGetValue(key, out var stored))
            return false;
        data = stored as T;
        if (data != null || stored == null)
            return true;
        SCDebug.Error("Invalid cast type", new ClientEventPairList { { CEParamNameS.Class, stored.GetType().Name } });
        return false;
    }

    public bool Delete(TKey key) => m_storage.Remove(key);
}
