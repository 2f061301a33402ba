/*
 * Runs the battle page: it starts the map, changes its modes, follows links into it and passes
 * server messages to its panels. A visit begins in OnEnabled, is started by OnUpdate or by one of
 * the ChangeTo methods through StartAction, and ends in OnDisabled, which clears m_started.
 * Message handlers stay registered while the page is hidden, so they store what they receive and
 * touch the map just when m_started is set. PrepareMap chooses the first mode; the map panel does
 * the actual change.
 */
using MapPanelMode = com.stonecrow.vyr.scenes.main.gui.battle.GUIMainStrategicMapPanel.MapPanelMode;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The battle page: the map with its modes and panels. It exists as long as the main scene, also while it is hidden.</summary>
public sealed partial class GUIMainStrategicMapWindow : GUIMainAbstractWindow, ILinkTarget
{
    private const int FieldOfView = 60, UpdateText = 1936, TooOldText = 41043, RulesTitle = 270000;
    private const int FirstPracticeMission = 601, LastPracticeMission = 605;

    [FromTemplate] public UILabel TitleText = null!;
    [FromTemplate] private SceneObject m_noMissionsLabel = null!;
    [FromTemplate] private UILabel m_logicVersionError = null!;
    [FromTemplate] private SceneObject m_anchorCenter = null!;

    private readonly MessageListeners m_messages = new();
    /// <summary>
    /// Where the camera stood when the page was last left. Zero means that no position has been
    /// kept yet.
    /// </summary>
    private Vector3 m_lastCameraPosition;
    /// <summary>
    /// True from the start of a visit until the page is disabled. It keeps StartAction, which runs
    /// in each frame, to one start per visit.
    /// </summary>
    private bool m_started;

