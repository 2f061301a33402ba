/*
 * Carries a text from the typing session to the server and shows the verdict. Fill sets up the
 * window and opens the session; OnUpdate copies its text into Entered, which trims it, and calls
 * OnTyped when Enter ends it. Subclasses send requests through Ask, which blocks the controls, and
 * answer with Approve, Deny or End.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>A popup that takes one text through the typing bar and has the server judge it. A showing's data is the text to begin with.</summary>
public abstract class GUIMainTextWindow : GUIPopupWindow<string>
{
    protected const int FailedText = 1878, InvalidText = 1930, SpacesText = 1932, TakenText = 1933, LengthText = 1938, ForbiddenText = 100013;

    [FromTemplate] protected UILabel m_header = null!, m_text = null!;
    [FromTemplate] protected GUIMainActionButton m_okButton = null!;
    [FromTemplate] protected UILabel m_label_input = null!;
    [FromTemplate] private GUIClickAction m_inputAction = null!, m_cancelButton = null!, m_closeButton = null!;
    [FromTemplate] private SceneObject m_confirmedSign = null!, m_deniedSign = null!, m_waitSign = null!;

    private TypingSession? m_keyboard;
    private IGUIManagedWindowHandle? m_showing;
    private bool m_hasCaret;

    protected string Entered
    {
        get;
        set
        {
            // Whatever is assigned is trimmed first, so a subclass need not check the limit again.
            field = Trim(value);
            ShowEntered();
        }
    } = "";

    protected virtual string Placeholder => "";

    public override void OnWindowShow(IGUIManagedWindowHandle windowHandle) => m_showing = windowHandle;

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle) => m_showing = null;

    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        m_keyboard?.Close();
        m_keyboard = null;
        base.OnWindowDeactivate(windowHandle);
    }

    /// <summary>
    /// Drops characters from the end until the text fits, taking a surrogate pair as one so that no
    /// half is left. The test must accept the empty text, as nothing can be cut from it.
    /// </summary>
    protected static string Cut(string text, Func<string, bool> fits)
    {
        while (!fits(text))
            text = text[..^(text.Length > 1 && char.IsLowSurrogate(text[^1]) ? 2 : 1)];
        return text;
    }

    protected abstract string Trim(string text);

    protected abstract void Begin();

    /// <summary>Enter was pressed on a text that isn't empty.</summary>
    protected abstract void OnTyped();

    protected abstract void OnOkClick();

    protected virtual void OnTyping()
    {
    }

    protected virtual void OnCancelClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemButtonTapActive);
        End();
    }

    protected sealed override void Fill(string text)
    {
        // When the window becomes active again, the text and its verdict are kept.
        if (m_activeWindowHandle!.ActivationCount > 1)
            return;
        (m_inputAction.OnClickAction, m_cancelButton.OnClickAction, m_closeButton.OnClickAction) = (InputClick, OnCancelClick, OnCancelClick);
        m_okButton.Show(OnOkClick);
        SetBlocked(false);
        (Entered, m_text.Text) = (text, "");
        // Runs after the common setup, so that a subclass can change it, and before typing starts.
        Begin();
        InputClick();
    }

    protected override void OnUpdate()
    {
        // The caret shows for the first 0.6 of each second while a session is open; the label is
        // redrawn just when that changes.
        if (m_hasCaret != (m_keyboard != null && Clock.RealTime % 1 < 0.6f))
        {
            m_hasCaret = !m_hasCaret;
            ShowEntered();
        }
        if (m_keyboard is not { } keyboard)
            return;
        if (keyboard.Text != Entered)
        {
            Entered = keyboard.Text;
            // Writes the trimmed text back, or the excess would stay in the session and differ
            // from Entered at every update.
            if (keyboard.IsActive)
                keyboard.Text = Entered;
            m_okButton.Show(OnOkClick);
            // A changed text makes the last verdict void, and this clears its signs.
            SetBlocked(false);
            OnTyping();
        }
        if (keyboard.IsActive)
            return;
        // Cleared before OnTyped, so that a click on the input can open a new session.
        m_keyboard = null;
        if (keyboard.IsDone && Entered != "")
            OnTyped();
    }

    private void ShowEntered()
    {
        // Escaped, so that typed markup appears as plain characters.
        m_label_input.Text = Entered == "" ? Placeholder : TextMarkup.Escape(Entered) + (m_hasCaret ? "|" : "");
        m_label_input.Alpha = Entered == "" ? 0.4f : 1;
    }

    protected void End()
    {
        if (m_showing != null)
            Close(m_showing);
    }

    protected void EndWithError(string text)
    {
        End();
        MainUI.Fail(text);
    }

    /// <summary>The window is blocked until the answer has come.</summary>
    protected void Ask<TAnswer>(Message request, MessageWaiterOptions options, Action<TAnswer> onConfirmed, Action<int> onRefused)
        where TAnswer : ConfirmationMessage, new()
    {
        SetBlocked(true);
        MainUI.Ask<TAnswer>(request, options, answer =>
        {
            // Must come before the callbacks, because it also clears the signs that Approve and
            // Deny set.
            SetBlocked(false);
            if (answer.Confirm)
                onConfirmed(answer);
            else
                onRefused(answer.Status);
        }, () => EndWithError(Texts.Get(FailedText)));
    }

    protected void Approve()
    {
        m_confirmedSign.SetActive(true);
        m_text.Text = "";
    }

    protected void Deny(string reason)
    {
        VyrVibro.NotifyError();
        m_confirmedSign.SetActive(false);
        m_deniedSign.SetActive(true);
        m_text.Text = reason;
    }

    /// <summary>
    /// An open session is kept, so a second click doesn't start another.
    /// </summary>
    private void InputClick() => m_keyboard ??= TypingSession.Open(Entered, isSeen: false);

    private void SetBlocked(bool isBlocked)
    {
        // Switching off the colliders stops clicks while the buttons stay visible.
        foreach (var control in new SceneComponent[] { m_okButton, m_cancelButton, m_closeButton, m_inputAction })
            control.GetComponent<BoxCollider>()!.Enabled = !isBlocked;
        m_confirmedSign.SetActive(false);
        m_deniedSign.SetActive(false);
        m_waitSign.SetActive(isBlocked);
    }
}
