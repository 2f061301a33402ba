namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A scrolling row of cards. Several lie on the same place, so only the open one takes the pointer.</summary>
public abstract class GUIBattleBuildingBoostList : SceneComponent
{
    [FromTemplate] protected UIGrid m_grid = null!;
    [FromTemplate] protected UIScrollView m_scrollView = null!;

    private bool m_isOpen;

    public void Reposition()
    {
        m_grid.Reposition();
        m_scrollView.ResetPosition();
    }

    protected override void OnCreated() => SetOpen(m_isOpen);

    protected void SetOpen(bool isOpen)
    {
        Enabled = m_isOpen = isOpen;
        GetComponent<BoxCollider>()!.Enabled = isOpen;
    }
}

/// <summary>Cards are copies of a template that itself never shows; they are used again and never destroyed.</summary>
public abstract class GUIBattleBuildingBoostList<TItem> : GUIBattleBuildingBoostList where TItem : SceneComponent
{
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    protected readonly List<TItem> m_items = [];

    public virtual void ListHide()
    {
        HideItemsFrom(0);
        SetOpen(false);
    }

    public TItem CreateButton() => LoomTools.AddChild(m_grid.SceneObject, m_itemPrefab)!.GetComponent<TItem>()!;

    protected TItem ShowItem(int index)
    {
        if (index == m_items.Count)
            m_items.Add(CreateButton());
        m_items[index].SceneObject.SetActive(true);
        return m_items[index];
    }

    protected void HideItemsFrom(int first)
    {
        for (int i = first; i < m_items.Count; i++)
            m_items[i].SceneObject.SetActive(false);
    }
}

/// <summary>A tab above a list: while it is on, the list shows what it accepts.</summary>
public abstract class GUIBattleListCategory : SceneComponent
{
    [FromTemplate] private UIToggle m_toggle = null!;

    private bool m_firstRun = true;

    public UIToggle Toggle => m_toggle;

    public virtual void OnClick() => Hud.Answer(SceneObject, true);

    protected abstract void RebuildList();

    protected override void OnCreated() => m_toggle.Changed += OnToggleChanged;

    protected override void OnEnabled()
    {
        if (!m_firstRun)
            OnToggleChanged();
        m_firstRun = false;
    }

    private void OnToggleChanged()
    {
        if (m_toggle.Value)
            RebuildList();
    }
}
