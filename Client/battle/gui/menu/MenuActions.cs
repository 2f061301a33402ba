/*
 * Holds the buttons of the battle menu: opening and closing it, surrendering, leaving a finished
 * battle or a replay, tester shortcuts and recording. Those that end the battle hide the menu
 * first, then open the finish dialog or send the order. GUIBattleActionWin.IsSupported is the
 * shared tester check: it gates the cheat and also lifts the wait before surrender.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Opens and closes the menu; a mission can take it away.</summary>
public class GUIBattleActionShowObjectives : SceneComponent
{
    private BattleScreen m_screen = null!;

    public void OnClick()
    {
        GUIBattleSettingsWindow menu = Hud.GUI2D.ObjectivesPanel;
        if (menu.IsOnScreen)
            menu.Hide();
        else
            menu.Show();
    }

    /// <summary>
    /// Subscribed from creation to destruction, not while enabled: the handler switches this very
    /// object off, and it must still hear the event that switches it on again.
    /// </summary>
    protected override void OnCreated()
    {
        m_screen = Hud.Screen;
        m_screen.OnUISwitcherChanged += OnUISwitcherChanged;
    }

    protected override void OnDestroyed() => m_screen.OnUISwitcherChanged -= OnUISwitcherChanged;

    private void OnUISwitcherChanged(BattleUISwitcher switcher) => SceneObject.SetActive(switcher.ButtonObjectives);
}

public class GUIBattleActionCloseObjectives : SceneComponent
{
    public void OnClick() => Hud.GUI2D.ObjectivesPanel.Hide();
}

/// <summary>Gives up. In matches that counts only after three minutes, which the caption counts down.</summary>
public class GUIBattleActionSurrender : SceneComponent
{
    public const int WAIT_TIME = 180, AWARD_TIME = 600;
    private const int LeaveText = 668, SurrenderText = 676, TooEarlyText = 140002, HelpText = 480001;

    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private SceneObject button_help = null!;

    /// <summary>
    /// The wait is 0 or more, so -1 makes the first update write the caption.
    /// </summary>
    private int m_secondsToWait = -1;

    /// <summary>
    /// Until the battle runs the full 180 s are shown; after 50 s there are 130 left, and from 180
    /// s on it stays at 0. Testers and battles without a timer get 0 from the start.
    /// </summary>
    private static int SecondsToWait => !NeedTimer() || GUIBattleActionWin.IsSupported ? 0
        : ClientBattleContext.BattleState == BattleState.WaitRun ? WAIT_TIME : Math.Max(WAIT_TIME - GetBattleDuration(), 0);

    /// <summary>
    /// Five battle types have the wait: the three of CanShowDifferenturrender and the two matching
    /// ones, though not for a watcher or in the map editor.
    /// </summary>
    public static bool NeedTimer() => !BattleStartModeHelper.IsMapEditor && !Hud.IsWatching
        && (CanShowDifferenturrender() || Hud.Battle.BattleType is BattleTypes.MATCHING or BattleTypes.MATCHING_PVE2);

    public static bool CanShowDifferenturrender() => Hud.Battle.BattleType is BattleTypes.SKIRMISH or BattleTypes.RANKING or BattleTypes.RANKING_PVE2;

    /// <summary>In seconds.</summary>
    public static int GetBattleDuration() => GUIBattleTimerIndicator.ElapsedSeconds;

    public void OnClick()
    {
        // The button stays clickable during the wait, so that a tap can say it is too early.
        if (SecondsToWait > 0)
        {
            Hud.ShowHint(Texts.Get(TooEarlyText));
            return;
        }
        Hud.GUI2D.ObjectivesPanel.Hide();
        // The first argument is true for skirmish and ranking types up to and including 600 s; at
        // 601 s, or in a matching battle, it is false.
        Hud.Screen.InputKeyManager.ShowBattleFinishDialog(CanShowDifferenturrender() && GetBattleDuration() <= AWARD_TIME, false);
    }

    protected override void OnCreated()
    {
        // Shown in ranking battles, and also when there is no Description.
        button_help.SetActive(ClientBattleContext.Description is null or { BattleType: BattleTypes.RANKING });
        PointerListener.Of(button_help).Click = _ => Hud.ShowHint(Texts.Get(HelpText));
    }

    protected override void OnUpdate()
    {
        // The text is built anew when the number of seconds changes, not each frame.
        if (!Hud.Changed(ref m_secondsToWait, SecondsToWait))
            return;
        string caption = Texts.Get(Hud.IsWatching ? LeaveText : SurrenderText);
        m_labelCaption.Text = m_secondsToWait > 0 ? $"{caption} ({m_secondsToWait} s)" : caption;
    }
}

/// <summary>Leaves a battle that is won already, or a replay.</summary>
public class GUIBattleActionEarlyWin : GUIBattleCaptionedAction
{
    private const int FinishText = 653, LeaveText = 668;

    protected override string Caption => Texts.Get(BattleStartModeHelper.IsReplay ? LeaveText : FinishText);

    public void OnClick()
    {
        Hud.GUI2D.ObjectivesPanel.Hide();
        // Both arguments are false whatever the battle type or time, unlike in a surrender.
        Hud.Screen.InputKeyManager.ShowBattleFinishDialog(false, false);
    }
}

/// <summary>For testers: wins at once.</summary>
public class GUIBattleActionWin : SceneComponent
{
    /// <summary>
    /// True for everyone outside production, and for testers in production too.
    /// </summary>
    public static bool IsSupported => !ApplicationUtils.IsProduction || ClientContext.IsTester;

    public void OnClick()
    {
        Hud.GUI2D.ObjectivesPanel.Hide();
        // An open dialog is closed as well, so that it doesn't stand in the way when the battle
        // ends.
        Hud.Layouts.GeneralDialog.CloseDialogIfActive();
        AICommandHelper.SendSideWinPve();
    }
}

/// <summary>For testers: gold in the local model alone, without an order.</summary>
public class GUIBattleActionCheat : SceneComponent
{
    private const int Gift = 100;

    public static bool IsSupported => GUIBattleActionWin.IsSupported;

    public void OnClick() => Hud.Battle.OwnSide.Gold += Gift;
}

/// <summary>Hides itself where no video can be recorded.</summary>
public class GUIBattleActionRecord : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private string m_recordName = "";
    [FromTemplate] private string m_stopName = "";

    private bool m_isRecording;

    public void OnClick()
    {
        // Flipped first, so that the icon and the call below go by the new state: while recording,
        // the icon offers to stop.
        m_isRecording = !m_isRecording;
        m_icon.SpriteName = m_isRecording ? m_stopName : m_recordName;
        if (m_isRecording)
            VideoRecordHelper.StartRecording();
        else
            VideoRecordHelper.StopRecording();
    }

    protected override void OnCreated()
    {
        m_icon.SpriteName = m_recordName;
        SceneObject.SetActive(VideoRecordHelper.IsRecordingSupported);
    }
}

public class GUIBattleActionReportProblem : SceneComponent
{
    public static bool IsSupported => false;
}

/// <summary>The desktop records no video.</summary>
public static class VideoRecordHelper
{
    public static bool IsRecordingSupported => false;

    public static void StartRecording() { }

    public static void StopRecording() { }
}
