namespace com.stonecrow.vyr.client.gui;

/// <summary>A row of items as wide as the screen that scrolls sideways, on the object of a scroll view with a grid.</summary>
public abstract class GUIAbstractDynamicList<TEntity, TItem> : SceneComponent
    where TItem : SceneComponent
{
    [FromTemplate] private UIGrid m_grid = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private SceneObject m_itemTemplate = null!;

    protected override void OnCreated()
    {
        var panel = m_scrollView.Panel!;
        panel.ClipRegion = panel.ClipRegion with { Z = UIRootWidthAdjustment.Instance!.DevelopScreenWidth };
    }

    protected TItem CreateItem()
    {
        var item = LoomTools.AddChild(SceneObject, m_itemTemplate)!.GetComponent<TItem>();
        SCDebug.Assert(item != null);
        return item!;
    }

    /// <summary>Lays the items out and shows the first at the screen's left edge.</summary>
    protected void Reposition()
    {
        m_grid.Reposition();
        m_scrollView.ResetPosition();
    }
}
