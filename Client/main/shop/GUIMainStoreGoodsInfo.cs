/*
 * Fills the panel for the chosen article and carries out what its buttons ask. Show of
 * GUIMainStoreGoodsInfo decides by Id and type which blocks are on, hands them the goods and then
 * lays them out anew. A click on a buy button passes through the static Buy, which can turn it
 * down, to StoreBuyHelper. Favourites are changed by a request, and a confirmed answer replaces
 * the list in SaleConfiguration and redraws the store window.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>All about the article that is chosen in the store. Each kind of goods has blocks of its own.</summary>
public sealed class GUIMainStoreGoodsInfo : SceneComponent
{
    [FromTemplate] private GUIMainStoreInfoSeller m_seller = null!;
    [FromTemplate] private GUIMainStoreInfoPartition m_infoPartition = null!;
    [FromTemplate] private GUIMainStoreInfoResetFavorites m_resetFavorites = null!;
    [FromTemplate] private GUIMainStoreInfoPackItems m_packItems = null!;
    [FromTemplate] private GUIMainStoreInfoAvatarMaker m_avatarMaker = null!;
    [FromTemplate] private GUIMainStoreInfoPremiumTimer m_premiumTimer = null!;
    [FromTemplate] private GUIMainStoreInfoTapjoy m_tapjoy = null!;
    [FromTemplate] private GUIMainStoreInfoClanBonus m_clanBonus = null!;
    [FromTemplate] private UILayout m_table = null!;

    public GUIMainStoreInfoAvatarMaker AvatarMaker => m_avatarMaker;

    public void Show(Goods goods)
    {
        SceneObject.SetActive(true);
        var isWall = goods.Id == GUIMainStoreInfoTapjoy.OfferWall;
        // The offer wall is told by its Id and taken out here, so that the blocks for boosts stay
        // off even if its type is that of a boost.
        var isBoost = goods.Type == Goods.TYPE_BOOSTS && !isWall;
        m_infoPartition.SetActive(isBoost);
        // Without favourites there is nothing to reset.
        m_resetFavorites.SetActive(isBoost && ClientMainContext.SaleConfiguration.BoostsPreferredList.Count > 0);
        // Seller and offer wall exclude each other: one gets the goods and the other null.
        m_seller.Show(isWall ? null : goods);
        m_tapjoy.Show(isWall ? goods : null);
        // The type of the goods is compared with the number of a category, here and for premium
        // below, so the two numberings must stay in step.
        m_packItems.Show(goods.Type == (int)StoreCategories.Packs ? goods : null);
        if (goods.Type == Goods.TYPE_AVATAR)
            m_avatarMaker.Show(goods.GiveAvatars[0]);
        else
            m_avatarMaker.Hide();
        if (goods.Type == (int)StoreCategories.Premium)
            m_premiumTimer.Show();
        else
            m_premiumTimer.Hide();
        m_clanBonus.Show(goods);
        // Comes last, because the blocks have to be switched on or off before the layout places
        // them.
        m_table.Reposition();
    }

    public void UpdateTime() => m_premiumTimer.UpdateTime();
}

/// <summary>What the article is, and the buttons that buy it.</summary>
public sealed class GUIMainStoreInfoSeller : SceneComponent
{
    private const int FavouriteText = 683, HeadText = 2167, BackgroundText = 2168;

    [FromTemplate] private UILabel m_labelName = null!, m_labelDescription = null!;
    [FromTemplate] private UISprite m_picture = null!;
    [FromTemplate] private GUIMainActionGoodBuy m_buyButton = null!, m_buyButtonX10 = null!;
    [FromTemplate] private GUIMainActionButton m_buttonFavorite = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    public void Show(Goods? goods)
    {
        SceneObject.SetActive(goods != null);
        if (goods == null)
            return;
        var (isBoost, isHead, isOwned) = (goods.Type == Goods.TYPE_BOOSTS, goods.Type == Goods.TYPE_AVATAR, StoreUtils.IsOwned(goods));
        // An avatar article that the player lacks is named just by its kind, from the type of its
        // first element. Once he owns it, it gets its title like other goods.
        m_labelName.Text = !isHead || isOwned ? StoreUtils.GetTitle(goods) : Texts.Get(goods.GiveAvatars[0].Type == AvatarElement.TYPE_HEAD ? HeadText : BackgroundText);
        // The promo's description goes before that of the goods; if both are null, the text is
        // empty.
        m_labelDescription.Text = Texts.Expand(StoreUtils.TryGetPromoGoods(goods)?.Desc ?? goods.Description ?? "");
        // The maker shows a head on the player.
        m_picture.SetActive(!isHead);
        m_picture.SpriteName = goods.Icon;
        // A single purchase is offered as long as the goods aren't owned, ten at once by the type
        // alone.
        m_buyButton.Initiate(goods, !isOwned);
        m_buyButtonX10.Initiate(goods, isBoost);
        m_tutorialAnchor.Initiate("store_button_buy_" + goods.Id);
        // GiveItems is read at the click and not here, and just for boosts, so other goods may
        // have it empty.
        m_buttonFavorite.Offer(isBoost ? () => OnAddToFavoriteClick(goods.GiveItems[0].Id) : null);
    }

    protected override void OnCreated() => m_buttonFavorite.SetText(0, Texts.Get(FavouriteText));

    /// <summary>It becomes the first of them.</summary>
    private static void OnAddToFavoriteClick(int boost) => MainUI.Ask<BoostsPreferredAddAnswer>(
        new BoostsPreferredAddRequest { BoostId = boost }, MainUI.OptionalWithRing, answer => TakeFavourites(answer, answer.BoostsPreferredList));

    /// <summary>
    /// Takes the answers both to adding and to resetting. One that isn't confirmed changes nothing.
    /// </summary>
    public static void TakeFavourites(ConfirmationMessage answer, List<BoostType> favourites)
    {
        if (!answer.Confirm)
            return;
        // Stored before the redraw, since the cards read their places from this list.
        ClientMainContext.SaleConfiguration.BoostsPreferredList = favourites;
        // Keeps the scroll, so the player stays at the article he was looking at.
        MainUI.Screen.GUIDispatcher.StoreWindow!.GUIUpdate(resetScroll: false);
    }
}

/// <summary>How boosts work.</summary>
public sealed class GUIMainStoreInfoPartition : SceneComponent
{
    private const int HeaderText = 2002, BoostsText = 2069;

    [FromTemplate] private UILabel m_header = null!, m_text = null!;

    protected override void OnCreated() => MainUI.Caption((m_header, HeaderText), (m_text, BoostsText));
}

public sealed class GUIMainStoreInfoResetFavorites : SceneComponent
{
    private const int ResetText = 684;

    [FromTemplate] private GUIMainActionButton m_button = null!;

    protected override void OnCreated()
    {
        m_button.SetText(0, Texts.Get(ResetText));
        m_button.Show(OnResetClick);
    }

    private static void OnResetClick() => MainUI.Ask<BoostsPreferredResetAnswer>(
        new BoostsPreferredResetRequest(), MainUI.OptionalWithRing, answer => GUIMainStoreInfoSeller.TakeFavourites(answer, answer.BoostsPreferredList));
}

/// <summary>The money and all boosts that are in a pack.</summary>
public sealed class GUIMainStoreInfoPackItems : SceneComponent
{
    private const int HeaderText = 2056;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private GUIMainStoreGive m_creditsGo = null!, m_goldGo = null!, m_tokensGo = null!;
    [FromTemplate] private SceneObject m_cell = null!;

    private CellList<GUIMainStoreInfoPackItemsBoost>? m_boosts;

    public void Show(Goods? pack)
    {
        SceneObject.SetActive(pack != null);
        if (pack == null)
            return;
        var promo = StoreUtils.TryGetPromoGoods(pack);
        // An amount from the promo goes before that of the pack. The element hides itself at zero.
        m_creditsGo.Show(promo?.GiveC ?? pack.GiveCredits);
        m_goldGo.Show(promo?.GiveG ?? pack.GiveGold);
        m_tokensGo.Show(promo?.GiveT ?? pack.GiveTokens);
        // Made for the first pack that is shown and filled again for later ones.
        m_boosts ??= new(m_cell);
        // Equal boosts share a cell: three of one and one of another make two cells, with 3 and 1.
        m_boosts.Fill(pack.GiveBoosts.CountBy(boost => boost), (cell, boost) => cell.Initiate(boost.Key, boost.Value));
    }

    protected override void OnCreated() => m_header.Text = Texts.Get(HeaderText);
}

/// <summary>A boost in a pack. A click says what it does.</summary>
public sealed class GUIMainStoreInfoPackItemsBoost : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_count = null!;

    /// <summary>
    /// Null until Initiate, which must come before a click.
    /// </summary>
    private BoostType m_boostType = null!;

    public void Initiate(BoostType boost, int count)
    {
        m_boostType = boost;
        (m_icon.SpriteName, m_count.Text) = (boost.Icon, $"{count}");
    }

    private void OnClick() => MainUI.Hint(Texts.Expand(m_boostType.Name) + Environment.NewLine + Texts.Expand(m_boostType.Description));
}

/// <summary>Buys the article that is shown, once or ten times.</summary>
public sealed class GUIMainActionGoodBuy : SceneComponent
{
    private const int BuyText = 654, BuyTenText = 655, SearchingText = 1954, MostAtOnce = 10;

    /// <summary>
    /// Tells the two buy buttons apart: text, price and purchase follow it. It is 1 unless the
    /// template sets another.
    /// </summary>
    [FromTemplate] private sbyte m_count = 1;
    [FromTemplate] private GUIPriceView m_price = null!;
    [FromTemplate] private UILabel m_labelBuyButton = null!;

    private Goods? m_goods;

    public void Initiate(Goods goods, bool available)
    {
        m_goods = goods;
        SceneObject.SetActive(available);
        // Exactly 10 selects the text for ten. Another count would get the plain text, though the
        // price and the purchase still use the real count.
        m_labelBuyButton.Text = Texts.Get(m_count == MostAtOnce ? BuyTenText : BuyText);
        m_price.ShowPrice(goods, m_count);
    }

    /// <summary>A double click pays once.</summary>
    public static void Buy(Goods goods, sbyte count)
    {
        // Stands before the other cases, so a second click doesn't open the offer wall or a hint
        // again either.
        if (Pointer.IsSecondClick)
            return;
        // The offer wall is asked about first because nothing is bought there, so it also works
        // while a PvP opponent is being searched for. That search holds up real purchases, and the
        // player gets a hint.
        if (goods.Id == GUIMainStoreInfoTapjoy.OfferWall)
            GUIMainStoreInfoTapjoy.AskForTracking();
        else if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else
            StoreBuyHelper.BuyGoods(goods, count, BuyGoodsInitiator.Store);
    }

    private void OnClick()
    {
        // Before Initiate there is nothing to buy, and the click does nothing.
        if (m_goods != null)
            Buy(m_goods, m_count);
    }
}
