namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The store: a section for each kind of goods, their cards, and beside them the one that is chosen.</summary>
public sealed class GUIMainStoreWindow : GUIMainAbstractWindow, ILinkTarget
{
    private const int TitleText = 41030, HelpText = 41101;
    private const int FirstMoney = 40, LastMoney = 43;

    private static readonly StoreCategories[] m_storeOrder =
        [StoreCategories.Boosts, StoreCategories.Packs, StoreCategories.Troops, StoreCategories.Premium, StoreCategories.Avatars, StoreCategories.Cash];

    [FromTemplate] private SceneObject m_tab = null!, m_item = null!;
    [FromTemplate] private UIScrollView m_list = null!;
    [FromTemplate] private GUIMainStoreGoodsInfo m_storeGoodsInfo = null!;

    private CellList<GUIMainStoreTab> m_tabs = null!;
    private CellList<GUIMainStoreGoods> m_items = null!;
    private StoreCategories m_category;
    private int m_goodsId;

    protected override bool HasHelp => true;

    /// <summary>Whether the section has anything for the player.</summary>
    public static bool IsCategoryAvailable(StoreCategories category) =>
        StoreUtils.HasCategoryAvailableGoods((int)category) && (category != StoreCategories.Cash || ClientMainContext.AvailableMarket);

    public static bool HasPromoGoods() => m_storeOrder.Any(category => IsCategoryAvailable(category) && GUIMainStoreTab.HasPromoGoods(category));

    /// <summary>The section, and the id of the goods there.</summary>
    public void FollowLink(string[] selectors)
    {
        if (!Enum.TryParse(selectors[0], ignoreCase: true, out StoreCategories category) || !IsCategoryAvailable(category))
        {
            SCDebug.Error("The store has no section " + selectors[0]);
            return;
        }
        Choose(category);
        if (selectors.Length > 1 && int.TryParse(selectors[1], out var id))
            SelectItem(id);
    }

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(TitleText, HelpText);

    public void Choose(StoreCategories category)
    {
        (m_category, m_goodsId) = (category, 0);
        GUIUpdate();
        m_list.ResetPosition();
    }

    public void Choose(Goods goods)
    {
        m_goodsId = goods.Id;
        foreach (var item in m_items.Shown)
            item.SetChosen(item.Goods == goods);
        m_storeGoodsInfo.Show(goods);
    }

    /// <summary>Draws all of it again; what was chosen stays so.</summary>
    public void GUIUpdate()
    {
        var categories = m_storeOrder.Where(IsCategoryAvailable).ToList();
        if (!categories.Contains(m_category))
            m_category = categories.FirstOrDefault();
        m_tabs.Fill(categories, (tab, category) => tab.Initiate(this, category, category == m_category));
        var listed = Listed().ToList();
        m_items.Fill(listed, (item, goods) => item.Initiate(this, goods));
        if ((listed.Find(goods => goods.Id == m_goodsId) ?? listed.FirstOrDefault()) is { } chosen)
            Choose(chosen);
        else
            m_storeGoodsInfo.SetActive(false);
    }

    protected override void OnCreated()
    {
        (m_tabs, m_items) = (new(m_tab), new(m_item));
        MainUI.Screen.Store.Changed += OnChanged;
    }

    protected override void OnDestroyed() => MainUI.Screen.Store.Changed -= OnChanged;

    protected override void OnEnabled()
    {
        GUIUpdate();
        StartRoutine(KeepTimes());
    }

    private void OnChanged()
    {
        if (IsActive)
            GUIUpdate();
    }

    private void SelectItem(int goodsId)
    {
        var found = m_items.Shown.FirstOrDefault(item => item.Goods.Id == goodsId);
        if (found == null)
        {
            SCDebug.Error("Can't find boost with goodId = " + goodsId);
            return;
        }
        Choose(found.Goods);
        GUIMainWindowHelper.ScrollToItemSmooth(m_list.SceneObject, found.SceneObject);
    }

    /// <summary>What is bought for good comes last.</summary>
    private IEnumerable<Goods> Listed() => ClientMainContext.Goods.GetValueOrDefault((int)m_category, [])
        .Where(goods => StoreUtils.IsGoodsAvailable(goods) && (m_category != StoreCategories.Cash || goods.Id is >= FirstMoney and <= LastMoney))
        .OrderBy(StoreUtils.IsOwned).ThenBy(goods => StoreUtils.TryGetPromoGoods(goods)?.Order ?? goods.Order);

    private IEnumerator KeepTimes()
    {
        while (true)
        {
            yield return Yielders.ForSeconds1;
            foreach (var item in m_items.Shown)
                item.UpdateTime();
            m_storeGoodsInfo.UpdateTime();
        }
    }
}

/// <summary>A section of the store. Its text is that of the category.</summary>
public sealed class GUIMainStoreTab : SceneComponent
{
    private const int FirstText = 2000;

    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private SceneObject m_promoFlag = null!;

    private GUIMainStoreWindow m_storeWindow = null!;
    private StoreCategories m_type;

    public static bool HasPromoGoods(StoreCategories category) =>
        ClientMainContext.Goods[(int)category].Exists(goods =>
            StoreUtils.IsGoodsAvailable(goods) && StoreUtils.ShowPromoForGoods(goods) && !StoreUtils.IsOwned(goods));

