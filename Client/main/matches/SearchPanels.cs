/*
 * Shows the wait for an opponent in three modes (world war, two against two and tournament) on one
 * base panel that holds the listeners, the start time and the stop button. A Show method calls
 * Open, which resets the state and listens for the answer to a cancel; BeginSearch follows once
 * the server has confirmed the join, or at once for two against two. From there a battle message
 * leads through Enter and a failure through Fail, and both close the panel by Hide, which drops
 * the listeners. Open clears the listeners too, so a mode must add its own after it.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Says that the server seeks an opponent, and ends in the battle or with the reason why there is none. It listens only while it is shown.</summary>
public abstract class GUIMainSearchPanel : SceneComponent, ILocalizable
{
    protected const int SearchingText = 886, NoServiceText = 1937, NoOpponentText = 1808;
    private const int CancelText = 665, TimerText = 1806, LongestCountdown = 300;

    protected readonly MessageListeners m_listeners = new();

    [FromTemplate] protected GUIMainActionButton m_stopSearchButton = null!;
    [FromTemplate] private UILabel m_labelHeader = null!, m_labelDescription = null!, m_timerHeader = null!, m_timerText = null!;
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_timer = null!, m_ring = null!, m_playersList = null!;

    /// <summary>
    /// True from the click until the server answers the cancel, so that further clicks send no
    /// second request.
    /// </summary>
    private bool m_cancelling;
    /// <summary>
    /// Milliseconds at which Open ran. Hide leaves it as it is, so Enter can still pass it on after
    /// closing, and a cancel reports the time since then.
    /// </summary>
    private long m_sendRequestTime;

    /// <summary>When the battle or the next matching is due; the earliest time for none.</summary>
    public DateTime StartTime { get; protected set; }

    protected abstract int DescriptionText { get; }

    /// <summary>Null for a search that goes on all the time.</summary>
    protected abstract int? SecondsToMatching { get; }

    /// <summary>
    /// Undoes Open and BeginSearch: the tutorial and the war panel that Open put away come back,
    /// and StartTime returns to the value that means no battle is due.
    /// </summary>
    public void Hide()
    {
        m_listeners.Clear();
        SceneObject.SetActive(false);
        (MainUI.Map.SearchingPvp, StartTime) = (false, DateTime.MinValue);
        ClientMainContext.TutorialController.TurnOn();
        MatchPage.ShowWarPanelAgain();
    }

    public void OnLocalizationChange()
    {
        m_labelHeader.Text = Texts.Get(SearchingText).ToUpperIgnoreTurkish();
        MainUI.Caption((m_labelDescription, DescriptionText), (m_timerHeader, TimerText));
        m_stopSearchButton.SetText(0, Texts.Get(CancelText).ToUpperIgnoreTurkish());
    }

    /// <summary>
    /// Where SecondsToMatching is null, the loop ends on its first check and the timer text stays
    /// untouched.
    /// </summary>
    protected override void OnEnabled() => StartRoutine(CountDown());

    protected override void OnDestroyed() => m_listeners.Clear();

    /// <summary>
    /// The two types name the request that the stop button sends and the answer that can close the
    /// panel, as each mode has its own pair.
    /// </summary>
    protected void Open<TCancelRequest, TCancelAnswer>(bool hasPlayers)
        where TCancelRequest : Message, new()
        where TCancelAnswer : ConfirmationMessage, new()
    {
        SceneObject.SetActive(true);
        OnLocalizationChange();
        m_playersList.SetActive(hasPlayers);
        m_ring.SetActive(SecondsToMatching == null);
        m_timer.SetActive(SecondsToMatching != null);
        m_table.Reposition();
        (m_cancelling, m_sendRequestTime, StartTime) = (false, Utils.GetMilliTicks(), DateTime.MinValue);
        // Opening a second time without Hide would otherwise leave the old handlers beside the new
        // ones, and one message would be handled twice.
        m_listeners.Clear();
        m_listeners.Add<TCancelAnswer>(OnMessageCancelSearchAnswerReceiver);
        m_stopSearchButton.Show(OnCancelButtonClick<TCancelRequest>);
        ClientMainContext.TutorialController.TurnOff();
        MatchPage.HideWarPanel();
    }

    /// <summary>The server has taken the player in.</summary>
    protected void BeginSearch()
    {
        MainUI.Map.SearchingPvp = true;
        m_listeners.Add<NoBattleServiceAvailableNotification>(_ => Fail(Texts.Get(NoServiceText)));
        // A search without a countdown stops here: it has no start time yet, and its mode adds the
        // battle handler itself when the matching is finished.
        if (SecondsToMatching is not { } seconds)
            return;
        StartTime = Utils.ServerDateTimeNow.AddSeconds(seconds);
        // Both modes with a countdown come here, so two against two also enters its battle with
        // isTournament true.
        m_listeners.Add<GoToBattleNotification>(battle =>
        {
            AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntBattleGetReady);
            Enter(battle, isTournament: true);
        });
    }

    protected void Enter(GoToBattleNotification battle, bool isTournament)
    {
        Hide();
        MatchPage.Enter(battle, isTournament, m_sendRequestTime);
    }

    protected void Fail(string text)
    {
        MainUI.Fail(text);
        Hide();
    }

    /// <summary>When it comes too late, the search goes on into its battle. A tournament also ends searches of its own accord by it.</summary>
    protected void OnMessageCancelSearchAnswerReceiver(ConfirmationMessage answer)
    {
        // Reset on a refusal too, so that the player can press the button again.
        m_cancelling = false;
        if (answer.Confirm)
            Hide();
    }

    private void OnCancelButtonClick<TRequest>()
        where TRequest : Message, new()
    {
        if (m_cancelling)
            return;
        m_cancelling = true;
        MainUI.Send(new TRequest());
        // Reported at the click and not at the answer, so a cancel that the server refuses is
        // counted as well.
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.CanceledBattleStatistics, new()
        {
            { CEParamNameS.DeviceModel, DeviceInfo.Model },
            { CEParamNameS.BuildVersion, ClientIdentity.Version },
            { CEParamNameI.BuildNumber, ClientIdentity.BuildNumber },
            { CEParamNameI.TimeToCancelBattle, Utils.GetMilliTicks() - m_sendRequestTime },
        });
    }

    private IEnumerator CountDown()
    {
        // Read afresh each second. Up to 300 seconds the time is shown, so 300 gives 05:00 and 75
        // gives 01:15, while 301 still gives the searching text.
        while (SecondsToMatching is { } seconds)
        {
            m_timerText.Text = seconds > LongestCountdown ? Texts.Get(SearchingText) : $"{seconds / 60:D2}:{seconds % 60:D2}";
            yield return Yielders.ForSeconds1;
        }
    }
}

/// <summary>The world war, one against one. Whoever shows it sends the request to join.</summary>
public sealed class GUIMainBattleStopSearchPanel : GUIMainSearchPanel
{
    private const int StartsInText = 875;
    private const string EndedText = "匹配已结束";

    protected override int DescriptionText => 849;

    /// <summary>
    /// Null shows the ring in place of the timer and leaves StartTime unset until
    /// MatchingIsFinished brings it.
    /// </summary>
    protected override int? SecondsToMatching => null;

    public void Show()
    {
        Open<CancelJoinToMissionRequest, CancelJoinToMissionAnswer>(hasPlayers: false);
        m_listeners.Add<JoinPvpPlayersAnswer>(OnMessageJoinToPvPPlayersAnswerReceived);
    }

    private void OnMessageJoinToPvPPlayersAnswerReceived(JoinPvpPlayersAnswer answer)
    {
        if (answer.Confirm)
        {
            BeginSearch();
            m_listeners.Add<MatchingIsFinished>(OnMessageMatchingFinishedReceived);
            m_listeners.Add<JoinToMissionCancellationNotification>(_ =>
            {
                MainUI.Say(FixedTexts.Get(EndedText));
                Hide();
            });
            return;
        }
        // Only a missing service is told to the player; other refusals go to the log, and the
        // panel closes in both cases.
        if (answer.Status == JoinPvpPlayersAnswer.STATUS_NO_BATTLE_SERVICE_AVAILABLE)
            MainUI.Fail(Texts.Get(NoServiceText));
        else
            SCDebug.Error($"The server has not confirmed join to PvP mission (status={DebugMessageHelper.ConfirmationStatusToString(answer)})");
        Hide();
    }

    private void OnMessageMatchingFinishedReceived(MatchingIsFinished match)
    {
        // StartTime doubles as the mark that a match was found. A repeated message stops here, or
        // a second battle handler would be added and the first start time overwritten.
        if (StartTime != DateTime.MinValue)
            return;
        StartTime = match.Start;
        m_listeners.Add<GoToBattleNotification>(battle => Enter(battle, isTournament: false));
        MainUIEventHelper.InfoFeed.AddMessageFmt(
            StartsInText, InfoFeedIconNames.Battle, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, GUIMainBattleMatchPanel.TimeToBattleStart());
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntBattlePrepare);
        m_stopSearchButton.ShowHidden();
    }
}

/// <summary>A pair waits for the next matching of two against two. The server knows of it from the invitation.</summary>
public sealed class GUIMain2X2BattleSearchPanel : GUIMainSearchPanel
{
    private const int PartnerLeftText = 845;

    [FromTemplate] private GUIMainPlayerNames m_player1Names = null!, m_player2Names = null!;
    [FromTemplate] private UISprite m_player1Flag = null!, m_player2Flag = null!;

    protected override int DescriptionText => 2244;

    protected override int? SecondsToMatching => GUIMainStrategicMapWwRegion2x2Info.TimeToNextMatching;

    public void Show(PublicProfile secondPlayer)
    {
        m_player1Names.Show(MainUI.NameOf(MainUI.Player), MainUI.Player.Clan);
        m_player2Names.Show(MainUI.NameOf(secondPlayer), secondPlayer.Clan);
        m_player1Flag.SpriteName = ClientContext.GetCountryFlag();
        m_player2Flag.SpriteName = ClientContext.GetCountryFlag(secondPlayer.Fraction);
        if (GUIMainStrategicMapWindow.IsPvpAvailable)
            MainUI.Map.ChangeToPvp();
        Open<WorldWar2x2CancelMatchingRequest, WorldWar2x2CancelMatchingAnswer>(hasPlayers: true);
        BeginSearch();
        // A reason other than a missing opponent is put down to the partner, whose name is kept
        // from the call of Show.
        m_listeners.Add<WorldWar2x2Cancel>(cancel =>
            Fail(cancel.Reason == WorldWar2x2Cancel.REASON_NO_OPPONENT_FOUND
                ? Texts.Get(NoOpponentText)
                : Texts.Format(PartnerLeftText, MainUI.NameOf(secondPlayer))));
    }
}

/// <summary>The wait for a tournament's next matching. Whoever shows it sends the request to join.</summary>
public sealed class GUIMainTournamentSearchPanel : GUIMainSearchPanel
{
    private const int RefusedText = 1877, MissedText = 1829;
    private const string Refused = "The server has not confirmed join to tournament mission";

    protected override int DescriptionText => 1807;

    protected override int? SecondsToMatching => GUIMainTournamentDescription.TimeToNextMatching;

    private static TourUserConfiguration Tournament => ClientMainContext.TournamentConfiguration;

    public void Show()
    {
        Open<CancelJoinTournamentRequest, CancelJoinTournamentAnswer>(hasPlayers: false);
        m_listeners.Add<JoinTournamentAnswer>(OnMessageJoinTournamentAnswerReceived);
    }

    /// <summary>A matching that ended although this clock says that it has just begun points to a wrong clock.</summary>
    private static void PrintError(JoinTournamentAnswer answer)
    {
        var report = new ClientEventPairList { { CEParamNameS.Status, DebugMessageHelper.ConfirmationStatusToString(answer) } };
        if (answer.Status != JoinTournamentAnswer.STATUS_MATCHING_ENDED)
        {
            SCDebug.Error(Refused, report);
            return;
        }
        int seconds = GUIMainTournamentDescription.TimeToNextMatching;
        report.Add(CEParamNameI.SecondsToNextMatching, seconds);
        // With nearly the whole interval left, the last matching has only just passed by this
        // clock, and a warning is enough. For an interval of 10 the bound is 9 full minutes: 540
        // seconds warn, while 539 divide to 8 and go on to the critical report with the clock
        // data.
        if (seconds / 60 >= Tournament.Info.MatchingInterval - 1)
        {
            SCDebug.Warning(Refused, report);
            return;
        }
        report.Add(CEParamNameI.PauseCount, ApplicationUtils.PauseCount);
        report.Add(CEParamNameB.IsTimeSynced, Utils.IsSynced);
        report.Add(CEParamNameS.SystemTime, Local(GameClock.UtcNow.UtcDateTime));
        report.Add(CEParamNameS.ServerSyncTime, Local(Utils.ServerDateTimeNow));
        report.Add(CEParamNameS.StartTourMatchingTime, Local(GUIMainTournamentDescription.DtMatching));
        report.Add(CEParamNameS.FinishTourMatchingTime, Local(GUIMainTournamentDescription.DtMatchingFinish));
        report.Add(CEParamNameI.LeagueId, Tournament.LeagueId);
        SCDebug.Critical(Refused, report);

        // Puts the four times through one conversion and format, so that they can be compared in
        // the report.
        static string Local(DateTime time) => Utils.SCToLocalTime(time).ToString("yyyy.MM.dd HH:mm:ss");
    }

    private void OnMessageJoinTournamentAnswerReceived(JoinTournamentAnswer answer)
    {
        if (!answer.Confirm)
        {
            PrintError(answer);
            Fail(Texts.Get(RefusedText));
            return;
        }
        BeginSearch();
        // After the last matching there is no other to wait for, so the text speaks of a missing
        // opponent; before it, of a missed matching.
        m_listeners.Add<TournamentMatchingMissedNotification>(missed =>
        {
            MainUI.Warn(Texts.Get(missed.LastMatching ? NoOpponentText : MissedText));
            Hide();
        });
    }
}
