namespace com.stonecrow.vyr.client.gui.logon;

/// <summary>Plays the intro, which may be skipped after a while, and calls back once when it is over.</summary>
public class GUICGPlayPanel : KinoraControl
{
    private const float SecondsUntilSkip = 10;

    [FromTemplate] private SceneObject m_skipCgBtn = null!;

    private Action? m_onCloseAction;

    public void Show(Action onCloseAction)
    {
        m_onCloseAction = onCloseAction;
        SceneObject.SetActive(true);
        ShowLoadingWindow(false);
        // The movie plays in the world, where nothing is scaled to the screen.
        mediaPlayer.Transform.SetParent(null, false);
        // The movie has no sound of its own.
        AudioHelper.PlayMusic(AudioFile.MainMusic.ItemMusicMenu);
        mediaPlayer.Finished = StopNormal;
        StartPlay();
        StartRoutine(OfferSkip());
        Track(CustomEvent.panel_cg_enter, "");
    }

    public void Hide()
    {
        SceneObject.SetActive(false);
        if (m_onCloseAction is not { } onClose)
            return;
        m_onCloseAction = null;
        mediaPlayer.Stop();
        onClose();
        AudioHelper.PlayMusic(AudioFile.MainMusic.ItemMusicWaiting);
        ShowLoadingWindow(true);
    }

    public void StopNormal()
    {
        Track(CustomEvent.panel_cg_end, CustomEvent.panel_cg_normal_end);
        Hide();
    }

    public void Skip()
    {
        Hide();
        Track(CustomEvent.panel_cg_end, CustomEvent.panel_cg_skip_end);
    }

    protected override void OnOpenFailed() => Hide();

    private static void ShowLoadingWindow(bool isShown)
    {
        if (!GUILoadingWindow.Instance.IsAlive(out var window))
            return;
        window.Panel.Alpha = isShown ? 1 : 0;
        (isShown ? window.ShowEffect : (Action)window.HideEffect)();
    }

    private static void Track(string step, string value) => SDKCtrl.Instance!.TrackCustomEventFlow(CustomEvent.panel_cg_event_id, step, value);

    private IEnumerator OfferSkip()
    {
        m_skipCgBtn.SetActive(false);
        yield return RoutineWait.Seconds(SecondsUntilSkip);
        m_skipCgBtn.SetActive(true);
    }
}
