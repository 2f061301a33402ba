/*
 * Runs the 2x2 block of the world war, refreshing it each second from OnEnabled on.
 * ShowNextMatching weighs the player's rank against the time left, and offers either the start
 * block, a button that sets a reminder, or the same button with a hint that one is set. The
 * reminder's moment comes from the same TimeToNextMatching as the countdown.
 */
using static com.stonecrow.vyr.scenes.main.gui.battle.MapContext;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Counts down to the next moment at which pairs are matched.</summary>
public sealed class GUIMainStrategicMapWwRegion2x2Info : SceneComponent
{
    private const int RemindedText = 1790, RankText = 2242;

    [FromTemplate] private UILabel m_timerValue = null!;
    [FromTemplate] private GUIMainActionButton m_notifyButton = null!;
    [FromTemplate] private SceneObject m_startBattleBlock = null!;
    [FromTemplate] private UIWidget m_widget = null!;

    /// <summary>In seconds.</summary>
    public static int TimeToNextMatching => SecondsToNext(War.Matching2x2Start, War.Matching2x2Interval);

    private static bool HasRank => MainUI.Player.Rank.Id >= War.RankFor2x2.Id;

    public void OnClick()
    {
        // With the rank reached, a click does nothing here.
        if (!HasRank)
            MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(RankText, Texts.Expand(War.RankFor2x2.Str)), War.RankFor2x2);
    }

    public void OnNotifyButtonClick()
    {
        MainUI.Screen.DialogWindow.ShowMessage(Texts.Get(RemindedText), FeedbackNotificatorHelper.VibroSuccess);
        GUIMainStrategicMapWindow.Notifier.AddNext2X2MatchingNotifications(Utils.ServerDateTimeNow.AddSeconds(TimeToNextMatching), true);
    }

    public void OnNotifyDisabledClick() => MainUI.Hint(Texts.Get(RemindedText));

    public void OnInfoHintClick() =>
        MainUI.Screen.UniversalWindow.GoTotherUniversalWindow(new UWActionToUW { wId = UWActionToUW.UW_ID_2x2_HINT }, isWaiting: false);

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            StartRoutine(Yielders.EverySecond(ShowNextMatching));
    }

    private void ShowNextMatching()
    {
        var seconds = TimeToNextMatching;
        // Matching2x2Available is in minutes, the countdown in seconds: a value of 5 opens the
        // start block once 300 seconds or fewer remain.
        var isOpen = seconds <= War.Matching2x2Available * 60;
        m_timerValue.Text = GUIUtils.FormatLocalizedTime(seconds);
        // Too low a rank dims the block, but the countdown goes on.
        m_widget.Alpha = HasRank ? 1 : 0.5f;
        m_startBattleBlock.SetActive(HasRank && isOpen);
        if (!HasRank || isOpen)
            m_notifyButton.Hide();
        else if (GUIMainStrategicMapWindow.Notifier.HasNext(NotificationType.Ww2X2))
            m_notifyButton.ShowHiddenWithAction(OnNotifyDisabledClick);
        else
            m_notifyButton.Show(OnNotifyButtonClick);
    }
}