    public void Initiate(GUIMainStoreWindow storeWindow, StoreCategories category, bool isChosen)
    {
        (m_storeWindow, m_type) = (storeWindow, category);
        m_label.Text = Texts.Get(FirstText + (int)category);
        m_icon.SpriteName = category switch
        {
            StoreCategories.Cash => GUIUtils.SpriteNameGold,
            StoreCategories.Boosts => "ico_boost",
            StoreCategories.Packs => "ico_store_stock",
            StoreCategories.Premium => "premium_ico",
            StoreCategories.Avatars => "ico_store_avatars",
            _ => "ico_info_store",
        };
        m_promoFlag.SetActive(HasPromoGoods(category));
        GetComponent<UIToggle>()!.Value = isChosen;
    }

    private void OnClick() => m_storeWindow.Choose(m_type);
}

/// <summary>The card of one article.</summary>
public sealed class GUIMainStoreGoods : SceneComponent
{
    private const int OneTimeText = 1471, BoughtText = 2177, YouHaveText = 47050, OwnedText = 47052;

    [FromTemplate] private UISprite m_picture = null!;
    [FromTemplate] private UILabel m_title = null!, m_note = null!, m_ribbonText = null!, m_timeText = null!;
    [FromTemplate] private SceneObject m_chosen = null!, m_ribbon = null!, m_time = null!, m_tick = null!;
    [FromTemplate] private GUIPriceView m_price = null!;

    private GUIMainStoreWindow m_storeWindow = null!;

    public Goods Goods { get; private set; } = null!;

    public void Initiate(GUIMainStoreWindow storeWindow, Goods goods)
    {
        (m_storeWindow, Goods) = (storeWindow, goods);
        m_picture.SpriteName = goods.Type == Goods.TYPE_AVATAR ? goods.GiveAvatars[0].Name : goods.Icon;
        m_title.Text = StoreUtils.GetTitle(goods);
        m_note.Text = Describe(goods);
        var isOwned = StoreUtils.IsOwned(goods);
        m_tick.SetActive(isOwned);
        m_price.SetActive(!isOwned);
        m_price.ShowPrice(goods, 1);
        m_ribbon.SetActive(!isOwned && StoreUtils.ShowPromoForGoods(goods));
        m_ribbonText.Text = StoreUtils.GetGoodsDiscount(StoreUtils.TryGetPromoGoods(goods)).String;
        UpdateTime();
    }

    public void SetChosen(bool isChosen) => m_chosen.SetActive(isChosen);

    /// <summary>That of the offer or, for a pack that was bought, of what it gives.</summary>
    public void UpdateTime()
    {
        var end = StoreUtils.IsOwned(Goods)
            ? ClientMainContext.SaleConfiguration.PurchasedPacksExpireDates.TryGetValue(Goods.Id, out var packEnd) ? packEnd : null
            : StoreUtils.TryGetSaleFinishDate(StoreUtils.TryGetPromoGoods(Goods));
        var seconds = end is { } time ? MainUI.SecondsUntil(time) : 0;
        m_time.SetActive(seconds > 0);
        m_timeText.Text = GUIUtils.FormatLocalizedTime1Component(seconds);
    }

    public void OnPriceClick()
    {
        m_storeWindow.Choose(Goods);
        GUIMainActionGoodBuy.Buy(Goods, 1);
    }

    private static string Describe(Goods goods)
    {
        if (StoreUtils.IsOwned(goods))
            return Texts.Get(goods.Type == (int)StoreCategories.Avatars ? OwnedText : BoughtText);
        return (StoreCategories)goods.Type switch
        {
            StoreCategories.Boosts => Texts.Format(YouHaveText, StoreUtils.CountOwned(goods)),
            StoreCategories.Packs when ClientMainContext.SaleConfiguration.SinglePacksId.Contains(goods.Id) => Texts.Get(OneTimeText),
            _ => "",
        };
    }

    private void OnClick() => m_storeWindow.Choose(Goods);
}

/// <summary>A price with its currency's icon; red when the player can't pay it.</summary>
public sealed class GUIPriceView : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate(Optional = true)] private UILabel? m_old;

    [FromTemplate] private Color m_tooDear = Colors.TooDear;

    private Color? m_color;

    public void ShowPrice(Goods goods, sbyte count)
    {
        var price = StoreUtils.GetGoodsActualPrice(goods, count);
        var initial = StoreUtils.GetGoodsInitialPrice(goods, count);
        Show(price.Type, price.Type == CurrencyType.Real ? StoreUtils.GetGoodsCurrencyCode(goods) + price.Value : price.Value);
        if (m_old != null)
            m_old.Text = initial == price ? "" : initial.Value;
    }

    public void Show(CurrencyType currency, string amount)
    {
        m_color ??= m_label.Color;
        m_icon.SetActive(currency is not (CurrencyType.Real or CurrencyType.RealSku));
        m_icon.SpriteName = currency switch
        {
            CurrencyType.Credits => GUIUtils.SpriteNameCredits,
            CurrencyType.Tokens => GUIUtils.SpriteNameTokens,
            _ => GUIUtils.SpriteNameGold,
        };
        m_label.Text = amount;
        m_label.Color = CanPay(currency, amount) ? m_color.Value : m_tooDear;
    }

    private static bool CanPay(CurrencyType currency, string amount) => !int.TryParse(amount, out var cost) || cost <= currency switch
    {
        CurrencyType.Gold => ClientContext.Gold,
        CurrencyType.Credits => ClientContext.ActiveProfile!.Credits,
        CurrencyType.Tokens => ClientContext.Ticket,
        _ => int.MaxValue,
    };
}
