/*
 * Shows the player's stacks shelf by shelf, in one grid for looks and their trials and another for
 * everything else. A tab leads to Choose, which resets choice, order and filter; Refresh then
 * picks the stacks, fills the grid and passes one to OnSelectItem, which marks its tile and fills
 * the widget beside it. Changes of filter or order go straight to Refresh. Events raised after
 * server answers either redraw the current shelf or lead back to the first one. Each BackpackItem
 * draws one stack and reports clicks to the window.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The order in which looks and their trials stand.</summary>
public enum FacadeSortType { Unit, Quality }

/// <summary>Which looks are shown.</summary>
public enum FacadeFiterType { All, Fight, Unit, Global }

/// <summary>What the player owns, by shelves, and beside it the product that is chosen.</summary>
public sealed class GUIMainBackpackWindow : GUIMainAskingWindow
{
    // The tabs are named like their shelves, with this before it.
    private const string TabPrefix = "btn";

    [FromTemplate] private UIToggle btnAll = null!;
    [FromTemplate] private SceneObject productItem = null!, facadeItem = null!, emptyLabel = null!;
    [FromTemplate] private UIScrollView loopGrid = null!, loopFacdeGrid = null!;
    [FromTemplate] private BackpackFacadeTopWidget facadeTopWidget = null!;
    [FromTemplate] private BackpackNormalRightWidget normalRightWidget = null!;
    [FromTemplate] private BackpackFacadeRightWidget facadeRightWidget = null!;

    private CellList<BackpackItem> products = null!, facades = null!;
    private BackPackTabType curBackPackTabType;
    private FacadeSortType facadeSortType;
    private FacadeFiterType facadeFiterType;

    /// <summary>The stack that is chosen.</summary>
    public ProductInfo? CurrentProductInfo { get; private set; }

    /// <summary>
    /// Decides which grid and which cell list are in use, and whether order, filter and tracking
    /// apply. It follows curBackPackTabType, so that must be set first.
    /// </summary>
    private bool HasLooks => curBackPackTabType is BackPackTabType.ExpCard or BackPackTabType.Facade;

    public void OnTabChange(SceneObject tab)
    {
        // A tab that has been switched off is passed over. The rest of the name must be a
        // BackPackTabType, in any case of letters: btnFacade gives Facade, and a name without a
        // match makes Enum.Parse throw.
        if (tab.GetComponent<UIToggle>()!.Value)
            Choose(Enum.Parse<BackPackTabType>(tab.Name[TabPrefix.Length..], ignoreCase: true));
    }

    public void FiterUpdateInfo(FacadeFiterType filter)
    {
        facadeFiterType = filter;
        Refresh();
        TrackLooks("change_saixuan_style", $"{filter}");
    }

    public void SortUpdateInfo(FacadeSortType order)
    {
        facadeSortType = order;
        Refresh();
        TrackLooks("change_order_style", $"{order}");
    }

    /// <summary>
    /// Reached both from a click on a tile and from Refresh, so a choice made by the window itself
    /// is also tracked.
    /// </summary>
    public void OnSelectItem(ProductInfo stack)
    {
        CurrentProductInfo = stack;
        // Goes through all shown tiles, which also unmarks the one chosen before. Tiles hold the
        // very objects of ProductInfos, so comparing references is enough.
        foreach (var item in (HasLooks ? facades : products).Shown)
            item.SetChosen(item.ProductInfo == stack);
        // Judged by the product and not by the shelf: a trial card on the All shelf stands in the
        // ordinary grid but still needs the facade widget.
        var isLook = stack.ProductMeta!.tabType is (int)BackPackTabType.ExpCard or (int)BackPackTabType.Facade;
        normalRightWidget.SetActive(!isLook);
        facadeRightWidget.SetActive(isLook);
        if (isLook)
            facadeRightWidget.UpdateInfo(stack);
        else
            normalRightWidget.UpdateInfo(stack);
        if (HasLooks)
            TrackLooks("select_prop", $"{stack.itemId}");
    }

    protected override void OnCreated()
    {
        (products, facades) = (new(productItem), new(facadeItem));
        // Listens from creation to destruction, also while the window is hidden; that is why
        // RefreshData checks IsActive.
        EventManager.AddListener(EventID.BackpackWindowRefashData, RefreshData);
        EventManager.AddListener(EventID.BackpackWindowRefreshPanel, RefreshPanel);
    }

    protected override void OnDestroyed()
    {
        EventManager.SafeRemoveListener(EventID.BackpackWindowRefashData, RefreshData);
        EventManager.SafeRemoveListener(EventID.BackpackWindowRefreshPanel, RefreshPanel);
    }

    protected override void OnEnabled()
    {
        RefreshPanel(null);
        base.OnEnabled();
    }

    /// <summary>
    /// The answer ends in BackpackWindowRefreshPanel, which calls RefreshPanel once more with the
    /// worn facades known.
    /// </summary>
    protected override void Ask() => BackpackProxy.SendGetFacadeItem(MainUI.Player.Id);

    /// <summary>Back to the first shelf.</summary>
    private void RefreshPanel(Dictionary<string, object?>? args)
    {
        btnAll.Value = true;
        // Called outright, so that the reset doesn't depend on the toggle reporting a change.
        Choose(BackPackTabType.All);
    }

    /// <summary>
    /// Everything is reset before HasLooks is read below; a filter or a choice from the last shelf
    /// would otherwise carry over to this one.
    /// </summary>
    private void Choose(BackPackTabType shelf)
    {
        (curBackPackTabType, CurrentProductInfo, facadeSortType, facadeFiterType) = (shelf, null, FacadeSortType.Unit, FacadeFiterType.All);
        loopGrid.SetActive(!HasLooks);
        loopFacdeGrid.SetActive(HasLooks);
        facadeTopWidget.SetActive(HasLooks);
        if (HasLooks)
        {
            facadeTopWidget.Show(facadeFiterType);
            MainTracking.Report(CustomEvent.panel_store_event_id, shelf == BackPackTabType.ExpCard ? "open_feel_card_tab" : "open_appearance_tab");
        }
        Refresh();
    }

    private void RefreshData(Dictionary<string, object?>? args)
    {
        // A hidden window can skip this, since OnEnabled draws everything anew.
        if (IsActive)
            Refresh();
    }

    private void Refresh()
    {
        var stacks = GetProductInfosByTabType(curBackPackTabType);
        // Trials that can be exchanged come first. Then Unit goes by rising sortOrder, while
        // Quality negates the value so that 4 stands before 3; type and itemId settle ties.
        if (HasLooks)
            stacks = Sort(stacks.Where(PassesFilter), facadeSortType);
        (HasLooks ? facades : products).Fill(stacks, (item, stack) => item.UpdateInfo(stack));
        (HasLooks ? loopFacdeGrid : loopGrid).ResetPosition();
        emptyLabel.SetActive(stacks.Count == 0);
        // Looks for the chosen stack by id, because a full update replaces the objects in
        // ProductInfos. If it is gone or nothing was chosen, the first stack takes its place; an
        // empty shelf hides both widgets.
        if ((stacks.Find(stack => stack.id == CurrentProductInfo?.id) ?? stacks.FirstOrDefault()) is { } chosen)
        {
            OnSelectItem(chosen);
            return;
        }
        normalRightWidget.SetActive(false);
        facadeRightWidget.SetActive(false);
    }

    /// <summary>Looks have a shelf of their own, and don't stand among all others.</summary>
    private static List<ProductInfo> GetProductInfosByTabType(BackPackTabType shelf) =>
        BackpackUtil.ProductInfos.FindAll(stack => stack is { stackNum: > 0, IsOver: false, ProductMeta: not null } && (shelf == BackPackTabType.All
            ? stack.ProductMeta.tabType != (int)BackPackTabType.Facade
            : stack.ProductMeta.tabType == (int)shelf));

    /// <summary>
    /// The switch binds tighter than the comparison, so the look's type is compared with the type
    /// that the filter maps to. All is settled before it, which leaves Global for the last case.
    /// </summary>
    private bool PassesFilter(ProductInfo stack) => facadeFiterType == FacadeFiterType.All || TypeOfLook(stack) == facadeFiterType switch
    {
        FacadeFiterType.Fight => BackpackType.FightFacade,
        FacadeFiterType.Unit => BackpackType.UnitFacade,
        _ => BackpackType.GlobalFacade,
    };

    /// <summary>First the trials of looks that are owned already: these can be exchanged.</summary>
    private static List<ProductInfo> Sort(IEnumerable<ProductInfo> stacks, FacadeSortType order) =>
    [
        .. stacks.OrderByDescending(stack => BackpackUtil.ExpCardCanExchangeByPId(stack.itemId))
            .ThenBy(stack => order == FacadeSortType.Unit ? stack.ProductMeta!.sortOrder : -stack.ProductMeta!.quality)
            .ThenBy(TypeOfLook).ThenBy(stack => stack.itemId),
    ];

    /// <summary>
    /// A trial card counts as the look it lends: a card whose first reward is look 12 gets the type
    /// of 12. That look must be a known product.
    /// </summary>
    private static BackpackType TypeOfLook(ProductInfo stack) => (BackpackType)BackpackUtil.GetProductMetaById(BackpackUtil.LookOf(stack.ProductMeta!))!.type;

    /// <summary>
    /// Every shelf but ExpCard is reported as the appearance tab, so this should be called only
    /// from the two shelves of looks.
    /// </summary>
    private void TrackLooks(string parameter, string value) => MainTracking.Report(
        curBackPackTabType == BackPackTabType.ExpCard ? CustomEvent.panel_store_feel_card_tab_event_id : CustomEvent.panel_store_appearance_tab_event_id,
        parameter, value);
}

/// <summary>A stack of products as a tile: in the grid, and beside it larger.</summary>
public sealed class BackpackItem : SceneComponent
{
    private const string Forever = "永久";

    [FromTemplate] private UISprite icon = null!, spQuality = null!, spType = null!;
    [FromTemplate] private UILabel labelNum = null!, labelTime = null!;
    [FromTemplate] private SceneObject toggle = null!, spEquip = null!, spExchange = null!, remodelExperienceCard = null!;
    [FromTemplate] private GUIMainBackpackWindow guiMainBackpackWindow = null!;

    public ProductInfo ProductInfo { get; private set; } = null!;

    public void UpdateInfo(ProductInfo stack)
    {
        ProductInfo = stack;
        // Needs a known product; GetProductInfosByTabType lets no others through.
        var product = stack.ProductMeta!;
        var isFacade = product.tabType == (int)BackPackTabType.Facade;
        icon.SpriteName = product.icon;
        BackpackUtil.SetIconQuality(spQuality, product.quality);
        labelNum.Text = isFacade ? "" : $"{stack.stackNum}";
        labelTime.Text = isFacade ? "" : TimeOf(stack, product);
        spEquip.SetActive(isFacade && BackpackUtil.HasEquipedByProductId(stack.itemId));
        spExchange.SetActive(BackpackUtil.ExpCardCanExchangeByPId(stack.itemId));
        // The last "or" belongs to the pattern, so moreParams must be filled for both kinds.
        // Elsewhere it can hold other things, such as the number that is parsed for FrameUnlock.
        spType.SetActive(product.moreParams != "" && product.tabType is (int)BackPackTabType.ExpCard or (int)BackPackTabType.Facade);
        spType.SpriteName = product.moreParams;
        remodelExperienceCard.SetActive(product.type == (int)BackpackType.RemodelCard);
    }

    public void SetChosen(bool isChosen) => toggle.SetActive(isChosen);

    /// <summary>How long a trial lets one try, and how long anything else will still be there.</summary>
    private static string TimeOf(ProductInfo stack, ProductMeta product)
    {
        // A trial card shows how long the trial runs once used, not when the card itself expires;
        // below one second it counts as lasting.
        if (product.tabType == (int)BackPackTabType.ExpCard)
            return product.usedValidTime < 1 ? FixedTexts.Get(Forever) : GUIUtils.FormatLocalizedTime1Component((int)product.usedValidTime);
        return stack.expireTime == 0 ? "" : GUIUtils.FormatLocalizedTime1Component(BackpackUtil.SecondsLeft(stack));
    }

    private void OnClick() => guiMainBackpackWindow.OnSelectItem(ProductInfo);
}
