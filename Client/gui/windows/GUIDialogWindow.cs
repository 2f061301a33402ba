namespace com.stonecrow.vyr.gui;

[Flags]
public enum GUIDialogWindowButtons
{
    Ok = 1,
    Cancel = 2,
    OkCancel = Ok | Cancel,
    Custom = 4,
}

public enum GUIDialogWindowResult
{
    Ok,
    Cancel,
    Custom,
}

public enum GUIDialogWindowType
{
    Information,
    Confirmation,
    Warning,
    Error,
    Custom,
}

public readonly record struct GUIDialogWindowActionArgs(GUIDialogWindowResult Result, object? UserData);

public delegate void GUIDialogWindowAction(GUIDialogWindowActionArgs args);

public delegate void GUIDialogWindowButtonAction(GUIDialogWindowResult result);

/// <summary>
/// The message box of a scene. Several may wait; a callback runs after its box is closed and the next one has come up.
/// </summary>
public class GUIDialogWindow : GUIPopupWindow<GUIDialogWindow.WindowData>
{
    [FromTemplate] private UILabel m_labelText = null!, m_labelCode = null!, m_labelOk = null!, m_labelCancel = null!;
    [FromTemplate] private GUIDialogWindowEntitledButton m_buttonCustom = null!;
    [FromTemplate] private GUIDialogWindowButton m_buttonOk = null!;
    [FromTemplate] private GUIDialogWindowButton m_buttonCancel = null!;
    [FromTemplate] private SceneObject m_buttonkf = null!;
    [FromTemplate] private Transform m_background = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;
    [FromTemplate] private UIGrid m_grid = null!;
    private (string No, string Yes) m_usualAnswers;

    public IGUIManagedWindowHandle? ShowMessage(string text, FeedbackNotificator? notificator = null) =>
        Show(text, GUIDialogWindowButtons.Ok, notificator, null);

    public IGUIManagedWindowHandle? ShowNetworkMessage(string text, GUIDialogWindowAction? action = null) =>
        Show(text, GUIDialogWindowButtons.Ok, GUIManagedWindowDepth.Network, null, null, action);

    public IGUIManagedWindowHandle? Show(string text, GUIDialogWindowButtons buttons, FeedbackNotificator? notificator, GUIDialogWindowAction? action) =>
        Show(text, buttons, GUIManagedWindowDepth.Normal, null, notificator, action);

    public IGUIManagedWindowHandle? Show(
        string text, GUIDialogWindowButtons buttons, GUIManagedWindowDepth depth, object? userData, FeedbackNotificator? notificator,
        GUIDialogWindowAction? action)
    {
        if ((buttons & ~GUIDialogWindowButtons.OkCancel) > 0)
            throw new SCException("For 'Custom' buttons please use method ShowLocalized");
        return Push(new WindowData(text, buttons, null, userData, notificator, action), depth);
    }

    /// <param name="captions">The first is that of the custom button.</param>
    public IGUIManagedWindowHandle? ShowLocalized(
        string text, GUIDialogWindowButtons buttons, string[]? captions, GUIManagedWindowDepth depth, object? userData, FeedbackNotificator? notificator,
        GUIDialogWindowAction? action) =>
        Push(new WindowData(text, buttons, captions, userData, notificator, action), depth);

    public IGUIManagedWindowHandle? ShowLocalized(
        string text, GUIDialogWindowButtons buttons, int[] captionIds, GUIManagedWindowDepth depth, object? userData, FeedbackNotificator? notificator,
        GUIDialogWindowAction? action) =>
        ShowLocalized(text, buttons, Array.ConvertAll(captionIds, Texts.Get), depth, userData, notificator, action);

    public void ContactKF() => LuaManager.Instance.OpenCustomerService("cserrortips");

    internal void ButtonClick(GUIDialogWindowResult result)
    {
        var data = CloseActive();
        data.Action?.Invoke(new GUIDialogWindowActionArgs(result, data.UserData));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_usualAnswers = (m_labelCancel.Text, m_labelOk.Text);
        m_buttonOk.Result = GUIDialogWindowResult.Ok;
        m_buttonCancel.Result = GUIDialogWindowResult.Cancel;
        m_buttonCustom.Result = GUIDialogWindowResult.Custom;
        m_buttonOk.OnClickAction = m_buttonCancel.OnClickAction = m_buttonCustom.OnClickAction = ButtonClick;
        DeviceInfo.UrlUnopened = ShowAddress;
    }

    protected override void OnDestroyed()
    {
        if (DeviceInfo.UrlUnopened == ShowAddress)
            DeviceInfo.UrlUnopened = null;
    }

    protected override void Fill(WindowData data)
    {
        bool hasCustom = data.Buttons.HasFlag(GUIDialogWindowButtons.Custom);
        ShowText(data.Text);
        m_buttonCustom.SetActive(hasCustom);
        if (hasCustom)
            m_buttonCustom.LabelCaption.Text = GetCaption(data.LocalizationCaptions, 0);
        m_buttonkf.SetActive(false);
        m_buttonOk.SetActive(data.Buttons.HasFlag(GUIDialogWindowButtons.Ok));
        m_buttonCancel.SetActive(data.Buttons.HasFlag(GUIDialogWindowButtons.Cancel));
        m_tutorialAnchor.Initiate(data.UserData is UpgradeLevel level ? "dialog_ok_" + level.Id : "dialog_ok");
        data.Notificator?.Notify();
        m_grid.Reposition();
        Transform.CenterOn(m_background);
    }

    private void ShowAddress(string url) => ShowMessage(FixedTexts.Format("No browser has opened. The page is at\n{0}", url));

    /// <summary>The line for the support stands small below the rest.</summary>
    private void ShowText(string text)
    {
        var question = QuestionText.Read(text);
        var code = question.Text.IndexOf('\n' + ExplanatoryDebugInfo.DescriptorCSCodeError, StringComparison.Ordinal);
        m_labelText.Text = code < 0 ? question.Text : question.Text[..code];
        m_labelCode.Text = code < 0 ? "" : question.Text[(code + 1)..].Replace('\n', ' ');
        (m_labelCancel.Text, m_labelOk.Text) = (question.No ?? m_usualAnswers.No, question.Yes ?? m_usualAnswers.Yes);
    }

    private static string GetCaption(string[]? captions, int index)
    {
        if (index < captions?.Length)
            return captions[index];
        SCDebug.Error(
            captions == null
                ? "The dialog required a localization string, but localizationCaptions is null"
                : "The dialog required a localization string, but it does not exist",
            new ClientEventPairList { { CEParamNameI.Index, index } });
        return "";
    }

    public sealed record WindowData(
        string Text, GUIDialogWindowButtons Buttons, string[]? LocalizationCaptions, object? UserData, FeedbackNotificator? Notificator,
        GUIDialogWindowAction? Action);
}

public class GUIDialogWindowButton : SceneComponent
{
    public GUIDialogWindowButtonAction? OnClickAction { get; set; }

    public GUIDialogWindowResult Result { get; set; }

    private void OnClick() => OnClickAction?.Invoke(Result);
}

public class GUIDialogWindowEntitledButton : GUIDialogWindowButton
{
    [FromTemplate] private UILabel m_labelCaption = null!;

    public UILabel LabelCaption => m_labelCaption;
}
