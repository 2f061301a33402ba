namespace com.stonecrow.vyr.gui;

/// <summary>A cell of a <see cref="UILoopGrid"/>. It is filled again and again, each time with whichever entry has come into view.</summary>
public class LoopGridBaseItem : SceneComponent
{
    protected IList? m_datas;
    protected int m_index;

    /// <summary>Set for the first cell of a line that has a title.</summary>
    protected object? m_titleData;

    public int gridIndex { get; private set; }

    public int lineIndex { get; private set; }

    public UILoopGrid grid { get; set; } = null!;

    public SceneComponent? handleUI => grid.handleUI;

    public virtual void SetFirstItemData(IList datas, int index) => (m_datas, m_index) = (datas, index);

    /// <summary>Called once, before the first fill.</summary>
    public virtual void FindItem()
    {
    }

    /// <summary>The grid has got a new list: nothing is chosen any more.</summary>
    public virtual void ResetItem()
    {
    }

    /// <summary>Places the item and drops its handlers; a derived one calls this and then shows <c>datas[index]</c>.</summary>
    public virtual void FillItem(IList datas, int index, int gridIndex, int lineIndex)
    {
        (m_datas, m_index) = (datas, index);
        SetItemPositionByIndex(gridIndex, lineIndex);
        UIEventNotifyHelper.UnRegistUIButton(this);
        m_titleData = lineIndex == 0 && grid.TryGetTitleData(gridIndex, out object? title) ? title : null;
        SceneObject.SetActive(m_titleData != null || datas[index] != null);
    }

    /// <summary>False when its entry is no longer in the list.</summary>
    public bool UpdateItem()
    {
        if (!IsIndexExit())
            return false;
        FillItem(m_datas!, m_index, gridIndex, lineIndex);
        return true;
    }

    public bool IsIndexExit() => m_index < m_datas?.Count;

    public void SetItemPositionByIndex(int gridIndex, int lineIndex)
    {
        (this.gridIndex, this.lineIndex) = (gridIndex, lineIndex);
        Transform.LocalPosition = grid.PlaceOf(gridIndex, lineIndex);
    }
}
