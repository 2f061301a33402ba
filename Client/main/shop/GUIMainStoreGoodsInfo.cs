namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>All about the article that is chosen in the store: what it does, what is in it, and the buttons that buy it.</summary>
public sealed class GUIMainStoreGoodsInfo : SceneComponent
{
    private const int FavouriteText = 683, ResetText = 684, HeadText = 2167, WearText = 47053;

    [FromTemplate] private UILabel m_title = null!, m_text = null!;
    [FromTemplate] private UISprite m_picture = null!;
    [FromTemplate] private SceneObject m_cell = null!;
    [FromTemplate] private GUIMainActionGoodBuy m_buyButton = null!, m_buyButtonX10 = null!;
    [FromTemplate] private UIButton m_favourite = null!, m_reset = null!, m_wear = null!;
    [FromTemplate] private UILabel m_favouriteText = null!, m_resetText = null!, m_wearText = null!;
    [FromTemplate] private GUIMainStoreInfoPremiumTimer m_premium = null!;
    [FromTemplate] private GUIMainStoreInfoClanBonus m_clanBonus = null!;

    private CellList<GUIMainStoreBoostCell> m_contents = null!;

    /// <summary>The article that is shown.</summary>
    public Goods? Entity { get; private set; }

    private bool IsHead => Entity?.Type == Goods.TYPE_AVATAR;

    public void Show(Goods goods)
    {
        Entity = goods;
        SceneObject.SetActive(true);
        m_title.Text = IsHead ? Texts.Get(HeadText) : StoreUtils.GetTitle(goods);
        m_text.Text = Texts.Expand(StoreUtils.TryGetPromoGoods(goods)?.Desc ?? goods.Description ?? "");
        m_picture.SpriteName = IsHead ? goods.GiveAvatars[0].Name : goods.Icon;
        var isPack = goods.Type == (int)StoreCategories.Packs;
        m_contents.Fill(isPack ? goods.GiveBoosts.CountBy(boost => boost) : [], (cell, boost) => cell.Initiate(boost.Key, boost.Value));
        m_clanBonus.Show(goods);
        ShowButtons(goods);
        if (goods.Type == (int)StoreCategories.Premium)
            m_premium.Show();
        else
            m_premium.Hide();
    }

    public void UpdateTime() => m_premium.UpdateTime();

    public void OnAddToFavoriteClick()
    {
        if (Entity?.GiveItems.FirstOrDefault() is { } boost)
            MainUI.Ask<BoostsPreferredAddAnswer>(
                new BoostsPreferredAddRequest { BoostId = boost.Id }, MainUI.OptionalWithRing, answer => Take(answer, answer.BoostsPreferredList));
    }

    public void OnResetClick() =>
        MainUI.Ask<BoostsPreferredResetAnswer>(new BoostsPreferredResetRequest(), MainUI.OptionalWithRing, answer => Take(answer, answer.BoostsPreferredList));

    /// <summary>Puts on a head that the player has.</summary>
    public void OnWearClick()
    {
        var current = MainUI.Player.Avatar;
        var avatar = new Avatar { Head = Entity!.GiveAvatars[0], Background = current.Background, HeadFrameId = current.HeadFrameId };
        HeadProxy.UseGameIcon(avatar, _ => Show(Entity));
    }

    protected override void OnCreated()
    {
        m_contents = new(m_cell);
        MainUI.Caption((m_favouriteText, FavouriteText), (m_resetText, ResetText), (m_wearText, WearText));
    }

    private void Take(ConfirmationMessage answer, List<BoostType> favourites)
    {
        if (!answer.Confirm)
            return;
        ClientMainContext.SaleConfiguration.BoostsPreferredList = favourites;
        if (Entity != null)
            ShowButtons(Entity);
    }

    private void ShowButtons(Goods goods)
    {
        var isOwned = StoreUtils.IsOwned(goods);
        var isBoost = goods.Type == Goods.TYPE_BOOSTS;
        var favourites = ClientMainContext.SaleConfiguration.BoostsPreferredList;
        m_buyButton.Initiate(goods, !isOwned);
        m_buyButtonX10.Initiate(goods, isBoost);
        // Those of the battles' panel; the first is the one marked last.
        m_favourite.SetActive(isBoost && !favourites.Exists(boost => boost.Id == goods.GiveItems[0].Id));
        m_reset.SetActive(isBoost && favourites.Exists(boost => boost.Id == goods.GiveItems[0].Id));
        m_wear.SetActive(IsHead && isOwned && MainUI.Player.Avatar.Head.Id != goods.GiveAvatars[0].Id);
    }
}

/// <summary>A boost in a pack. A click says what it does.</summary>
public sealed class GUIMainStoreBoostCell : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_count = null!;

    private BoostType m_boost = null!;

    public void Initiate(BoostType boost, int count)
    {
        m_boost = boost;
        (m_icon.SpriteName, m_count.Text) = (boost.Icon, $"{count}");
    }

    private void OnClick() => MainUI.Hint(Texts.Expand(m_boost.Name) + Environment.NewLine + Texts.Expand(m_boost.Description));
}

