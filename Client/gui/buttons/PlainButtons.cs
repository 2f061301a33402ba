/*
 * Buttons and a checkbox that store one callback handed in by their owner and run it from OnClick.
 * Showing a button activates its scene object, while hiding it only deactivates the object and
 * leaves the callback stored. The greyable buttons send their ways of being shown through SetLook,
 * so that alpha, collider and callback change together. The checkbox keeps its own state and
 * changes it before it reports.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A button that is there with an action, or not there.</summary>
public class GUIMainActionButtonHidable : SceneComponent
{
    private Action? m_action;

    public void Show(Action? action)
    {
        m_action = action;
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnClick() => m_action.SCSafeInvoke();
}

public class GUIMainNewChatActionButton : GUIMainActionButtonHidable;

public class GUIMainActionButtonHidableText : GUIMainActionButtonHidable
{
    [FromTemplate] private UILabel m_labelText = null!;

    public void Localize(string text) => m_labelText.Text = text;
}

/// <summary>A background with one thing on it, which can both be greyed.</summary>
public abstract class GUIShadowbleButton<TIcon> : SceneComponent
    where TIcon : UIWidget
{
    private const float GreyedIcon = 0.2f, GreyedBackground = 0.3f;

    [FromTemplate] protected TIcon m_icon = null!;
    [FromTemplate] private UISprite m_background = null!;
    private Action? m_action;

    public void Show(Action? action) => SetLook(action, isGreyed: false, takesClicks: true);

    /// <summary>
    /// Passes the stored action back in, because SetLook overwrites m_action with what it gets. The
    /// collider is off meanwhile, so taps don't reach the button.
    /// </summary>
    public void ShowHidden() => SetLook(m_action, isGreyed: true, takesClicks: false);

    /// <summary>
    /// Greyed to the eye only: the collider stays on, so a tap still runs the action.
    /// </summary>
    public void ShowHiddenWithAction(Action? action) => SetLook(action, isGreyed: true, takesClicks: true);

    public void Hide() => SceneObject.SetActive(false);

    public void OnClick() => m_action.SCSafeInvoke();

    private void SetLook(Action? action, bool isGreyed, bool takesClicks)
    {
        m_action = action;
        SceneObject.SetActive(true);
        // The button's object must carry a Collider, or this line throws.
        GetComponent<Collider>()!.Enabled = takesClicks;
        (m_icon.Alpha, m_background.Alpha) = isGreyed ? (GreyedIcon, GreyedBackground) : (1, 1);
    }
}

public class GUIMainActionButtonShadowble : GUIShadowbleButton<UISprite>;

public class GUIMainActionButtonTextShadowble : GUIShadowbleButton<UILabel>
{
    public void Localize(string text) => m_icon.Text = text;
}

public class GUIMainUpgradesButtonAction : SceneComponent
{
    private Action? m_action;

    public void SetAction(Action? action) => m_action = action;

    public void OnClick() => m_action?.Invoke();
}

/// <summary>A box with a text. Only the player's taps are reported, and only once it is initiated.</summary>
public class GUIMainCheckboxText : SceneComponent
{
    private const float DisabledAlpha = 0.31f;

    [FromTemplate] private bool m_isChecked;
    [FromTemplate] private bool m_enabled;
    [FromTemplate] private bool m_isLabelShadowed;
    [FromTemplate] private UILabel m_labelText = null!;
    [FromTemplate] private UISprite m_indicator = null!;
    [FromTemplate] private UISprite m_indicatorBack = null!;
    private Action<bool>? m_action;

    public bool value => m_isChecked;

    /// <summary>Whether the label is greyed with the box.</summary>
    public bool IsLabelShadowed { get => m_isLabelShadowed; set => m_isLabelShadowed = value; }

    /// <summary>
    /// Enables the box even if its template disabled it. With a null action the box still toggles,
    /// but nobody is told.
    /// </summary>
    public void Initiate(Action<bool>? action)
    {
        m_action = action;
        MakeEnabled(true);
    }

    /// <summary>
    /// Sets state and picture without calling m_action, so code can set the box without causing a
    /// report.
    /// </summary>
    public void ChangeValue(bool isChecked)
    {
        m_isChecked = isChecked;
        m_indicator.SetActive(isChecked);
    }

    public void MakeEnabled(bool enabled)
    {
        m_enabled = enabled;
        m_indicator.Alpha = m_indicatorBack.Alpha = enabled ? 1 : DisabledAlpha;
        // Copies the alpha set just above, so the indicator must come first. A change of
        // IsLabelShadowed shows at the next call of MakeEnabled.
        if (m_isLabelShadowed)
            m_labelText.Alpha = m_indicator.Alpha;
    }

    public void Localize(string text) => m_labelText.Text = text;

    public void OnClick()
    {
        if (!m_enabled)
            return;
        // Flipped before the report, so the callback gets the new state and reads the same from
        // value: a tap on an empty box reports true.
        ChangeValue(!m_isChecked);
        m_action?.Invoke(m_isChecked);
    }

    /// <summary>
    /// Brings the indicator in line with the state that the template gave.
    /// </summary>
    protected override void OnCreated() => ChangeValue(m_isChecked);
}
