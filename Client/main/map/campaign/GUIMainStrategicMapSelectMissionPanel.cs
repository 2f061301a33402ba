/*
 * Shows the selected region's missions as cards and lets the player pick one or turn to a
 * neighbouring region. The panel's Show fills three pages from the map's selected region; each
 * page sizes its cards and fills them from the episode and BattleTabUtil. A click on a card moves
 * the selection mark and opens the briefing. Arrows and swipes go through MoveRegion, which just
 * selects the region on the map; the pages get their new content when Show is called again.
 */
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
    /// <summary>
    /// Can be read only after Show has given the middle page its region.
    /// </summary>
    public int SelectRegionId => m_current.Region!.WwRegionId;

    private static GUIMainStrategicMapPanel Map => MainUI.Map.MapPanel;
    private GUIMainStrategicMapSelectMissionRegionItem[] Pages => [m_current, m_previous, m_next];

    /// <summary>
    /// The map must have a selected region. The mission id decides which card is marked; one that
    /// matches no open card leaves them all unmarked.
    /// </summary>
    public void Show(int selectMissionId)
    {
        SceneObject.SetActive(true);
        var region = Map.SelectedRegion!;
        m_current.Show(region);
        m_previous.Show(OpenRegion(region.WwRegionId - 1));
        m_next.Show(OpenRegion(region.WwRegionId + 1));
        // The arrows ask the neighbouring pages for their region, so those have to be filled
        // first.
        m_buttonPrevious.SetActive(CanMovePrev());
        m_buttonNext.SetActive(CanMoveNext());
        m_regionSelectName.Text = MapContext.NameOf(region.PVPPart.WwRegion);
        // Places the icon relative to the middle of the row: in a row of 8 regions the middle is
        // 4.5, so region 1 lies 3.5 icon widths to the left and region 8 as far to the right.
        var fromMiddle = region.WwRegionId - (GUIMainStrategicMapPanel.CampaignRegions + 1) / 2f;
        m_regionSelectIcon.Transform.LocalPosition = new Vector3(fromMiddle * m_regionSelectIcon.Width, 0, 0);
        // A point of the scenery appears at its own position times the scale, plus the scenery's
        // position. The negated product therefore brings the selected region to the origin.
        m_scenery.LocalPosition = -region.Transform.LocalPosition * m_scenery.LocalScale;
        // Comes after the pages are filled, since a card compares the id with the mission it got
        // there.
        RefreshMissionMask(selectMissionId);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void RefreshMissionMask(int selectMissionId)
    {
        SelectMissionId = selectMissionId;
        Array.ForEach(Pages, page => page.RefreshMissionItemMaskShow(selectMissionId));
    }

    public void RefreshMissionRedPoint() => Array.ForEach(Pages, static page => page.RefreshMissionRedPoint());

    /// <summary>
    /// Tells whether there was a region to turn to; without one, nothing changes.
    /// </summary>
    public bool MoveRegion(bool isNext)
    {
        if (!(isNext ? m_next : m_previous).Region.IsAlive(out var region))
            return false;
        Map.SelectRegion(region);
        return true;
    }

    public bool CanMovePrev() => m_previous.Region != null;

    public bool CanMoveNext() => m_next.Region != null;

    /// <summary>
    /// Ids start at 1, so region 1 has no previous one: index -1 gives null. A region without an
    /// open mission counts as missing, which ends the turning at the campaign's front.
    /// </summary>
    private static GUIMainStrategicMapRegion? OpenRegion(int id) =>
        Map.Regions.ElementAtOrDefault(id - 1).IsAlive(out var region) && region.Missions.HasAvailableMission() ? region : null;
}

/// <summary>One page of cards: the fewer, the larger.</summary>
public sealed class GUIMainStrategicMapSelectMissionRegionItem : SceneComponent
{
    [FromTemplate] private GUIMainStrategicMapSelectMissionItem[] m_missionItems = [];
    [FromTemplate] private UIGrid m_cards = null!;
    [FromTemplate] private float m_gap;

    /// <summary>For one card, for two, and so on; the last serves all higher numbers.</summary>
    [FromTemplate] private Vector2[] m_cardSizes = [];

    /// <summary>Null while the page isn't in use.</summary>
    public GUIMainStrategicMapRegion? Region { get; private set; }

    /// <summary>
    /// Null empties the page and hides its cards. Any other region must have an episode.
    /// </summary>
    public void Show(GUIMainStrategicMapRegion? region)
    {
        Region = region;
        RefreshMissionShow(region == null ? [] : region.Missions.Episode!.Missions);
    }

