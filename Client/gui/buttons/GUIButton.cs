/*
 * Keeps a button's look in step with the pointer through four states and forwards its clicks as
 * messages. Pointer handlers go through Follow, which ignores them while the button is disabled; a
 * change of IsEnabled, or the object being shown, goes through DoEnable, which works out the state
 * afresh. Both ways end in SetState, which starts the colour tweens only when the state really
 * changes. OnInit must read the widgets' normal colours before the first tween alters them, so
 * SetState calls it too.
 */
namespace com.stonecrow.vyr.client.gui;

/// <summary>
/// Colours a background and an icon by the pointer's state, and passes a click on to the components of its object as
/// <c>OnButtonClick</c> or, while it is disabled, as <c>OnDisabledButtonClick</c>.
/// </summary>
public class GUIButton : SceneComponent
{
    [FromTemplate(Optional = true)] private SceneObject? m_tweenIcon;
    [FromTemplate] private Color m_iconDisabledColor = Color.Grey;
    [FromTemplate(Optional = true)] private SceneObject? m_tweenBackground;
    [FromTemplate] private Color m_backgroundHoverColor = new Color32(225, 200, 150);
    [FromTemplate] private Color m_backgroundPressedColor = new Color32(183, 163, 123);
    [FromTemplate] private Color m_backgroundDisabledColor = Color.Grey;
    [FromTemplate] private float m_duration = 0.2f;
    [FromTemplate] private bool m_isEnabled = true;
    private bool m_initDone;
    /// <summary>
    /// The frame in which the object was last enabled, or 0 while it is not.
    /// </summary>
    private int m_frameShowed;
    /// <summary>
    /// Starts as Normal, the enum's zero value, so a button that first appears in that state starts
    /// no tween.
    /// </summary>
    private GUIButtonState m_state;

    public enum GUIButtonState { Normal, Hover, Pressed, Disabled }

    public SceneObject? TweenIcon => m_tweenIcon;

    public SceneObject? TweenBackground => m_tweenBackground;

    public Color IconNormalColor { get; private set; }

    public Color IconDisabledColor => m_iconDisabledColor;

    public Color BackgroundNormalColor { get; private set; }

    public Color BackgroundHoverColor { get => m_backgroundHoverColor; set => m_backgroundHoverColor = value; }

    public Color BackgroundPressedColor { get => m_backgroundPressedColor; set => m_backgroundPressedColor = value; }

    public Color BackgroundDisabledColor => m_backgroundDisabledColor;

    public float Duration => m_duration;

    /// <summary>
    /// The button's own switch, apart from whether its object is active. Clicks and Follow ask this
    /// property, but DoEnable and OnDisabled read the field, so an override of the getter doesn't
    /// reach those two.
    /// </summary>
    public virtual bool IsEnabled
    {
        get => m_isEnabled;
        set
        {
            if (m_isEnabled == value)
                return;
            m_isEnabled = value;
            DoEnable();
        }
    }

    protected override void OnCreated() => OnInit();

    protected override void OnEnabled()
    {
        // Runs while m_frameShowed is still 0, which makes the first colour change immediate.
        DoEnable();
        m_frameShowed = Clock.Frame;
    }

    protected override void OnDisabled()
    {
        m_frameShowed = 0;
        // Drops a hover or press at once, so the button doesn't come back still looking touched.
        SetState(m_isEnabled ? GUIButtonState.Normal : GUIButtonState.Disabled, true);
    }

    /// <summary>
    /// Sets the target to null when it has no widget, and SetState then skips it. White stands in
    /// as its colour.
    /// </summary>
    private static Color TakeColor(ref SceneObject? target)
    {
        if (target != null && target.GetComponent<UIWidget>().IsAlive(out var widget))
            return widget.Color;
        target = null;
        return Color.White;
    }

    private void OnInit()
    {
        // A second run would take a hover or disabled tint for the normal colour.
        if (m_initDone)
            return;
        m_initDone = true;
        IconNormalColor = TakeColor(ref m_tweenIcon);
        BackgroundNormalColor = TakeColor(ref m_tweenBackground);
    }

    private void DoEnable()
    {
        // The order decides when several hold: disabled beats pressed, and pressed beats hover.
        var touch = Pointer.Current;
        SetState(
            !m_isEnabled ? GUIButtonState.Disabled
            : touch != null && touch.PressedObject == SceneObject ? GUIButtonState.Pressed
            : Pointer.IsHighlighted(SceneObject) || (touch != null && touch.OverObject == SceneObject) ? GUIButtonState.Hover
            : GUIButtonState.Normal, false);
    }

    private void OnHover(bool isOver) => Follow(isOver ? GUIButtonState.Hover : GUIButtonState.Normal);

    /// <summary>
    /// After a release only a mouse can still be hovering, so with any other scheme the button
    /// returns to Normal.
    /// </summary>
    private void OnPress(bool isPressed)
    {
        if (isPressed)
            Follow(GUIButtonState.Pressed);
        else
            OnHover(Pointer.Scheme == PointerScheme.Mouse && Pointer.Hovered == SceneObject);
    }

    private void OnDragOver() => Follow(GUIButtonState.Pressed);

    private void OnDragOut() => Follow(GUIButtonState.Normal);

    private void OnSelect(bool isSelected)
    {
        if (!isSelected)
            OnHover(false);
    }

    /// <summary>
    /// Handlers are found by name, such as OnButtonClick in GUIButtonClickAction, so a rename on
    /// one side breaks the click without a compile error. GUIEscapeButton sends OnClick itself, so
    /// a click may come without a press.
    /// </summary>
    private void OnClick() => SceneObject.Send(IsEnabled ? "OnButtonClick" : "OnDisabledButtonClick");

    private void Follow(GUIButtonState state)
    {
        if (IsEnabled)
            SetState(state, false);
    }

    /// <summary>What changes in the frame in which the button appears is there at once.</summary>
    private float GetDuration() => m_frameShowed < 1 || m_frameShowed == Clock.Frame ? 0 : m_duration;

    private void SetState(GUIButtonState state, bool instant)
    {
        OnInit();
        if (state == m_state)
            return;
        var before = m_state;
        m_state = state;
        if (GetComponent<UIButton>().IsAlive(out var button))
            button.IsGreyed = state == GUIButtonState.Disabled;
        float duration = instant ? 0 : GetDuration();
        if (m_tweenBackground != null)
        {
            var tween = ColorTween.Begin(m_tweenBackground, duration, BackgroundOf(state));
            // The way back starts from the former state's full colour, even if the tween towards
            // it was cut short: a tap of 0.05 seconds with a duration of 0.2 still fades from the
            // full pressed colour.
            if (state == GUIButtonState.Normal)
                tween.From = BackgroundOf(before);
        }
        // The icon has just two colours, so changes among Normal, Hover and Pressed leave it
        // alone.
        if (m_tweenIcon != null && (state == GUIButtonState.Disabled || before == GUIButtonState.Disabled))
            ColorTween.Begin(m_tweenIcon, duration, state == GUIButtonState.Disabled ? m_iconDisabledColor : IconNormalColor);
    }

    private Color BackgroundOf(GUIButtonState state) => state switch
    {
        GUIButtonState.Hover => m_backgroundHoverColor,
        GUIButtonState.Pressed => m_backgroundPressedColor,
        GUIButtonState.Disabled => m_backgroundDisabledColor,
        _ => BackgroundNormalColor,
    };
}
