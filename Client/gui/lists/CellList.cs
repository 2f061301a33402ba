namespace com.stonecrow.vyr.gui;

/// <summary>Cells made of one template, as many as there are entries. Those left over wait hidden.</summary>
/// <param name="list">What they stand in; without it they stand beside the template.</param>
public sealed class CellList<TCell>(SceneObject template, SceneComponent? list = null)
    where TCell : SceneComponent
{
    private readonly List<TCell> m_cells = [];
    private int m_count;

    /// <summary>Those that are shown, in the order of their entries.</summary>
    public IEnumerable<TCell> Shown => m_cells.Take(m_count);

    private SceneObject List => list != null ? list.SceneObject : template.Transform.Parent!.SceneObject;

    public void Fill<TEntry>(IEnumerable<TEntry> entries, Action<TCell, TEntry> fill)
    {
        m_count = 0;
        foreach (var entry in entries)
        {
            if (m_count == m_cells.Count)
                m_cells.Add(LoomTools.AddChild(List, template)!.GetComponent<TCell>()!);
            m_cells[m_count].SetActive(true);
            fill(m_cells[m_count++], entry);
        }
        foreach (var cell in m_cells.Skip(m_count))
            cell.SetActive(false);
        if (List.GetComponent<UILayout>().IsAlive(out var layout))
            layout.Reposition();
    }
}
