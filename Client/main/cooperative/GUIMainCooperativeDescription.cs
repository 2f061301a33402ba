/*
 * Keeps the cooperative page in step with the server through messages and a routine that runs
 * every second. OnEnabled draws what is already known and asks for fresh data; OnInfo stores the
 * answer in the shared SkirmishUserConfiguration and redraws through UpdateInfo. KeepUpToDate
 * moves the countdown, asks for the next skirmish when it is due and polls the candidates, whose
 * answers feed the list. Starting or cancelling a search goes through Search, and the player's
 * absence from a later candidates list also ends it.
 */
namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>The running skirmish with its prizes, and the search for a partner.</summary>
public sealed class GUIMainCooperativeDescription : SceneComponent, ILocalizable
{
    private const int EndsText = 2100, NextText = 2208, PartnerText = 2224, PauseText = 2160, RunningText = 2107, OverText = 2211, NoneText = 41044;

    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UILabel m_header = null!, m_timerHeader = null!, m_timer = null!, m_placeHeader = null!, m_place = null!;
    [FromTemplate] private UILabel m_bestResultHeader = null!, m_bestResult = null!, m_bestResultTeammate = null!, m_priceHeader = null!, m_price = null!;
    [FromTemplate] private UILabel m_resultHeader = null!, m_reward = null!, m_conditionsHeader = null!, m_conditions = null!, m_awardsHeader = null!;
    [FromTemplate] private UITexture m_image = null!;
    [FromTemplate] private GUIMainActionButton m_infoButton = null!, m_startButton = null!, m_stopButton = null!;
    [FromTemplate] private GUIMainCooperativeCandidatesList m_candidatesList = null!;
    [FromTemplate] private GUIMainTournamentDescriptionAward[] m_awards = [];

    /// <summary>
    /// The first is set while the next skirmish is awaited, which keeps KeepUpToDate from asking
    /// every second. The second follows the server's confirmations and picks the button to show.
    /// </summary>
    private bool m_waitingForUpdate, m_searchingForSkirmish;
    /// <summary>
    /// Id of the skirmish whose picture is loaded; -1 while there is none.
    /// </summary>
    private int m_imageTournamentId = -1;
    /// <summary>
    /// Minor is the last request for candidates, major the last redrawing of their rows.
    /// </summary>
    private DateTime m_lastMinorUpdate, m_lastMajorUpdate;

    /// <summary>One skirmish is over, and the next hasn't begun.</summary>
    public static bool IsPaused => Now >= Skirmish.Info.DtFinish && Now <= Skirmish.Info.DtNext;

    private static SkirmishUserConfiguration Skirmish => ClientMainContext.SkirmishUserConfiguration;

    private static DateTime Now => Utils.ServerDateTimeNow;

    public void OnLocalizationChange()
    {
        MainUI.Caption((m_priceHeader, 865), (m_resultHeader, 608), (m_conditionsHeader, 1772),
            (m_bestResultHeader, 2102), (m_placeHeader, 1765), (m_awardsHeader, 1775));
        m_startButton.SetText(0, Texts.Get(2255));
        m_stopButton.SetText(0, Texts.Get(2256));
    }

