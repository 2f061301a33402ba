/*
 * Shows a store section as a list of cards and keeps one of them chosen. GUIUpdate filters and
 * sorts the goods, fills the cells and picks a card; Choose marks it and opens its details in the
 * store window. A card passes its clicks back to the list that initiated it, and draws its cost
 * through GUIPriceView. GUIUpdate must run before anything that reads Items, because it creates
 * the cells.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The articles of a section, as cards. The page tells more of the one that is chosen.</summary>
public abstract class StoreList : SceneComponent
{
    [FromTemplate] private SceneObject m_item = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;

    private CellList<StoreCard>? m_items;
    /// <summary>
    /// An id and not a card, because Fill may give a card other goods at the next update.
    /// </summary>
    private int m_chosenId;

    public bool IsActive => SceneObject.ActiveInHierarchy;

    protected IEnumerable<StoreCard> Items => m_items!.Shown;

    /// <summary>Opened anew it begins with the first; else what was chosen stays so, as long as it is on sale.</summary>
    public void GUIUpdate(StoreCategories category, bool resetScroll)
    {
        m_items ??= new(m_item);
        // A category without goods gives an empty list. Subclasses narrow the choice further
        // through Lists.
        var listed = ClientMainContext.Goods.GetValueOrDefault((int)category, []).Where(goods => StoreUtils.IsGoodsAvailable(goods) && Lists(goods));
        m_items.Fill(Sort(listed), (card, goods) => card.Initiate(this, goods));
        // A reset drops the choice along with the scroll position. Otherwise the card is looked up
        // by id, and is null once its goods have left the list.
        var chosen = resetScroll ? null : Find(card => card.Goods.Id == m_chosenId);
        if (chosen == null)
            chosen = FindFirst();
        // With no card at all the details are hidden, or they would go on showing goods of another
        // section.
        if (chosen != null)
            Choose(chosen);
        else
            MainUI.Screen.GUIDispatcher.StoreWindow!.GoodsInfo.SetActive(false);
        if (resetScroll)
            m_scrollView.ResetPosition();
    }

    public void Choose(StoreCard chosen)
    {
        m_chosenId = chosen.Goods.Id;
        // Runs over all shown cards, so that the mark is taken off the earlier one as well.
        foreach (var card in Items)
            card.SetChosen(card == chosen);
        MainUI.Screen.GUIDispatcher.StoreWindow!.GoodsInfo.Show(chosen.Goods);
    }

    /// <summary>False when the section doesn't have it.</summary>
    public bool SelectItem(int goodsId)
    {
        // Searches the shown cards, so GUIUpdate must have filled the list with the right category
        // first.
        var found = Find(card => card.Goods.Id == goodsId);
        if (found == null)
            return false;
        Choose(found);
        GUIMainWindowHelper.ScrollToItemSmooth(m_scrollView.SceneObject, found.SceneObject);
        return true;
    }

    public void UpdateTimes()
    {
        foreach (var card in Items)
            card.UpdateTime();
    }

    protected virtual bool Lists(Goods goods) => true;

    /// <summary>
    /// A sale's order replaces the goods' own: an article with order 5 whose sale says 1 is sorted
    /// as 1. Equal orders keep their configured sequence, as OrderBy is stable.
    /// </summary>
    protected virtual IEnumerable<Goods> Sort(IEnumerable<Goods> goods) => goods.OrderBy(article => StoreUtils.TryGetPromoGoods(article)?.Order ?? article.Order);

    /// <summary>What is chosen when the section is opened.</summary>
    protected virtual StoreCard? FindFirst() => Items.FirstOrDefault();

    private StoreCard? Find(Func<StoreCard, bool> isWanted) => Items.FirstOrDefault(isWanted);
}

/// <summary>An article: its picture and price, how much less it costs now, and for how long.</summary>
public abstract class StoreCard : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_labelName = null!, m_saleDiscount = null!, m_timerSale = null!;
    [FromTemplate] private SceneObject m_chosen = null!, m_saleGo = null!, m_timerSaleGo = null!;
    [FromTemplate] private GUIPriceView m_price = null!;

    private StoreList m_list = null!;

    public Goods Goods { get; private set; } = null!;

    /// <summary>Null without a sale.</summary>
    protected SalePreset? Promo { get; private set; }

    protected bool IsOwned { get; private set; }

    protected virtual string Picture => Goods.Icon;

    /// <summary>
    /// The fields are set first because Picture, Fill and UpdateTime read them. Promo and IsOwned
    /// are kept as they were at this moment; a sale that begins or a purchase made later shows
    /// after the next call.
    /// </summary>
    public void Initiate(StoreList list, Goods goods)
    {
        (m_list, Goods, Promo, IsOwned) = (list, goods, StoreUtils.TryGetPromoGoods(goods), StoreUtils.IsOwned(goods));
        m_icon.SpriteName = Picture;
        m_labelName.Text = StoreUtils.GetTitle(goods);
        SetCosts();
        Fill();
        UpdateTime();
    }

    public void SetChosen(bool isChosen) => m_chosen.SetActive(isChosen);

    public virtual void UpdateTime()
    {
        // Owned goods, and sales without an end date, count as 0 seconds, which hides the timer.
        var seconds = !IsOwned && StoreUtils.TryGetSaleFinishDate(Promo) is { } end ? MainUI.SecondsUntil(end) : 0;
        m_timerSaleGo.SetActive(seconds > 0);
        m_timerSale.Text = GUIUtils.FormatLocalizedTime1Component(seconds);
    }

    public void OnPriceClick()
    {
        // Chosen before buying, so that the details on the page belong to what is being bought.
        m_list.Choose(this);
        GUIMainActionGoodBuy.Buy(Goods, 1);
    }

    /// <summary>
    /// For what a subclass adds to the card; runs after name and costs are set, and before the
    /// timer.
    /// </summary>
    protected virtual void Fill()
    {
    }

    private void SetCosts()
    {
        m_price.SetActive(!IsOwned);
        m_price.ShowPrice(Goods, 1);
        // Without a sale the badge is hidden, so the "0%" written below isn't seen.
        m_saleGo.SetActive(!IsOwned && StoreUtils.ShowPromoForGoods(Goods));
        m_saleDiscount.Text = StoreUtils.GetGoodsDiscount(Promo).String;
    }

    private void OnClick() => m_list.Choose(this);
}

/// <summary>A price with its currency's icon; red when the player can't pay it.</summary>
public sealed class GUIPriceView : SceneComponent
{
    private const int FreeText = 47122;

    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate(Optional = true)] private UILabel? m_old;
    [FromTemplate(Optional = true)] private UITable? m_amount;

    [FromTemplate] private Color m_tooDear = Colors.TooDear;

    /// <summary>
    /// The label's colour as the template sets it; null until the first Show.
    /// </summary>
    private Color? m_color;

    public void ShowPrice(Goods goods, sbyte count)
    {
        var price = StoreUtils.GetGoodsActualPrice(goods, count);
        var initial = StoreUtils.GetGoodsInitialPrice(goods, count);
        // Real prices get their sign in front, so "6" is shown as "¥6"; other currencies are told
        // by the icon.
        Show(price.Type, price.Type == CurrencyType.Real ? StoreUtils.GetGoodsCurrencyCode(goods) + price.Value : price.Value);
        if (m_old == null)
            return;
        // Compares currency and text together, so a sale that changes either one brings up the old
        // price.
        m_old.SetActive(initial != price);
        m_old.Text = initial.Value;
    }

    public void Show(CurrencyType currency, string amount)
    {
        // Taken once, before the label can turn red; read again later, it might store the red as
        // the normal colour.
        m_color ??= m_label.Color;
        // Free goods and real money have no icon. The switch below still gives them the gold
        // sprite, which stays hidden.
        m_icon.SetActive(amount != "0" && currency is not (CurrencyType.Real or CurrencyType.RealSku));
        m_icon.SpriteName = currency switch
        {
            CurrencyType.Credits => GUIUtils.SpriteNameCredits,
            CurrencyType.Tokens => GUIUtils.SpriteNameTokens,
            _ => GUIUtils.SpriteNameGold,
        };
        m_label.Text = amount == "0" ? Texts.Get(FreeText) : amount;
        m_label.Color = CanPay(currency, amount) ? m_color.Value : m_tooDear;
        // The icon's visibility and the text's width may have changed, so the table has to be laid
        // out again.
        if (m_amount != null)
            m_amount.RepositionNext = true;
    }

    /// <summary>
    /// A text that isn't a whole number, such as "¥6", counts as payable, and so does real money.
    /// With 100 gold, a price of "120" gives false and "100" gives true.
    /// </summary>
    private static bool CanPay(CurrencyType currency, string amount) => !int.TryParse(amount, out var cost) || cost <= currency switch
    {
        CurrencyType.Gold => ClientContext.Gold,
        CurrencyType.Credits => ClientContext.ActiveProfile!.Credits,
        CurrencyType.Tokens => ClientContext.Ticket,
        _ => int.MaxValue,
    };
}
