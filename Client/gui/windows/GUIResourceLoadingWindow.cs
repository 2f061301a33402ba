/*
 * Shows a download's caption and progress from a record that its handle carries. ChangeProgress
 * updates that record and redraws when its handle is the shown one. A covered handle gets the
 * latest values from Fill at its next activation, so progress may be reported at any time between
 * Show and the close.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>Shows how far a download has come and lets the player cancel it.</summary>
public class GUIResourceLoadingWindow : GUIPopupWindow<GUIResourceLoadingWindow.WindowData>
{
    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private UILabel m_labelTextProgress = null!;
    [FromTemplate] private GUIClickAction m_buttonCancel = null!;

    public IGUIManagedWindowHandle? Show(string caption, float progress, string textProgress, Action? onCancel) =>
        Push(new WindowData(caption, onCancel) { Progress = progress, TextProgress = textProgress });

    public void ChangeProgress(IGUIManagedWindowHandle handle, float progress, string textProgress)
    {
        var data = DataOf(handle);
        (data.Progress, data.TextProgress) = (progress, textProgress);
        if (handle == m_activeWindowHandle)
            Fill(data);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The window is closed before OnCancel runs, so the callback can show another window
        // without this one still being on top.
        m_buttonCancel.OnClickAction = () => CloseActive().OnCancel.SCSafeInvoke();
    }

    protected override void Fill(WindowData data) =>
        (m_labelCaption.Text, m_progressBar.Value, m_labelTextProgress.Text) = (data.Caption, data.Progress, data.TextProgress);

    public sealed record WindowData(string Caption, Action? OnCancel)
    {
        public float Progress { get; set; }

        public string TextProgress { get; set; } = "";
    }
}
