/*
 * Orders the packs and draws their cards. Fill sets the contents, the marks of a sale and the
 * signs of a purchase, while UpdateTime rewrites the time that a bought pack has left. Each kind
 * of content has its own GUIMainStoreGive, which hides itself at zero, so the table is laid out
 * after all of them are set.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Packs. Those that the player has come last.</summary>
public sealed class GUIMainStorePacksReconstructor : StoreList
{
    /// <summary>
    /// False sorts before true, and OrderBy is stable, so the order of the base is kept among the
    /// packs still to buy and among the owned ones.
    /// </summary>
    protected override IEnumerable<Goods> Sort(IEnumerable<Goods> goods) => base.Sort(goods).OrderBy(StoreUtils.IsOwned);
}

/// <summary>What is in a pack, and what is left of one that was bought.</summary>
public sealed class GUIMainStorePack : StoreCard
{
    private const int OneTimeText = 1471, PremiumText = 1488, ProfitText = 1596, BoughtText = 2177, EndsText = 2178;

    [FromTemplate] private GUIMainStoreGive m_creditsGo = null!, m_goldGo = null!, m_tokensGo = null!, m_premGo = null!;
    [FromTemplate] private GUIMainStoreGive m_RedBoostGo = null!, m_goldBoostGo = null!, m_spGo = null!;
    [FromTemplate] private SceneObject m_boughtGo = null!, m_headerBackSale = null!, m_specialSaleMark = null!;
    [FromTemplate] private UILabel m_oneOffer = null!, m_profit = null!, m_boughtText = null!, m_timerPackLeft = null!;
    [FromTemplate] private UILayout m_table = null!;

    public override void UpdateTime()
    {
        base.UpdateTime();
        // A pack without an end date counts as 0 seconds, which empties the label just like a date
        // that has passed.
        var seconds = ClientMainContext.SaleConfiguration.PurchasedPacksExpireDates.TryGetValue(Goods.Id, out var end) ? MainUI.SecondsUntil(end) : 0;
        m_timerPackLeft.Text = IsOwned && seconds > 0 ? Texts.Format(EndsText, GUIUtils.FormatLocalizedTime(seconds)) : "";
    }

    protected override void Fill()
    {
        SetGiveItems();
        m_boughtGo.SetActive(IsOwned);
        m_boughtText.Text = Texts.Get(BoughtText);
        m_headerBackSale.SetActive(!IsOwned && StoreUtils.ShowPromoForGoods(Goods));
        m_specialSaleMark.SetActive(StoreUtils.IsGoodOnSpecialSale(Goods));
        m_oneOffer.Text = !IsOwned && ClientMainContext.SaleConfiguration.SinglePacksId.Contains(Goods.Id) ? Texts.Get(OneTimeText) : "";
        // An owned pack shows its own profit, while one still to buy takes the promo's first. Zero
        // or less leaves the label empty.
        m_profit.Text = (IsOwned ? Goods.Profit : Promo?.Profit ?? Goods.Profit) is > 0 and var profit ? Texts.Format(ProfitText, profit) : "";
    }

    private void SetGiveItems()
    {
        // Counts items and not kinds: two equal boosts of the category make 2. Items that aren't
        // boosts are passed over.
        int CountBoosts(int category) => Goods.GiveItems.Count(item => item is BoostType boost && boost.Category == category);
        m_creditsGo.Show(Promo?.GiveC ?? Goods.GiveCredits);
        m_goldGo.Show(Promo?.GiveG ?? Goods.GiveGold);
        m_tokensGo.Show(Promo?.GiveT ?? Goods.GiveTokens);
        // Premium takes its amount from the goods even when there is a promo. The text is made at
        // 0 too, but the element is hidden then.
        m_premGo.Show(Goods.GivePremium, Texts.Format(PremiumText, Goods.GivePremium));
        m_RedBoostGo.Show(CountBoosts(BoostType.CATEGORY_RED));
        m_goldBoostGo.Show(CountBoosts(BoostType.CATEGORY_GOLD));
        m_spGo.Show(Goods.GiveItems.Count(item => item is CustomItem { Id: CustomItem.ID_SKILL_POINT }));
        m_table.Reposition();
    }
}

/// <summary>One of the things that a pack gives; hidden when it doesn't.</summary>
public sealed class GUIMainStoreGive : SceneComponent
{
    [FromTemplate] private UILabel m_label = null!;

    /// <summary>
    /// The count alone decides whether it is seen; the text just replaces the number on the label.
    /// </summary>
    public void Show(int count, string? text = null)
    {
        SceneObject.SetActive(count > 0);
        m_label.Text = text ?? $"{count}";
    }
}
