/*
 * Lets the player pick a number from 1 to a limit, and shows a look that a trial card has lent. In
 * QuantityWindow the three Show methods each pack their case into a Question and push it; Fill
 * then draws it and starts the count at 1. Buttons and slider all end in Take, which keeps m_count
 * and the labels in step. OK hands that count to the question's OnDone.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Asks how many: to use, to sell or to buy.</summary>
public sealed class QuantityWindow : GUIPopupWindow<QuantityWindow.Question>
{
    private const int CountText = 47103, UseText = 47087, SellText = 47088, BuyText = 654;

    [FromTemplate] private UILabel m_itemName = null!, m_okText = null!, m_sum = null!, m_price = null!;
    [FromTemplate] private CommonGiftItem m_item = null!;
    [FromTemplate] private UISlider m_slider = null!;
    [FromTemplate] private UISprite m_priceIcon = null!;

    private int m_count = 1;

    /// <summary>
    /// A price of 0 for any count keeps the price icon and the price label empty for this case.
    /// </summary>
    public void ShowUseProduct(ProductInfo stack) =>
        Push(new(stack.ProductMeta!, stack.stackNum, Texts.Get(UseText), 0, _ => 0, count => BackpackProxy.SendUseItem(stack.id, count)));

    public void ShowSaleProduct(ProductInfo stack) => Push(new(
        stack.ProductMeta!, stack.stackNum, Texts.Get(SellText), (int)stack.ProductMeta!.SellId, count => count * stack.ProductMeta.SellPrice,
        count => BackpackProxy.SendSellItem(stack.id, count)));

    /// <param name="onDone">Gets 0 when the player doesn't want any.</param>
    public void ShowBuyProduct(ProductMeta product, int most, int currency, Func<int, int> priceOf, Action<int> onDone) =>
        Push(new(product, most, Texts.Get(BuyText), currency, priceOf, onDone, IsPurchase: true));

    public void OnOkClick() => CloseActive().OnDone(m_count);

    public void OnCancelClick()
    {
        // Only a purchase hears of a cancel, as 0. For use and sale OnDone sends a request, so it
        // must not run here.
        if (CloseActive() is { IsPurchase: true } question)
            question.OnDone(0);
    }

    public void OnPlusClick() => SetCount(m_count + 1);

    public void OnMinusClick() => SetCount(m_count - 1);

    /// <summary>It also moves while the window is being made.</summary>
    public void OnSliderChange()
    {
        // With a limit of 40 the slider at 0.52 gives 20.8, so 21. At the far left it gives 0,
        // which Take raises to 1.
        if (m_activeWindowHandle != null)
            Take((int)MathF.Round(m_slider.Value * ActiveData.Most));
    }

    protected override void Fill(Question question)
    {
        m_itemName.Text = Texts.Expand(question.Product.name);
        m_item.Init(question.Product.id, 1);
        m_okText.Text = question.Verb;
        m_priceIcon.SetActive(question.PriceOf(1) > 0);
        m_priceIcon.SpriteName = BackpackUtil.GetProductIcon(question.Currency);
        SetCount(1);
    }

    private void SetCount(int count)
    {
        Take(count);
        // Set from the clamped m_count, so Take must come first. Rounding in OnSliderChange leads
        // back to the same count: 7 of 40 is 0.175, and that times 40 is 7.
        m_slider.Value = m_count / (float)ActiveData.Most;
    }

    private void Take(int count)
    {
        // The limit must be at least 1, since Math.Clamp throws when the upper bound is below the
        // lower.
        m_count = Math.Clamp(count, 1, ActiveData.Most);
        m_sum.Text = Texts.Format(CountText, m_count, ActiveData.Most);
        m_price.Text = ActiveData.PriceOf(m_count) is > 0 and var price ? $"{price}" : "";
    }

    public sealed record Question(ProductMeta Product, int Most, string Verb, int Currency, Func<int, int> PriceOf, Action<int> OnDone,
        bool IsPurchase = false);
}

/// <summary>Shows a look that a trial card has lent, and offers to wear it at once.</summary>
public sealed class ReceiveFacadePanel : GUIPopupWindow<ReceiveFacadePanel.Loan>
{
    private const int TimeText = 47085, ForeverText = 47086;

    [FromTemplate] private UILabel m_labelName = null!, m_labelTime = null!;
    [FromTemplate] private UISprite m_icon = null!;

    public void ShowProduct(int product, long seconds)
    {
        // A product without a look opens nothing.
        if (BackpackUtil.GetFacadeMetaByPId(product) is { } facade)
            Push(new(BackpackUtil.GetProductMetaById(product)!, facade, seconds));
    }

    public void OnEquipClick() => BackpackProxy.SendEquipItem(CloseActive().Facade.id, true);

    public void OnCloseClick() => CloseActive();

    protected override void Fill(Loan loan)
    {
        (m_labelName.Text, m_icon.SpriteName) = (Texts.Expand(loan.Facade.fname), loan.Product.icon);
        // Zero or fewer seconds read as a loan for good.
        m_labelTime.Text = $"{Texts.Get(TimeText)}: {(loan.Seconds > 0 ? GUIUtils.FormatLocalizedTime((int)loan.Seconds) : Texts.Get(ForeverText))}";
    }

    public sealed record Loan(ProductMeta Product, FacadeMeta Facade, long Seconds);
}
