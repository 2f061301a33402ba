namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Draws one prize of a crate or box: its picture and how much there is of it.</summary>
public static class GUIPromoHelper
{
    private const float GreatestSize = 96;

    /// <param name="second">An addition to the picture of premium.</param>
    /// <param name="strip">Lies behind the amount.</param>
    public static void MakeLotteryItem(LotteryItem item, UISprite sprite, UISprite? second, UILabel label, SceneObject? strip)
    {
        var amount = CountOf(item);
        label.Text = $"{amount}";
        label.SetActive(amount > 0);
        if (strip != null)
            strip.SetActive(amount > 0);
        if (second != null)
            second.SetActive(item.GiveItem is Goods { Type: (int)StoreCategories.Premium });
        sprite.SpriteName = IconOf(item);
        GUIUtils.ResizeSpriteByMaxSize(sprite, GreatestSize);
    }

    public static int CountOf(LotteryItem item) => Array.Find([item.GiveG, item.GiveC, item.GiveT, item.Amount], static amount => amount > 0);

    public static string IconOf(LotteryItem item) => item.GiveItem switch
    {
        Goods goods => goods.Icon,
        AvatarElement head => head.Name,
        BoostType boost => boost.Icon,
        _ => item.Icon,
    };

    /// <summary>Empty for money, which its picture tells.</summary>
    public static string NameOf(LotteryItem item) => item.GiveItem switch
    {
        BoostType boost => Texts.Expand(boost.Name),
        CustomItem product => BackpackUtil.GetProductName(product.Id),
        _ => "",
    };
}
