/*
 * Runs the loading screen from fading in to destroying itself, as a chain of routines on one
 * panel. ShowCommon and ShowBattleStart choose the picture and end in Show, which starts Appear;
 * that fades in, sets the tip, starts FollowLoading and then calls onShow. FollowLoading updates
 * the bar and the percentage each frame until the shared loading state is complete, and then goes
 * on to FadeOut, which Hide can also start early. Static methods reach the window through
 * Instance, and do nothing when there is none.
 */
namespace com.stonecrow.vyr.gui.loadingwindow;

public enum ShowTipStyle
{
    Disable,
    ShowNew,

    /// <summary>The tip that was chosen last, so that it can be read on in the next scene.</summary>
    ShowPrev,
}

/// <summary>Covers the screen while a scene or a battle loads. When the loading is complete it fades out and destroys itself.</summary>
public partial class GUILoadingWindow : SceneComponent
{
    private const string LoadingText = "加载中......{0}%", PreparingBattleText = "战斗加载中......{0}%";

    [FromTemplate(Optional = true)] private SceneObject? effect;
    [FromTemplate] private UIPanel m_panel = null!;
    [FromTemplate] private UILabel m_labelLoadStatus = null!;
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private UILabel m_labelForciblyGsXml = null!;
    /// <summary>
    /// Both durations are in milliseconds.
    /// </summary>
    [FromTemplate] private int m_appearDuration = 1000;
    [FromTemplate] private int m_fadeDuration = 1000;
    [FromTemplate] private SceneObject m_anchorTip = null!;
    [FromTemplate] private UILabel m_labelTip = null!;
    [FromTemplate] private SceneObject m_panelCommon = null!;

    // The two older views of a match; the common one has taken their place.
    [FromTemplate(Optional = true)] private GUILoadingWindowBattle1X1? m_panelPvP1X1;
    [FromTemplate(Optional = true)] private GUILoadingWindowBattle2X2? m_panelPvP2X2;
    [FromTemplate] private Transform[] m_transformsScalable = [];
    [FromTemplate(Optional = true)] private UILabel? m_version_label;
    [FromTemplate(Optional = true)] private GUILoadingPVPCommon? m_pvp_common;
    private ILoadingWindowProgressCalculator? m_progressCalculator;
    /// <summary>
    /// The percentage and stage last written to the label; UpdateStatus skips the text while both
    /// are unchanged.
    /// </summary>
    private int m_lastPercent;
    private int m_currentState;

    /// <summary>The window that was made last.</summary>
    public static GUILoadingWindow? Instance { get; private set; }

    public UIPanel Panel => m_panel;

    private static int Stage => ClientContext.LoadingStatus.CurrentState;

    public static void ShowLoadProgress() => SetProgressShown(true);

    public static void HideLoadProgress() => SetProgressShown(false);

    /// <summary>Shows the players' progress as it is now.</summary>
    public static void UpdateLoadProgress()
    {
        if (Instance != null && Instance.m_pvp_common != null)
            Instance.m_pvp_common.UpdateProgress();
    }

    /// <summary>
    /// Any skirmish counts, whatever its player numbers; otherwise there must be exactly two
    /// alliances of two, so two against one gives false.
    /// </summary>
    public static bool IsPvP2X2(ClientBattleDescription description) =>
        description.BattleType == BattleTypes.SKIRMISH || description.Alliances is [{ Players.Count: 2 }, { Players.Count: 2 }];

    public void ShowCommon(bool smoothly, ShowTipStyle showTipStyle, ILoadingWindowProgressCalculator? progressCalculator, Action? onShow = null)
    {
        m_panelCommon.SetActive(true);
        m_pvp_common.SetActive(false);
        Show(smoothly, showTipStyle, progressCalculator, onShow);
    }

