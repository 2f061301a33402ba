/*
 * Builds the contents of a universal window from the server's description. FillWithElements
 * removes what the previous window left, then copies for each element the template that suits its
 * type and sets the copy up. Countdown labels are kept with their dates and rewritten every
 * second. A button keeps its description and, when clicked, hands the action in it to the window's
 * Run.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Makes the labels, buttons and goods of a universal window, each from a template, at the place that the server says.</summary>
public sealed class GUIMainUniversalWindowElementsHolder : SceneComponent
{
    /// <summary>
    /// Neighbouring depths of the server lie this far apart: 2 becomes 20 and 3 becomes 30, which
    /// leaves nine layers between them.
    /// </summary>
    private const int DepthStep = 10;

    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private GUIMainUWScrollableLabel m_scrollableLabel = null!;
    [FromTemplate] private UIWidget m_effect = null!;
    [FromTemplate] private GUIMainUWRewardList m_rewardList = null!;

    /// <summary>By the looks that servers know.</summary>
    [FromTemplate] private GUIMainUWButton[] m_buttons = [];

    private readonly List<SceneObject> m_elements = [];
    private readonly Dictionary<UILabel, DateTime> m_timers = [];

    public void FillWithElements(UniversalWindow window)
    {
        // Elements and timers are emptied together: a timer left behind would have UpdateTimers
        // write to a destroyed label.
        m_elements.ForEach(LoomTools.Destroy);
        m_elements.Clear();
        m_timers.Clear();
        foreach (var element in window.Elements)
            Create(element);
        // Without this the countdowns would show the template's text until the next second.
        UpdateTimers();
    }

    protected override void OnEnabled() => StartRoutine(Yielders.EverySecond(UpdateTimers));

    /// <summary>
    /// Without a colour from the server the widget keeps its own. The widget may be null because a
    /// button template needn't have a label.
    /// </summary>
    internal static void Colour(UIWidget? widget, UWColor? colour)
    {
        if (widget != null && colour != null)
            widget.Color = new(colour.TextColorR, colour.TextColorG, colour.TextColorB, colour.TextColorA);
    }

    private void Create(UWElement element)
    {
        // An element of a type that isn't listed is passed over silently.
        switch (element)
        {
            case UWELabelScrollable scrollable:
                Add(m_scrollableLabel, element).Configure(scrollable);
                break;
            case UWELabel label:
                Configure(Add(m_label, element), label).Text = Texts.Expand(label.Text);
                break;
            case UWETimer timer:
                m_timers[Configure(Add(m_label, element), timer)] = timer.Date;
                break;
            // The type is an index into the templates: with four of them, 0 to 3 are made, and any
            // other number falls to the next case, which logs it and leaves the button out.
            case UWEButton button when button.bType >= 0 && button.bType < m_buttons.Length:
                Add(m_buttons[button.bType], element).Configure(button);
                break;
            case UWEButton button:
                SCDebug.Error($"Uncorrect button type: {button.bType} in UniversalWindow", "Uncorrect button type in UniversalWindow");
                break;
            case UWEEffect:
                var effect = Add(m_effect, element);
                (effect.Width, effect.Height, effect.Depth) = (element.Width, element.Height, element.Depth * DepthStep);
                Colour(effect, element.TextColor);
                break;
            case UWEReward reward:
                Add(m_rewardList, element).Configure(reward);
                break;
        }
    }

    private T Add<T>(T template, UWElement element)
        where T : SceneComponent
    {
        // The place is relative to this holder. The copy is noted in m_elements, through which the
        // next fill destroys it; an element made in another way would outlive its window.
        var copy = LoomTools.AddChild(SceneObject, template.SceneObject)!;
        copy.SetActive(true);
        copy.Transform.LocalPosition = new(element.X, element.Y, 0);
        m_elements.Add(copy);
        return copy.GetComponent<T>()!;
    }

    private static UILabel Configure(UILabel label, UWEText text)
    {
        label.FontSize = text.Font;
        // The number is cast as it comes, so the server has to count as UIPivot does.
        label.Pivot = (UIPivot)text.Pivot;
        // An unknown alignment keeps that of the template.
        label.Alignment = text.TextAlign switch
        {
            UniversalWindow.ALIGN_LEFT => TextAlignment.Left,
            UniversalWindow.ALIGN_RIGHT => TextAlignment.Right,
            UniversalWindow.ALIGN_CENTER => TextAlignment.Center,
            _ => label.Alignment,
        };
        // A size of 0 is left open. A width of 0 lets the label follow its text, and a given
        // height is then ignored; 300 by 0 fixes the width and lets the height follow; 300 by 80
        // fixes both and shrinks the text to fit.
        label.Overflow = text.Width == 0 ? LabelOverflow.ResizeFreely : text.Height == 0 ? LabelOverflow.ResizeHeight : LabelOverflow.Shrink;
        if (text.Width != 0)
            label.Width = text.Width;
        if (text.Width != 0 && text.Height != 0)
            label.Height = text.Height;
        label.Depth = text.Depth * DepthStep;
        Colour(label, text.TextColor);
        return label;
    }

    private void UpdateTimers()
    {
        // A date that has passed stays at zero instead of turning negative.
        foreach (var (label, date) in m_timers)
            label.Text = GUIUtils.FormatLocalizedTime(Math.Max(MainUI.SecondsUntil(date), 0));
    }
}

/// <summary>
/// A text in an area of the size that the server gives, which can be scrolled if it is longer.
/// </summary>
public sealed class GUIMainUWScrollableLabel : SceneComponent
{
    [FromTemplate] private UILabel m_text = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private UIWidget m_area = null!;
    /// <summary>
    /// Taken off the width of the text: an element 400 wide with 20 for the bar leaves 380.
    /// </summary>
    [FromTemplate] private int m_roomForBar;

    public void Configure(UWELabelScrollable element)
    {
        (m_area.Width, m_area.Height) = (element.Width, element.Height);
        (m_text.FontSize, m_text.Width, m_text.Text) = (element.Font, element.Width - m_roomForBar, Texts.Expand(element.Text));
        GUIMainUniversalWindowElementsHolder.Colour(m_text, element.TextColor);
        // Comes after the sizes and the text, so that the view starts at the beginning of the new
        // content.
        m_scrollView.ResetPosition();
    }
}

/// <summary>
/// The rewards of an element in a scroll view, with a medal if the server names one.
/// </summary>
public sealed class GUIMainUWRewardList : SceneComponent
{
    [FromTemplate] private UIWidget m_area = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private GUIMainCustomRewardItem m_reward = null!;
    [FromTemplate] private SceneObject m_medalGo = null!;
    [FromTemplate] private GUIMainMedal m_medal = null!;

    public void Configure(UWEReward element)
    {
        // Width and height are taken only together; if either is 0 or less, the template's size
        // stays.
        if (element.Width > 0 && element.Height > 0)
            (m_area.Width, m_area.Height) = (element.Width, element.Height);
        // A missing list counts as an empty one.
        new CellList<GUIMainCustomRewardItem>(m_reward.SceneObject).Fill(element.Rewards ?? [], (cell, reward) => cell.Initiate(reward));
        m_medalGo.SetActive(element.Medal != null);
        m_medal.InitiateType(element.Medal);
        m_scrollView.ResetPosition();
    }
}

/// <summary>
/// Serves all the button templates, however they are furnished: Configure skips the steps for
/// optional parts that a template lacks, and only m_look has to be there.
/// </summary>
public sealed class GUIMainUWButton : SceneComponent
{
    [FromTemplate(Optional = true)] private UILabel? m_label;
    [FromTemplate(Optional = true)] private UISprite? m_icon;
    [FromTemplate(Optional = true)] private SceneObject? m_effect;
    [FromTemplate(Optional = true)] private GUIPriceView? m_price;
    [FromTemplate(Optional = true)] private SceneObject? m_old;
    [FromTemplate(Optional = true)] private UILabel? m_discountValue;
    [FromTemplate] private UIWidget m_look = null!;

    /// <summary>
    /// Set by Configure, which has to run before the first click.
    /// </summary>
    private UWEButton m_data = null!;

    public void Configure(UWEButton button)
    {
        m_data = button;
        if (button.Width > 0 && button.Height > 0)
            (m_look.Width, m_look.Height) = (button.Width, button.Height);
        // Without a text from the server the template's own stays.
        if (m_label != null && !string.IsNullOrEmpty(button.Text))
            m_label.Text = Texts.Expand(button.Text);
        GUIMainUniversalWindowElementsHolder.Colour(m_label, button.TextColor);
        if (m_effect != null)
            m_effect.SetActive(button.EffectEnabled);
        // Added to this copy alone, so buttons made later from the same template don't inherit it.
        if (button.Action is UWActionClose)
            SceneObject.AddComponent<GUIEscapeButton>();
        if (button is UWEButtonSocial social && m_icon != null)
            m_icon.SpriteName = social.Icon;
        // A price takes three things: a button of the buying kind, an action that names the goods,
        // and a template with a price view.
        if (button is UWEButtonBuy { Action: UWActionBuy purchase } sale && m_price != null)
            ShowPrice(m_price, sale, purchase.Goods);
    }

    /// <summary>The server says whether the old price and the discount are worth showing; there are some only during a sale.</summary>
    private void ShowPrice(GUIPriceView price, UWEButtonBuy button, Goods goods)
    {
        price.ShowPrice(goods, 1);
        var sale = StoreUtils.TryGetPromoGoods(goods);
        if (m_old != null)
            m_old.SetActive(button.ShowOldPrice && sale != null);
        if (m_discountValue == null)
            return;
        m_discountValue.Text = StoreUtils.GetGoodsDiscount(sale).String;
        // The label's parent is switched, so whatever else lies under it comes and goes with the
        // number.
        m_discountValue.Transform.Parent!.SceneObject.SetActive(button.ShowDiscount && sale != null);
    }

    /// <summary>
    /// Pause arrives as isWaiting, which matters only if the action leads to another universal
    /// window.
    /// </summary>
    public void ButtonClick() => MainUI.Screen.UniversalWindow.Run(m_data.Action, m_data.Pause);
}
