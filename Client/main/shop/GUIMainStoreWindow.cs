/*
 * Runs the store window and keeps tabs, lists and times in step. A click on a tab, a link,
 * enabling the window and a change of the store lead to GUIUpdate, which corrects the chosen
 * section, refills the tabs, switches one list on and has it draw itself. OnCreated must come
 * first, as it makes the tab list that GUIUpdate fills. From enabling on, a routine renews the
 * times of the active list and of the goods panel every second.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The store: a section for each kind of goods, its articles, and beside them the one that is chosen.</summary>
public sealed class GUIMainStoreWindow : GUIMainAbstractWindow, ILinkTarget
{
    private const int TitleText = 41030, HelpText = 41101;

    /// <summary>
    /// Gives the order of the tabs. A category that is left out gets no tab, and GUIUpdate would
    /// replace it if it were chosen.
    /// </summary>
    private static readonly StoreCategories[] m_storeOrder =
    [
        StoreCategories.Boosts, StoreCategories.Packs, StoreCategories.Troops, StoreCategories.Premium, StoreCategories.Avatars, StoreCategories.Cash,
    ];

    [FromTemplate] private SceneObject m_tab = null!;
    [FromTemplate] private GUIMainStoreGoodsReconstructor m_storeGoodsReconstructor = null!;
    [FromTemplate] private GUIMainStorePacksReconstructor m_packsReconstructor = null!;
    [FromTemplate] private GUIMainStorePremiumReconstructor m_premiumReconstructor = null!;
    [FromTemplate] private GUIMainStoreAvatarsReconstructor m_avatarsReconstructor = null!;
    [FromTemplate] private GUIMainStoreGoodsInfo m_storeGoodsInfo = null!;

    private CellList<GUIMainStoreTab> m_tabs = null!;
    private StoreCategories m_category;

    public GUIMainStoreGoodsInfo GoodsInfo => m_storeGoodsInfo;

    public GUIMainStoreAvatarsReconstructor StoreAvatarsReconstructor => m_avatarsReconstructor;

    protected override bool HasHelp => true;

    /// <summary>
    /// Boosts, troops and cash share the goods list through the last arm; GUIUpdate passes it the
    /// category, which tells them apart.
    /// </summary>
    private StoreList ActiveList => m_category switch
    {
        StoreCategories.Packs => m_packsReconstructor,
        StoreCategories.Premium => m_premiumReconstructor,
        StoreCategories.Avatars => m_avatarsReconstructor,
        _ => m_storeGoodsReconstructor,
    };

    /// <summary>Whether the section has anything for the player.</summary>
    public static bool IsCategoryAvailable(StoreCategories category) =>
        StoreUtils.HasCategoryAvailableGoods((int)category) && (category != StoreCategories.Cash || ClientMainContext.AvailableMarket);

    /// <summary>The section, and the id of the goods there.</summary>
    public void FollowLink(string[] selectors)
    {
        // Needs at least one selector. Case doesn't matter, so packs and Packs lead to the same
        // section.
        if (!Enum.TryParse(selectors[0], ignoreCase: true, out StoreCategories category) || !IsCategoryAvailable(category))
        {
            SCDebug.Error("The store has no section " + selectors[0]);
            return;
        }
        // Comes before SelectItem, because ActiveList depends on the category and has to be drawn
        // for it.
        Choose(category);
        // A link with the section alone is done here, as is one whose second part isn't a number.
        // The selectors packs and 12 go on to select goods 12 among the packs.
        if (selectors.Length > 1 && int.TryParse(selectors[1], out var id) && !ActiveList.SelectItem(id))
            SCDebug.Error("Can't find boost with goodId = " + id);
    }

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(TitleText, HelpText);

    public void Choose(StoreCategories category)
    {
        m_category = category;
        GUIUpdate(resetScroll: true);
    }

    /// <summary>Draws all of it again; what was chosen stays so.</summary>
    public void GUIUpdate(bool resetScroll)
    {
        var categories = m_storeOrder.Where(IsCategoryAvailable).ToList();
        // A section that has nothing left gives way to the first available one. If there is none,
        // the category becomes the enum's zero value and no tab is made.
        if (!categories.Contains(m_category))
            m_category = categories.FirstOrDefault();
        // Follows the correction above, so that the tab shown as chosen belongs to the list that
        // is drawn.
        m_tabs.Fill(categories, (tab, category) => tab.Initiate(this, category, category == m_category));
        foreach (var list in new StoreList[] { m_storeGoodsReconstructor, m_packsReconstructor, m_premiumReconstructor, m_avatarsReconstructor })
            list.SetActive(list == ActiveList);
        ActiveList.GUIUpdate(m_category, resetScroll);
    }

    protected override void OnCreated()
    {
        m_tabs = new(m_tab);
        // Taken back in OnDestroyed; otherwise the store would keep calling a window that is gone.
        MainUI.Screen.Store.Changed += OnChanged;
    }

    protected override void OnDestroyed() => MainUI.Screen.Store.Changed -= OnChanged;

    protected override void OnEnabled()
    {
        // The page is enabled once while it is made, before anybody sees it.
        if (WindowTab == null)
            return;
        GUIUpdate(resetScroll: true);
        StartRoutine(KeepTimes());
    }

    private void OnChanged()
    {
        // An inactive window can skip the change, since OnEnabled draws everything anew.
        if (IsActive)
            GUIUpdate(resetScroll: false);
    }

    private IEnumerator KeepTimes()
    {
        // Has no end of its own and lasts as long as the routine is run.
        while (true)
        {
            yield return Yielders.ForSeconds1;
            // ActiveList is worked out again in each round, so another section needs no new
            // routine.
            ActiveList.UpdateTimes();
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
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    private GUIMainStoreWindow m_storeWindow = null!;
    private StoreCategories m_type;

    public void Initiate(GUIMainStoreWindow storeWindow, StoreCategories category, bool isChosen)
    {
        (m_storeWindow, m_type) = (storeWindow, category);
        // The texts follow the numbers of the enum: category 3 reads text 2003. A new category
        // needs its text at the matching place.
        m_label.Text = Texts.Get(FirstText + (int)category);
        // Troops have no arm of their own and get the last icon.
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
        m_tutorialAnchor.Initiate("store_category_" + (int)category);
    }

    /// <summary>
    /// One article is enough, but it must be available, have a promo to show and not be owned, so a
    /// section loses its flag once the player has all that is on promo. The category's number is
    /// the key into Goods, which needs an entry for it.
    /// </summary>
    private static bool HasPromoGoods(StoreCategories category) =>
        ClientMainContext.Goods[(int)category].Exists(goods =>
            StoreUtils.IsGoodsAvailable(goods) && StoreUtils.ShowPromoForGoods(goods) && !StoreUtils.IsOwned(goods));

    /// <summary>
    /// Choose refills the tabs, and that sets the toggles of this tab and the others.
    /// </summary>
    private void OnClick() => m_storeWindow.Choose(m_type);
}