    public void RefreshMissionItemMaskShow(int curSelectMissionId) => Array.ForEach(m_missionItems, card => card.RefreshMaskShow(curSelectMissionId));

    public void RefreshMissionRedPoint() => Array.ForEach(m_missionItems, static card => card.RefreshRedPoint());

    private void RefreshMissionShow(List<MissionDescription> missions)
    {
        // With three sizes, five missions take the third, and an empty page takes the first. At
        // least one size must be set, as Clamp throws when its upper bound is below 1.
        var size = m_cardSizes[Math.Clamp(missions.Count, 1, m_cardSizes.Length) - 1];
        foreach (var (index, card) in m_missionItems.Index())
        {
            // Cards are reused from region to region, so surplus ones are hidden; missions beyond
            // the last card aren't shown.
            card.SetActive(index < missions.Count);
            if (index >= missions.Count)
                continue;
            var frame = card.GetComponent<UIWidget>()!;
            (frame.Width, frame.Height) = ((int)size.X, (int)size.Y);
            card.RefreshItemShow(missions[index], Region!.Missions.GetMissionNumberById(missions[index].Id));
        }
        (m_cards.CellWidth, m_cards.CellHeight) = (size.X + m_gap, size.Y + m_gap);
        // Laid out last, once it is settled which cards are active and how large a cell is.
        m_cards.Reposition();
    }
}

/// <summary>A mission's card. While the mission is locked it shows name and picture dimmed, and a click tells how to open it.</summary>
public sealed class GUIMainStrategicMapSelectMissionItem : SceneComponent
{
    private const int LockedText = 30285;

    [FromTemplate] private SceneObject m_unLockEffect = null!, m_lockEffect = null!, m_selection = null!, m_redPoint = null!;
    [FromTemplate] private UILabel m_missionName = null!;
    [FromTemplate] private MissionPicture m_picture = null!;
    [FromTemplate] private MissionStars m_stars = null!;

    /// <summary>
    /// Null means locked: BattleTabUtil knows no result for a mission that isn't open.
    /// </summary>
    private MissionResult? m_missionResult;

    private bool MissionLocked => m_missionResult == null;

    public void RefreshItemShow(MissionDescription mission, string missionNumber)
    {
        m_missionResult = BattleTabUtil.GetMissionById(mission.Id);
        m_unLockEffect.SetActive(!MissionLocked);
        m_lockEffect.SetActive(MissionLocked);
        m_missionName.Text = $"{missionNumber}. {MapContext.TitleOf(mission)}";
        m_picture.Show(mission);
        m_stars.Show(m_missionResult?.Stars ?? 0);
        RefreshRedPoint();
    }

    /// <summary>
    /// Separate from RefreshItemShow, so that a claimed reward can clear the point without
    /// refilling the card.
    /// </summary>
    public void RefreshRedPoint() =>
        m_redPoint.SetActive(m_missionResult != null && BattleTabUtil.NormalNotHasGetReward.Contains(m_missionResult.Description.Id));

    /// <summary>
    /// A locked card has no id to compare, so it is never marked.
    /// </summary>
    public void RefreshMaskShow(int curSelectMissionId) => m_selection.SetActive(m_missionResult?.Description.Id == curSelectMissionId);

    public void OnClickItem()
    {
        if (m_missionResult == null)
        {
            MainUI.Hint(Texts.Get(LockedText));
            return;
        }
        var page = MainUI.Map;
        // Moves the mark on all pages before the briefing opens; the map's selected region
        // supplies the missions container.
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

    /// <summary>
    /// Called with the way dragged so far and whether the finger was lifted. Working with the share
    /// of the screen makes the drag feel alike on all widths: on 1920 pixels the turn needs more
    /// than 320, and -400 leads to the next region.
    /// </summary>
    protected override void Follow(float pixels, bool isReleased)
    {
        var share = pixels / Display.Width;
        // The cards follow the finger only towards a region that can be opened. In the other
        // direction, and on release, they go back to the middle.
        var follows = !isReleased && (share < 0 ? m_cards.CanMoveNext() : m_cards.CanMovePrev());
        m_swipePanel.Transform.LocalPosition = new Vector3(follows ? share * m_swipePanel.Width : 0, 0, 0);
        if (isReleased && Math.Abs(share) > TurningShare)
            m_cards.MoveRegion(share < 0);
    }
}
