namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The order in which facades and their trials stand.</summary>
public enum FacadeSortType { Unit, Quality }

/// <summary>What the player owns, by shelves, and beside it the product that is chosen.</summary>
public sealed class GUIMainBackpackWindow : GUIMainAbstractWindow, ILinkTarget
{
    private static readonly (BackPackTabType Tab, int TextId, string Icon)[] shelves =
    [
        (BackPackTabType.All, 47093, "ico_store_stock"), (BackPackTabType.Gift, 47094, "ico_mail_gift"),
        (BackPackTabType.Exchangecard, 47095, "ic_permit _01x"),
        (BackPackTabType.Skillcard, 47096, "ico_point_skill"), (BackPackTabType.Badge, 47097, "ico_achievement"), (BackPackTabType.ExpCard, 47098, "ico_timer"),
        (BackPackTabType.Facade, 47099, "facade_banner"), (BackPackTabType.RemodelExperienceCard, 47100, "ico_upgrade"),
    ];

    [FromTemplate] private SceneObject m_tab = null!, m_cell = null!, m_emptyLabel = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private UIButton m_sort = null!;
    [FromTemplate] private UILabel m_sortText = null!;
    [FromTemplate] private BackpackRightWidget m_rightWidget = null!;

    private CellList<BackpackTab> m_tabs = null!;
    private CellList<BackpackItem> m_items = null!;
    private BackPackTabType m_curBackPackTabType;
    private FacadeSortType m_facadeSortType;

    /// <summary>The stack that is chosen.</summary>
    public ProductInfo? CurrentProductInfo { get; private set; }

    private bool HasLooks => m_curBackPackTabType is BackPackTabType.ExpCard or BackPackTabType.Facade;

    public void FollowLink(string[] selectors)
    {
        if (Enum.TryParse(selectors[0], ignoreCase: true, out BackPackTabType tab))
            Choose(tab);
        else
            SCDebug.Error("The backpack has no shelf " + selectors[0]);
    }

    public void Choose(BackPackTabType tab)
    {
        (m_curBackPackTabType, CurrentProductInfo) = (tab, null);
        RefreshData(null);
        m_scrollView.ResetPosition();
    }

    public void OnSelectItem(ProductInfo stack)
    {
        CurrentProductInfo = stack;
        foreach (var item in m_items.Shown)
            item.SetChosen(item.ProductInfo == stack);
        m_rightWidget.UpdateInfo(stack);
    }

    public void OnSortClick()
    {
        m_facadeSortType = m_facadeSortType == FacadeSortType.Unit ? FacadeSortType.Quality : FacadeSortType.Unit;
        RefreshData(null);
    }

    protected override void OnCreated()
    {
        (m_tabs, m_items) = (new(m_tab), new(m_cell));
        EventManager.AddListener(EventID.BackpackWindowRefashData, RefreshData);
        EventManager.AddListener(EventID.BackpackWindowRefreshPanel, RefreshData);
    }

    protected override void OnDestroyed()
    {
        EventManager.SafeRemoveListener(EventID.BackpackWindowRefashData, RefreshData);
        EventManager.SafeRemoveListener(EventID.BackpackWindowRefreshPanel, RefreshData);
    }

    protected override void OnEnabled()
    {
        RefreshData(null);
        BackpackProxy.SendGetFacadeItem(MainUI.Player.Id);
        ClientMainContext.NetworkConnector.OnSessionEvent += OnSessionEvent;
    }

    protected override void OnDisabled()
    {
        if (ClientMainContext.NetworkConnector != null)
            ClientMainContext.NetworkConnector.OnSessionEvent -= OnSessionEvent;
    }

    /// <summary>Commands aren't sent again after a cut.</summary>
    private static void OnSessionEvent(SessionEventType sessionEvent)
    {
        if (sessionEvent == SessionEventType.SessionRestored)
            BackpackProxy.SendGetFacadeItem(MainUI.Player.Id);
    }

    private void RefreshData(Dictionary<string, object?>? args)
    {
        if (!IsActive)
            return;
        m_tabs.Fill(shelves, (tab, shelf) => tab.Initiate(this, shelf.Tab, Texts.Get(shelf.TextId), shelf.Icon, shelf.Tab == m_curBackPackTabType));
        var stacks = GetProductInfosByTabType(m_curBackPackTabType);
        m_items.Fill(stacks, (item, stack) => item.Initiate(this, stack));
        m_emptyLabel.SetActive(stacks.Count == 0);
        m_sort.SetActive(HasLooks);
        m_sortText.Text = Texts.Get(m_facadeSortType == FacadeSortType.Unit ? 47107 : 47108);
        if ((stacks.Find(stack => stack.id == CurrentProductInfo?.id) ?? stacks.FirstOrDefault()) is { } chosen)
            OnSelectItem(chosen);
        else
            m_rightWidget.SetActive(false);
    }

    /// <summary>Looks have a shelf of their own, and don't stand among all others.</summary>
    private List<ProductInfo> GetProductInfosByTabType(BackPackTabType tab)
    {
        var stacks = BackpackUtil.ProductInfos.Where(stack => stack is { stackNum: > 0, IsOver: false, ProductMeta: not null } && (tab == BackPackTabType.All
            ? stack.ProductMeta.tabType != (int)BackPackTabType.Facade
            : stack.ProductMeta.tabType == (int)tab));
        return !HasLooks ? [.. stacks] :
        [
            .. stacks.OrderByDescending(stack => BackpackUtil.ExpCardCanExchangeByPId(stack.itemId))
                .ThenBy(stack => m_facadeSortType == FacadeSortType.Unit ? stack.ProductMeta!.sortOrder : -stack.ProductMeta!.quality)
                .ThenBy(stack => stack.itemId),
        ];
    }
}

/// <summary>A shelf of the backpack.</summary>
public sealed class BackpackTab : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_label = null!;

    private GUIMainBackpackWindow m_page = null!;
    private BackPackTabType m_type;

    public void Initiate(GUIMainBackpackWindow page, BackPackTabType type, string text, string icon, bool isChosen)
    {
        (m_page, m_type, m_label.Text, m_icon.SpriteName) = (page, type, text, icon);
        GetComponent<UIToggle>()!.Value = isChosen;
    }

    private void OnClick() => m_page.Choose(m_type);
}

/// <summary>One stack in the backpack's grid.</summary>
public sealed class BackpackItem : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!, m_spQuality = null!;
    [FromTemplate] private UILabel m_labelNum = null!, m_labelTime = null!;
    [FromTemplate] private SceneObject m_chosen = null!, m_spEquip = null!;

    private GUIMainBackpackWindow m_page = null!;

    public ProductInfo ProductInfo { get; private set; } = null!;

    public void Initiate(GUIMainBackpackWindow page, ProductInfo stack)
    {
        (m_page, ProductInfo) = (page, stack);
        var product = stack.ProductMeta!;
        m_icon.SpriteName = product.icon;
        BackpackUtil.SetIconQuality(m_spQuality, product.quality);
        m_labelNum.Text = stack.stackNum > 1 ? $"{stack.stackNum}" : "";
        m_labelTime.Text = stack.expireTime == 0 ? "" : GUIUtils.FormatLocalizedTime1Component(BackpackUtil.SecondsLeft(stack));
        m_spEquip.SetActive(product.tabType == (int)BackPackTabType.Facade && BackpackUtil.HasEquipedByProductId(stack.itemId));
    }

    public void SetChosen(bool isChosen) => m_chosen.SetActive(isChosen);

    private void OnClick() => m_page.OnSelectItem(ProductInfo);
}
