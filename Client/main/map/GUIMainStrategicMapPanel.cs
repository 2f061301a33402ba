/*
 * Switches the map between its four modes and keeps the one open region. Every ChangeModeTo method
 * begins with ChangeMode, which clears the page down to a bare mode without a selection, and then
 * adds what belongs to that mode. Regions are opened by SelectRegion and closed through Deselect;
 * both tell the other regions about it, and opening one may replace the map with mission cards.
 * The mode and SelectedRegion are the state that these methods share. The window calls Initiate
 * before it chooses the first mode.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The map itself: its regions and their colours, the page's mode and the one selected region.</summary>
public sealed class GUIMainStrategicMapPanel : SceneComponent
{
    public const int CampaignRegions = 10, UnplayableRegion = 13;

    private const int WideRegionType = 2;

    private static readonly Dictionary<MapPanelMode, (string Title, int Header, int Rules)> texts = new()
    {
        [MapPanelMode.Pve] = ("战 役", 15, 30251),
        [MapPanelMode.Pvp] = ("世界战", 17, 1669),
        [MapPanelMode.Tournaments] = ("联 赛", 18, 1831),
        [MapPanelMode.Cooperative] = ("合作遭遇战", 20, 2197),
    };

    [FromTemplate] private GUIMainStrategicMapRegion[] m_regions = [];
    [FromTemplate] private SceneObject m_mapObject = null!, m_backdrop = null!;

    private MapPanelMode m_panelMode;

    public enum MapPanelMode { None, Pve, Pvp, Tournaments, Cooperative }

    [field: FromTemplate] public SceneObject CameraAnchor { get; private set; } = null!;
    [field: FromTemplate] public Color Neutral { get; private set; }
    [field: FromTemplate] public Color ConfOverlay { get; private set; }
    [field: FromTemplate] public Color ResOverlay { get; private set; }
    [field: FromTemplate] public Color ConfBack { get; private set; }
    [field: FromTemplate] public Color ResBack { get; private set; }
    [field: FromTemplate] public Color ConfBackShaded { get; private set; }
    [field: FromTemplate] public Color ResBackShaded { get; private set; }

    /// <summary>In the order of their ids, which begin with 1.</summary>
    public IReadOnlyList<GUIMainStrategicMapRegion> Regions => m_regions;

    public GUIMainStrategicMapRegion? SelectedRegion { get; private set; }
    /// <summary>
    /// Null while the mode is None, which has no entry in the table.
    /// </summary>
    public int? RulesText => texts.TryGetValue(m_panelMode, out var mode) ? mode.Rules : null;

    private static GUIMainStrategicMapWindow Page => MainUI.Map;

    public MapPanelMode GetCurrentPanelMode() => m_panelMode;

    /// <summary>
    /// Records the mode without redrawing the page. The window uses it to steer a start that is
    /// still to come, since PrepareMap asks for the mode.
    /// </summary>
    public void SetPanelMode(MapPanelMode panelMode) => m_panelMode = panelMode;

    public bool IsCooperative() => m_panelMode == MapPanelMode.Cooperative;

    public void Initiate() => ForAll(region => region.Initiate());

    public void ChangeModeToPve(bool zoomActiveRegion)
    {
        ChangeMode(MapPanelMode.Pve, Page.SelectPVEAction);
        ForAll(region => region.ShowPve());
        // A region with an uncollected reward comes first; the out value is its index in the
        // array. Next comes the last region for which IsLastRegion holds, then the last one with
        // an available mission. When none of these exists, the candidate is null and the map stays
        // without a selection.
        BattleTabUtil.GetForemostNotGetRewardMissionId(out var rewarded);
        var candidate = rewarded != BattleTabUtil.None ? m_regions[rewarded]
            : m_regions.LastOrDefault(region => region.Missions.IsLastRegion());
        if (candidate == null)
            candidate = m_regions.LastOrDefault(region => region.Missions.HasAvailableMission());
        SelectMissionAndRegion(candidate, BattleTabUtil.None);
    }

    public void ChangeModeToPvp(bool zoomActiveRegion, string[]? args)
    {
        ChangeMode(MapPanelMode.Pvp, Page.SelectPVPAction);
        Page.BattleTab.TryToSendWorldWardUpdateRequest(false);
        ForAll(region => region.ShowPvp());
        // If several regions are on turn, the last one is taken. Without one, or when no zoom is
        // wanted, the war's buttons appear instead of a region.
        if (!zoomActiveRegion || !m_regions.LastOrDefault(region => region.PVPPart.IsOnTurn).IsAlive(out var contested))
        {
            Page.RightPanel.ShowWwButtons();
            return;
        }
        SelectRegion(contested);
        // A link arrives here as "battle", "pvp", "2", so its third element asks for the wide
        // type. Null or a shorter array doesn't match the pattern. The region has to be selected
        // before its type is set.
        if (args is [_, _, "2", ..])
            contested.SetWWRegionType(WideRegionType);
    }

    public void ChangeModeToTounaments()
    {
        ChangeMode(MapPanelMode.Tournaments, Page.SelectTournamentAction);
        Page.TournamentPanel.Show();
    }

    public void ChangeModeToCooperative()
    {
        ChangeMode(MapPanelMode.Cooperative, Page.SelectCooperativeAction);
        Page.CooperativePanel.Show();
    }

    public void SelectPvp(string[]? args = null) => ChangeModeToPvp(true, args);

    /// <summary>In the campaign an open region gives way to its mission cards; otherwise the map stays in sight.</summary>
    public void SelectRegion(GUIMainStrategicMapRegion region)
    {
        // Choosing the open region again does nothing. Whoever wants it opened afresh must
        // deselect it first, as ChangeMode does.
        if (SelectedRegion == region)
            return;
        DeselectRegionInstantly();
        SelectedRegion = region;
        region.OnSelectEvent();
        foreach (var other in m_regions.Where(other => other != region))
            other.OnOtherRegionSelectEvent();
        Page.SwipeListener.BringIntoView(region.ViewPoint.Transform.Position);
        // A mission whose reward still waits goes before the last available one.
        var missionId = BattleTabUtil.GetRegionForemostNotGetRewardMissionId(region.WwRegionId);
        if (missionId == BattleTabUtil.None)
            missionId = region.Missions.GetLastAvailableMissionId();
        // Cards need the campaign mode, an unlocked region and a known mission. If one is missing,
        // the map is uncovered, because the region opened before may have hidden it behind its own
        // cards.
        if (m_panelMode != MapPanelMode.Pve || MapContext.IsLocked(region.WwRegionId) || BattleTabUtil.GetMissionById(missionId) is not { } mission)
        {
            UncoverMap();
            return;
        }
        Page.RightPanel.ShowMissionInfo(mission, region.Missions);
        Page.SelectMissionPanel.Show(missionId);
        Hide();
    }

    /// <summary>
    /// Glides the camera back to the current part of the map. The early return keeps the camera
    /// still when no region is open.
    /// </summary>
    public void DeselectRegion()
    {
        if (SelectedRegion == null)
            return;
        Page.SwipeListener.TranslateToMapViewpointSlowly();
        Deselect(region => region.OnUpdateRegion());
    }

    /// <summary>
    /// Leaves the camera where it is, for callers that go straight on to another region or mode.
    /// </summary>
    public void DeselectRegionInstantly() => Deselect(region => region.OnOtherRegionDeselectEvent());

    /// <summary>The region chooses the mission that it shows.</summary>
    public void SelectMissionAndRegion(GUIMainStrategicMapRegion? region, int missionId)
    {
        if (region == null)
            return;
        // ChangeModeToPve picks a region of its own and comes back into this method. The mode is
        // Pve by then, so the nested call doesn't change it again, and the SelectRegion below
        // replaces that pick with the wanted region.
        if (m_panelMode != MapPanelMode.Pve)
            ChangeModeToPve(false);
        SelectRegion(region);
    }

    /// <summary>
    /// Numbers begin with 1 and the array with 0, so number 3 is element 2. Zero or a number past
    /// the end gives null, which is ignored.
    /// </summary>
    public void SelectMissionAndRegionByNumber(int number, int missionId) => SelectMissionAndRegion(m_regions.ElementAtOrDefault(number - 1), missionId);

    public void RecalculateRegionsActivity() => ForAll(region => region.UpdatePvePart());

    public void RecalculateRegionsLock() => ForAll(region => region.UpdatePveLock());

    /// <summary>
    /// The end of a turn closes the open region, but not while the map is hidden or shows another
    /// mode.
    /// </summary>
    public void RecalculateWorldWarActivity(bool newTurn)
    {
        ForAll(region => region.UpdatePvpPart());
        if (newTurn && SceneObject.ActiveInHierarchy && m_panelMode == MapPanelMode.Pvp)
            DeselectRegion();
    }

    public void OnReturnFromOtherMenu()
    {
        MakeCaption();
        if (m_panelMode == MapPanelMode.Cooperative)
            Page.CooperativePanel.Show();
        else if (m_panelMode == MapPanelMode.Tournaments)
            Page.TournamentPanel.Show();
    }

    public void MakeCaption()
    {
        // The header is left as it is when the main window doesn't exist or the mode is None.
        if (MainUI.Screen.GUIDispatcher.MainWindow.IsAlive(out var header) && texts.TryGetValue(m_panelMode, out var mode))
            header.HeaderStringId = mode.Header;
    }

    public void Show()
    {
        SceneObject.SetActive(true);
        DeselectRegion();
    }

    public void Hide() => SceneObject.SetActive(false);

    /// <summary>
    /// The mode must have an entry in the table of texts, or the lookup of its title throws.
    /// </summary>
    private void ChangeMode(MapPanelMode mode, BattleModeAction button)
    {
        MainUI.Screen.GUIDispatcher.MainWindow.SetActive(false);
        Page.TitleText.Text = FixedTexts.Get(texts[mode].Title);
        UncoverMap();
        m_mapObject.SetActive(mode is MapPanelMode.Pve or MapPanelMode.Pvp);
        m_backdrop.SetActive(!m_mapObject.ActiveSelf);
        // Has to precede MakeCaption, which takes the header's text from this field.
        m_panelMode = mode;
        // Without this, reopening the region that was open before would stop at the first test in
        // SelectRegion.
        DeselectRegionInstantly();
        Page.RightPanel.Hide(false);
        Page.TournamentPanel.Hide();
        Page.HideCooperativePanel();
        button.Toggle.Value = true;
        MakeCaption();
    }

    private void UncoverMap()
    {
        Page.SelectMissionPanel.Hide();
        SceneObject.SetActive(true);
    }

    /// <summary>
    /// The open region hears of it while SelectedRegion still names it. The field is cleared before
    /// the regions are told, so that one which looks there finds no selection.
    /// </summary>
    private void Deselect(Action<GUIMainStrategicMapRegion> tellEach)
    {
        if (SelectedRegion == null)
            return;
        SelectedRegion.OnDeselectEvent();
        SelectedRegion = null;
        ForAll(tellEach);
    }

    private void ForAll(Action<GUIMainStrategicMapRegion> action) => Array.ForEach(m_regions, action);
}
