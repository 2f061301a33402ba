namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// The way to the strategic map, and the menu's clock for battles: it reminds of matchings, shows a running search with its
/// countdown, and keeps the world war's scores fresh.
/// </summary>
public sealed class GUIMainWindowTabBattle() : GUIMainWindowTab(GUIWindowType.Battle)
{
    private const int NoBattlePending = 99, BlockedSeconds = 4, BlockTime = 10000;
    private const int FreshReminderSeconds = 15, FinishedTurnSeconds = 15, ScoreSeconds = 60;

    [FromTemplate] private SceneObject m_waitingRing = null!;
    [FromTemplate] private SceneObject m_waitingRingBig = null!;
    [FromTemplate] private SceneObject m_10SecondsAnimation = null!;
    [FromTemplate] private UILabel m_animationText = null!;
    [FromTemplate] private UILabel m_labelTimerTournament = null!;

    private DateTime m_lastWorldWarUpdate;
    private int m_lastSecond;

    /// <summary>Keeps the player's hands off the screen in the last seconds before a battle.</summary>
    private IGUIManagedWindowHandle? m_block;

    protected override bool HidesMainWindow => true;

    private static GUIMainStrategicMapWindow Map => Dispatcher.StrategicMapWindow;
    private static DateTime Now => Utils.ServerDateTimeNow;
    private static bool IsBattleFound => Map != null && Map.SearchingPvp && Map.PanelStopSearch.StartTime != DateTime.MinValue;
    private double SecondsSinceUpdate => (Now - m_lastWorldWarUpdate).TotalSeconds;

    /// <summary>Seconds until the battle that was found begins.</summary>
    public static int TimeToBattleStart() => IsBattleFound ? SecondsUntil(Map.PanelStopSearch.StartTime) : NoBattlePending;

    /// <summary>False in the last seconds before a battle, when no answer would arrive any more.</summary>
    public static bool CanSendMessages() => TimeToBattleStart() > BlockedSeconds;

    public void UpdateAvailabilityNotification() => SetBadge(Map.HasNewMode ? 1 : 0);

    public void RefreshRedPoint() => SetRedPoint(BattleTabUtil.IsNormalHasMissionNotGetReward);

    public void TryToSendWorldWardUpdateRequest(bool ignoreTimer)
    {
        var connector = ClientMainContext.NetworkConnector;
        if (connector == null || !connector.IsCSRunned || !ignoreTimer && SecondsSinceUpdate <= ScoreSeconds)
            return;
        ClientMainContext.Network.SendMessageAsync(new WorldWarTurnUpdateRequest { TurnId = ClientMainContext.WorldWarConfiguration.Turn.Id });
        m_lastWorldWarUpdate = Now;
    }

    public void OnClickBtnBattle()
    {
        Map.ChangeToPve();
        MainTracking.Menu(CustomEvent.panel_setting_click);
    }

    protected override void SetUp()
    {
        m_lastWorldWarUpdate = Now;
        // On the screen's object: the map hides this one.
        ClientMainContext.Screen.StartRoutine(Yielders.EverySecond(() =>
        {
            RemindOfMatchings();
            UpdateWorldWarFinish();
        }));
    }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        UpdateAvailabilityNotification();
        RefreshRedPoint();
        StartRoutine(Yielders.EverySecond(UpdateTimer));
    }

    private static int SecondsUntil(DateTime time) => (int)Math.Round((time - Now).TotalSeconds);

    private static void RemindOfMatchings()
    {
        UpdateTournamentNotifications();
        Remind(NotificationType.Ww2X2);
    }

    private static void UpdateTournamentNotifications()
    {
        if (Remind(NotificationType.Tournament))
            Map.MarkTournament();
    }

    private void UpdateWorldWarFinish()
    {
        if (ClientMainContext.WorldWarConfiguration.Turn.Finished < Now && SecondsSinceUpdate > FinishedTurnSeconds)
            TryToSendWorldWardUpdateRequest(true);
    }

    /// <summary>Whether a reminder was shown; one that is found late is dropped.</summary>
    private static bool Remind(NotificationType type)
    {
        var notifier = GUIMainStrategicMapWindow.Notifier;
        if (notifier.GetNext(type) is not { } reminder || Now <= reminder.Time)
            return false;
        notifier.RemoveNext(type);
        if ((Now - reminder.Time).TotalSeconds >= FreshReminderSeconds)
            return false;
        // A desktop shows its own reminders over the game.
        if (reminder.Type == LocalNotificationTypes.None)
            MainUIEventHelper.InfoFeed.AddMessageFmt(
                TournamentNotifier.TextOf(type), InfoFeedIconNames.Battle, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, reminder.Minutes);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntBattleTourJoin);
        return true;
    }

    private void UpdateTimer()
    {
        var isSearching = Map.SearchingPvp && !IsBattleFound;
        var awaitsTournament = isSearching && Map.PanelTournamentSearch.StartTime != DateTime.MinValue;
        m_waitingRing.SetActive(isSearching);
        m_labelTimerTournament.SceneObject.SetActive(awaitsTournament);
        ShowCountdown(false);
        if (!IsBattleFound)
            Unblock();
        if (IsBattleFound)
            ShowWorldWarTimer();
        else if (awaitsTournament)
            ShowTournamentTimer();
    }

    /// <summary>Their clips begin anew whenever they are shown.</summary>
    private void ShowCountdown(bool isShown)
    {
        m_10SecondsAnimation.SetActive(isShown);
        m_waitingRingBig.SetActive(isShown);
    }

    private void ShowTournamentTimer() =>
        m_labelTimerTournament.Text = GUIUtils.FormatTimeTimeTicks(Math.Max(SecondsUntil(Map.PanelTournamentSearch.StartTime), 0));

    private void ShowWorldWarTimer()
    {
        var seconds = TimeToBattleStart();
        if (seconds < 1 || seconds == m_lastSecond)
            return;
        m_lastSecond = seconds;
        m_animationText.Text = seconds.ToString();
        ShowCountdown(true);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntBattleTimer);
        if (seconds <= BlockedSeconds)
            m_block ??= ClientMainContext.Screen.WaitingWindow.Show("", GUIWaitingWindowOptions.HiddenWaiting, GUIManagedWindowDepth.Normal, BlockTime);
    }

    /// <summary>The battle has begun, or there will be none.</summary>
    private void Unblock()
    {
        if (m_block != null)
            ClientMainContext.Screen.WaitingWindow.Close(m_block);
        m_block = null;
    }
}
