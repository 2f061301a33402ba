/*
 * Lists boosts and a few amounts of money, and fills a card for each. Fill sets the marks, the
 * sale and the favourite's place, and then either the profit of money or the number owned. A card
 * remembers the article and number it drew last, so that a later Fill can tell a gain from a mere
 * redraw.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Boosts, and money.</summary>
public sealed class GUIMainStoreGoodsReconstructor : StoreList
{
    private const int FirstMoney = 40, LastMoney = 43;

    /// <summary>
    /// Money passes with an Id from 40 to 43, both ends included; other types pass whatever their
    /// Id.
    /// </summary>
    protected override bool Lists(Goods goods) => goods.Type != Goods.TYPE_MONEY || goods.Id is >= FirstMoney and <= LastMoney;
}

/// <summary>A boost with how many the player has, or an amount of money.</summary>
public sealed class GUIMainStoreGoods : StoreCard
{
    private const int YouHaveText = 47050, ProfitText = 691, PopularText = 47220, BestValueText = 47221;

    private static readonly int[] popular = [5, 24], bestValues = [8, 27];

    [FromTemplate] private UILabel m_labelGoodsCount = null!, m_markText = null!, m_favoriteText = null!, m_saleMoneyDiscount = null!;
    [FromTemplate] private SceneObject m_mark = null!, m_favoriteGo = null!, m_saleMoneyGo = null!, m_specialSaleMark = null!;
    [FromTemplate] private Tween m_goodsCountAnimation = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    private int m_lastId, m_lastCount;

    protected override void Fill()
    {
        var (isPopular, isBestValue) = (popular.Contains(Goods.Id), bestValues.Contains(Goods.Id));
        // A sale has its ribbon there.
        m_mark.SetActive(Promo == null && (isPopular || isBestValue));
        // Goods in neither list get the best value text too, but m_mark is off for them.
        m_markText.Text = Texts.Get(isPopular ? PopularText : BestValueText);
        m_specialSaleMark.SetActive(StoreUtils.IsGoodOnSpecialSale(Goods));
        // A sale of money may give more instead of costing less.
        m_saleMoneyGo.SetActive(Goods.Type == Goods.TYPE_MONEY && Promo is { Discount: > 0 });
        // Without a promo the number drops out and "+%" is left, while m_saleMoneyGo is off.
        m_saleMoneyDiscount.Text = $"+{Promo?.Discount}%";
        ShowFavourite();
        if (Goods.Type == Goods.TYPE_MONEY)
            m_labelGoodsCount.Text = (Promo?.Profit ?? Goods.Profit) is > 0 and var profit ? Texts.Format(ProfitText, profit) : "";
        else
            SetGoodsCount();
        m_tutorialAnchor.Initiate("store_item_" + Goods.Id);
    }

    /// <summary>It moves when there are more than before.</summary>
    private void SetGoodsCount()
    {
        var count = StoreUtils.CountOwned(Goods);
        m_labelGoodsCount.Text = Goods.Id == GUIMainStoreInfoTapjoy.OfferWall ? "" : Texts.Format(YouHaveText, count);
        // The Id must match as well, since a card can be filled with another article whose number
        // says nothing about a gain. Going from 3 to 5 of the same goods plays the animation;
        // going from 5 to 3 just stores the 3.
        if (m_lastId == Goods.Id && count > m_lastCount)
        {
            m_goodsCountAnimation.ResetToBeginning();
            m_goodsCountAnimation.Play();
        }
        (m_lastId, m_lastCount) = (Goods.Id, count);
    }

    /// <summary>Its place among the player's favourites.</summary>
    private void ShowFavourite()
    {
        // Goods that give nothing compare with null and end at -1, like a boost that isn't a
        // favourite. Index 0 is shown as place 1.
        var place = ClientMainContext.SaleConfiguration.BoostsPreferredList.FindIndex(boost => boost.Id == Goods.GiveItems.FirstOrDefault()?.Id);
        m_favoriteGo.SetActive(Goods.Type == Goods.TYPE_BOOSTS && place >= 0);
        m_favoriteText.Text = $"{place + 1}";
    }
}
