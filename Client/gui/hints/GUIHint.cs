/*
 * Shows short explanations in two forms. GUIHint is a bubble beside a press: its Show overloads
 * end in the one with a position, which stops the earlier hint's routines, fits and places the
 * bubble, opens it and starts its timer. A timer, a press or a text source that gives null leads
 * to Hide, and OnHidden switches the object off once the closing tween has ended. GUIHintWindow is
 * a centred panel without a timer that stays until it is closed.
 */
namespace com.stonecrow.vyr.client.gui;

/// <summary>A bubble beside what was pressed. It goes by itself or at the next press.</summary>
public class GUIHint : SceneComponent
{
    private const int GreatestWidth = 350;
    private const float SecondsPerLetter = 0.04f, SecondsToNotice = 3, ShortestTime = 5, LongestTime = 15;

    [FromTemplate] private Transform m_anchor = null!;
    [FromTemplate] private GUILinkLabel m_hintValue = null!;
    [FromTemplate] private UILabel m_invisibleHint = null!;
    [FromTemplate] private UISprite m_hintBackground = null!;
    [FromTemplate] private Tween m_tween = null!;
    [FromTemplate(Optional = true)] private GUIMainActionButton? m_button;
    private bool m_animOn;
    private ProfileRank? m_hintButtonInfo;

    public void Show(string text) => Show(CalcPosition(), text);

    /// <summary>The text is asked for in every frame; the hint goes when there is none.</summary>
    public void Show(Func<string?> textUpdater)
    {
        ArgumentNullException.ThrowIfNull(textUpdater);
        Show(textUpdater() ?? "");
        // Has to come after Show, which stops all routines. The timer started there runs on beside
        // this one, with its length taken from the first text.
        StartRoutine(KeepCurrent(textUpdater));
    }

    public void ShowWithRankInfo(string text, ProfileRank rank)
    {
        Show(text);
        m_hintButtonInfo = rank;
    }

    public void Show(Vector3 position, string text)
    {
        SceneObject.SetActive(true);
        // Otherwise the timer of an earlier hint would close this one too soon.
        StopAllRoutines();
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntHint);
        // The fitting comes first because the search for a place needs the final size of the
        // background.
        FitTo(new LocalizationStringsLoader().ParseLocalizationString(text));
        m_anchor.LocalPosition = BubblePlace.Find(Transform, position, m_hintBackground.Width, m_hintBackground.Height);
        EnableButton(true);
        m_animOn = true;
        // Also replaces OnHidden, so a hint shown again while it is closing is not switched off
        // when the tween ends.
        m_tween.Finished = () => m_animOn = false;
        m_tween.ResetToBeginning();
        m_tween.Play();
        // Ten letters would give 3.4 seconds and are raised to 5, 100 give 7, and 400 would give
        // 19 and are cut to 15. The length is that of the text before localization.
        StartRoutine(HideAfter(Math.Clamp(SecondsPerLetter * text.Length + SecondsToNotice, ShortestTime, LongestTime)));
    }

    public Vector3 CalcPosition()
    {
        var place = Transform.ToLocalPoint(Camera.Interface!.ScreenToWorld(new(Pointer.Position, 0)));
        return place with { Z = 0 };
    }

    public void Hide()
    {
        StopAllRoutines();
        m_animOn = false;
        m_tween.Finished = OnHidden;
        m_tween.Play(false);
    }

    public void OnInfoButtonClick()
    {
        if (m_hintButtonInfo != null)
            GUIMainWindowHelper.SelectMainMenu("settings;" + m_hintButtonInfo.Id);
    }

    protected override void OnCreated() => EnableButton(false);

    /// <summary>
    /// Listens only while enabled; OnDisabled must undo exactly this, or a hidden hint would go on
    /// reacting to presses.
    /// </summary>
    protected override void OnEnabled() => Pointer.Pressed += OnPressListener;

    protected override void OnDisabled() => Pointer.Pressed -= OnPressListener;

    private void FitTo(string text)
    {
        // The invisible label measures the text without the limit: a width of 200 gives 201, one
        // of 500 gives 350.
        m_invisibleHint.Text = text;
        m_hintValue.Label.Width = Math.Min(GreatestWidth, m_invisibleHint.Width + 1);
        m_hintValue.SetText(text);
        m_hintBackground.UpdateAnchors();
    }

    /// <summary>A press on one of its own buttons has to become a click first.</summary>
    private void OnPressListener(SceneObject? pressed, bool isDown)
    {
        // Nothing closes the bubble while it is opening, so letting go quickly after the press
        // that called it does no harm. Later, pressing down on the bubble keeps it, and the
        // release closes it.
        if (!m_animOn && !(isDown && Transform.IsUnderPointer()))
            Hide();
    }

    private void OnHidden()
    {
        SceneObject.SetActive(false);
        EnableButton(false);
        m_hintButtonInfo = null;
    }

    private void EnableButton(bool enabled)
    {
        if (m_button != null)
            m_button.Collider!.Enabled = enabled;
    }

    private IEnumerator HideAfter(float seconds)
    {
        for (float end = Clock.RealTime + seconds; Clock.RealTime < end;)
            yield return null;
        Hide();
    }

    private IEnumerator KeepCurrent(Func<string?> textUpdater)
    {
        // Show has already set the text for this frame.
        yield return null;
        while (textUpdater() is { } text)
        {
            m_hintValue.SetText(text);
            yield return null;
        }
        Hide();
    }
}

/// <summary>Explains a control of the battle in the middle of the screen while it is held.</summary>
public class GUIHintWindow : SceneComponent
{
    [FromTemplate] private UILabel m_headerLabel = null!;
    [FromTemplate] private UILabel m_textLabel = null!;
    [FromTemplate] private Transform m_background = null!;
    private bool m_isAskedFor;

    public bool IsOnScreen => SceneObject.ActiveInHierarchy;

    public void Show(int headerId, int textId) => Show(Texts.Get(headerId), Texts.Get(textId));

    public void Show(string header, string text)
    {
        (m_headerLabel.Text, m_textLabel.Text) = (header, text);
        // Must be set before the object is activated: if that is what triggers OnCreated, the
        // window would otherwise switch itself off again.
        m_isAskedFor = true;
        SceneObject.SetActive(true);
        Transform.CenterOn(m_background);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntHint);
        ClientBattleContext.Screen.GUIBattleDispatcher.GUI2D.ModeDescriptor.Hide();
    }

    public void Close() => SceneObject.SetActive(false);

    protected override void OnCreated() => SceneObject.SetActive(m_isAskedFor);

    private void OnClick() => Close();
}
