/*
 * Shows question and notice boxes whose buttons run callbacks. A Show method of a derived box
 * calls Open for the texts, stores the callbacks, then chooses the visible buttons; a click goes
 * through Answer, which runs the callback and closes the box. The base class holds the callbacks
 * shared by the boxes, and ClosePanel drops them. GUICommonDialog adds questions that can't be
 * dismissed, GUIChooseWindow a separate callback for the background.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>
/// A box with a title, a text and buttons, outside the stack of windows. A button runs its callback first and closes the box then,
/// so a callback that wants the same box again has to wait for the next frame.
/// </summary>
public abstract class GUIQuestionBox : SceneComponent
{
    protected const string OkText = "确定", CancelText = "取消";

    [FromTemplate] protected UILabel m_okLabel = null!;
    [FromTemplate] protected UILabel m_cancelLabel = null!;
    [FromTemplate] protected UILabel m_confirmLabel = null!;
    protected Action? m_ok, m_cancel, m_confirm, m_close;

    [FromTemplate] private UILabel m_title = null!;
    [FromTemplate] private UILabel m_text = null!;
    [FromTemplate] private SceneObject m_rule = null!;
    [FromTemplate] private SceneObject m_closeBtn = null!;
    private bool m_isAskedFor;

    public virtual void ClosePanel()
    {
        SceneObject.SetActive(false);
        // Dropped so that a later click or opening can't run the callbacks of a question already
        // closed.
        m_ok = m_cancel = m_confirm = m_close = null;
    }

    public void OnClickCancel() => Answer(m_cancel);

    public void OnClickConfirm() => Answer(m_confirm);

    public void OnClickClose() => Answer(m_close);

    protected static void ShowButton(UILabel label, bool isShown, string? text, string usualText)
    {
        // Switches the label's parent, so that the whole button goes and not just its text. A null
        // text falls back to the usual one.
        label.Transform.Parent.SetActive(isShown);
        if (isShown)
            label.Text = text ?? FixedTexts.Get(usualText);
    }

    /// <summary>
    /// Hides a box that nobody has opened yet, but leaves one alone that was opened before its
    /// creation finished.
    /// </summary>
    protected override void OnCreated() => SceneObject.SetActive(m_isAskedFor);

    protected void Open(string title, string text, bool canClose)
    {
        // Set before the object is switched on: if that brings about OnCreated, it would otherwise
        // hide the box again.
        m_isAskedFor = true;
        SceneObject.SetActive(true);
        (m_title.Text, m_text.Text) = (title, text);
        m_rule.SetActive(title != "");
        m_closeBtn.SetActive(canClose);
    }

    protected void ShowChoice(bool isShown, string? oktext, string? canceltext)
    {
        ShowButton(m_okLabel, isShown, oktext, OkText);
        ShowButton(m_cancelLabel, isShown, canceltext, CancelText);
        // The confirm button is always off after this call, so ShowConfirm has to switch it on
        // afterwards.
        ShowButton(m_confirmLabel, false, null, OkText);
    }

    protected void Answer(Action? callback)
    {
        callback.SCSafeInvoke();
        // The callback may have destroyed the box, for instance by changing the scene; then there
        // is nothing left to close.
        if (this != null)
            ClosePanel();
    }
}

/// <summary>The general question and notice box; each scene has one.</summary>
public class GUICommonDialog : GUIQuestionBox
{
    private bool m_privaciy;

    /// <param name="isPrivacy">It has to be answered: there is no way to just close it.</param>
    public void Show(
        string title, string text, Action? ok, Action? cancel = null, string? oktext = null, string? canceltext = null, bool ShowBtn = true,
        Action? close = null, bool isPrivacy = false)
    {
        // The text may carry its own answers. Those given as arguments win over them, and the
        // usual texts come last.
        var question = QuestionText.Read(text);
        Open(title, question.Text, !isPrivacy);
        (m_ok, m_cancel, m_close, m_privaciy) = (ok, cancel, close, isPrivacy);
        ShowChoice(ShowBtn, oktext ?? question.Yes, canceltext ?? question.No);
    }

    public void ShowConfirm(string title, string text, Action? ok = null, string? oktext = null)
    {
        Open(title, text, true);
        (m_confirm, m_privaciy) = (ok, false);
        // Clears the choice first, because ShowChoice also hides the confirm button that the next
        // line shows.
        ShowChoice(false, null, null);
        ShowButton(m_confirmLabel, true, oktext, OkText);
    }

    public void ShowConfirmWithClose(string title, string text, Action? ok, Action? close, string? oktext = null)
    {
        ShowConfirm(title, text, ok, oktext);
        m_close = close;
    }

    public void OnClickOK() => Answer(m_ok);

    /// <summary>
    /// A click beside the box counts as closing it, except for a question that has to be answered.
    /// </summary>
    public void OnClickBackground()
    {
        if (!m_privaciy)
            OnClickClose();
    }
}

/// <summary>The choice between two answers while signing in.</summary>
public class GUIChooseWindow : GUIQuestionBox
{
    private Action? m_closeBg;
    private bool m_CloseOnClickBg = true;

    public void ShowChooseOkOrCancel(
        string title, string text, bool closeOnClickBg, Action? ok, Action? cancel, Action? close = null, Action? closeBg = null, bool ShowClose = true,
        string? oktext = null, string? canceltext = null)
    {
        Open(title, text, ShowClose);
        (m_ok, m_cancel, m_confirm, m_close, m_closeBg, m_CloseOnClickBg) = (ok, cancel, null, close, closeBg, closeOnClickBg);
        ShowChoice(true, oktext, canceltext);
    }

    /// <summary>
    /// Besides the shared callbacks, puts the background back to closing the box.
    /// </summary>
    public override void ClosePanel()
    {
        base.ClosePanel();
        (m_closeBg, m_CloseOnClickBg) = (null, true);
    }

    public void OnClickOk() => Answer(m_ok);

    public void OnClickBackGround()
    {
        if (m_CloseOnClickBg)
            Answer(m_closeBg);
        else
            m_closeBg.SCSafeInvoke();
    }
}
