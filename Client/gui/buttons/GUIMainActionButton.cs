/*
 * Holds one replaceable action and shows the button in a normal or a greyed look. The methods that
 * show it go through SetLook, which stores action and look together, activates the object and
 * repaints its parts; Hide drops the action and deactivates the object. OnClick runs the action
 * and then plays the feedback. Greying alone doesn't block clicks: a greyed button still runs the
 * action it was given.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A button that is handed its action whenever it is shown. "Hidden" is its greyed look; <see cref="Hide"/> takes it away.</summary>
public class GUIMainActionButton : SceneComponent
{
    private const float GreyedOpacity = 0.25f;

    [FromTemplate] private UILabel[] m_labels = [];
    [FromTemplate] private UISprite[] m_sprites = [];
    [FromTemplate] private SceneObject[] m_disableOnShadow = [];
    [FromTemplate] private SceneObject[] m_enableOnShadow = [];
    [FromTemplate] private float[] m_labelsVisibleOpacity = [];
    [FromTemplate] private float[] m_labelsHiddenOpacity = [];
    [FromTemplate] private float[] m_spritesVisibleOpacity = [];
    [FromTemplate] private float[] m_spritesHiddenOpacity = [];
    [FromTemplate] private Tween[] m_tweenersForShown = [];
    [FromTemplate] private Tween[] m_tweenersForHidden = [];
    [FromTemplate] private VyrVibroEventType m_activeVibroStyle = VyrVibroEventType.None;
    [FromTemplate] private VyrVibroEventType m_blockedVibroStyle = VyrVibroEventType.NotifyError;
    private Action? m_action;
    private bool m_isHidden;

    public bool IsActive => SceneObject.ActiveInHierarchy;

    public BoxCollider? Collider => GetComponent<BoxCollider>();

    /// <summary>
    /// Zero without a collider; otherwise the collider's size with only the object's own scale
    /// applied, not that of its parents.
    /// </summary>
    public Vector3 Size => Collider != null ? Collider.Size * Transform.LocalScale : Vector3.Zero;

    public void Show(Action? action) => SetLook(action, false);

    /// <summary>
    /// The parameter is bound now and passed at each click. The wrapper itself is never null, so a
    /// null action would only fail at the click.
    /// </summary>
    public void Show(Action<int> action, int param) => SetLook(() => action(param), false);

    /// <summary>
    /// A click still gives the blocked feedback, though there is nothing to run.
    /// </summary>
    public void ShowHidden() => SetLook(null, true);

    public void ShowHiddenWithAction(Action? action) => SetLook(action, true);

    /// <summary>There with an action, and gone without one.</summary>
    public void Offer(Action? action)
    {
        if (action != null)
            Show(action);
        else
            Hide();
    }

    /// <summary>Stays in its place without an action, greyed.</summary>
    public void OfferOrGrey(Action? action) => SetLook(action, action == null);

    /// <summary>
    /// Lasts until one of the showing methods is called, as SetLook activates the object again.
    /// </summary>
    public void Hide()
    {
        (m_action, m_isHidden) = (null, true);
        SceneObject.SetActive(false);
    }

    public void SetText(int index, string text)
    {
        // Templates may have fewer labels than the caller expects, so an index past the end is
        // ignored. A negative one throws.
        if (index < m_labels.Length)
            m_labels[index].Text = text;
    }

    public void SetSprite(int index, string spriteName, bool resize)
    {
        if (index >= m_sprites.Length)
            return;
        m_sprites[index].SpriteName = spriteName;
        if (resize)
            GUIUtils.ResizeSprite(m_sprites[index], 1);
    }

    /// <summary>The feedback is that of the look which the action leaves.</summary>
    public void OnClick()
    {
        // Runs first because the action may destroy this button or give it another look;
        // m_isHidden is therefore read only afterwards.
        m_action.SCSafeInvoke();
        if (this == null)
            return;
        VyrVibro.Event(m_isHidden ? m_blockedVibroStyle : m_activeVibroStyle);
        foreach (var tween in m_isHidden ? m_tweenersForHidden : m_tweenersForShown)
        {
            // Rewound, so that a quick second click plays the tween from its start.
            tween.ResetToBeginning();
            tween.Play();
        }
    }

    /// <summary>
    /// Opacities belong to widgets by index, and widgets beyond the list get the usual one: three
    /// labels with the single opacity 0.8 and a usual 1 end up at 0.8, 1 and 1. Surplus opacities
    /// are ignored.
    /// </summary>
    private static void Fade(ReadOnlySpan<UIWidget> widgets, float[] opacities, float usual)
    {
        for (int i = 0; i < widgets.Length; i++)
            widgets[i].Alpha = i < opacities.Length ? opacities[i] : usual;
    }

    /// <summary>
    /// Sets everything for either look, including what the other one changed, so it can be called
    /// in any order and repeatedly.
    /// </summary>
    private void SetLook(Action? action, bool isGreyed)
    {
        (m_action, m_isHidden) = (action, isGreyed);
        SceneObject.SetActive(true);
        if (GetComponent<UIButton>().IsAlive(out var button))
            button.IsGreyed = isGreyed;
        Fade(m_labels, isGreyed ? m_labelsHiddenOpacity : m_labelsVisibleOpacity, isGreyed ? GreyedOpacity : 1);
        Fade(m_sprites, isGreyed ? m_spritesHiddenOpacity : m_spritesVisibleOpacity, isGreyed ? GreyedOpacity : 1);
        // The two lists are opposites: these parts are seen only in the normal look, the next ones
        // only in the greyed look.
        foreach (var part in m_disableOnShadow)
            part.SetActive(!isGreyed);
        foreach (var part in m_enableOnShadow)
            part.SetActive(isGreyed);
    }
}
