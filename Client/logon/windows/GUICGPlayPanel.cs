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
        if (GUILoadingWindow.Instance != null)
            GUILoadingWindow.Instance.HideEffect();
        AudioHelper.StopMusic();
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
        if (GUILoadingWindow.Instance != null)
            GUILoadingWindow.Instance.ShowEffect();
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

    private static void Track(string step, string value) => SDKCtrl.Instance!.TrackCustomEventFlow(CustomEvent.panel_cg_event_id, step, value);

    private IEnumerator OfferSkip()
    {
        m_skipCgBtn.SetActive(false);
        yield return RoutineWait.Seconds(SecondsUntilSkip);
        m_skipCgBtn.SetActive(true);
    }
}