    /// <summary>Shows who meets whom; for a mission, or when that fails, the common picture, since the way into the battle waits for it.</summary>
    public void ShowBattleStart(
        bool smoothly, ShowTipStyle showTipStyle, ILoadingWindowProgressCalculator? progressCalculator, ClientBattleDescription? description,
        Action? onShow = null)
    {
        // TryShowPlayers comes last in the condition because it already switches the panels; it
        // runs only for a battle that is not a mission.
        if (description != null && !MissionUtils.IsMissionPvE(description.Mission) && TryShowPlayers(description))
            Show(smoothly, showTipStyle, progressCalculator, onShow);
        else
            ShowCommon(smoothly, showTipStyle, progressCalculator, onShow);
    }

    /// <param name="onShow">Called a frame after the window has come to cover everything.</param>
    public void Show(bool smoothly, ShowTipStyle showTipStyle, ILoadingWindowProgressCalculator? progressCalculator, Action? onShow = null)
    {
        // An earlier fade would otherwise go on setting the same alpha. An onShow that is still
        // waiting is dropped with it.
        StopAllRoutines();
        m_panelPvP1X1.SetActive(false);
        m_panelPvP2X2.SetActive(false);
        // No real percentage has this value, so the first UpdateStatus is sure to write the text,
        // even for 0.
        m_lastPercent = m_currentState = int.MinValue;
        m_progressCalculator = progressCalculator;
        // Called only to report a missing calculator early; the window appears without one too,
        // with its bar left at 0.
        HasCalculator(nameof(Show));
        StartRoutine(Appear(smoothly ? m_appearDuration : 0, showTipStyle, onShow));
    }

    public void Hide()
    {
        // Ends FollowLoading as well, which would otherwise start a second FadeOut on completion.
        // If the window is still appearing, its onShow is never called.
        StopAllRoutines();
        StartRoutine(FadeOut());
    }

    public void ShowEffect() => SetEffectShown(true);

    public void HideEffect() => SetEffectShown(false);

    protected override void OnCreated()
    {
        Instance = this;
        ShowEffect();
        ShowForcedServerList();
        // The event is static and would keep a destroyed window referenced, so OnDestroyed has to
        // unsubscribe.
        ClientServerAddressConfiguration.OnForciblyAddressesChanged += ShowForcedServerList;
        if (UIRootWidthAdjustment.Instance != null)
            foreach (var scalable in m_transformsScalable)
                scalable.SetLocalScaleVal(1 / UIRootWidthAdjustment.Instance.Scale);
        if (m_version_label != null)
            m_version_label.Text = FixedTexts.Get("版本号:") + ZintraManager.GetAppVersion();
    }

    protected override void OnDestroyed()
    {
        // A newer window may already have taken the place, and must not be cleared by the end of
        // the old one.
        if (ReferenceEquals(Instance, this))
            Instance = null;
        ClientServerAddressConfiguration.OnForciblyAddressesChanged -= ShowForcedServerList;
    }

    private static void SetProgressShown(bool isShown)
    {
        if (Instance == null)
            return;
        Instance.m_labelLoadStatus.SetActive(isShown);
        Instance.m_progressBar.SetActive(isShown);
    }

    private void SetEffectShown(bool isShown)
    {
        if (effect != null)
            effect.SetActive(isShown && DeviceDetector.EvaluateDeviceQuality() > DeviceQuality.Low);
    }

    private void ShowForcedServerList()
    {
        // An address forced in this run goes before a stored one; with neither, the label is
        // hidden.
        var forced = ClientServerAddressConfiguration.ForciblyAddresses ?? (ServerAddressHelper.LoadGsXmlForcedUrl(out var stored) ? stored : null);
        m_labelForciblyGsXml.Text = forced?.Name ?? "";
        m_labelForciblyGsXml.SetActive(forced != null);
    }

