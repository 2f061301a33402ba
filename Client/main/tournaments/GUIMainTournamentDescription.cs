/*
 * Draws the tournament panel from the shared tournament configuration and keeps it in step with
 * the server's clock. Show activates the panel and asks the server for fresh data; OnEnabled draws
 * what is already there and starts a routine that ticks every second. UpdateInfo redraws
 * everything and stores the stage and the matching state it has drawn. Each tick compares these
 * two with the clock, calls UpdateInfo when they no longer fit, and then renews the countdowns.
 * Without a league entry only the header is written and the ticks do nothing.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The day's tournament: its stage, the player's figures, the prizes, and the way into the next matching.</summary>
public sealed class GUIMainTournamentDescription : SceneComponent, ILocalizable
{
    public enum TournamentStage { Prepare, Official, Finished }

    private enum TournamentMatchingState { Notify, StartBattle, Finished }

    /// <summary>Before a matching; until then a player can only ask to be reminded.</summary>
    private const int SecondsToStart = 300;

    private const int TitleText = 1872, NoneText = 30260, CountText = 910, NoPlaceText = 41044, OverText = 1780, LastMatchingText = 1779, PointsText = 1784;
    private const int RemindedText = 1790, ToBattleText = 660, RemindText = 1770;

    [FromTemplate] private UILabel m_battleCountName = null!, m_profilePointsName = null!, m_clanPointsName = null!, m_priceName = null!;
    [FromTemplate] private UILabel m_startTimeName = null!, m_rewardName = null!, m_conditionsName = null!, m_durationName = null!, m_totalBattleCountName = null!;
    [FromTemplate] private UILabel m_header = null!, m_stageText = null!, m_stageComment = null!, m_stageTimer = null!, m_preparePart = null!;
    [FromTemplate] private UILabel m_place = null!, m_placeValue = null!, m_battleCount = null!, m_profilePoints = null!, m_clanPoints = null!;
    [FromTemplate] private UILabel m_price = null!, m_startTime = null!, m_reward = null!, m_startBattleWarning = null!;
    [FromTemplate] private UILabel m_conditionsText = null!, m_duration = null!, m_totalBattleCount = null!, m_awardsHeader = null!, m_clanAwardsHeader = null!;
    [FromTemplate] private GUIHintable m_profilePointsHint = null!, m_rewardHint = null!, m_labelFlagHint = null!;
    [FromTemplate] private UISprite m_flagSprite = null!;
    [FromTemplate] private UITexture m_image = null!;
    [FromTemplate] private SceneObject m_officialPart = null!;
    [FromTemplate] private GUIMainActionButton m_startBattle = null!, m_notifyButton = null!;
    [FromTemplate] private GUIMainTournamentDescriptionAward[] m_awards = [];
    [FromTemplate] private GUIMainTournamentDescriptionClanAward[] m_clanAwards = [];

    /// <summary>Of the quiet stages, of the official one, and of a start time that is far off.</summary>
    [FromTemplate] private Color[] m_partColors = [];

    /// <summary>
    /// The stage and the matching state as last drawn, not as they are now; ShowTimes detects a
    /// change by comparing them with the clock.
    /// </summary>
    private TournamentStage m_stage;
    private TournamentMatchingState m_matchingState;
    /// <summary>
    /// Set only after the picture was shown, so a failed download is tried again at the next
    /// redraw.
    /// </summary>
    private int m_imageTournamentId;

    /// <summary>
    /// Without a league both times fall back to the present, so callers get a usable date instead
    /// of an exception.
    /// </summary>
    public static DateTime DtMatching => CurrentLeagueInfo?.DtMatching ?? Now;
    public static DateTime DtMatchingFinish => CurrentLeagueInfo?.DtMatchingFinish ?? Now;

    /// <summary>In seconds.</summary>
    public static int TimeToNextMatching => MapContext.SecondsToNext(DtMatching, Tournament.Info?.MatchingInterval ?? 0);

    /// <summary>
    /// True when less than one interval, in minutes, remains: with an interval of 30, it holds 20
    /// minutes before the finish but not exactly 30 before. It needs Tournament.Info, which is
    /// there whenever CurrentLeagueInfo isn't null.
    /// </summary>
    public static bool IsLastMatching => (DtMatchingFinish - Now).TotalMinutes < Tournament.Info.MatchingInterval;

    /// <summary>
    /// Each limit belongs to the later stage: at DtOfficial itself the stage is Official, at
    /// DtFinish itself it is Finished.
    /// </summary>
    public static TournamentStage CurrentStage =>
        Now < Tournament.Info.DtOfficial ? TournamentStage.Prepare : Now < Tournament.Info.DtFinish ? TournamentStage.Official : TournamentStage.Finished;

    /// <summary>
    /// Null when the tournament, its leagues or the entry for the player's league is missing; a
    /// result other than null therefore proves that Tournament.Info exists.
    /// </summary>
    public static TourLeagueInfo? CurrentLeagueInfo => Tournament.Info?.Leagues?.GetValueOrDefault(Tournament.LeagueId);

    private static TourUserConfiguration Tournament => ClientMainContext.TournamentConfiguration;
    private static DateTime Now => Utils.ServerDateTimeNow;

    public void Show()
    {
        SceneObject.SetActive(true);
        MainUI.Send(new TournamentInfoRequest());
    }

    public void OnLocalizationChange()
    {
        MainUI.Caption(
            (m_battleCountName, 968), (m_profilePointsName, 1767), (m_clanPointsName, 1768), (m_priceName, 865), (m_startTimeName, 1769), (m_rewardName, 608),
            (m_conditionsName, 1772), (m_durationName, 1773), (m_totalBattleCountName, 1774), (m_preparePart, 1771), (m_place, 1765),
            (m_awardsHeader, 1775), (m_clanAwardsHeader, 1838));
        m_notifyButton.SetText(0, Texts.Get(RemindText));
        m_startBattle.SetText(0, Texts.Get(ToBattleText).ToUpperIgnoreTurkish());
        // The figures, hints and buttons contain translated text too, so a change of language
        // needs the full redraw.
        UpdateInfo();
    }

    /// <summary>Players without a league don't come here, but their tournament is told all the same.</summary>
    public void UpdateInfo()
    {
        if (CurrentLeagueInfo is not { } league)
        {
            m_header.Text = Texts.Get(NoneText);
            return;
        }
        var (info, prices) = (Tournament.Info, MapContext.War.Prices);
        m_header.Text = Texts.Format(TitleText, Texts.Get(info.Name), BattleMenuHelper.GetLeagueName(Tournament.LeagueId));
        ShowFigures(info, Tournament.Profile);
        ShowStage();
        (m_price.Text, m_reward.Text) = (MapContext.CostOf(prices.PricesTour.Cost), prices.PricesTour.RewardSum.ToString());
        m_flagSprite.Alpha = prices.FirstWinBonus < 1 ? 0.3f : 1;
        m_conditionsText.Text = Texts.Expand(league.Desc);
        // Zip stops at the shorter side: surplus prizes would be left out and surplus rows would
        // keep their former content, without any error. The assertion makes such a mismatch
        // between template and data visible.
        SCDebug.Assert(league.Prizes.Count == m_awards.Length && info.ClanPrizes.Count == m_clanAwards.Length);
        foreach (var (award, prize) in m_awards.Zip(league.Prizes))
            award.Initiate(prize);
        foreach (var (award, prize) in m_clanAwards.Zip(info.ClanPrizes))
            award.Initiate(prize);
        UpdateButtons();
        m_rewardHint.SetReplacer(MapContext.RewardHint(prices.PricesTour));
        m_labelFlagHint.SetActive(MapContext.HasFirstWinBonus);
        m_labelFlagHint.SetReplacer(MapContext.FirstWinHint);
        m_profilePointsHint.SetReplacer(Texts.Format(PointsText, Tournament.Profile.WinsConsecutive, Tournament.PointsForNextWin));
        // Redraws are frequent, so the picture is loaded only while its tournament differs from
        // the one shown, and only while the panel is active, since the routine runs on this
        // component.
        if (SceneObject.ActiveInHierarchy && m_imageTournamentId != info.Id)
            StartRoutine(ContestPicture.Load(this, m_image, info.Icons, () => m_imageTournamentId = info.Id));
    }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        MainUI.Map.SelectTournamentAction.SetTournamentNotificationActive(false);
        // Must come before the routine starts: it draws the panel and stores the stage and state
        // that the ticks compare with.
        OnLocalizationChange();
        StartRoutine(Yielders.EverySecond(KeepUpToDate));
    }

    private static void OnStartBattleClick()
    {
        // Checked before any bundle is loaded or search begun; a player with too few credits gets
        // an offer and joins nothing.
        if (ClientContext.ActiveProfile!.Credits < MapContext.War.MinimumPvPEnterBalance)
        {
            MapContext.OfferCredits();
            return;
        }
        MainUI.WithBundles(() =>
        {
            // The second click of a double click: the server would refuse it, and the panel would take that for the end of the search.
            if (MainUI.Map.PanelTournamentSearch.SceneObject.ActiveSelf)
                return;
            GUIMainStrategicMapWindow.Notifier.ClearAll(NotificationType.Tournament);
            // Shown before the request goes out, because the check above recognises a search under
            // way by this panel being active.
            MainUI.Map.PanelTournamentSearch.Show();
            MainUI.Send(new JoinTournamentRequest());
        });
    }

    private void ShowFigures(TourInfo info, TourProfile profile)
    {
        // Position counts from 0, so 0 is shown as "1". Without a battle there is no place yet,
        // and a text stands in for the number.
        m_placeValue.Text = profile.Battles < 1 ? Texts.Get(NoPlaceText) : $"{profile.Position + 1}";
        m_battleCount.Text = Texts.Format(CountText, profile.Wins, profile.Battles);
        (m_profilePoints.Text, m_clanPoints.Text) = ($"{profile.Points}", $"{Tournament.Clan.Points}");
        // The length of the official stage alone; the time of preparation isn't counted.
        m_duration.Text = GUIUtils.FormatLocalizedTime((int)(info.DtFinish - info.DtOfficial).TotalSeconds);
        m_totalBattleCount.Text = info.Battles.ToString();
    }

    private void ShowStage()
    {
        m_stage = CurrentStage;
        var (name, comment) = m_stage switch
        {
            TournamentStage.Prepare => (1761, 1763),
            TournamentStage.Official => (1762, 1764),
            _ => (1781, 1782),
        };
        MainUI.Caption((m_stageText, name), (m_stageComment, comment));
        m_stageText.Color = m_partColors[m_stage == TournamentStage.Official ? 1 : 0];
        m_preparePart.SetActive(m_stage == TournamentStage.Prepare);
        // Finished keeps the official part, so that the results stay readable; only Prepare swaps
        // it for the other one.
        m_officialPart.SetActive(m_stage != TournamentStage.Prepare);
    }

    private void UpdateButtons()
    {
        // Hidden first, as only OfferReminder brings it back; each other outcome can then leave it
        // alone.
        m_notifyButton.Hide();
        // In this case the start button only explains itself with the hint, and the matching state
        // isn't worked out.
        if (Tournament.WinratioMin == 0)
        {
            m_startBattle.ShowHiddenWithAction(() => MainUI.Hint(Texts.Expand(Tournament.Hint)));
            return;
        }
        // Finished is tested first, so neither a past deadline nor a used-up number of battles can
        // lead to a start button. Otherwise the time decides: 301 seconds before the matching
        // gives Notify, 300 gives StartBattle.
        m_matchingState = Now > DtMatchingFinish || Tournament.Profile.Battles >= Tournament.Info.Battles ? TournamentMatchingState.Finished
            : TimeToNextMatching > SecondsToStart ? TournamentMatchingState.Notify : TournamentMatchingState.StartBattle;
        m_startTime.Color = m_partColors[m_matchingState == TournamentMatchingState.StartBattle ? 1 : 2];
        if (m_matchingState == TournamentMatchingState.Finished)
            m_startBattle.ShowHiddenWithAction(() => MainUI.Hint(Texts.Get(OverText)));
        else if (m_matchingState == TournamentMatchingState.StartBattle)
            m_startBattle.Show(OnStartBattleClick);
        else
            OfferReminder();
    }

    private void OfferReminder()
    {
        m_startBattle.Hide();
        // With a reminder already waiting, the button only says so and doesn't add another.
        if (GUIMainStrategicMapWindow.Notifier.HasNext(NotificationType.Tournament))
            m_notifyButton.ShowHiddenWithAction(() => MainUI.Hint(Texts.Get(RemindedText)));
        else
            m_notifyButton.Show(OnNotifyClick);
    }

    private void OnNotifyClick()
    {
        MainUI.Screen.DialogWindow.ShowMessage(Texts.Get(RemindedText), FeedbackNotificatorHelper.VibroSuccess);
        GUIMainStrategicMapWindow.Notifier.AddNextTournamentMatchingNotifications(Now.AddSeconds(TimeToNextMatching), saveDate: true);
        // Redraws so that OfferReminder asks the notifier again and can turn the button into the
        // mere hint.
        UpdateInfo();
    }

    private void KeepUpToDate()
    {
        // Checked at every tick, as the configuration may lack the league at any time and
        // ShowTimes reads Tournament.Info without a test.
        if (CurrentLeagueInfo != null)
            ShowTimes();
    }

    private void ShowTimes()
    {
        var (info, seconds) = (Tournament.Info, TimeToNextMatching);
        // Redraws when the drawn state no longer fits. Under Notify a tick at 300 seconds changes
        // nothing and the one at 299 brings the start button; once a matching has passed, the
        // count jumps up to the next one and StartBattle gives way again. This comes before the
        // countdown below, which picks its target by m_stage.
        if (m_stage != CurrentStage
            || (m_matchingState == TournamentMatchingState.StartBattle && seconds > SecondsToStart)
            || (m_matchingState == TournamentMatchingState.Notify && seconds < SecondsToStart)
            || (m_matchingState != TournamentMatchingState.Finished && Now > DtMatchingFinish))
            UpdateInfo();
        // Counts to the end of the stage drawn: to the official start, to the finish, or to the
        // next tournament.
        int left = MainUI.SecondsUntil(m_stage switch { TournamentStage.Prepare => info.DtOfficial, TournamentStage.Official => info.DtFinish, _ => info.DtNext });
        // The data held has run out, normally because DtNext has passed. The request is repeated
        // at each tick until newer data arrives, and meanwhile the timer stands at 0.
        if (left < 0)
            MainUI.Send(new TournamentInfoRequest());
        m_stageTimer.Text = GUIUtils.FormatLocalizedTime(Math.Max(left, 0));
        bool isOver = Now > DtMatchingFinish || m_matchingState == TournamentMatchingState.Finished;
        m_startTime.Text = isOver ? "-" : GUIUtils.FormatLocalizedTime(seconds);
        // The end takes precedence over the notice of the last matching; otherwise the label is
        // emptied, which also removes an earlier warning.
        m_startBattleWarning.Text = isOver ? Texts.Get(OverText) : IsLastMatching ? Texts.Get(LastMatchingText) : "";
    }
}

/// <summary>The prize for a range of places.</summary>
public class GUIMainTournamentDescriptionClanAward : SceneComponent
{
    private const int PlaceText = 1776, PlacesText = 1777;

    [FromTemplate] private UILabel m_place = null!, m_placeText = null!, m_gold = null!;
    [FromTemplate(Optional = true)] private GUIMainMedal? m_medal;

    public virtual void Initiate(TourPrizeInfo prize)
    {
        // A range of one place is written as a single number, such as "1", a wider one as "4-10";
        // the caption below follows the same test.
        m_place.Text = prize.PlaceFrom == prize.PlaceTo ? $"{prize.PlaceFrom}" : $"{prize.PlaceFrom}-{prize.PlaceTo}";
        m_placeText.Text = Texts.Get(prize.PlaceFrom == prize.PlaceTo ? PlaceText : PlacesText);
        m_gold.Text = prize.Gold.ToString();
        // The template may leave the medal out, and such a row shows place and gold only.
        if (m_medal != null)
            m_medal.InitiateType(prize.Medal);
    }
}

/// <summary>The same with points or tokens.</summary>
public sealed class GUIMainTournamentDescriptionAward : GUIMainTournamentDescriptionClanAward
{
    [FromTemplate(Optional = true)] private UILabel? m_points;

    public override void Initiate(TourPrizeInfo prize)
    {
        base.Initiate(prize);
        // Points take precedence and tokens stand in when there are none: 0 points and 5 tokens
        // show "5", and with neither the label shows the token count of 0.
        if (m_points != null)
            m_points.Text = (prize.Points >= 1 ? prize.Points : prize.Tokens).ToString();
    }
}
