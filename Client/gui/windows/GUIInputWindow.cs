/*
 * Two popups take typed text and answer through a delegate. Show wraps the request in a data
 * record and pushes it, and at each activation the base class hands that record to Fill, which
 * sets up the controls. An accepted answer or a cancel goes through CloseActive, which closes the
 * handle before the delegate is called. GUIInputWindow writes its text back to the record on
 * deactivation, whereas GUIDialogCodeConfirmWindow holds its code in a field and starts over at
 * each Fill.
 */
namespace com.stonecrow.vyr.gui;

/// <param name="Warning">An empty one hides its line.</param>
public sealed record GUIInputWindowConfig(
    string Caption, string? Warning, bool IsShowButtonClose, int CharacterLimit, KeyboardKind KeyboardType, TextValidation Validation);

/// <param name="text">None when the window was closed without an answer.</param>
public delegate void GUIEnterTextWindowCloseDelegate(string? text);

/// <summary>Asks for one line of text. What was typed is kept while other windows cover it.</summary>
public class GUIInputWindow : GUIPopupWindow<GUIInputWindow.WindowData>
{
    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private UILabel m_labelWarning = null!;
    [FromTemplate] private UITextField m_inputText = null!;
    [FromTemplate] private GUIClickAction m_buttonOk = null!;
    [FromTemplate] private GUIClickAction m_buttonClose = null!;

    public IGUIManagedWindowHandle? Show(GUIInputWindowConfig config, GUIEnterTextWindowCloseDelegate? action) => Push(new WindowData(config, action));

    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        // Runs both when another window covers this one and when it closes, so the record has the
        // typed text for the next Fill and for Accept.
        DataOf(windowHandle).Text = m_inputText.Value;
        base.OnWindowDeactivate(windowHandle);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_buttonOk.OnClickAction = m_inputText.Submitted = Accept;
        m_buttonClose.OnClickAction = OnClick;
    }

    protected override void Fill(WindowData data)
    {
        var config = data.Config;
        (m_inputText.CharacterLimit, m_inputText.KeyboardKind, m_inputText.Validation) = (config.CharacterLimit, config.KeyboardType, config.Validation);
        m_inputText.Value = data.Text;
        m_inputText.IsSelected = true;
        (m_labelCaption.Text, m_labelWarning.Text) = (config.Caption, config.Warning ?? "");
        m_labelWarning.SetActive(!string.IsNullOrEmpty(config.Warning));
        m_buttonClose.SetActive(config.IsShowButtonClose);
    }

    private void Accept()
    {
        // Closing deactivates the window, which stores the field's text in the record. Read before
        // that, data.Text would be the text of the last deactivation, or "" on the first showing.
        var data = CloseActive();
        data.Action?.Invoke(data.Text);
    }

    private void OnClick() => CloseActive().Action?.Invoke(null);

    public sealed record WindowData(GUIInputWindowConfig Config, GUIEnterTextWindowCloseDelegate? Action)
    {
        public string Text { get; set; } = "";
    }
}

/// <summary>Guards what can't be undone: the player has to type the code that it shows, a new one at every activation.</summary>
public class GUIDialogCodeConfirmWindow : GUIPopupWindow<GUIDialogCodeConfirmWindow.ConfirmWindowData>
{
    private const int TextTypeTheCode = 1546;
    private const int LeastCode = 100, CodeLimit = 999;

    [FromTemplate] private UILabel m_labelText = null!;
    [FromTemplate] private UILabel m_labelTextQuestion = null!;
    [FromTemplate] private UILabel m_labelOk = null!, m_labelCancel = null!;
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private GUIMainActionButton m_buttonOk = null!;
    [FromTemplate] private GUIMainActionButton m_buttonCancel = null!;
    [FromTemplate] private UITextField m_input = null!;
    private int m_code;

    /// <summary>
    /// An empty or non-numeric field fails to parse and so doesn't match. The comparison is by
    /// number, so "0457" matches 457.
    /// </summary>
    private bool IsCodeTyped => int.TryParse(m_input.Value, out int typed) && typed == m_code;

    public IGUIManagedWindowHandle? Show(Action<bool> resultAction, string text) => Push(new ConfirmWindowData(text, resultAction));

    protected override void OnCreated()
    {
        base.OnCreated();
        m_buttonCancel.Show(() => CloseActive().Action(false));
        (m_input.Changed, m_input.Submitted) = (ShowOk, Confirm);
    }

    protected override void Fill(ConfirmWindowData data)
    {
        // The upper bound of Next is exclusive, so codes run from 100 to 998 and have three
        // digits.
        m_code = System.Random.Shared.Next(LeastCode, CodeLimit);
        m_labelTextQuestion.Text = Texts.Format(TextTypeTheCode, m_code);
        var question = QuestionText.Read(data.Text);
        m_labelText.Text = question.Text;
        question.NameButtons(m_labelCancel, m_labelOk);
        (m_input.Value, m_input.IsSelected) = ("", true);
        // Has to follow both the new code and the emptied field, since IsCodeTyped compares them;
        // it hides an OK button left over from an earlier code.
        ShowOk();
        m_table.Reposition();
    }

    private void ShowOk()
    {
        if (IsCodeTyped)
            m_buttonOk.Show(Confirm);
        else
            m_buttonOk.ShowHidden();
    }

    private void Confirm()
    {
        // Submitted leads here even while the OK button is hidden, so the code is checked again.
        if (IsCodeTyped)
            CloseActive().Action(true);
    }

    public sealed record ConfirmWindowData(string Text, Action<bool> Action);
}
