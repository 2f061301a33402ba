using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>Copies of one mark that are laid out anew again and again. Copies are made as they are needed, and kept.</summary>
internal sealed class CellMarks(SceneObject prefab, Transform parent)
{
    private readonly List<Transform> m_marks = [];
    private int m_putCount, m_shownCount;

    public IEnumerable<Transform> Shown => m_marks.Take(m_shownCount);

    /// <summary>Adds a place to the next layout.</summary>
    public void Put(Vector3 localPosition)
    {
        if (m_putCount == m_marks.Count)
            m_marks.Add(SceneObject.Clone(prefab, parent, false).Transform);
        var mark = m_marks[m_putCount++];
        if (mark.LocalPosition != localPosition)
            mark.LocalPosition = localPosition;
        mark.SceneObject.SetActive(true);
    }

    /// <summary>Leaves only the marks that were put since the last call.</summary>
    public void Show()
    {
        for (var i = m_putCount; i < m_shownCount; i++)
            m_marks[i].SceneObject.SetActive(false);
        (m_shownCount, m_putCount) = (m_putCount, 0);
    }

    /// <summary>Marks the cells in view that have none of the mask's bits and, if there is an area, lie in it.</summary>
    public void UpdateAllEmptyCells(int mask, bool[,]? area = null)
    {
        var (map, rect) = (Map, FieldCamera.VisibledCellRect);
        for (var y = rect.YMin; y < rect.YMax; y++)
            for (var x = rect.XMin; x < rect.XMax; x++)
                if ((area == null || area[y, x]) && map.Cells[y, x].CheckByMask(mask))
                    Put(map.CenterCellWorldPoints[y, x]);
        Show();
    }

    public void Hide() => Show();
}
