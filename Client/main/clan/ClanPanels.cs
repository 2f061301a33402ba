/*
 * Gives the clan page its frame: static access to its managers, base classes for panels, and two
 * managers that each keep one panel in view. Both managers go through Switch, which hides the old
 * panel and shows the new one, or runs a separate action when the panel is shown already. The
 * centre and the right column track their panels separately, so panels of one side call the
 * manager of the other through ClanPage to keep the two in step. The right manager also lays its
 * column out again after each call.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>A panel that one of the page's two managers shows.</summary>
public interface IClanHidable
{
    void Hide();
}

/// <summary>For what stands on the page; not in its creation hooks.</summary>
public static class ClanPage
{
    public static GUIMainClanCentralPanelManager Central => Page.CentralPanelManager;

    public static GUIMainClanRightPanelManager Right => Page.RightPanelManager;

    public static GUIMainClanTabsReconstructor Tabs => Page.TabsReconstructor;

    /// <summary>
    /// Read anew at each access, so no old window is held. The window must exist by then, or the
    /// access fails on null.
    /// </summary>
    private static GUIMainClanWindow Page => MainUI.Screen.GUIDispatcher.ClanWindow!;
}

public abstract class ClanPanel : SceneComponent, IClanHidable
{
    public virtual void Hide() => SceneObject.SetActive(false);
}

/// <summary>A header and a text, and nothing else.</summary>
public abstract class ClanTextPanel(int headerText, int bodyText) : ClanPanel, ILocalizable
{
    /// <summary>
    /// The two constructor parameters are text ids, looked up again at each change of language.
    /// </summary>
    [FromTemplate] private UILabel m_labelHeader = null!, m_labelText = null!;

    public virtual void Show() => SceneObject.SetActive(true);

    public virtual void OnLocalizationChange() => MainUI.Caption((m_labelHeader, headerText), (m_labelText, bodyText));

    /// <summary>
    /// This runs the overrides of OnLocalizationChange too, before the rest of a derived OnCreated.
    /// An override may therefore rely on template fields, but not on what its own OnCreated sets up
    /// afterwards.
    /// </summary>
    protected override void OnCreated() => OnLocalizationChange();
}

/// <summary>Shows one of its panels at a time.</summary>
public abstract class ClanPanelManager : SceneComponent
{
    /// <summary>
    /// Null until the first Switch, when there is nothing to hide.
    /// </summary>
    private IClanHidable? m_activeItem;

    /// <param name="showAgain">When it is the one that is shown already.</param>
    protected void Switch(IClanHidable panel, Action show, Action? showAgain = null)
    {
        // Compares the panel object, not its content. A caller whose panel can show different data
        // must pass showAgain, or a repeated call changes nothing.
        if (m_activeItem == panel)
        {
            showAgain?.Invoke();
            return;
        }
        m_activeItem?.Hide();
        // Set before show(), because show() may reach the managers again. A nested Switch would
        // otherwise take the hidden panel for the active one.
        m_activeItem = panel;
        show();
    }
}

public sealed class GUIMainClanCentralPanelManager : ClanPanelManager
{
    [FromTemplate] private GUIMainClanCreateInfoHelp m_clanCreate = null!;
    [FromTemplate] private GUIMainClanJoinClansList m_clanJoinClansList = null!;
    [FromTemplate] private GUIMainClanBattleList m_clanBattleList = null!;
    [FromTemplate] private GUIMainClanInfo m_clanInfo = null!;
    [FromTemplate] private GUIMainClanRating m_clanRating = null!;
    [FromTemplate] private GUIMainClanSettings m_clanSettings = null!;
    [FromTemplate] private GUIMainClanRequestList m_requestList = null!;
    [FromTemplate] private GUIMainClanHistoryList m_historyList = null!;

    public GUIMainClanInfo ClanInfo => m_clanInfo;
    public GUIMainClanRating ClanRating => m_clanRating;
    public GUIMainClanRequestList RequestList => m_requestList;
    public GUIMainClanHistoryList HistoryList => m_historyList;

    public void ShowClanCreate() => Switch(m_clanCreate, m_clanCreate.Show);

    public void ShowClanInfo() => Switch(m_clanInfo, m_clanInfo.Show, m_clanInfo.Refresh);

    public void ShowClanBattles() => Switch(m_clanBattleList, m_clanBattleList.Show);

    public void ShowClanSettings() => Switch(m_clanSettings, m_clanSettings.Show);

    /// <summary>
    /// On a repeat the choice is cleared, and the list's OnChosen then answers a null row with the
    /// settings in the right column.
    /// </summary>
    public void ShowRequestList() => Switch(m_requestList, m_requestList.Show, () => m_requestList.ActiveItem = null);

    public void ShowHistoryList() => Switch(m_historyList, m_historyList.Show, () => m_historyList.ActiveItem = null);

    /// <summary>
    /// A hidden list is loaded with the given filter. A visible one is loaded again only if the
    /// filter differs: after false, a call with true asks for page 1, while a second call with
    /// false just clears the chosen row.
    /// </summary>
    public void ShowClanJoinList(bool filterCountry) => Switch(m_clanJoinClansList, () => m_clanJoinClansList.Show(filterCountry), () =>
    {
        if (m_clanJoinClansList.FilterCountry != filterCountry)
            m_clanJoinClansList.Show(filterCountry);
        else
            m_clanJoinClansList.ActiveItem = null;
    });

    /// <summary>
    /// The same action serves both cases, since a new category must sort the list again even while
    /// it is in view.
    /// </summary>
    public void ShowClanRating(ClanPlayersRatingsSort category)
    {
        void Show() => m_clanRating.Show(category);
        Switch(m_clanRating, Show, Show);
    }
}

/// <summary>The right column. It stands on the object of the scrolled table that holds its panels.</summary>
public sealed class GUIMainClanRightPanelManager : ClanPanelManager
{
    [FromTemplate] private GUIMainClanCreate m_clanCreate = null!;
    [FromTemplate] private GUIMainClanJoinProperties m_clanJoinPanel = null!;
    [FromTemplate] private GUIMainClanJoinInfo m_clanInfoPanel = null!;
    [FromTemplate] private GUIMainClanLeave m_clanLeave = null!;
    [FromTemplate] private GUIMainClanPlayerHireInfo m_clanPlayerHireInfo = null!;
    [FromTemplate] private GUIMainClanPlayerInfo m_clanPlayerInfo = null!;
    [FromTemplate] private GUIMainClanHistoryPlayerInfo m_clanHistoryPlayerInfo = null!;
    [FromTemplate] private GUIMainClanSortRating m_clanSortRating = null!;
    [FromTemplate] private GUIMainClanRequestsSettings m_requestsSettings = null!;
    [FromTemplate] private GUIMainClanBattlesDescription m_clanBattlesDescription = null!;
    [FromTemplate] private GUIMainClanSettingsDescription m_clanSettingsDescription = null!;
    [FromTemplate] private GUIMainClanBattleStatistic m_clanBattleStatistic = null!;
    [FromTemplate] private GUIMainClanHistoryInfo m_clanHistoryInfo = null!;

    public GUIMainClanRequestsSettings RequestsSettings => m_requestsSettings;
    public GUIMainClanLeave ClanLeave => m_clanLeave;

    public void ShowClanCreate() => ShowPanel(m_clanCreate, m_clanCreate.Show);

    public void ShowClanJoin() => ShowPanel(m_clanJoinPanel, m_clanJoinPanel.Show);

    public void ShowClanSort() => ShowPanel(m_clanSortRating, m_clanSortRating.Show);

    public void ShowBattlesDescription() => ShowPanel(m_clanBattlesDescription, m_clanBattlesDescription.Show);

    public void ShowSettingsDescription() => ShowPanel(m_clanSettingsDescription, m_clanSettingsDescription.Show);

    public void ShowClanHistoryInfo() => ShowPanel(m_clanHistoryInfo, m_clanHistoryInfo.Show);

    public void ShowClanLeave() => ShowPanel(m_clanLeave, m_clanLeave.Show, isAnother: true);

    /// <summary>
    /// Shown anew on a repeat, because its button depends on whether the request list has rows at
    /// that moment.
    /// </summary>
    public void ShowRequestsSettings() => ShowPanel(m_requestsSettings, m_requestsSettings.Show, isAnother: true);

    /// <summary>
    /// The ids are compared before Show replaces Clan. With clan 5 in view, a call for clan 5
    /// leaves the card as drawn, even if the object carries newer data, and a call for clan 7
    /// redraws it. If another panel is in view, the comparison has no effect and the card is shown
    /// in either case.
    /// </summary>
    public void ShowClanInfo(PublicClan clan) => ShowPanel(m_clanInfoPanel, () => m_clanInfoPanel.Show(clan), clan.Id != m_clanInfoPanel.Clan?.Id);

    /// <summary>
    /// The applicant is told apart by profile id, so a new call object for the same person does not
    /// redraw the open card. The player cards below follow the same rule.
    /// </summary>
    public void ShowClanPlayerHireInfo(ClanIncomingCall call) =>
        ShowPanel(m_clanPlayerHireInfo, () => m_clanPlayerHireInfo.Show(call), call.Profile.Id != m_clanPlayerHireInfo.Profile?.Id);

    /// <param name="clan">The clan whose card "back" leads to; null for the list of the own members.</param>
    public void ShowClanPlayerInfo(ClanParticipant member, PublicClan? clan) =>
        ShowPanel(m_clanPlayerInfo, () => m_clanPlayerInfo.Show(member, clan), member.Profile.Id != m_clanPlayerInfo.Profile?.Id);

    public void ShowClanHistoryPlayerInfo(PublicProfile profile) =>
        ShowPanel(m_clanHistoryPlayerInfo, () => m_clanHistoryPlayerInfo.Show(profile), profile.Id != m_clanHistoryPlayerInfo.Profile?.Id);

    /// <summary>
    /// Here the id of the battle result decides whether an open panel is drawn again.
    /// </summary>
    public void ShowBattleStatistic(PublicBattleResults result) =>
        ShowPanel(m_clanBattleStatistic, () => m_clanBattleStatistic.Show(result), result.Id != m_clanBattleStatistic.Result?.Id);

    /// <summary>After a panel has changed its height.</summary>
    public void Reposition()
    {
        // The tables inside the panels are only flagged for a later layout, while the column's own
        // table is laid out at once below. Both the table and the scroll view must stand on this
        // manager's object.
        foreach (var table in GetComponentsInChildren<UITable>())
            table.RepositionNext = true;
        GetComponent<UITable>()!.Reposition();
        GetComponent<UIScrollView>()!.ResetPosition();
    }

    /// <summary>
    /// With isAnother the show action also serves as the repeat action. The layout comes last, when
    /// the new panel is active, and it runs even if Switch changed nothing, so the scroll position
    /// is reset by each call.
    /// </summary>
    private void ShowPanel(IClanHidable panel, Action show, bool isAnother = false)
    {
        Switch(panel, show, isAnother ? show : null);
        Reposition();
    }
}
