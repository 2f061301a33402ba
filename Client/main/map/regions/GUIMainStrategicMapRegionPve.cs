/*
 * Draws a campaign region on the strategic map and decides whether it looks locked, open or won.
 * Redraw is where the region's state, its mission counts and the lock become visibility and paint;
 * Initiate, UpdateMissionsStatus and UpdateLockStatus end there. The progress indicator gets its
 * numbers from the region passed to it, while the lock indicator reads its stars from shared
 * campaign data and the level table.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>A region in the campaign: the enemy's until all its missions are won.</summary>
public sealed class GUIMainStrategicMapRegionPve : RegionPart
{
    [FromTemplate] private SceneObject m_progressIndicatorTemplate = null!;
    [FromTemplate] private SceneObject m_lockIndicatorTemplate = null!;
    [FromTemplate] private SceneObject m_redPoint = null!;
    [FromTemplate] private GUIMainStrategicMapMissionsContainer m_confMissionsContainer = null!, m_resMissionsContainer = null!;

    private GUIMainStrategicMapRegionProgressIndicator? m_progressIndicator;
    private GUIMainStrategicMapRegionLockIndicator? m_lockIndicator;

    /// <summary>
    /// Evaluated on each read, so it follows the player's current faction.
    /// </summary>
    public GUIMainStrategicMapMissionsContainer ActiveMissionsContainer =>
        MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID ? m_confMissionsContainer : m_resMissionsContainer;

    /// <summary>
    /// The field starts as null and goes in by ref, so that Indicator can store what it makes from
    /// the template.
    /// </summary>
    public GUIMainStrategicMapRegionProgressIndicator ProgressIndicator => Indicator(ref m_progressIndicator, m_progressIndicatorTemplate);
    public GUIMainStrategicMapRegionLockIndicator LockIndicator => Indicator(ref m_lockIndicator, m_lockIndicatorTemplate);

    private bool IsLocked => MapContext.IsLocked(Region.WwRegionId);

    public void Initiate()
    {
        ActiveMissionsContainer.SetActive(true);
        ToHiddenState();
        UpdateMissionsStatus();
        UpdateLockStatus();
    }

    public void UpdateMissionsStatus()
    {
        // Comes before Redraw, which queries the same container.
        ActiveMissionsContainer.RecalculateButtonsActivity();
        Redraw();
    }

    public void UpdateLockStatus()
    {
        // Only a locked region requests the star value, and Redraw follows at once without waiting
        // for an answer.
        if (IsLocked)
            LockIndicator.UpdateStars();
        Redraw();
    }

    public void UpdatePveMission() => ToDefaultState();

    public void OnGoToOtherMenuEvent()
    {
        ActiveMissionsContainer.ClearAnimations();
        MainUI.Map.RightPanel.Hide(true);
    }

    protected override void Redraw()
    {
        var missions = ActiveMissionsContainer;
        missions.Hide();
        var (isDefault, hasMissions) = (State == RegionPartState.Default, missions.TotalMissionsCount() > 0);
        // && binds tighter than ||: a region is closed when it is locked, or when it has missions
        // and none is available. An unlocked region with 0 missions counts as open.
        var isClosed = IsLocked || hasMissions && !missions.HasAvailableMission();
        LockIndicator.SetActive(isClosed && (isDefault || State == RegionPartState.Zoomed));
        m_redPoint.SetActive(isDefault && BattleTabUtil.GetRegionForemostNotGetRewardMissionId(Region.WwRegionId) != BattleTabUtil.None);
        // A hidden region returns before the painting below, so it keeps the paint it had.
        if (State == RegionPartState.Hidden)
        {
            ProgressIndicator.Hide();
            return;
        }
        ProgressIndicator.UpdateStarsAndCompletedMissions(Region, isDefault && !isClosed);
        ProgressIndicator.Show();
        var own = MainUI.Player.Fraction.Id;
        // The sum of both ids less the own one gives the other faction: with ids 1 and 2 and own
        // 1, that is 1 + 2 - 1 = 2. A region without missions stays the enemy's.
        var holder = hasMissions && missions.AllMissionsFinished() ? own : Fraction.CONFEDERATION_ID + Fraction.RESISTANCE_ID - own;
        // The sign carries a mark beside the faction: a negative id stands for the last region in
        // the default state.
        Region.Painter.SetFractionIdAndShaded(isDefault && missions.IsLastRegion() ? -holder : holder, State == RegionPartState.Shaded);
    }
}

/// <summary>A region's name, with a dot for each of its missions.</summary>
public sealed class GUIMainStrategicMapRegionProgressIndicator : AppearingPart
{
    private const int SlotWidth = 16;

    [FromTemplate] private UISprite[] m_complete = [];
    [FromTemplate] private UISprite m_backLevel = null!;
    [FromTemplate] private UIGrid m_completeGrid = null!;
    [FromTemplate] private UILabel m_name = null!;

    public void UpdateStarsAndCompletedMissions(GUIMainStrategicMapRegion region, bool showsMissions)
    {
        m_name.Text = MapContext.NameOf(region.PVPPart.WwRegion);
        // A total of 0 switches off the dots and their back plate, leaving just the name.
        var (total, finished) = (showsMissions ? region.Missions.TotalMissionsCount() : 0, region.Missions.FinishedMissionsCount());
        foreach (var (index, slot) in m_complete.Index())
        {
            // With 5 missions of which 2 are finished, slots 0 to 4 are on and slots 0 and 1 are
            // filled. Missions beyond the length of m_complete get no dot.
            slot.SetActive(index < total);
            slot.SpriteName = index < finished ? "map_missions_namber" : "map_missions_namber_empty";
        }
        m_backLevel.SetActive(total > 0);
        // One slot wider than the dots: 5 missions give 16 * 6 = 96.
        m_backLevel.Width = SlotWidth * (total + 1);
        m_completeGrid.Reposition();
    }
}

public sealed class GUIMainStrategicMapRegionLockIndicator : SceneComponent
{
    public static int GetStars() => BattleTabUtil.CurrMission;

    /// <summary>The stars that open the locked region; 0 when its table doesn't list it.</summary>
    public static int GetUnlockStars()
    {
        ConfigManager.GetConfig<RegionLevel>("region_level", out var levels);
        return levels.GetValueOrDefault($"{MapContext.War.EpisodeLock.Region?.Id}")?.unlock ?? 0;
    }

    /// <summary>
    /// Only sends the request; GetStars returns whatever BattleTabUtil.CurrMission holds when it is
    /// called.
    /// </summary>
    public void UpdateStars() => BattleTabProxy.SendGetMissionCurr();

    private sealed class RegionLevel
    {
        public int unlock { get; set; }
    }
}
