/*
 * Shows a profile page with tabs, for the player or for somebody else. ShowInfo stores whose
 * profile it is; OnActivated hands Proifle to the tab strip, which hides the tabs meant for one's
 * own profile and selects the first. Tabs reach their panels through this window's properties, as
 * the achievements tab does with AchievementsReconstructor. The choice between own and other rests
 * on m_profile, which is null for the player's own and is cleared when the page is disabled.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The profile of the player or, until the page is left, of somebody else.</summary>
public sealed class GUIMainProfileWindow : GUIMainAbstractWindow
{
    private const string TitlePath = "anchor_left/TxtTitle";
    private const int RuleTitleText = 270000, RuleText = 30226, LooksText = 44064;

    [FromTemplate] private GUIMainProfileTabsReconstructor m_leftGrid = null!;
    [FromTemplate] private GUIProfileChangeHeadWindow m_changeHeadWindow = null!;
    private PublicProfile? m_profile;

    [field: FromTemplate(Name = "m_personal_window")] public PersonalInfoWindow PersonalInfoWindow { get; private set; } = null!;
    [field: FromTemplate(Name = "m_battle_info_window")] public BattleInfoWindow BattleInfoWindow { get; private set; } = null!;
    [field: FromTemplate(Name = "m_awards")] public GUIMainProfileAwards AwardPanel { get; private set; } = null!;

    [field: FromTemplate(Name = "m_battleList")] public GUIMainProfileBattleList BattleList { get; private set; } = null!;
    [field: FromTemplate(Name = "m_achievements")] public GUIMainProfileAchievementsReconstructor AchievementsReconstructor { get; private set; } = null!;

    [field: FromTemplate(Name = "m_honorScoreWindow")] public HonorScoreWindow HonorScoreWindow { get; private set; } = null!;

    /// <summary>Whose profile is shown.</summary>
    public PublicProfile Proifle => m_profile ?? MainUI.Player;

    public UILabel TitleLabel => m_wifiBatteryMoney!.Find(TitlePath)!.GetComponent<UILabel>()!;

    protected override bool HasHelp => true;

    private bool IsOwn => Proifle.Id == MainUI.Player.Id;

    /// <summary>Anybody's profile, also the player's own.</summary>
    public static void Open(int profileId) => MainUI.AskWhenFree<ProfileStatisticsAnswer>(
        MainUI.Screen, new ProfileStatisticsRequest { Profile = new PublicProfile(profileId) }, answer =>
        {
            // An answer without a profile opens nothing.
            if (answer.Profile != null)
                GUIMainWindowHelper.OpenPage<GUIMainProfileWindow>(GUIWindowType.Profile, page => page.ShowInfo(answer.Profile));
        });

    /// <summary>While the page is on its way in it fills itself a little later.</summary>
    public void ShowInfo(PublicProfile profile)
    {
        // The player's own profile is stored as null, so that Proifle reads MainUI.Player each
        // time and not an object received earlier.
        m_profile = profile.Id == MainUI.Player.Id ? null : profile;
        // A page that is already active gets no new activation from being opened, so it is filled
        // again here.
        if (Dispatcher.ActiveWindow == this)
            OnActivated();
    }

    /// <summary>
    /// Calls the base method directly and so leaves the page even while the heads and frames are
    /// open, where BackPage would only close those.
    /// </summary>
    public void Hide() => base.BackPage();

    /// <summary>From the heads and frames back to the profile.</summary>
    public override void BackPage()
    {
        // Goes back by one step: with the heads and frames closed it leaves the page, otherwise it
        // closes them and returns to the first tab.
        if (!m_changeHeadWindow.IsActiveAndEnabled)
        {
            base.BackPage();
            return;
        }
        m_changeHeadWindow.OnClickClose();
        m_leftGrid.UpdateTabContent();
    }

    /// <summary>
    /// The order matters: Initiate gives the tabs their profile and deselects them all, so the
    /// first tab can be selected only afterwards. The heads and frames are closed first, as they
    /// may still be open from an earlier visit.
    /// </summary>
    public override void OnActivated()
    {
        InitTopBar();
        m_changeHeadWindow.OnClickClose();
        m_leftGrid.Initiate(Proifle);
        m_leftGrid.UpdateTabContent();
    }

    public override void OnClickHelp()
    {
        MainTracking.Report(EventOf(CustomEvent.panel_self_profile_baseinfo_event_id), CustomEvent.panel_rule_click);
        MainUI.Screen.CommonRuleWindow.ShowRule(RuleTitleText, RuleText,
            () => MainTracking.Report(EventOf(CustomEvent.panel_self_profile_baseinfo_event_id), CustomEvent.panel_rule_close_click));
    }

    public void ShowMedals() => m_leftGrid.ShowMedals();

    public void ShowChangeHeadPanel()
    {
        var avatar = MainUI.Player.Avatar;
        LuaHelper.TrackCustomEventFlow(CustomEvent.panel_self_profile_baseinfo_event_id, CustomEvent.panel_head_click, $"{avatar.Head.Id}", $"{avatar.Background.Id}");
        m_changeHeadWindow.Show();
        TitleLabel.Text = Texts.Get(LooksText);
    }

    public void UpdatePoints() => BattleInfoWindow.UpdatePoints();

    /// <summary>Skill points that can be spent are marked on the way to them.</summary>
    public void UpdateIndicator()
    {
        ((GUIMainWindowTabProfile)WindowTab).UpdateIndicator();
        m_leftGrid.UpdateIndicator();
    }

    /// <summary>The analytics tell the player's own page from that of others.</summary>
    public string EventOf(string ownEvent) => IsOwn ? ownEvent : CustomEvent.panel_other_profile_baseinfo_event_id;

    /// <summary>
    /// Listens only while the page is enabled; OnDisabled takes the listener away again, so
    /// repeated visits don't add up to several calls of JoinAction.
    /// </summary>
    protected override void OnEnabled() => EventManager.AddListener(EventID.JoinCustomRoom, JoinAction);

    /// <summary>Behind the player's own portrait lies the player's own profile, whichever way another one was left.</summary>
    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.JoinCustomRoom, JoinAction);
        m_profile = null;
    }

    private void JoinAction(Dictionary<string, object?>? args) => Hide();
}

/// <summary>The tabs at the left: fewer for another player's profile.</summary>
public sealed class GUIMainProfileTabsReconstructor : SceneComponent
{
    [FromTemplate] private UILayout m_grid = null!;
    [FromTemplate] private RankSystemTab m_rankSystemTab = null!;
    [FromTemplate] private SecondSystemTab m_secondSystemTab = null!;
    [FromTemplate] private BattleDataInfoTab m_battle_data_tab = null!;
    [FromTemplate] private MetasTab m_metalTab = null!;
    [FromTemplate] private GUIMainAchievementsTab m_achievementsTab = null!;
    [FromTemplate] private GUIMainProfileBattleListTab m_battleListTab = null!;
    private GUIMainProfileTabInterface? m_activeTab;

    /// <summary>
    /// The second system tab is in the list to be initialized and deselected like the others,
    /// though Initiate decides on its visibility separately.
    /// </summary>
    private GUIMainProfileTab[] Tabs => [m_rankSystemTab, m_battle_data_tab, m_achievementsTab, m_metalTab, m_battleListTab, m_secondSystemTab];

    /// <summary>
    /// Prepares the strip for a profile without selecting a tab; the caller does that next through
    /// SetActiveTab.
    /// </summary>
    public void Initiate(PublicProfile profile)
    {
        var isOwn = profile.Id == MainUI.Player.Id;
        foreach (var tab in Tabs)
        {
            tab.Initialize(profile);
            tab.SetActive(isOwn || !tab.IsForOwnProfile);
            // Deselects every tab, because m_activeTab is set to null below and SetActiveTab then
            // knows of no earlier tab to deselect.
            tab.Deselect();
        }
        // The loop gave this tab the main profile; here it gets the secondary one instead. Without
        // a secondary profile, or on somebody else's page, it is hidden again.
        if (isOwn && ClientContext.SecondaryProfile is { } other)
            m_secondSystemTab.Initialize(other);
        else
            m_secondSystemTab.SetActive(false);
        m_activeTab = null;
        // Comes after the last SetActive, so that the layout is worked out with the final set of
        // visible tabs.
        m_grid.Reposition();
        UpdateIndicator();
    }

    public void UpdateIndicator() => m_battle_data_tab.UpdateIndicator();

    public void ShowMedals() => SetActiveTab(m_metalTab);

    /// <summary>Begins with the first tab.</summary>
    public void UpdateTabContent() => SetActiveTab(m_rankSystemTab);

    /// <summary>
    /// Selecting the tab that is already active deselects and selects it again. BackPage relies on
    /// this to bring the first tab's content back after the heads and frames were closed.
    /// </summary>
    public void SetActiveTab(GUIMainProfileTabInterface tab)
    {
        m_activeTab?.Deselect();
        m_activeTab = tab;
        tab.Select();
    }
}