    /// <summary>
    /// The listeners live until OnDestroyed, so answers are also stored while the page is hidden;
    /// OnEnabled draws them later.
    /// </summary>
    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        m_infoButton.Show(OnButtonInfoClick);
        m_listeners.Add<SkirmishMatchingListAnswer>(OnMessageSkirmishMatchingListAnswerReceived);
        m_listeners.Add<SkirmishInfoAnswer>(OnInfo);
        // The player's team may have fought on without him.
        m_listeners.Add<PvPBattlePointsMessage>(_ => AskForInfo());
    }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        OnLocalizationChange();
        UpdateInfo();
        // The earliest possible date makes both intervals count as elapsed, so the first tick asks
        // for candidates and the first answer redraws them.
        m_lastMajorUpdate = m_lastMinorUpdate = DateTime.MinValue;
        AskForInfo();
        StartRoutine(Yielders.EverySecond(KeepUpToDate));
    }

    protected override void OnDestroyed() => m_listeners.Clear();

    /// <summary>The best time may have changed in the last battle.</summary>
    private static void AskForInfo() => MainNetworkHelper.SendMessageAsyncWithMatchingCheck(new SkirmishInfoRequest());

    private static void OnButtonInfoClick() => MainUI.Hint(Texts.Get(MainUI.SecondsUntil(Skirmish.Info.DtFinish) < 1 ? OverText : RunningText));

    private static void OnButtonStartLockedClick()
    {
        // Tested anew at the click, because the pause may have begun or ended since the button was
        // drawn.
        if (IsPaused)
            MainUI.Hint(Texts.Format(PauseText, GUIUtils.FormatLocalizedTime(MainUI.SecondsUntil(Skirmish.Info.DtNext))));
    }

    private void UpdateInfo()
    {
        var (prices, best, league) = (ClientMainContext.WorldWarConfiguration.Prices.PricesSkirmish, Skirmish.Profile, MainUI.Player.Rank.League);
        m_waitingForUpdate = false;
        m_header.Text = Texts.Get(Skirmish.Info.Name);
        (m_price.Text, m_reward.Text) = (MapContext.CostOf(prices.Cost), prices.RewardSum.ToString());
        // A duration of zero means no victory yet, and a position below 1 no place yet; both show
        // the same text.
        m_bestResult.Text = best.Duration == 0 ? Texts.Get(NoneText) : GUIMainCooperativeRatingListItem.FormatDuration(best);
        m_place.Text = best.Position < 1 ? Texts.Get(NoneText) : best.Position.ToString();
        m_bestResultTeammate.Text = best.ProfileSecond is { } partner ? Texts.Format(PartnerText, MainUI.NameOf(partner)) : "";
        // A league without an entry gives null, for which ShowLeague hides the awards.
        ShowLeague(Skirmish.Info.Leagues.GetValueOrDefault(league));
        UpdateSkirmishButtonsState();
        // Held in a local because the callback runs later, when Skirmish.Info may already be
        // another one.
        var info = Skirmish.Info;
        // The id is noted only in the callback, so a picture that has not arrived is requested
        // again at the next update, while a loaded one is not.
        if (m_imageTournamentId != info.Id)
            StartRoutine(ContestPicture.Load(this, m_image, info.Icons, () => m_imageTournamentId = info.Id));
    }

    private void ShowLeague(SkirmishLeagueInfo? league)
    {
        m_conditions.Text = Texts.Expand(league?.Desc);
        // Prizes are matched to the award widgets by position, so the counts must agree.
        SCDebug.Assert(league == null || league.Prizes.Count == m_awards.Length);
        foreach (var (index, award) in m_awards.Index())
        {
            award.SetActive(league != null);
            if (league != null)
                award.Initiate(league.Prizes[index]);
        }
    }

    /// <summary>
    /// Hides both buttons and then shows just one. A running search can be cancelled even during a
    /// pause. Otherwise starting needs a free place in the quota, so 5 received of 5 locks the
    /// button, as does a pause.
    /// </summary>
    private void UpdateSkirmishButtonsState()
    {
        m_startButton.Hide();
        m_stopButton.Hide();
        if (m_searchingForSkirmish)
            m_stopButton.Show(OnButtonCancelClick);
        else if (Skirmish.ReceivedAlready < Skirmish.InvitationReceive && !IsPaused)
            m_startButton.Show(OnButtonStartClick);
        else
            m_startButton.ShowHiddenWithAction(OnButtonStartLockedClick);
    }

    private void OnButtonStartClick() => Search<SkirmishMatchingAddAnswer>(new SkirmishMatchingAddRequest(), isSearching: true);

    private void OnButtonCancelClick() => Search<SkirmishMatchingRemoveAnswer>(new SkirmishMatchingRemoveRequest(), isSearching: false);

    /// <summary>
    /// Without confirmation nothing changes. With it, the reset major time makes the next
    /// candidates list redraw the rows at once, so the player sees himself appear or vanish without
    /// waiting for the interval.
    /// </summary>
    private void Search<TAnswer>(Message request, bool isSearching)
        where TAnswer : ConfirmationMessage, new() =>
        MainUI.Ask<TAnswer>(request, MessageWaiterOptions.ShowWaitingWindow, answer =>
        {
            if (!answer.Confirm)
                return;
            (m_searchingForSkirmish, m_lastMajorUpdate) = (isSearching, DateTime.MinValue);
            UpdateSkirmishButtonsState();
            MainUI.Send(new SkirmishMatchingListRequest());
        });

    /// <summary>
    /// With a minor interval of 5 and a major one of 30 seconds, candidates are requested whenever
    /// more than 5 seconds have passed, and each answer updates the dimming. Rows are rebuilt only
    /// by the first answer after more than 30.
    /// </summary>
    private void KeepUpToDate()
    {
        if (!m_waitingForUpdate && Skirmish.Info.DtNext < Now)
        {
            m_waitingForUpdate = true;
            MainUI.Send(new SkirmishInfoRequest());
        }
        ShowCountdown(MainUI.SecondsUntil(Skirmish.Info.DtFinish), MainUI.SecondsUntil(Skirmish.Info.DtNext));
        if ((Now - m_lastMinorUpdate).TotalSeconds > Skirmish.MatchingIntervalMinor)
        {
            m_lastMinorUpdate = Now;
            MainNetworkHelper.SendMessageAsyncWithMatchingCheck(new SkirmishMatchingListRequest());
        }
    }

    /// <summary>
    /// Counts down to the finish, then to the next start. With less than a second to both, a dash
    /// stands in until new data arrives.
    /// </summary>
    private void ShowCountdown(int toFinish, int toNext)
    {
        m_timerHeader.Text = Texts.Get(toFinish >= 1 ? EndsText : NextText);
        m_timer.Text = toFinish >= 1 ? GUIUtils.FormatLocalizedTime(toFinish) : toNext >= 1 ? GUIUtils.FormatLocalizedTime(toNext) : "-";
    }

    private void OnInfo(SkirmishInfoAnswer answer)
    {
        if (answer is not { Confirm: true, Info: not null })
            return;
        // Must be worked out before Skirmish.Info is overwritten, or the ids would be equal every
        // time. If the awaited skirmish is still the old one, UpdateInfo is skipped and
        // m_waitingForUpdate stays set, so the tick doesn't repeat its request.
        bool isAskedInVain = m_waitingForUpdate && answer.Info.Id == Skirmish.Info.Id;
        (Skirmish.Info, Skirmish.Profile) = (answer.Info, answer.Profile);
        if (SceneObject.ActiveInHierarchy && !isAskedInVain)
            UpdateInfo();
    }

    private void OnMessageSkirmishMatchingListAnswerReceived(SkirmishMatchingListAnswer answer)
    {
        // Comes first, because RedrawList and HasSelfProfile both read the list stored here.
        m_candidatesList.SetActualList(answer.MatchingList);
        if ((Now - m_lastMajorUpdate).TotalSeconds > Skirmish.MatchingIntervalMajor)
        {
            m_lastMajorUpdate = Now;
            m_candidatesList.RedrawList();
        }
        // The server's list decides: once the player is missing from it, his search is over and
        // the start button returns.
        if (!m_searchingForSkirmish || m_candidatesList.HasSelfProfile())
            return;
        m_searchingForSkirmish = false;
        UpdateSkirmishButtonsState();
    }
}
