/*
 * Joins each mission's point on the map to the button drawn for it. The anchor holds the mission's
 * id and its selected state, and passes the looked-up result to its button, where null stands for
 * a locked mission. A click on an open mission goes from the button to the container that the
 * anchor was initiated with. OnSelectEvent and OnDeselectEvent then play the selection effects,
 * and selecting also fills the right panel.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>A mission's point on the map. It switches itself off: players choose among the cards.</summary>
public sealed class GUIMainStrategicMapMissionAnchor : SceneComponent
{
    private const int SelectionTweens = 1;
    private const string SelectClip = "anim_mission_button_select";

    public int MissionId { get; set; }
    public bool IsSelected { get; private set; }
    public GUIMainStrategicMapMissionsContainer Container { get; private set; } = null!;
    public string MissionNumber => Container.GetMissionNumberById(MissionId);
    [field: FromTemplate] public GUIMainStrategicMapMissionButton MissionButton { get; private set; } = null!;

    /// <summary>
    /// MissionId must be set before this call, as both the lookup and the number depend on it.
    /// Container is stored first because MissionNumber reads it.
    /// </summary>
    public void Initiate(GUIMainStrategicMapMissionsContainer container)
    {
        Container = container;
        MissionButton.Initiate(this, BattleTabUtil.GetMissionById(MissionId), MissionNumber);
    }

    public void OnSelectEvent()
    {
        Mark(isSelected: true);
        // A locked mission has no result to show, so the point is marked but the panel keeps its
        // content.
        if (MissionButton.Mission is { } mission)
            MainUI.Map.RightPanel.ShowMissionInfo(mission, Container);
    }

    public void OnDeselectEvent() => Mark(isSelected: false);

    protected override void OnCreated() => SceneObject.SetActive(false);

    private void Mark(bool isSelected)
    {
        IsSelected = isSelected;
        // One clip serves both ways: selecting plays it from 0 forwards, deselecting from its end
        // with speed -1.
        var clip = MissionButton.Animation[SelectClip]!;
        (clip.Time, clip.Speed) = isSelected ? (0, 1) : (clip.Length, -1);
        MissionButton.Animation.Play(SelectClip);
        // Tweens of other groups below the anchor are left alone.
        foreach (var tween in GetComponentsInChildren<Tween>(true).Where(static tween => tween.Group == SelectionTweens))
            tween.Play(isSelected);
    }
}

public sealed class GUIMainStrategicMapMissionButton : SceneComponent, ILocalizable
{
    private const int CaptionText = 664, LockedText = 1583;
    private const float LockedAlpha = 0.5f;

    [FromTemplate] private UIWidget m_widget = null!;
    [FromTemplate] private UILabel m_caption = null!;
    [FromTemplate] private MissionStars m_stars = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    private GUIMainStrategicMapMissionAnchor m_owner = null!;
    private string m_missionNumber = "";

    /// <summary>Null while it is locked.</summary>
    public MissionResult? Mission { get; private set; }

    public ClipPlayer Animation => GetComponent<ClipPlayer>()!;

    public void Initiate(GUIMainStrategicMapMissionAnchor owner, MissionResult? mission, string missionNumber)
    {
        (m_owner, Mission, m_missionNumber) = (owner, mission, missionNumber);
        // The tutorial id is built from the mission's own id, so a locked button has none to give.
        if (mission != null)
            m_tutorialAnchor.Initiate("battle_mission_" + mission.Description.Id);
        OnLocalizationChange();
        m_widget.Alpha = mission == null ? LockedAlpha : 1;
        HighlightStars(mission?.Stars ?? 0, mission?.StarsHard ?? 0);
    }

    public void HighlightStars(int starsEasy, int starsHard) => m_stars.Show(starsEasy, starsHard);

    public void OnLocalizationChange() => m_caption.Text = Texts.Format(CaptionText, m_missionNumber);

    /// <summary>
    /// An open mission is selected through the container, not by calling the owner's OnSelectEvent
    /// here. A locked one only gives a hint.
    /// </summary>
    public void OnClick()
    {
        if (Mission != null)
            m_owner.Container.SelectAnchor(m_owner);
        else
            MainUI.Hint(Texts.Get(LockedText));
    }

    /// <summary>
    /// Clears the toggle whenever the button is enabled, so a state from before it was hidden does
    /// not return.
    /// </summary>
    protected override void OnEnabled() => GetComponent<UIToggle>()!.Value = false;
}
