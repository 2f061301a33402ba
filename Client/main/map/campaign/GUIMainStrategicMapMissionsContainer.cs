/*
 * Manages the mission buttons of one region for one faction and answers how far the player is
 * there. The ids come from the matching episode, the progress from BattleTabUtil, where a mission
 * that isn't open has no result. Ids and buttons are built on first use and then kept, while
 * progress is worked out on each call. After a change of progress RecalculateButtonsActivity has
 * to be called to pass it on to the buttons.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The missions that one faction plays in one region, in their order, and how far the player has got with them.</summary>
public sealed class GUIMainStrategicMapMissionsContainer : SceneComponent
{
    [FromTemplate] private SceneObject m_anchorTemplate = null!;
    [FromTemplate] private int m_fractionId;

    private bool m_isShown;

    /// <summary>
    /// Null if this faction has no episode in the region.
    /// </summary>
    public Episode? Episode => ClientMainContext.Episodes.Find(episode => episode.Region?.Id == RegionId && episode.Fraction.Id == m_fractionId);
    /// <summary>
    /// Kept after the first read, even when empty, so the episodes must be loaded by then. Callers
    /// get the kept list itself and must not change it.
    /// </summary>
    public List<int> GetMissionIds => field ??= Episode?.Missions.ConvertAll(static mission => mission.Id) ?? [];
    public GUIMainStrategicMapMissionAnchor? SelectedAnchor => Anchors.Find(static anchor => anchor.IsSelected);

    /// <summary>Made from the episode, so that the missions' ids stand in one place.</summary>
    private List<GUIMainStrategicMapMissionAnchor> Anchors => field ??= GetMissionIds.ConvertAll(AddAnchor);

    /// <summary>
    /// Has to sit below a region object; inactive parents are searched too.
    /// </summary>
    private int RegionId => GetComponentInParent<GUIMainStrategicMapRegion>(true)!.WwRegionId;
    private IEnumerable<MissionResult> OpenMissions => GetMissionIds.Select(BattleTabUtil.GetMissionById).OfType<MissionResult>();

    public int TotalMissionsCount() => GetMissionIds.Count;

    /// <summary>
    /// A mission counts as finished once it was won, whatever its stars; the open but unplayed one
    /// has Times 0.
    /// </summary>
    public int FinishedMissionsCount() => OpenMissions.Count(static mission => mission.Times > 0);

    /// <summary>
    /// Also true for a region without missions, 0 being equal to 0, which is why IsLastRegion first
    /// asks for an open one.
    /// </summary>
    public bool AllMissionsFinished() => FinishedMissionsCount() == TotalMissionsCount();

    public bool HasAvailableMission() => OpenMissions.Any();

    /// <summary>The campaign stands in this region.</summary>
    public bool IsLastRegion() => HasAvailableMission() && !AllMissionsFinished();

    /// <summary>
    /// The last in the episode's order, or None if the region has no open mission.
    /// </summary>
    public int GetLastAvailableMissionId() => OpenMissions.LastOrDefault()?.Description.Id ?? BattleTabUtil.None;

    /// <summary>Missions are counted through the whole campaign.</summary>
    public string GetMissionNumberById(int id) => !GetMissionIds.Contains(id) ? "" : ClientMainContext.Episodes
        .Where(episode => episode.Fraction.Id == m_fractionId).Sum(episode => episode.Missions.Count(mission => mission.Id <= id)).ToString();

    /// <summary>
    /// A mission that isn't open counts as 0, so the minimum rises above 0 only when the whole
    /// region has stars.
    /// </summary>
    public int MinStars() => Least(static mission => mission.Stars);

    public int MinHardStars() => Least(static mission => mission.StarsHard);

    public void RecalculateButtonsActivity() => Anchors.ForEach(anchor => anchor.Initiate(this));

    /// <summary>
    /// Null clears the selection. The chosen anchor gets its select event even if it was selected
    /// before, the others a deselect event only if they were.
    /// </summary>
    public void SelectAnchor(GUIMainStrategicMapMissionAnchor? anchorToSelect)
    {
        foreach (var anchor in Anchors)
        {
            if (anchor == anchorToSelect)
                anchor.OnSelectEvent();
            else if (anchor.IsSelected)
                anchor.OnDeselectEvent();
        }
    }

    public void SelectMissionsById(int id)
    {
        // An id from another region leaves the selection as it is.
        if (Anchors.Find(anchor => anchor.MissionId == id).IsAlive(out var found))
            SelectAnchor(found);
    }

    public void Show()
    {
        SelectAnchor(null);
        Animate(isShown: true, "anim_mission_button_2", "anim_map_missions_start", AudioFile.MainGUI.ItemIntRegionOpen);
    }

    public void Hide()
    {
        // A region that isn't shown must not play the closing animation and sound, and a second
        // call does nothing.
        if (m_isShown)
            Animate(isShown: false, "anim_mission_button_deselect", "anim_map_missions_finish", AudioFile.MainGUI.ItemIntRegionClose);
    }

    public void ClearAnimations() => GetComponent<UIWidget>()!.Alpha = 0;

    private void Animate(bool isShown, string buttonClip, string ownClip, AudioFile.MainGUI sound)
    {
        m_isShown = isShown;
        Anchors.ForEach(anchor => anchor.MissionButton.Animation.Play(buttonClip));
        AudioHelper.PlaySound(sound);
        GetComponent<ClipPlayer>()!.Play(ownClip);
    }

    private GUIMainStrategicMapMissionAnchor AddAnchor(int missionId)
    {
        var anchor = LoomTools.AddChild(SceneObject, m_anchorTemplate)!.GetComponent<GUIMainStrategicMapMissionAnchor>()!;
        anchor.MissionId = missionId;
        // Anchors is still being built at this point and its field not yet set, so Initiate must
        // not read Anchors or SelectedAnchor: that would start building a second set.
        anchor.Initiate(this);
        return anchor;
    }

    /// <summary>
    /// Stars of 3 and 2 with a third mission not open give 0. DefaultIfEmpty makes it 0 for a
    /// region without missions too, where Min would throw.
    /// </summary>
    private int Least(Func<MissionResult, int> stars) =>
        GetMissionIds.Select(id => BattleTabUtil.GetMissionById(id) is { } mission ? stars(mission) : 0).DefaultIfEmpty().Min();
}
