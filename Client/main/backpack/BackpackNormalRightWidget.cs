/*
 * Describes an ordinary backpack stack and offers to use it, sell it or go where more can be had.
 * UpdateInfo stores the stack, fills the texts and shows only the buttons that apply to the
 * product. The click handlers, bound once in OnCreated, read the stack that is current at the time
 * of the click.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Where more of a product comes from.</summary>
public enum BackpackAcquireType { Store = 1, BattlePass, ReadyBattle }

/// <summary>What the chosen product is, and what can be done with it.</summary>
public sealed class BackpackNormalRightWidget : SceneComponent
{
    private const int RestText = 30501;
    private const string RefitUnlocked = "该改装已解锁";

    [FromTemplate] private BackpackItem backpackItem = null!;
    [FromTemplate] private UILabel itemName = null!, itemOwn = null!, itemDesc = null!, itemPrice = null!, sellDesc = null!;
    [FromTemplate] private UISprite priceIcon = null!;
    [FromTemplate] private SceneObject sellGo = null!;
    [FromTemplate] private UIGrid gridBtn = null!;
    [FromTemplate] private UIButton btnUse = null!, btnSale = null!, btnGet = null!;

    private ProductInfo currentProductInfo = null!;

    private ProductMeta Product => currentProductInfo.ProductMeta!;

    public void UpdateInfo(ProductInfo stack)
    {
        currentProductInfo = stack;
        backpackItem.UpdateInfo(stack);
        (itemName.Text, itemDesc.Text, itemOwn.Text) = (Texts.Expand(Product.name), Texts.Expand(Product.desc), $"{stack.stackNum}");
        (itemPrice.Text, priceIcon.SpriteName) = ($"{Product.SellPrice}", BackpackUtil.GetProductIcon((int)Product.SellId));
        sellGo.SetActive(Product.CanSell);
        // The type is tested first, since only then is moreParams read as a number before a colon:
        // "12:3" asks about unit 12. An unlocked refit loses its use button and gets a line that
        // says why.
        var isUnlocked = Product.type == (int)BackpackType.RemodelCard && LuaManager.Instance.CheckIsUnitUnlocked(int.Parse(Product.moreParams.Split(':')[0]));
        sellDesc.Text = isUnlocked ? FixedTexts.Get(RefitUnlocked) : "";
        btnUse.SetActive(Product.canUseInBag && !isUnlocked);
        btnSale.SetActive(Product.CanSell);
        // Without a source the value is 0 and the button hidden, so OnGetClick runs only with a
        // positive one.
        btnGet.SetActive(Product.acquire > 0);
        gridBtn.Reposition();
    }

    protected override void OnCreated()
    {
        btnUse.Clicked = OnUseClick;
        btnSale.Clicked = () => LuaManager.Instance.OpenBackPackSaleView(currentProductInfo);
        btnGet.Clicked = OnGetClick;
    }

    private void OnUseClick()
    {
        // The amount is asked for first, so a product that allows batch use goes to that panel
        // whatever its id. The rename card takes its own path, since it needs a new name before it
        // can be used.
        if (Product.batchUse && currentProductInfo.stackNum > 1)
            MainUI.Screen.BackpackUseProductPanel.ShowUseProduct(currentProductInfo);
        else if (Product.id == BagConfig.ChangeName)
            UseRenameCard();
        else
            BackpackProxy.SendUseItem(currentProductInfo.id, 1);
    }

    private static void UseRenameCard()
    {
        // While the card's cooldown lasts, only a warning appears and the dialog stays shut.
        if (BackpackUtil.IsProductCooldown(BagConfig.ChangeName, BagConfig.ChangeNameCooTime))
            MainUI.Warn(Texts.Get(RestText));
        else
            MainUI.Screen.ChangeNameDialog.Show(
                ChangeNameType.ChangePlayerName, () => TrackRename(CustomEvent.panel_change_name_sure_click), () => TrackRename(CustomEvent.panel_change_name_close_click));
    }

    private static void TrackRename(string parameter) => MainTracking.Report(CustomEvent.panel_self_profile_baseinfo_event_id, parameter);

    /// <summary>
    /// Store has no case of its own: it and any value not listed lead to the shop.
    /// </summary>
    private void OnGetClick() => GUIMainWindowHelper.SelectMainMenu((BackpackAcquireType)Product.acquire switch
    {
        BackpackAcquireType.BattlePass => "battlepass",
        BackpackAcquireType.ReadyBattle => "readybattle",
        _ => "shop",
    });
}
