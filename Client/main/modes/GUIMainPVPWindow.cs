/*
 * Offers the battles against other players and decides on each click whether to lead on, show a
 * hint or say that the mode is closed. OnActivated sets the lock covers and their reasons, and the
 * click handlers check the conditions again on their own. Two against two goes by the player's
 * rank alone; the other three locks ask the scripts, and the team battle needs a league as well.
 */
namespace com.stonecrow.vyr.scenes.main.gui.pvp;

using static GUISystemUnlockType;

/// <summary>The four kinds of battles against other players. The scripts say which are open, and from which rank on.</summary>
public sealed class GUIMainPVPWindow : GUIMainAbstractWindow
{
    private const int NotNowText = 100212, RankNeededText = 30030, DoubleCreditsText = 30040, LeagueNeededText = 1970;
    /// <summary>
    /// Used for the lock and for the click. LevelEightText has the 8 written into it, so a change
    /// here must be made there too.
    /// </summary>
    private const int First2x2Rank = 8;
    private const int TeamView = 1016;
    private const string OpensAt = "等级{0}级解锁", ComingSoon = "敬请期待", NotOpen = "功能未开放,敬请期待";
    private const string MatchesText = "X{0}场", UnlockFirstText = "需要先解锁娱乐模式系统开启！", LevelEightText = "[5cd6ff]8[-]级";

    [FromTemplate] private UILabel m_2v2timerValue = null!;
    [FromTemplate] private UILabel doubleCredits = null!;
    [FromTemplate] private SceneObject m_worldWarLock = null!, m_pairsLock = null!, m_tournamentLock = null!, m_skirmishLock = null!;

    private static LuaManager Scripts => LuaManager.Instance;
    private static MainScreen Screen => ClientMainContext.Screen;
    private static ProfileRank Rank => ClientContext.ActiveProfile!.Profile.Rank;

    public static bool IsSkirmishActionAvailable() => Rank.League != 0;

    public override void OnActivated()
    {
        SetDoubleCredits(0);
        // This cover shows only whether the mode is open. One that is open but not yet unlocked is
        // turned away by OnClickBtn1V1.
        ShowLock(m_worldWarLock, WorldWar, !IsOpen(WorldWar));
        ShowLock(m_pairsLock, Rank.Id < First2x2Rank, FixedTexts.Format(OpensAt, First2x2Rank));
        ShowLock(m_tournamentLock, Tournament, !IsOpen(Tournament) || !IsUnlocked(Tournament));
        ShowLock(m_skirmishLock, Skirmish, !IsOpen(Skirmish) || !IsUnlocked(Skirmish));
    }

    /// <summary>
    /// 0 hides the label, which is how the window starts on each activation.
    /// </summary>
    public void SetDoubleCredits(int count)
    {
        doubleCredits.Text = FixedTexts.Format(MatchesText, count);
        doubleCredits.SceneObject.SetActive(count > 0);
    }

    public void OnClickDoubleCredits() => MainUI.Hint(Texts.Get(DoubleCreditsText));

    public void OnClickBtn1V1()
    {
        if (!IsOpen(WorldWar))
            Say(NotOpen);
        else if (IsUnlocked(WorldWar))
            GUIMainWindowHelper.SelectMainMenu("battle;pvp");
        else
            Say(UnlockFirstText);
    }

    public void OnClickBtn2V2()
    {
        if (Rank.Id >= First2x2Rank)
            GUIMainWindowHelper.SelectMainMenu("battle;pvp;2");
        else
            Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(RankNeededText, FixedTexts.Get(LevelEightText)), Rank);
    }

    public void OnClickBtnRanking()
    {
        if (!IsOpen(Tournament))
            Say(NotOpen);
        else if (IsUnlocked(Tournament))
            GUIMainWindowHelper.SelectMainMenu("battle;tour");
    }

    /// <summary>
    /// TryOpenTeamView runs only when the mode is open and unlocked, and its result decides how the
    /// click is tracked: No if the view was opened, Locked if not.
    /// </summary>
    public void OnClickBtnTeam()
    {
        if (!ClientContext.TeamBattleOpen)
            MainUI.Say(NotNowText);
        else if (!IsOpen(Skirmish))
            Say(NotOpen);
        else
            MainTracking.Menu(CustomEvent.panel_click_cooper_matches, IsUnlocked(Skirmish) && TryOpenTeamView() ? MainTracking.No : MainTracking.Locked);
    }

    public void OnClickCustomRoom() => GUICustomWindow.Open("pvp");

    public void OnClickAgainstComputers() => GUICustomWindow.Open("bot");

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            StartRoutine(Yielders.EverySecond(ShowTimeToNextPairs));
    }

    private static bool IsOpen(GUISystemUnlockType system) => Scripts.CheckSystemIsOpen((int)system);

    private static bool IsUnlocked(GUISystemUnlockType system) => Scripts.CheckSystemIsUnlock((int)system);

    private static void Say(string text) => MainUI.Say(FixedTexts.Get(text));

    /// <summary>
    /// An open mode names the level that unlocks it; a closed one has no level to wait for, so it
    /// says only that it is to come.
    /// </summary>
    private static void ShowLock(SceneObject cover, GUISystemUnlockType system, bool isLocked) =>
        ShowLock(cover, isLocked, IsOpen(system) ? FixedTexts.Format(OpensAt, Scripts.GetSystemUnlockLevel((int)system)) : FixedTexts.Get(ComingSoon));

    private static void ShowLock(SceneObject cover, bool isLocked, string reason)
    {
        // The label is looked for with inactive objects included, since the cover may just have
        // been switched off.
        cover.SetActive(isLocked);
        cover.GetComponentInChildren<UILabel>(true)!.Text = reason;
    }

    /// <summary>
    /// True if the view was opened. Without a league it shows a hint with the first rank in the
    /// list that has one.
    /// </summary>
    private static bool TryOpenTeamView()
    {
        if (IsSkirmishActionAvailable())
            UIHelper.OpenLuaView(TeamView);
        else if (ClientMainContext.Ranks.Find(rank => rank.League != 0) is { } first)
            Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(LeagueNeededText, Texts.Expand(first.Str)), first);
        return IsSkirmishActionAvailable();
    }

    private void ShowTimeToNextPairs() => m_2v2timerValue.Text = GUIUtils.FormatLocalizedTime(GUIMainStrategicMapWwRegion2x2Info.TimeToNextMatching);
}
