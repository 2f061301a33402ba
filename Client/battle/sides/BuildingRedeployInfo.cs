namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>How many buildings a side may still place without paying, in all and of each type.</summary>
public sealed class BuildingRedeployInfo
{
    private readonly Dictionary<BuildingType, int> m_counts = [];

    public event Action<BuildingType>? OnCountChanged;

    public int AllAmount
    {
        get;
        set
        {
            SCDebug.Assert(value >= 0);
            field = value;
        }
    }

    public int GetCount(BuildingType type) => Math.Min(AllAmount, m_counts.GetValueOrDefault(type));

    public void SetCount(BuildingType type, int count)
    {
        if (m_counts.TryGetValue(type, out var known) && known == count)
            return;
        m_counts[type] = count;
        OnCountChanged?.SCSafeInvoke(type);
    }

    /// <summary>Uses one up; true when another of that type may follow.</summary>
    public bool DecrementCount(BuildingType type)
    {
        if (AllAmount > 0)
            AllAmount--;
        if (!m_counts.TryGetValue(type, out var count))
            return false;
        if (--count > 0)
            m_counts[type] = count;
        else
            m_counts.Remove(type);
        OnCountChanged?.SCSafeInvoke(type);
        return count > 0 && AllAmount > 0;
    }
}
