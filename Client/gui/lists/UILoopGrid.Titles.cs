namespace com.stonecrow.vyr.gui;

// Groups of entries under titles.
public partial class UILoopGrid
{
    private readonly SortedList<int, object> m_spTitleDict = [];
    private readonly HashSet<int> m_allLineDataNull = [];

    /// <summary>The space before each group, in which its first item shows the title. Without any a title has a line of its own.</summary>
    [FromTemplate] private float m_splitePadding;

    public float splitePadding => m_splitePadding;

    /// <summary>Gives the flat list, in which every group fills whole lines.</summary>
    /// <param name="dict">Lists of entries by their titles.</param>
    public IList CreateScrollView(IDictionary dict, Type itemType)
    {
        ClearSplit();
        List<object?> flat = [];
        foreach (DictionaryEntry group in dict)
        {
            var entries = (IList)group.Value!;
            m_spTitleDict[flat.Count / maxPerLine] = group.Key;
            if (m_splitePadding <= 0)
                AddLines(flat, new[] { group.Key });
            else if (entries.Count == 0)
            {
                m_allLineDataNull.Add(flat.Count / maxPerLine);
                AddLines(flat, new object?[1]);
            }
            AddLines(flat, entries);
        }
        CreateScrollView(flat, itemType);
        return flat;
    }

    public override void InvalidatePanel()
    {
        base.InvalidatePanel();
        ClearSplit();
    }

    public bool TryGetTitleData(int spIndex, out object? result) => m_spTitleDict.TryGetValue(spIndex, out result);

    /// <summary>The number of titles for a line that has none.</summary>
    public int GetTitleIndex(int spIndex) => m_spTitleDict.IndexOfKey(spIndex) is >= 0 and var index ? index : m_spTitleDict.Count;

    public bool TryGetNextTitleData(int spIndex, out int nextIndex)
    {
        int next = GetTitleIndex(spIndex) + 1;
        nextIndex = next < m_spTitleDict.Count ? m_spTitleDict.GetKeyAtIndex(next) : spIndex;
        return nextIndex != spIndex;
    }

    public bool CheckAllLineDataNull(int gridIndex) => m_allLineDataNull.Contains(gridIndex);

    /// <summary>The space that all titles up to this line take.</summary>
    public float GetSpliteSpaceByIndex(int index)
    {
        int titles = 0;
        while (titles < m_spTitleDict.Count && m_spTitleDict.GetKeyAtIndex(titles) <= index)
            titles++;
        return m_splitePadding * titles;
    }

    public float GetSplitSpaceByDist(float dist)
    {
        int titles = 0;
        while (titles < m_spTitleDict.Count && cellLength * m_spTitleDict.GetKeyAtIndex(titles) + m_splitePadding * (titles + 1) <= dist)
            titles++;
        return m_splitePadding * titles;
    }

    private void ClearSplit()
    {
        m_spTitleDict.Clear();
        m_allLineDataNull.Clear();
    }

    private void AddLines(List<object?> flat, IList entries)
    {
        flat.AddRange(entries.Cast<object?>());
        while (flat.Count % maxPerLine != 0)
            flat.Add(null);
    }
}