    [field: FromTemplate] public Strategic3DCamera MapCamera { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapPanel MapPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapSelectMissionPanel SelectMissionPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainBattleSelectPVEAction SelectPVEAction { get; private set; } = null!;
    [field: FromTemplate] public GUIMainBattleSelectPVPAction SelectPVPAction { get; private set; } = null!;
    [field: FromTemplate] public GUIMainBattleSelectTournamentsAction SelectTournamentAction { get; private set; } = null!;
    [field: FromTemplate] public GUIMainBattleSelectCooperativeAction SelectCooperativeAction { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapRightPanel RightPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainTournamentPanel TournamentPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapSwipeListener SwipeListener { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapWwRules WwRules { get; private set; } = null!;
    [field: FromTemplate] public GUIMainBattleStartPVPPanel StartPvpPanel { get; private set; } = null!;

    /// <summary>
    /// Reading this makes the panel if it doesn't exist yet; to hide it, call HideCooperativePanel.
    /// </summary>
    public GUIMainCooperativePanel CooperativePanel => Part(ref m_cooperativePanel, m_cooperativeTemplate, m_sidePanels);
    public GUIMainBattleMatchPanel GUIMainBattleMatchPanel => Part(ref m_guiMainBattleMatchPanel, m_panelMatchPvpTemplate, m_anchorCenter);
    public GUIMainBattleStopSearchPanel PanelStopSearch => SearchPanel(ref m_panelStopSearch);
    public GUIMainTournamentSearchPanel PanelTournamentSearch => SearchPanel(ref m_panelTournamentSearch);
    public GUIMain2X2BattleSearchPanel Panel2X2Search => SearchPanel(ref m_panel2X2Search);

    public static TournamentNotifier Notifier { get; } = new();

    /// <summary>
    /// With 5 missions required, 5 or more completed give 0 or less and open the war. With 4
    /// completed the difference is 1, which doesn't open it but already satisfies
    /// IsNeedEnsureCacheStuffing.
    /// </summary>
    public static bool IsPvpAvailable => ClientMainContext.WorldWarConfiguration != null && MissionsUntilPvp <= 0;

    /// <summary>From one mission before the world war opens.</summary>
    public static bool IsNeedEnsureCacheStuffing => MissionsUntilPvp <= 1;

    public GUIMainWindowTabBattle BattleTab => (GUIMainWindowTabBattle)WindowTab;

    /// <summary>A mode has something that the player hasn't seen: the tab shows its badge.</summary>
    public bool HasNewMode => SelectTournamentAction.HasNews || SelectCooperativeAction.HasNews;

    private MapPanelMode Mode => MapPanel.GetCurrentPanelMode();
    private static int MissionsUntilPvp => MapContext.War.CampaignMissionsForPvP - GetCountCompletedPveMissions();

    /// <summary>
    /// Counts missions and not attempts: one with Times of 3 adds 1. The ids 601 to 605 are left
    /// out, while 600 and 606 count.
    /// </summary>
    public static int GetCountCompletedPveMissions() =>
        BattleTabUtil.OwnPVEMissions.Count(static mission => mission is { Times: > 0, Description.Id: < FirstPracticeMission or > LastPracticeMission });

    /// <summary>
    /// A mission without a result of the player's own counts as 0 attempts.
    /// </summary>
    public static int GetPvEAttemptsCount(MissionDescription missionDescription) => BattleTabUtil.GetMissionById(missionDescription.Id)?.Times ?? 0;

    /// <summary>
    /// On a started page that already shows the campaign this changes nothing, and an open region
    /// stays open.
    /// </summary>
    public void ChangeToPve()
    {
        if (m_started && Mode != MapPanelMode.Pve)
            MapPanel.ChangeModeToPve(true);
        // Matters for a page that isn't started yet: if the mode were still Cooperative,
        // PrepareMap would open that one again.
        MapPanel.SetPanelMode(MapPanelMode.Pve);
        ForcedStart(false, false, true);
    }

    /// <summary>
    /// A page that isn't started needs the whole start, which changes the mode itself.
    /// </summary>
    public void ChangeToPvp()
    {
        if (m_started)
            MapPanel.ChangeModeToPvp(true, null);
        else
            StartAction(true, false, true);
    }

    public void ChangeToTournaments()
    {
        // The start has to come first. Otherwise OnUpdate would make it in the next frame, without
        // asking for tournaments, and put the campaign in their place.
        ForcedStart(false, true, false);
        MapPanel.ChangeModeToTounaments();
        SelectTournamentAction.MarkSeen();
    }

    public void ChangeToCooperative()
    {
        // Does the start now, so that the regions are initiated before the mode changes. On a
        // started page it does nothing.
        ForcedStart(false, false, false);
        MapPanel.ChangeModeToCooperative();
        SelectCooperativeAction.MarkSeen();
    }

    public void ForcedStart(bool tryPvp, bool tournaments, bool zoomActiveRegion) => StartAction(tryPvp, tournaments, zoomActiveRegion);

    public void StartAction(bool tryPvp, bool tournaments, bool zoomActiveRegion)
    {
        if (m_started)
            return;
        // Set before the version is checked, so that a client which is too old isn't checked again
        // in each frame of the same visit.
        m_started = true;
        MapCamera.SetFieldOfView(FieldOfView);
        SwipeListener.TranslateToMapViewpoint();
        // The regions must be ready before PrepareMap, since changing the mode calls on them.
        MapPanel.Initiate();
        if (CheckFailures())
            PrepareMap(tryPvp, tournaments, zoomActiveRegion);
    }

    /// <summary>
    /// The arguments go before the remembered mode: the world war first, then tournaments. Of the
    /// remembered modes just Cooperative is asked for here, and everything else leads to the
    /// campaign.
    /// </summary>
    public void PrepareMap(bool tryPvp, bool tournaments, bool zoomActiveRegion)
    {
        if (tryPvp)
            MapPanel.ChangeModeToPvp(zoomActiveRegion, null);
        else if (tournaments)
            MapPanel.ChangeModeToTounaments();
        else if (MapPanel.IsCooperative())
            MapPanel.ChangeModeToCooperative();
        else
            MapPanel.ChangeModeToPve(zoomActiveRegion);
    }

    /// <summary>False, with an offer to update, when the server wants newer rules than this client has.</summary>
    public bool CheckFailures()
    {
        m_noMissionsLabel.SetActive(false);
        m_logicVersionError.SetActive(false);
        // Equal versions are accepted. The labels were cleared above, so a message from an earlier
        // check doesn't stay.
        if (ClientContext.MinLogicVersion <= Battle.VERSION_CURR)
            return true;
        MapContext.OfferUpdate(UpdateText);
        m_logicVersionError.Text = Texts.Get(TooOldText);
        m_logicVersionError.SetActive(true);
        return false;
    }

    public void ClickHelp()
    {
        // Without a mode there are no rules to show, and the click is ignored.
        if (MapPanel.RulesText is { } rules)
            ClientMainContext.Screen.CommonRuleWindow.ShowRule(RulesTitle, rules);
    }

    /// <summary>From the mission cards, or a mode without regions, back to the map.</summary>
    public void ClickMap()
    {
        if (Mode is MapPanelMode.Tournaments or MapPanelMode.Cooperative)
            ChangeToPve();
        // Needed after ChangeToPve as well, because that may have opened a region and covered the
        // map with its cards.
        SelectMissionPanel.Hide();
        MapPanel.Show();
    }

    /// <summary>"pvp" and perhaps "2"; "tour"; "cooperative"; or a region's number and perhaps a mission's id.</summary>
    public void FollowLink(string[] selectors)
    {
        // The array must hold at least one selector.
        switch (selectors[0])
        {
            case "pvp" when IsPvpAvailable:
                // Started without zoom, so that the region isn't opened twice: SelectPvp opens it,
                // and knows the link's arguments. "battle" is put in front because ChangeModeToPvp
                // looks for the "2" in third place.
                ForcedStart(true, false, false);
                MapPanel.SelectPvp(["battle", .. selectors]);
                break;
            case "pvp":
                // While the war is closed, the link acts like a click on the mode's button.
                SelectPVPAction.OnClick();
                break;
            case "tour":
                SelectTournamentAction.OnClick();
                break;
            case "cooperative":
                SelectCooperativeAction.OnClick();
                break;
            case var text when int.TryParse(text, out var region):
                ChangeToPve();
                // The link "3" leads to region 3. A missing or unreadable mission becomes None,
                // and a region number out of range leaves the campaign as ChangeToPve has shown
                // it.
                MapPanel.SelectMissionAndRegionByNumber(region, selectors.Length > 1 && int.TryParse(selectors[1], out var mission) ? mission : BattleTabUtil.None);
                break;
            default:
                SCDebug.Error("Wrong menu selector: " + selectors[0]);
                break;
        }
    }

    /// <summary>A reminder of a tournament was shown: its mode gets its mark, unless its description is in sight.</summary>
    public void MarkTournament() => SelectTournamentAction.SetTournamentNotificationActive(!TournamentPanel.SceneObject.ActiveInHierarchy);

    public void UpdatePvpPrices()
    {
        RightPanel.UpdatePvpPrices();
        UpdateModes();
    }

    /// <summary>The results of missions have changed. When one was opened by that, the campaign is shown where it stands now.</summary>
    public void UpdateCampaign(bool hasAdvanced)
    {
        // Done even when the page isn't started, because the badge is on the tab and not on the
        // map.
        BattleTab.RefreshRedPoint();
        if (!m_started)
            return;
        UpdateModes();
        // Comes before the campaign is shown again, since the choice of a region there depends on
        // the regions' missions.
        MapPanel.RecalculateRegionsActivity();
        RightPanel.UpdateMissionInfo();
        if (hasAdvanced)
            ShowWhereCampaignStands();
        else if (SelectMissionPanel.IsPanelShow)
            SelectMissionPanel.Show(SelectMissionPanel.SelectMissionId);
    }

    /// <summary>A waiting reward, or else the next mission. Other modes aren't disturbed.</summary>
    public void ShowWhereCampaignStands()
    {
        // Changing to the mode that is already set isn't idle: it drops the selection and searches
        // for the region anew.
        if (m_started && Mode == MapPanelMode.Pve)
            MapPanel.ChangeModeToPve(true);
    }

    /// <summary>
    /// Registers for as long as the window exists, not just while it is visible. OnDestroyed makes
    /// the same test of IsWarm, so that it removes just what was added here; keep the two lists in
    /// step.
    /// </summary>
    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        Notifier.ReadPrefs();
        m_messages.Add<PvPBattlePointsMessage>(LuaManager.Instance.OnPVPMessage);
        m_messages.Add<PvEBattlePointsMessage>(LuaManager.Instance.OnPVEMessage);
        m_messages.Add<WorldWarBonusNotification>(OnTurnEnd);
        m_messages.Add<WorldWarTurnUpdateAnswer>(OnTurnUpdate);
        m_messages.Add<WorldWarRegionInfoAnswer>(OnRegionInfo);
        m_messages.Add<TournamentInfoAnswer>(OnTournamentInfo);
        m_messages.Add<MissionResultNotification>(notification => BattleTabProxy.OnMissionResult(notification.Result));
        EventManager.AddListener(EventID.StartGoToBattle, OnStartGoToBattle);
        MainUI.Screen.Clans.Changed += RightPanel.UpdateInfo;
    }

    protected override void OnDestroyed()
    {
        if (ClientMainContext.IsWarm)
            return;
        m_messages.Clear();
        EventManager.SafeRemoveListener(EventID.StartGoToBattle, OnStartGoToBattle);
        // The clans' event would otherwise go on calling the panel of a destroyed window.
        MainUI.Screen.Clans.Changed -= RightPanel.UpdateInfo;
    }

    protected override void OnEnabled()
    {
        // The page is enabled once while its tab makes it.
        if (WindowTab == null || !CheckFailures())
            return;
        // The camera is set here already, before the start that OnUpdate makes.
        MapCamera.SetFieldOfView(FieldOfView);
        MapCamera.TranslateTo(m_lastCameraPosition == Vector3.Zero ? SwipeListener.ActualViewportPosition : m_lastCameraPosition);
        MapPanel.OnReturnFromOtherMenu();
    }

    protected override void OnDisabled()
    {
        if (!m_started || this == null)
            return;
        // Lets the next visit start anew, so the regions are initiated again after they are told
        // below that the page is left.
        m_started = false;
        m_lastCameraPosition = MapCamera.GetCameraPosition();
        foreach (var region in MapPanel.Regions)
            region.OnGoToOtherMenuEvent();
    }

    // However the page was reached, it is started in the frame in which it appears.
    protected override void OnUpdate()
    {
        // The world war is the mode that has to be passed on here; PrepareMap finds Cooperative by
        // itself. After an earlier start in the same visit the call returns at once.
        if (WindowTab != null)
            StartAction(Mode == MapPanelMode.Pvp, false, true);
    }

    private void UpdateModes()
    {
        SelectPVPAction.UpdateAvailability();
        SelectTournamentAction.UpdateAvailability();
        SelectCooperativeAction.UpdateAvailability();
    }

    private void OnTurnUpdate(WorldWarTurnUpdateAnswer answer)
    {
        // The answer is handed on even when the map isn't started. The map and the right panel are
        // then redrawn just for a running visit.
        GUIMainWindowTabPVP.OnMessageWorldWarUpdateTurnReceived(answer);
        if (!m_started)
            return;
        // False because the turn goes on: an open region stays open while its figures change.
        MapPanel.RecalculateWorldWarActivity(false);
        RightPanel.UpdateInfo();
    }

    /// <summary>Comes as a window to whoever has fought, and without one to whoever has asked for the scores of a turn that is over.</summary>
    private void OnTurnEnd(WorldWarBonusNotification end)
    {
        if (end.ShowWindow)
        {
            MainUI.Screen.TurnBonusWindow.Show(end);
            return;
        }
        var war = ClientMainContext.WorldWarConfiguration;
        // The order matters. war.Turn still names the region that was fought over, and the new
        // owner belongs to that one. Were the turn replaced first, the owner would be written to
        // the next turn's region.
        war.Regions[war.Turn.Region.Id].Owner = end.Owner;
        war.Turn = end.Turn;
        // True closes the region that is open, as it belongs to the turn that has ended.
        if (m_started)
            MapPanel.RecalculateWorldWarActivity(true);
    }

    private void OnRegionInfo(WorldWarRegionInfoAnswer answer)
    {
        // An answer that arrives after the page was left is dropped. The right panel makes its own
        // test of whether the list is still wanted.
        if (m_started)
            RightPanel.UpdateRegionInfo(answer.TopClans);
    }

    private void OnTournamentInfo(TournamentInfoAnswer answer)
    {
        // An answer without a configuration leaves the known one in place.
        if (answer.Configuration == null)
            return;
        // Stored first, because the updates below are given no data and have to find it
        // themselves.
        ClientMainContext.TournamentConfiguration = answer.Configuration;
        TournamentPanel.Description.UpdateInfo();
        SelectTournamentAction.UpdateAvailability();
        SelectTournamentAction.UpdateNewTournamentNotificationMark();
    }
}