/// <summary>Buys the article that is shown, once or ten times.</summary>
public sealed class GUIMainActionGoodBuy : SceneComponent
{
    private const int BuyText = 654, BuyTenText = 655, SearchingText = 1954, MostAtOnce = 10;

    [FromTemplate] private sbyte m_count = 1;
    [FromTemplate] private GUIPriceView m_price = null!;
    [FromTemplate] private UILabel m_labelBuyButton = null!;

    private Goods? m_goods;

    public void Initiate(Goods goods, bool available)
    {
        m_goods = goods;
        SceneObject.SetActive(available);
        m_labelBuyButton.Text = Texts.Get(m_count == MostAtOnce ? BuyTenText : BuyText);
        m_price.ShowPrice(goods, m_count);
    }

    public static void Buy(Goods goods, sbyte count)
    {
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else
            StoreBuyHelper.BuyGoods(goods, count, BuyGoodsInitiator.Store);
    }

    private void OnClick()
    {
        if (m_goods != null)
            Buy(m_goods, m_count);
    }
}

/// <summary>How long premium still runs, and what the player makes of it.</summary>
public sealed class GUIMainStoreInfoPremiumTimer : SceneComponent
{
    private const int LeftText = 1491, VisibleText = 1496, EnemyText = 1497, StarsText = 1499;

    [FromTemplate] private UILabel m_labelTime = null!;
    [FromTemplate] private GUIMainCheckboxText m_settingsVisible = null!, m_settingsEnemy = null!, m_settingsStars = null!;

    private static PremiumConfiguration Premium => ClientMainContext.PremiumConfiguration;

    public void Show()
    {
        SceneObject.SetActive(Premium.Dt > Utils.ServerDateTimeNow);
        m_settingsVisible.ChangeValue(Premium.ShowPremium);
        m_settingsEnemy.ChangeValue(Premium.ShowEnemy);
        m_settingsStars.ChangeValue(Premium.GiveStarBonus);
        UpdateTime();
    }

    public void Hide() => SceneObject.SetActive(false);

    public void UpdateTime()
    {
        var seconds = MainUI.SecondsUntil(Premium.Dt);
        if (seconds < 0)
            Hide();
        else
            m_labelTime.Text = Texts.Format(LeftText, GUIUtils.FormatLocalizedTime(seconds));
    }

    protected override void OnCreated()
    {
        Bind(m_settingsVisible, VisibleText, on =>
        {
            Premium.ShowPremium = MainUI.Player.ShowPremium = on;
            MainUI.Send(new PremiumShowRequest { ShowPremium = on });
        });
        Bind(m_settingsEnemy, EnemyText, on =>
        {
            Premium.ShowEnemy = on;
            MainUI.Send(new PremiumEnemyRequest { ShowEnemy = on });
        });
        Bind(m_settingsStars, StarsText, on =>
        {
            Premium.GiveStarBonus = on;
            MainUI.Send(new PremiumStarBonusRequest { StarBonus = on });
        });
    }

    private static void Bind(GUIMainCheckboxText option, int textId, Action<bool> action)
    {
        option.Localize(Texts.Get(textId));
        option.Initiate(action);
    }
}

/// <summary>What a purchase brings to the player's clan, and whether he wants that.</summary>
public sealed class GUIMainStoreInfoClanBonus : SceneComponent
{
    private const int HeaderText = 2132, NothingText = 2133, AnonymousText = 2134;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private GUIMainCheckboxText m_giveToClan = null!, m_giveVisible = null!;

    private static ClanConfiguration Clan => ClientMainContext.ClanConfiguration;

    /// <summary>Hidden for those without a clan, and when there is nothing for it.</summary>
    public void Show(Goods goods)
    {
        var promo = StoreUtils.TryGetPromoGoods(goods);
        var (credits, gold) = promo == null ? (goods.ClanCredits, goods.ClanGold) : (promo.ClanC, promo.ClanG);
        SceneObject.SetActive(MainUI.Player.Clan != null && credits + gold > 0);
        m_header.Text = $"{Texts.Get(HeaderText)} {(credits > 0 ? credits : gold)}";
        m_icon.SpriteName = credits > 0 ? GUIUtils.SpriteNameCredits : GUIUtils.SpriteNameGold;
        m_giveToClan.ChangeValue(Clan.DonateOff);
        ShowAnonymity();
    }

    protected override void OnCreated()
    {
        m_giveToClan.Localize(Texts.Get(NothingText));
        m_giveToClan.Initiate(isOff =>
        {
            Clan.DonateOff = isOff;
            ShowAnonymity();
            Send();
        });
        m_giveVisible.Localize(Texts.Get(AnonymousText));
        m_giveVisible.IsLabelShadowed = true;
        m_giveVisible.Initiate(isAnonymous =>
        {
            Clan.DonateAnonymous = isAnonymous;
            Send();
        });
    }

    private static void Send() => MainUI.Send(new ClanDonateSettingsRequest { DonateOff = Clan.DonateOff, DonateAnonymous = Clan.DonateAnonymous });

    /// <summary>Who gives nothing can't do so without his name.</summary>
    private void ShowAnonymity()
    {
        m_giveVisible.ChangeValue(!Clan.DonateOff && Clan.DonateAnonymous);
        m_giveVisible.MakeEnabled(!Clan.DonateOff);
    }
}
