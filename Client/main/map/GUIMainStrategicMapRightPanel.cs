/*
 * Keeps one element at a time on the right of the battle page and remembers it in m_activeElement.
 * The Show methods fill an element and pass it to Switch, which hides the previous one and lets
 * Present put up the new one with its collider and scroll view. The Update methods bring later
 * data, and most of them first ask IsShown, so that data for an element which has gone is dropped.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The right side of the battle page, which shows one of its elements at a time.</summary>
public sealed class GUIMainStrategicMapRightPanel : SceneComponent
{
    [FromTemplate] private GUIMainStrategicMapMissionInfo m_missionInfo = null!;
    [FromTemplate] private GUIMainStrategicMapLockInfo m_lockInfo = null!;
    [FromTemplate] private GUIMainStrategicMapWwInfo m_wwInfo = null!;
    [FromTemplate] private GUIMainStrategicMapWwRegionInfo m_wwRegionInfo = null!;
    [FromTemplate] private GUIMainStrategicMapWwButtons m_wwButtons = null!;
    [FromTemplate] private GUIMainStrategicMapWwAnyRegionInfo m_anyRegionInfo = null!;
    [FromTemplate] private Collider m_collider = null!;
    [FromTemplate] private UIDragScroll m_dragScroll = null!;

    /// <summary>
    /// Null when nothing is shown. It changes together with the collider, in Hide and Present.
    /// </summary>
    private ISmRightPanelElement? m_activeElement;

    [field: FromTemplate] public GUIMainStrategicMapTournamentsButtons TournamentsButtons { get; private set; } = null!;
    [field: FromTemplate] public GUIMainStrategicMapSkirmishButtons SkirmishButtons { get; private set; } = null!;

    public void ShowMissionInfo(MissionResult mission, GUIMainStrategicMapMissionsContainer activeMissionsContainer)
    {
        // When the element is already up it is refilled in place, without being hidden and shown
        // again as Switch would do.
        if (!IsShown(m_missionInfo))
            Hide(false);
        m_missionInfo.FillInfo(mission, activeMissionsContainer);
        Present(m_missionInfo, true);
    }

    public void ShowLockInfo()
    {
        // This element takes no data, so there is nothing to do when it already stands there.
        if (!IsShown(m_lockInfo))
            Switch(m_lockInfo, true);
    }

    public void ShowWwRegionInfo(WorldWarRegion region)
    {
        // The element is filled at once with what is known. When the answer arrives, the window
        // calls UpdateInfo, which fills it again if it is still shown.
        MainUI.Map.BattleTab.TryToSendWorldWardUpdateRequest(false);
        m_wwRegionInfo.SetCurrentRegion(region);
        m_wwRegionInfo.FillInfo();
        Switch(m_wwRegionInfo, true);
    }

    public void ShowWwAnyRegionInfo(WorldWarRegion region)
    {
        // The list of clans comes later: the window hands the answer to UpdateRegionInfo.
        ClientMainContext.Network.SendMessageAsync(new WorldWarRegionInfoRequest { Region = region.Region });
        m_anyRegionInfo.SetCurrentRegion(region);
        m_anyRegionInfo.FillInfo();
        Switch(m_anyRegionInfo, true);
    }

    public void ShowWwInfo()
    {
        MainUI.Map.BattleTab.TryToSendWorldWardUpdateRequest(false);
        m_wwInfo.FillInfo();
        Switch(m_wwInfo, true);
    }

    /// <summary>Nothing stands beside a search, though a turn of the war may end meanwhile.</summary>
    public void ShowWwButtons()
    {
        if (MainUI.Map.SearchingPvp)
            Hide(false);
        else
            Switch(m_wwButtons, false);
    }

    public void ShowTournamentsButtons() => Switch(TournamentsButtons, false);

    public void ShowSkirmishButtons() => Switch(SkirmishButtons, false);

    /// <summary>
    /// May be called when nothing is shown. The collider is switched off too, so that the empty
    /// panel doesn't catch the pointer.
    /// </summary>
    public void Hide(bool instantly)
    {
        m_activeElement?.Hide(instantly);
        m_activeElement = null;
        m_collider.Enabled = false;
    }

    /// <summary>
    /// Goes to the mission element whether or not it is the active one.
    /// </summary>
    public void UpdateMissionInfo() => m_missionInfo.RefillInfo();

    public void UpdateInfo()
    {
        if (IsShown(m_wwInfo))
            m_wwInfo.FillInfo();
        if (IsShown(m_wwRegionInfo))
            m_wwRegionInfo.FillInfo();
    }

    public void UpdateRegionInfo(List<RatingPublicClan> topClans)
    {
        if (IsShown(m_anyRegionInfo))
            m_anyRegionInfo.FillList(topClans);
    }

    public void UpdatePvpPrices()
    {
        if (IsShown(m_wwRegionInfo))
            m_wwRegionInfo.FillPricesInfo();
    }

    public void UpdateGoToBattleAction() => m_missionInfo.UpdateGoToBattleAction();

    public void SetWWRegionType(int type) => m_wwRegionInfo.SetWWRegionType(type);

    private bool IsShown(ISmRightPanelElement element) => m_activeElement == element;

    private void Switch(ISmRightPanelElement element, bool takesPointer)
    {
        Hide(false);
        Present(element, takesPointer);
    }

    /// <summary>
    /// Expects that the previous element has been hidden. The collider is on for the information
    /// elements and off for the rows of buttons.
    /// </summary>
    private void Present(ISmRightPanelElement element, bool takesPointer)
    {
        element.Show();
        m_activeElement = element;
        m_collider.Enabled = takesPointer;
        m_dragScroll.ScrollView = element.ScrollView;
    }
}
