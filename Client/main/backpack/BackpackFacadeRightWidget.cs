/*
 * Describes the chosen backpack stack when it is a look or a trial of one, and offers to wear,
 * use, sell, exchange or preview it. UpdateInfo stores the stack, finds its look and picks
 * DescribeLook or DescribeTrial, which set the texts and decide which buttons show. The click
 * handlers rely on that choice: they read the stored fields and count on hidden buttons not being
 * pressed. UpdateInfo must therefore run before any click.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The chosen look, or a trial of one, on a unit that wears it.</summary>
public sealed class BackpackFacadeRightWidget : SceneComponent
{
    private const string Worn = "bth_02", NotWorn = "bth_01";
    private const string StateText = "[72a5a6]装备状态：[-][a9c2cb]{0}", TimeText = "[72a5a6]外观体验剩余：[-][a9c2cb]{0}", Forever = "永久";
    private const string TakeOffText = "卸下", WearText = "装备", SellText = "出售", IsWornText = "已装备", IsNotWornText = "未装备", WornByText = "所属单位:",
        QualityText = "品    质:", UseText = "使用", ExchangeText = "兑换", OwnedText = "[a9c2cb]已拥有该外观", NotOwnedText = "[72a5a6]未拥有该外观",
        StockText = "拥    有:";

    [FromTemplate] private BackpackItem backpackItem = null!;
    [FromTemplate] private UILabel itemName = null!, itemOwn = null!, itemQuality = null!, itemDesc = null!, equipLabel = null!, remainTimeLabel = null!;
    [FromTemplate] private UILabel ownDesc = null!, qualityDesc = null!, labelBtnUse = null!, labelBtnSale = null!;
    [FromTemplate] private UISprite wearer = null!;
    [FromTemplate] private UITexture gifTexture = null!;
    [FromTemplate] private UIGrid gridBtn = null!;
    [FromTemplate] private UIButton btnUse = null!, btnSale = null!, btnPreview = null!;

    private ProductInfo currentProductInfo = null!;
    /// <summary>
    /// Null when no look is found for the product. The buttons that need it are hidden then, which
    /// is what allows the handlers to use it unchecked.
    /// </summary>
    private FacadeMeta? facadeMeta;
    private bool isEquiped;

    private ProductMeta Product => currentProductInfo.ProductMeta!;

    public void UpdateInfo(ProductInfo stack)
    {
        currentProductInfo = stack;
        var look = BackpackUtil.LookOf(Product);
        (facadeMeta, isEquiped) = (BackpackUtil.GetFacadeMetaByPId(look), BackpackUtil.HasEquipedByProductId(look));
        backpackItem.UpdateInfo(stack);
        itemName.Text = Texts.Expand(Product.name);
        wearer.SpriteName = facadeMeta?.Picture ?? "";
        // Drops the moving picture of the previous choice; once the texture is empty, OnUpdate
        // shows the still one again. Being inactive also lets OnPreviewClick start a new download.
        UIHelper.ClearGif(gifTexture);
        gifTexture.SetActive(false);
        btnPreview.SetActive(!string.IsNullOrEmpty(facadeMeta?.previewPath));
        if (Product.tabType == (int)BackPackTabType.Facade)
            DescribeLook();
        else
            DescribeTrial(look);
        // Called after the buttons are switched on or off, so that the grid closes the gaps.
        gridBtn.Reposition();
    }

    protected override void OnCreated()
    {
        btnUse.Clicked = OnUseClick;
        btnSale.Clicked = () => MainUI.Screen.BackpackSaleProductPanel.ShowSaleProduct(currentProductInfo);
        btnPreview.Clicked = OnPreviewClick;
    }

    /// <summary>The still picture stays until the moving one has come.</summary>
    protected override void OnUpdate() => wearer.SetActive(gifTexture.MainTexture == null);

    /// <summary>
    /// Quality counts from 1 and the list of names from 0, so quality 3 reads entry 2.
    /// </summary>
    private void DescribeLook()
    {
        btnUse.SetActive(Product.canUseInBag && facadeMeta != null);
        btnSale.SetActive(Product.CanSell);
        btnUse.NormalSprite = isEquiped ? Worn : NotWorn;
        (labelBtnUse.Text, labelBtnSale.Text) = (FixedTexts.Get(isEquiped ? TakeOffText : WearText), FixedTexts.Get(SellText));
        equipLabel.Text = FixedTexts.Format(StateText, FixedTexts.Get(isEquiped ? IsWornText : IsNotWornText));
        // An expireTime of 0 means that the look is kept for good; otherwise the time that is left
        // is shown.
        remainTimeLabel.Text = FixedTexts.Format(
            TimeText, currentProductInfo.expireTime == 0 ? FixedTexts.Get(Forever) : GUIUtils.FormatLocalizedTime(BackpackUtil.SecondsLeft(currentProductInfo)));
        (ownDesc.Text, itemOwn.Text) = (FixedTexts.Get(WornByText), Texts.Expand(facadeMeta?.ownName ?? ""));
        (qualityDesc.Text, itemQuality.Text) = (FixedTexts.Get(QualityText), FixedTexts.Get(LocalizationStringIds.Quality[Product.quality - 1]));
        itemDesc.Text = "";
    }

    private void DescribeTrial(int look)
    {
        // Use and exchange exclude each other: a trial of a look that is owned for good can only
        // be exchanged, through the button that sells elsewhere.
        var isOwnedForGood = BackpackUtil.ExpCardCanExchangeByPId(Product.id);
        btnUse.SetActive(!isOwnedForGood && facadeMeta != null);
        btnSale.SetActive(isOwnedForGood);
        btnUse.NormalSprite = NotWorn;
        (labelBtnUse.Text, labelBtnSale.Text) = (FixedTexts.Get(UseText), FixedTexts.Get(ExchangeText));
        equipLabel.Text = FixedTexts.Get(BackpackUtil.GetProductInfoByPId(look) != null ? OwnedText : NotOwnedText);
        (remainTimeLabel.Text, qualityDesc.Text, itemQuality.Text) = ("", "", "");
        (ownDesc.Text, itemOwn.Text, itemDesc.Text) = (FixedTexts.Get(StockText), $"{currentProductInfo.stackNum}", Texts.Expand(Product.desc));
    }

    private void OnUseClick()
    {
        // A look is put on or taken off. A trial is used up: one at a time, or through the panel
        // for amounts if the product allows it and more than one is there.
        if (Product.tabType == (int)BackPackTabType.Facade)
            SwitchLook();
        else if (Product.batchUse && currentProductInfo.stackNum > 1)
            MainUI.Screen.BackpackUseProductPanel.ShowUseProduct(currentProductInfo);
        else
            BackpackProxy.SendUseItem(currentProductInfo.id, 1);
    }

    private void SwitchLook()
    {
        // isEquiped changes only with the next UpdateInfo, so a second click would send the same
        // request again.
        if (!Pointer.IsSecondClick)
            BackpackProxy.SendEquipItem(facadeMeta!.id, !isEquiped);
    }

    private void OnPreviewClick()
    {
        // An active texture means that the preview was already asked for, so further clicks don't
        // download it again.
        if (gifTexture.SceneObject.ActiveSelf)
            return;
        gifTexture.SetActive(true);
        UIHelper.DownloadAndPlayGif(gifTexture, $"{ClientConfiguration.CDNUrl}gif/{facadeMeta!.previewPath}");
    }
}
