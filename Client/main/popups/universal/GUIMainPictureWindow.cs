namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The picture of an event or a sale. It closes itself when what it tells of is over.</summary>
public sealed class GUIMainPictureWindow : GUIMainPopup<GUIMainPictureWindow.Content>
{
    [FromTemplate] private GUIServerPicture m_picture = null!;
    [FromTemplate] private UILabel m_expriteTime = null!;

    public void Show(Content content) => Push(content);

    public void Close() => CloseActive();

    public void Receive() => CloseActive().OnReceive?.Invoke();

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle) => SceneObject.Destroy(DataOf(windowHandle).Picture);

    protected override void Fill(Content content)
    {
        m_picture.Show(content.Picture);
        if (m_activeWindowHandle!.ActivationCount == 1)
            AudioHelper.PlaySound(content.Sound, $"{AudioFile.MainGUI.ItemIntSale}");
        StartRoutine(CountDown(content.End));
    }

    private IEnumerator CountDown(DateTime end)
    {
        while (MainUI.SecondsUntil(end) is > 0 and var left)
        {
            m_expriteTime.Text = GUIUtils.FormatLocalizedTime(left);
            yield return Yielders.ForSeconds1;
        }
        yield return null;
        Close();
    }

    /// <param name="Sound">The offer's own; without one the usual sound is played.</param>
    /// <param name="OnReceive">Follows the button.</param>
    public sealed record Content(Texture2D Picture, DateTime End, string? Sound = null, Action? OnReceive = null);
}
