/*
 * Lets the player pick a number between 1 and a limit, and hands it on. A panel is opened with
 * Push; its Fill works out the limit and calls Begin, and from then on buttons and slider change
 * Count through Take, which also redraws the numbers through ShowCount. OK closes the window and
 * calls Confirm, while cancelling calls Refuse. The derived panels add prices and decide where the
 * number goes.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Asks how many pieces of a product, with a slider and steps of one.</summary>
public abstract class QuantityPanel<TData> : GUIPopupWindow<TData>
    where TData : class
{
    [FromTemplate] private UILabel itemName = null!, itemOwn = null!, progLabel = null!;
    [FromTemplate] private UISprite itemIcon = null!, itemQuality = null!;
    [FromTemplate] private UISlider prog = null!;
    [FromTemplate] private UIButton btnAdd = null!, btnMin = null!, btnOK = null!, btnCancel = null!, btnClose = null!;

    private int sumNum;

    /// <summary>What is chosen.</summary>
    protected int Count { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnAdd.Clicked = () => Choose(Count + 1);
        btnMin.Clicked = () => Choose(Count - 1);
        // CloseActive is evaluated first, so the window is closed and its data in hand when
        // Confirm runs.
        btnOK.Clicked = () => Confirm(CloseActive(), Count);
        btnCancel.Clicked = btnClose.Clicked = () => Refuse(CloseActive());
        // It also moves while the window is being made.
        prog.Changed = () =>
        {
            // Without an open window there is no ActiveData for the ShowCount of derived panels to
            // read. The position is a share of the limit: 0.34 of 10 gives 3.
            if (m_activeWindowHandle != null)
                Take((int)MathF.Round(prog.Value * sumNum));
        };
    }

    /// <param name="owned">What the player has, in words.</param>
    /// <param name="most">How many can be chosen.</param>
    protected void Begin(ProductMeta product, string owned, int most)
    {
        // Has to be set before Choose, which clamps to it and divides by it.
        sumNum = most;
        (itemName.Text, itemIcon.SpriteName, itemOwn.Text) = (Texts.Expand(product.name), product.icon, owned);
        BackpackUtil.SetIconQuality(itemQuality, product.quality);
        Choose(1);
    }

    protected void Choose(int count)
    {
        Take(count);
        // Uses the clamped Count, so asking for 12 of 10 puts the slider at its end. Take never
        // moves the slider, so a report of this move can't go round in circles.
        prog.Value = Count / (float)sumNum;
    }

    protected virtual void ShowCount() => progLabel.Text = $"{Count}/{sumNum}";

    protected abstract void Confirm(TData data, int count);

    protected virtual void Refuse(TData data)
    {
    }

    private void Take(int count)
    {
        // Needs a limit of at least 1, because Math.Clamp throws if the upper bound lies below the
        // lower.
        Count = Math.Clamp(count, 1, sumNum);
        ShowCount();
    }
}

/// <summary>Also exchanges trials of looks that are owned already.</summary>
public sealed class BackpackSaleProductPanel : QuantityPanel<ProductInfo>
{
    [FromTemplate] private UILabel itemPrice = null!, itemPrice1 = null!;
    [FromTemplate] private UISprite priceIcon = null!, priceIcon1 = null!;

    public void ShowSaleProduct(ProductInfo stack) => Push(stack);

    protected override void Fill(ProductInfo stack)
    {
        var product = stack.ProductMeta!;
        itemPrice.Text = $"{product.SellPrice}";
        priceIcon.SpriteName = priceIcon1.SpriteName = BackpackUtil.GetProductIcon((int)product.SellId);
        Begin(product, $"{stack.stackNum}", stack.stackNum);
    }

    protected override void ShowCount()
    {
        base.ShowCount();
        // Begin already leads here from Fill, so ActiveData must be set by then. 4 pieces at 25
        // show 100.
        itemPrice1.Text = $"{Count * ActiveData.ProductMeta!.SellPrice}";
    }

    protected override void Confirm(ProductInfo stack, int count) => BackpackProxy.SendSellItem(stack.id, count);
}

public sealed class BackpackUseProductPanel : QuantityPanel<ProductInfo>
{
    public void ShowUseProduct(ProductInfo stack) => Push(stack);

    protected override void Fill(ProductInfo stack) => Begin(stack.ProductMeta!, $"{stack.stackNum}", stack.stackNum);

    protected override void Confirm(ProductInfo stack, int count) => BackpackProxy.SendUseItem(stack.id, count);
}

/// <summary>Asks how often the pass's chosen article is wanted. <see cref="BattlePassUtil.ExchangeCall"/> gets the answer, 0 for not at all.</summary>
public sealed class BackpackBuyProductPanel : QuantityPanel<BPExchangeMeta>
{
    private const int Step = 10, CoinsText = 47190;

    [FromTemplate] private UILabel itemPrice = null!, itemPrice1 = null!;
    [FromTemplate] private UIButton btnAdd10 = null!, btnMin10 = null!;

    public void Show() => Push(BattlePassUtil.currentSelect!);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Steps past the limit are cut by Take: from 1 with a limit of 8, this gives 8.
        btnAdd10.Clicked = () => Choose(Count + Step);
        btnMin10.Clicked = () => Choose(Count - Step);
    }

    protected override void Fill(BPExchangeMeta article)
    {
        itemPrice.Text = $"{article.cost}";
        // The limit is the smaller of stock and means: 20 less 15 sold leaves 5, and 300 coins at
        // a cost of 50 would buy 6, so 5 can be chosen. The cost must not be 0.
        var left = article.count - BattlePassUtil.GetBpExchangeDataSoldCount(article.id);
        var coins = BattlePassUtil.BpPoint;
        Begin(BackpackUtil.GetProductMetaById(article.tid)!, Texts.Format(CoinsText, coins), Math.Min(left, coins / article.cost));
    }

    protected override void ShowCount()
    {
        base.ShowCount();
        itemPrice1.Text = $"{Count * ActiveData.cost}";
    }

    protected override void Confirm(BPExchangeMeta article, int count) => BattlePassUtil.ExchangeCall?.Invoke(count);

    /// <summary>
    /// Passes on 0, so that whoever set ExchangeCall hears of a refusal too.
    /// </summary>
    protected override void Refuse(BPExchangeMeta article) => Confirm(article, 0);
}
