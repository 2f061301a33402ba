namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The mission cards of the selected region, between those of its neighbours, which lie out of view.</summary>
public sealed class GUIMainStrategicMapSelectMissionPanel : SceneComponent
{
    [FromTemplate] private UISprite m_regionSelectIcon = null!;
    [FromTemplate] private UILabel m_regionSelectName = null!;
    [FromTemplate] private GUIMainStrategicMapSelectMissionRegionItem m_current = null!;
    [FromTemplate] private GUIMainStrategicMapSelectMissionRegionItem m_previous = null!;
    [FromTemplate] private GUIMainStrategicMapSelectMissionRegionItem m_next = null!;
    [FromTemplate] private SceneObject m_buttonPrevious = null!;
    [FromTemplate] private SceneObject m_buttonNext = null!;
    [FromTemplate] private Transform m_scenery = null!;

    public bool IsPanelShow => SceneObject.ActiveSelf;
    public int SelectMissionId { get; private set; }
    public int SelectRegionId => m_current.Region!.WwRegionId;

    private static GUIMainStrategicMapPanel Map => MainUI.Map.MapPanel;

    public void Show(int selectMissionId)
    {
        SceneObject.SetActive(true);
        var region = Map.SelectedRegion!;
        m_current.Show(region);
        m_previous.Show(OpenRegion(region.WwRegionId - 1));
        m_next.Show(OpenRegion(region.WwRegionId + 1));
        m_buttonPrevious.SetActive(CanMovePrev());
        m_buttonNext.SetActive(CanMoveNext());
        m_regionSelectName.Text = MapContext.NameOf(region.PVPPart.WwRegion);
        var fromMiddle = region.WwRegionId - (GUIMainStrategicMapPanel.CampaignRegions + 1) / 2f;
        m_regionSelectIcon.Transform.LocalPosition = new Vector3(fromMiddle * m_regionSelectIcon.Width, 0, 0);
        m_scenery.LocalPosition = -region.Transform.LocalPosition * new Vector3(0.6f, 0.3f, 0);
        RefreshMissionMask(selectMissionId);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void RefreshMissionMask(int selectMissionId)
    {
        SelectMissionId = selectMissionId;
        foreach (var page in new[] { m_current, m_previous, m_next })
            page.RefreshMissionItemMaskShow(selectMissionId);
    }

    public bool MoveRegion(bool isNext)
    {
        if (!(isNext ? m_next : m_previous).Region.IsAlive(out var region))
            return false;
        Map.SelectRegion(region);
        return true;
    }

    public bool CanMovePrev() => m_previous.Region != null;

    public bool CanMoveNext() => m_next.Region != null;

    private static GUIMainStrategicMapRegion? OpenRegion(int id) =>
        Map.Regions.ElementAtOrDefault(id - 1).IsAlive(out var region) && region.Missions.HasAvailableMission() ? region : null;
}

public sealed class GUIMainStrategicMapSelectMissionRegionItem : SceneComponent
{
    [FromTemplate] private GUIMainStrategicMapSelectMissionItem[] m_missionItems = [];

    /// <summary>Null while the page isn't in use.</summary>
    public GUIMainStrategicMapRegion? Region { get; private set; }

    public void Show(GUIMainStrategicMapRegion? region)
    {
        Region = region;
        var ids = region == null ? [] : region.Missions.GetMissionIds;
        foreach (var (index, card) in m_missionItems.Index())
        {
            card.SetActive(index < ids.Count);
            if (index < ids.Count)
                card.RefreshItemShow(BattleTabUtil.GetMissionById(ids[index]), region!.Missions.GetMissionNumberById(ids[index]));
        }
    }

    public void RefreshMissionItemMaskShow(int curSelectMissionId) => Array.ForEach(m_missionItems, card => card.RefreshMaskShow(curSelectMissionId));
}

public sealed class GUIMainStrategicMapSelectMissionItem : SceneComponent
{
    [FromTemplate] private SceneObject m_unLockEffect = null!;
    [FromTemplate] private SceneObject m_lockEffect = null!;
    [FromTemplate] private UILabel m_missionName = null!;
    [FromTemplate] private SceneObject m_selection = null!;
    [FromTemplate] private SceneObject m_redPoint = null!;
    [FromTemplate] private MissionStars m_stars = null!;

    private MissionResult? m_missionResult;

    /// <param name="missionResult">Null for a mission that is still locked.</param>
    public void RefreshItemShow(MissionResult? missionResult, string missionNumber)
    {
        m_missionResult = missionResult;
        m_unLockEffect.SetActive(missionResult != null);
        m_lockEffect.SetActive(missionResult == null);
        if (missionResult == null)
            return;
        m_missionName.Text = $"{missionNumber}. {MapContext.TitleOf(missionResult)}";
        m_stars.Show(missionResult.Stars);
        m_redPoint.SetActive(BattleTabUtil.NormalNotHasGetReward.Contains(missionResult.Description.Id));
    }

    public void RefreshMaskShow(int curSelectMissionId) => m_selection.SetActive(m_missionResult?.Description.Id == curSelectMissionId);

    public void OnClickItem()
    {
        if (m_missionResult == null)
            return;
        var page = MainUI.Map;
        page.SelectMissionPanel.RefreshMissionMask(m_missionResult.Description.Id);
        page.RightPanel.ShowMissionInfo(m_missionResult, page.MapPanel.SelectedRegion!.Missions);
    }
}

/// <summary>Drags the pages of cards; a drag over a sixth of the screen turns to the neighbouring region.</summary>
public sealed class GUIMainStrategicMapSelectMissionSwipeListener : HorizontalSwipe
{
    private const float TurningShare = 1f / 6;

    [FromTemplate] private GUIMainStrategicMapSelectMissionPanel m_cards = null!;
    [FromTemplate] private UIWidget m_swipePanel = null!;

    public void MoveToNextRegion() => m_cards.MoveRegion(true);

    public void MoveToPrevRegion() => m_cards.MoveRegion(false);

    protected override void Follow(float pixels, bool isReleased)
    {
        var share = pixels / Display.Width;
        var follows = !isReleased && (share < 0 ? m_cards.CanMoveNext() : m_cards.CanMovePrev());
        m_swipePanel.Transform.LocalPosition = new Vector3(follows ? share * m_swipePanel.Width : 0, 0, 0);
        if (isReleased && Math.Abs(share) > TurningShare)
            m_cards.MoveRegion(share < 0);
    }
}
