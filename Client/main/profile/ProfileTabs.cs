/*
 * Ties each tab of the profile page to one part of its window. Initialize must hand over the
 * profile first. A click goes to the parent GUIMainProfileTabsReconstructor; Select marks the tab,
 * sets the title, shows the part and reports it, and Deselect removes the mark and hides the part.
 * RankSystemTab and SecondSystemTab share PersonalInfoWindow, so the old tab has to be deselected
 * before the new one is selected, or its Hide would close the page just opened.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

public interface GUIMainProfileTabInterface
{
    void Select();

    void Deselect();
}

/// <summary>A tab of the profile page: it shows one of the page's parts, and names it in the title.</summary>
/// <param name="caption">By its own wording.</param>
public abstract class GUIMainProfileTab(string caption, string eventId, string trackedAs) : SceneComponent, GUIMainProfileTabInterface, ILocalizable
{
    [FromTemplate(Name = "label")] private UILabel m_name = null!;
    [FromTemplate(Name = "chosen")] private SceneObject select_obj = null!;

    /// <summary>Others don't get to see this part.</summary>
    public virtual bool IsForOwnProfile => false;

    /// <summary>
    /// Null until Initialize, so neither Select nor UpdateIndicator may come before it in tabs that
    /// read the profile.
    /// </summary>
    protected PublicProfile Profile { get; private set; } = null!;

    protected GUIMainProfileWindow Window => MainUI.Screen.GUIDispatcher.ProfileWindow!;

    public void Initialize(PublicProfile profile) => Profile = profile;

    public void OnLocalizationChange() => m_name.Text = FixedTexts.Get(caption);

    public void Select()
    {
        select_obj.SetActive(true);
        // Copies the label, which OnCreated has already filled in the current language.
        Window.TitleLabel.Text = m_name.Text;
        ShowPart();
        MainTracking.Report(Window.EventOf(eventId), trackedAs);
    }

    public void Deselect()
    {
        select_obj.SetActive(false);
        HidePart();
    }

    /// <summary>
    /// Goes through the parent and not straight to Select, because the tab doesn't know which other
    /// one to deselect. The argument lets the search include inactive parents.
    /// </summary>
    public void OnClick() => GetComponentInParent<GUIMainProfileTabsReconstructor>(true)!.SetActiveTab(this);

    protected abstract void ShowPart();

    protected abstract void HidePart();

    protected override void OnCreated() => OnLocalizationChange();
}

public sealed class RankSystemTab() : GUIMainProfileTab(OverviewText, CustomEvent.panel_self_profile_baseinfo_event_id, CustomEvent.panel_base_info_tab_click)
{
    private const string OverviewText = "基本资料";

    protected override void ShowPart() => Window.PersonalInfoWindow.Show(Profile, isFirst: true);

    protected override void HidePart() => Window.PersonalInfoWindow.Hide();
}

/// <summary>The account's commander on the other side.</summary>
public sealed class SecondSystemTab() : GUIMainProfileTab("第二档案", CustomEvent.panel_second_profile_event_id, CustomEvent.panel_second_profile_tab_click)
{
    public override bool IsForOwnProfile => true;

    /// <summary>
    /// The same window as RankSystemTab uses; isFirst turns it into the second commander's page,
    /// with the button for changing over.
    /// </summary>
    protected override void ShowPart() => Window.PersonalInfoWindow.Show(Profile, isFirst: false);

    protected override void HidePart() => Window.PersonalInfoWindow.Hide();
}

public sealed class BattleDataInfoTab() : GUIMainProfileTab("对战资料", CustomEvent.panel_self_battle_info_event_id, CustomEvent.panel_battle_info_tab_click)
{
    [FromTemplate] private SceneObject m_indicatorUndistributedPoints = null!;

    /// <summary>
    /// HaveAvailablePoints takes no player, so the id is compared first, and another player's page
    /// doesn't show the mark.
    /// </summary>
    public void UpdateIndicator() =>
        m_indicatorUndistributedPoints.SetActive(Profile.Id == MainUI.Player.Id && GUIMainProfileSkillPointsPanel.HaveAvailablePoints);

    protected override void ShowPart() => Window.BattleInfoWindow.Show(Profile);

    protected override void HidePart() => Window.BattleInfoWindow.Hide();
}

/// <summary>The server tells only the player's own battles.</summary>
public sealed class GUIMainProfileBattleListTab() : GUIMainProfileTab("历史战绩", CustomEvent.panel_battle_history_event_id, CustomEvent.panel_battle_history_tab_click)
{
    public override bool IsForOwnProfile => true;

    /// <summary>
    /// Takes no profile, unlike the other parts, as the list is always the player's own.
    /// </summary>
    protected override void ShowPart() => Window.BattleList.Show();

    protected override void HidePart() => Window.BattleList.Hide();
}

public sealed class MetasTab() : GUIMainProfileTab(HonoursText, CustomEvent.panel_self_profile_baseinfo_event_id, CustomEvent.panel_medal_click)
{
    private const string HonoursText = "荣耀资料";

    protected override void ShowPart() => Window.AwardPanel.Show(Profile);

    protected override void HidePart() => Window.AwardPanel.Hide();
}