    private bool TryShowPlayers(ClientBattleDescription description)
    {
        // Whoever returns to a battle right after the start still has the window with the game's title.
        if (m_pvp_common == null)
            return false;
        try
        {
            m_panelCommon.SetActive(false);
            m_pvp_common.SetActive(true);
            m_pvp_common.ShowWithInfo(description, new LoadingWindowBattleBuilderInfo(description));
            // Hidden only after the cards have been filled, so that a failure leaves the bar as it
            // was for the common picture. The panels switched above are set back by ShowCommon.
            m_progressBar.SetActive(false);
            return true;
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            return false;
        }
    }

    private IEnumerator Appear(int duration, ShowTipStyle showTipStyle, Action? onShow)
    {
        m_labelLoadStatus.SetActive(false);
        m_anchorTip.SetActive(false);
        m_progressBar.Value = 0;
        yield return Fade(0, 1, duration);
        UpdateTip(showTipStyle);
        // Started only after the fade-in, so even a load that is already complete shows the whole
        // window first. As a routine of its own, it doesn't hold up onShow.
        StartRoutine(FollowLoading());
        // Gives the opaque window a frame before onShow begins its work.
        yield return null;
        onShow.SCSafeInvoke();
    }

    private IEnumerator FollowLoading()
    {
        while (Stage != LoadingStateAnalyzer.LoadingStatusCompleted)
        {
            UpdateStatus();
            yield return RoutineWait.EndOfFrame;
        }
        yield return FadeOut();
    }

    private IEnumerator FadeOut()
    {
        // The loop in FollowLoading ends without an update for the completed state, so the last
        // one is made here.
        UpdateStatus();
        yield return Fade(1, 0, m_fadeDuration);
        GUILoadingWindowHelper.SetUseUsualWindow();
        // Has to be sent before the object is destroyed. GUIGyroSplash clears its stored loop time
        // on it; a window that vanishes with its scene doesn't send it, and so the loop carries on
        // in the next.
        SceneObject.Send("OnLoadingWindowClosed");
        SceneObject.Destroy(SceneObject);
    }

    private IEnumerator Fade(float from, float to, int duration)
    {
        // Goes by the clock and not by frames: fading in over 1000 ms, alpha is 0.25 after 250 ms.
        // With a duration of 0 the loop is skipped and the end value is set at once.
        for (long start = Utils.GetMilliTicks(), passed = 0; passed < duration; passed = Utils.GetMilliTicks() - start)
        {
            m_panel.Alpha = float.Lerp(from, to, passed / (float)duration);
            yield return null;
        }
        // The last step in the loop falls short of the end, so the exact value is set here.
        m_panel.Alpha = to;
    }

    private void UpdateTip(ShowTipStyle showTipStyle)
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        var tip = showTipStyle switch
        {
            ShowTipStyle.ShowPrev => TipLoader.GetTip(),
            ShowTipStyle.ShowNew => TipLoader.GetNextTip(Utils.GetUserLocalData(keys.FractionId, 0), Preferences.GetInt(keys.ProfileRank, 1)),
            _ => null,
        };
        m_labelTip.Text = tip?.Text ?? "";
        m_anchorTip.SetActive(tip != null);
    }

    private void UpdateStatus()
    {
        if (!HasCalculator(nameof(UpdateStatus)))
            return;
        float fill = m_progressCalculator!.Calculate(Stage);
        m_progressBar.Value = fill;
        // Rounded to whole percents, so 0.426 shows as 43; the bar itself gets the exact value.
        int percent = (int)MathF.Round(fill * 100);
        if (percent == m_lastPercent && Stage == m_currentState)
            return;
        (m_lastPercent, m_currentState) = (percent, Stage);
        // The wording depends on which picture is active, so the panels must be switched before
        // the first update.
        m_labelLoadStatus.Text = FixedTexts.Format(m_panelCommon.ActiveSelf ? LoadingText : PreparingBattleText, percent);
    }

    private bool HasCalculator(string methodName)
    {
        if (m_progressCalculator == null)
            SCDebug.Error("GUILoadingWindow::progressCalculator == null", new ClientEventPairList { { CEParamNameS.MethodName, methodName } });
        return m_progressCalculator != null;
    }
}
