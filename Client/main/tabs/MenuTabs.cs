/*
 * Gathers the main menu's smaller tabs. A typical tab hands its window type and tracking event to
 * the base class and overrides a few hooks: SetUp and OnDestroyed pair listeners, OnActivated and
 * OnDeactivated frame a visit, and ClosedBecause gives the reason for a closed tab. Badges and red
 * dots are recomputed from shared state such as BackpackUtil or ClientMainContext, not counted up
 * in the tabs. The ranking entry stands apart: it has no window and opens a script view, guided by
 * the season table.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui;

// The tabs that add little or nothing to their base.

public sealed class GUIMainWindowTabHome() : GUIMainWindowTab(GUIWindowType.Home);

public sealed class GUIMainWindowTabSocial() : GUIMainWindowTab(GUIWindowType.Social);

public sealed class GUIMainWindowTabStore() : GUIMainWindowTab(GUIWindowType.Store);

public sealed class GUIMainWindowTabMail() : GUIMainWindowTab(GUIWindowType.Mail)
{
    [FromTemplate(Optional = true)] private SceneObject? m_mailInfoPrefab;

    /// <summary>
    /// May be null, because the template entry is optional.
    /// </summary>
    public SceneObject? GetMailPrefab() => m_mailInfoPrefab;
}

/// <summary>Its page hears of prizes before anybody has opened it. The badge tells of a free crate.</summary>
public sealed class GUIMainCasinoTab() : GUIMainWindowTab(GUIWindowType.Casino, "panel_box_click")
{
    protected override bool HidesMainWindow => true;

    /// <summary>
    /// The crate is free from the very moment of LotteryDate on, as equality counts.
    /// </summary>
    private static bool IsFree => ClientMainContext.LotteryConfiguration.LotteryDate <= Utils.ServerDateTimeNow;

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            StartRoutine(ContentUpdate());
    }

    /// <summary>
    /// The cast relies on the window existing and being the casino's by the time the tab is left.
    /// </summary>
    protected override void OnDeactivated() => ((GUIMainCasinoWindow)Window!).OnLeft();

    /// <summary>
    /// Looks again every second, because the crate becomes free by the clock alone.
    /// </summary>
    private IEnumerator ContentUpdate() => Yielders.EverySecond(() => SetBadge(IsFree ? 1 : 0));
}

public sealed class GUIMainWindowTabResearch() : GUIMainWindowTab(GUIWindowType.Upgrades)
{
    protected override bool HidesMainWindow => true;
}

public sealed class GUIMainWindowTabRating() : GUIMainWindowTab(GUIWindowType.Rating, CustomEvent.panel_rank_click)
{
    private const int FirstRank = 2;

    /// <summary>
    /// The base's reason goes first; the rank is tested only if there is none.
    /// </summary>
    public override string? ClosedBecause => base.ClosedBecause ?? BelowRank(FirstRank);
}

public sealed class GUIMainWindowTabForFight() : GUIMainWindowIconTab(GUIWindowType.ReadyForFight, CustomEvent.panel_ready_battle_click, "bth_plan")
{
    /// <summary>What would be in its page's way.</summary>
    [FromTemplate] private SceneObject[] m_hideObjs = [];

    protected override void OnActivated()
    {
        base.OnActivated();
        Array.ForEach(m_hideObjs, hidden => hidden.SetActive(false));
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        // Shows all of them again, whatever state they were in before the visit.
        Array.ForEach(m_hideObjs, hidden => hidden.SetActive(true));
    }
}

/// <summary>Its page hears of rooms before anybody has opened it.</summary>
public sealed class GUIMainWindowTabCustom() : GUIMainWindowTab(GUIWindowType.Custom, CustomEvent.panel_custom_click)
{
    protected override void SetUp() => Preload();
}

/// <summary>Its dot tells of goods that have come since the last visit.</summary>
public sealed class GUIMainWindowTabBackpack() : GUIMainWindowIconTab(GUIWindowType.Backpack, CustomEvent.panel_storehouse_click, "bth_warehouse")
{
    protected override bool HidesMainWindow => true;

    protected override void SetUp()
    {
        base.SetUp();
        EventManager.AddListener(EventID.BackpackWindowRefashData, ShowNews);
        // Called by hand once, since the flag may have been set before the listener was added.
        ShowNews(null);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        EventManager.SafeRemoveListener(EventID.BackpackWindowRefashData, ShowNews);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        // The flag falls when the player leaves, not when he enters, so goods that arrive during
        // the visit count as seen too. Setting it tells nobody, hence the direct call after it.
        BackpackUtil.HasNews = false;
        ShowNews(null);
    }

    private void ShowNews(Dictionary<string, object?>? args) => SetRedPoint(BackpackUtil.HasNews);
}

/// <summary>Its badge counts the rewards that wait.</summary>
public sealed class GUIMainWindowTabBattlepass() : GUIMainWindowTab(GUIWindowType.Battlepass, CustomEvent.panel_battlepass_click)
{
    protected override bool HidesMainWindow => true;

    protected override void SetUp()
    {
        BattlePassUtil.Listen(CountRewards);
        // Shows the rewards that are already waiting; the listener brings only later changes.
        CountRewards(null);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        BattlePassUtil.StopListening(CountRewards);
    }

    /// <summary>
    /// The arguments are ignored: the count is read afresh each time, so repeated or missed events
    /// can't make it drift.
    /// </summary>
    private void CountRewards(Dictionary<string, object?>? args) => SetBadge(BattlePassUtil.ClaimableCount);
}

public sealed class GUIMainWindowTabUpgrades() : GUIMainWindowIconTab(GUIWindowType.Talent, CustomEvent.panel_technologyy_click, "bth_talent")
{
    protected override bool HidesMainWindow => true;

    public void SetRed(bool isShow) => SetRedPoint(isShow);
}

public sealed class GUIMainWindowTabProfile() : GUIMainWindowTab(GUIWindowType.Profile, CustomEvent.panel_profile_head_click)
{
    /// <summary>Counts the skill points that aren't spent.</summary>
    public GUIMainNewChatUnreadIndicator? IndicatorUndistributed => Badge;

    /// <summary>
    /// Zero is passed when no points are available, so an earlier count doesn't stay on the badge.
    /// </summary>
    public void UpdateIndicator() =>
        SetBadge(GUIMainProfileSkillPointsPanel.HaveAvailablePoints ? ClientMainContext.SkillPointsConfiguration.SkillPoints : 0);

    protected override void SetUp() => UpdateIndicator();

    /// <summary>
    /// Selects the tab by its menu name and reports a click on the name, which is a different event
    /// from the one given to the constructor.
    /// </summary>
    public void SwitchToProfile()
    {
        GUIMainWindowHelper.SelectMainMenu("profile");
        MainTracking.Menu(CustomEvent.panel_profile_name_click);
    }
}

public sealed class GUIMainWindowTabSettings() : GUIMainWindowTab(GUIWindowType.Settings)
{
    protected override void OnActivated()
    {
        base.OnActivated();
        // Asked once and kept, so that the report and the removal of the mark go by the same
        // answer.
        var isDue = BindPhoneUtils.CanShow(BindPhoneUtils.DAILY_BIND_PHONE);
        MainTracking.Menu(CustomEvent.panel_setting_click, isDue ? MainTracking.Yes : MainTracking.No);
        if (isDue)
            BindPhoneUtils.RemoveRedId(BindPhoneUtils.DAILY_BIND_PHONE);
    }
}

/// <summary>The modes of play; the scripts say from which rank on it opens.</summary>
public sealed class GUIMainWindowTabPVP() : GUIMainWindowTab(GUIWindowType.PVP, CustomEvent.panel_fight_click)
{
    private const int System = (int)GUISystemUnlockType.AmuseModel;

    /// <summary>
    /// Three steps: the base's reason, then the scripts' check, and only for a locked system the
    /// text with the level at which it opens.
    /// </summary>
    public override string? ClosedBecause =>
        base.ClosedBecause ?? (LuaManager.Instance.CheckSystemIsUnlock(System) ? null : OpensAt(LuaManager.Instance.GetSystemUnlockLevel(System)));

    protected override void OnActivated()
    {
        base.OnActivated();
        ((GUIMainWindowTabBattle)Dispatcher.StrategicMapWindow.WindowTab).TryToSendWorldWardUpdateRequest(true);
    }

    /// <summary>Keeps the world war's scores.</summary>
    public static void OnMessageWorldWarUpdateTurnReceived(WorldWarTurnUpdateAnswer scores)
    {
        // Copies the answer into the shared configuration, overwriting the earlier scores, places
        // and top lists. It is static, so it needs no instance of the tab.
        var war = ClientMainContext.WorldWarConfiguration;
        (war.Turn.ScoreConfederation, war.Turn.ScoreResistance) = (scores.ScoreConfederation, scores.ScoreResistance);
        (war.PositionProfile, war.ScoreProfile, war.TopProfiles) = (scores.PositionProfile, scores.ScoreProfile, scores.TopProfiles);
        (war.PositionClan, war.ScoreClan, war.TopClans) = (scores.PositionClan, scores.ScoreClan, scores.TopClans);
    }
}

public sealed class SeasonTimeMeta
{
    public int id { get; set; }
    public string? beginTime { get; set; }
    public string? endTime { get; set; }

    /// <summary>
    /// Both ends are exclusive: at the exact second of beginTime the result is still false. A
    /// season that lacks either end never holds, and the empty checks must come first because Parse
    /// throws on an empty text.
    /// </summary>
    public bool Holds(DateTime time) => !string.IsNullOrEmpty(beginTime) && !string.IsNullOrEmpty(endTime) && Parse(beginTime) < time && time < Parse(endTime);

    /// <summary>
    /// Any other format throws. The text names no time zone and none is assumed, so the time
    /// compared with it must be on the same clock as the table.
    /// </summary>
    private static DateTime Parse(string time) => DateTime.ParseExact(time, "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}

/// <summary>Leads to the scripts' view of ranked battles while a season runs. It has no page.</summary>
public sealed class GUIMainWindowTabRanking : SceneComponent
{
    /// <summary>
    /// Break is the id of a season row that counts as a pause: while it holds, the player gets the
    /// no-season text.
    /// </summary>
    private const int RankingView = 1007, NoSeasonText = 200025, Break = -1;

    public void OnActivated()
    {
        MainTracking.Menu(CustomEvent.panel_paiwei_click);
        ConfigManager.GetConfig<SeasonTimeMeta>("season_time", out var seasons);
        // Converted before the comparison, because the table's times are compared digit by digit
        // without a zone.
        var now = Utils.SCToLocalTime(GameClock.UtcNow.UtcDateTime);
        // Only the first season that holds is considered. A missing table, no match and a Break
        // row all fail the pattern and lead to the message.
        if (seasons?.Values.FirstOrDefault(season => season.Holds(now)) is { id: not Break })
            UIHelper.OpenLuaView(RankingView);
        else
            MainUI.Say(NoSeasonText);
    }
}
