/*
 * Shows one stack and turns clicks on its buttons into requests or dialogs. UpdateInfo stores the
 * stack, and the texts, the button states and the click handlers all read it from there, so it has
 * to be called before a click can be handled. Nothing is changed here: requests go through
 * BackpackProxy, and the new state comes back with its answers.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>What the chosen product is, and what can be done with it.</summary>
public sealed class BackpackRightWidget : SceneComponent
{
    private const int OwnText = 47082, PriceText = 47083, WornByText = 47084, TimeText = 47085, ForeverText = 47086, UseText = 47087, SellText = 47088;
    private const int TakeOffText = 47089, GetText = 47090, ExchangeText = 47091, WearText = 47101, RestText = 30501;

    [FromTemplate] private UILabel m_title = null!, m_text = null!, m_useText = null!, m_saleText = null!, m_getText = null!;
    [FromTemplate] private UISprite m_picture = null!;
    [FromTemplate] private SceneObject m_stat = null!;
    [FromTemplate] private UIButton m_btnUse = null!, m_btnSale = null!, m_btnGet = null!;

    private CellList<StatView> m_stats = null!;
    private ProductInfo m_currentProductInfo = null!;

    private ProductMeta Product => m_currentProductInfo.ProductMeta!;

    private bool IsFacade => Product.tabType == (int)BackPackTabType.Facade;

    public void UpdateInfo(ProductInfo stack)
    {
        SceneObject.SetActive(true);
        // Set before the rest, because Product, IsFacade and Describe all read this field.
        m_currentProductInfo = stack;
        (m_title.Text, m_text.Text, m_picture.SpriteName) = (Texts.Expand(Product.name), Texts.Expand(Product.desc), Product.icon);
        m_stats.Fill(Describe(), (view, stat) => view.Show(Texts.Get(stat.TextId), stat.Value));
        // A trial of something owned for good can't be used, only exchanged: the use button goes
        // and the sale button changes its text.
        var isOwnedAlready = BackpackUtil.ExpCardCanExchangeByPId(stack.itemId);
        m_btnUse.SetActive(Product.canUseInBag && !isOwnedAlready);
        m_btnSale.SetActive(Product.CanSell);
        m_btnGet.SetActive(Product.acquire > 0);
        m_useText.Text = Texts.Get(!IsFacade ? UseText : BackpackUtil.HasEquipedByProductId(stack.itemId) ? TakeOffText : WearText);
        m_saleText.Text = Texts.Get(isOwnedAlready ? ExchangeText : SellText);
        m_getText.Text = Texts.Get(GetText);
    }

    public void OnUseClick()
    {
        if (IsFacade)
        {
            var facade = BackpackUtil.GetFacadeMetaByPId(Product.id)!;
            // The negation makes the button a switch: for a facade in EquipedFacade it asks to
            // take it off, for another to put it on.
            BackpackProxy.SendEquipItem(facade.id, !BackpackUtil.EquipedFacade.Contains(facade.id));
        }
        else if (Product.id == BagConfig.ChangeName)
        {
            UseRenameCard();
        }
        else if (Product.batchUse && m_currentProductInfo.stackNum > 1)
        {
            // Asks for a number only if there is a choice; a single piece falls through to the
            // direct request for 1.
            MainUI.Screen.QuantityWindow.ShowUseProduct(m_currentProductInfo);
        }
        else
        {
            BackpackProxy.SendUseItem(m_currentProductInfo.id, 1);
        }
    }

    public void OnSaleClick() => MainUI.Screen.QuantityWindow.ShowSaleProduct(m_currentProductInfo);

    /// <summary>
    /// Store and values without a case of their own lead to the shop. UpdateInfo shows the button
    /// only if acquire is above 0.
    /// </summary>
    public void OnGetClick() => GUIMainWindowHelper.SelectMainMenu((BackpackAcquireType)Product.acquire switch
    {
        BackpackAcquireType.BattlePass => "battlepass",
        BackpackAcquireType.ReadyBattle => "readybattle",
        _ => "shop",
    });

    protected override void OnCreated() => m_stats = new(m_stat);

    private static void UseRenameCard()
    {
        // The wait is counted in seconds from the last use: 259200 is three days, so a card used
        // at second 1000000 is free again at 1259200.
        if (BackpackUtil.IsProductCooldown(BagConfig.ChangeName, BagConfig.ChangeNameCooTime))
            MainUI.Warn(Texts.Get(RestText));
        else
            MainUI.Screen.ChangeNameDialog.Show(ChangeNameType.ChangePlayerName);
    }

    /// <summary>
    /// The order of the yields is the order on screen. A facade has no count, but shows its wearer
    /// and its time.
    /// </summary>
    private IEnumerable<(int TextId, string Value)> Describe()
    {
        if (!IsFacade)
            yield return (OwnText, $"{m_currentProductInfo.stackNum}");
        if (Product.CanSell)
            yield return (PriceText, $"{Product.SellPrice}");
        if (IsFacade)
        {
            yield return (WornByText, Texts.Expand(BackpackUtil.GetFacadeMetaByPId(Product.id)?.ownName ?? ""));
            var seconds = BackpackUtil.SecondsLeft(m_currentProductInfo);
            // Tests expireTime and not the seconds, since SecondsLeft gives 0 both for what lasts
            // and for a loan that has run out.
            yield return (TimeText, m_currentProductInfo.expireTime == 0 ? Texts.Get(ForeverText) : GUIUtils.FormatLocalizedTime(seconds));
        }
    }
}

/// <summary>Where more of a product comes from.</summary>
public enum BackpackAcquireType { Store = 1, BattlePass, ReadyBattle }

/// <summary>A value with its name over it.</summary>
public sealed class StatView : SceneComponent
{
    [FromTemplate] private UILabel m_caption = null!, m_value = null!;

    public void Show(string caption, string value) => (m_caption.Text, m_value.Text) = (caption, value);
}
