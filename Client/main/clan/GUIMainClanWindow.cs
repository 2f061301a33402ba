namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>The page of the clan: tabs for whoever has none, for members and for leaders.</summary>
public sealed class GUIMainClanWindow : GUIMainAbstractWindow
{
    private const int RulesTitleText = 270000, RulesText = 1501;

    [FromTemplate] private GUIMainClanTabsReconstructor m_tabsReconstructor = null!;
    [FromTemplate] private GUIMainClanCentralPanelManager m_centralPanelManager = null!;
    [FromTemplate] private GUIMainClanRightPanelManager m_rightPanelManager = null!;

    public GUIMainClanTabsReconstructor TabsReconstructor => m_tabsReconstructor;
    public GUIMainClanCentralPanelManager CentralPanelManager => m_centralPanelManager;
    public GUIMainClanRightPanelManager RightPanelManager => m_rightPanelManager;

    /// <summary>The player's place in the clan has changed while the page was away.</summary>
    public bool ShouldReinitiate { get; set; } = true;

    protected override bool HasHelp => true;

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(RulesTitleText, RulesText);

    protected override void OnCreated()
    {
        if (ClientMainContext.IsWarm)
            return;
        MainUI.Screen.Clans.Changed += RefreshTabs;
        MainUI.Screen.Clans.Counted += UpdateRequests;
        MainUI.Screen.Clans.Noted += UpdateMembers;
    }

    /// <summary>Before the panels' own, which would ask for what the player no longer has. At the first time there is no page yet.</summary>
    protected override void OnEnabled()
    {
        if (WindowTab != null && ShouldReinitiate)
            RefreshTabs();
    }

    protected override void OnFirstUpdate()
    {
        base.OnFirstUpdate();
        if (ShouldReinitiate)
            RefreshTabs();
    }

    protected override void OnDestroyed()
    {
        if (ClientMainContext.IsWarm)
            return;
        MainUI.Screen.Clans.Changed -= RefreshTabs;
        MainUI.Screen.Clans.Counted -= UpdateRequests;
        MainUI.Screen.Clans.Noted -= UpdateMembers;
    }

    private void RefreshTabs()
    {
        ShouldReinitiate = !IsActive;
        if (IsActive)
            m_tabsReconstructor.InitiateTabs();
    }

    private void UpdateMembers() => m_centralPanelManager.ClanRating.Follow();

    private void UpdateRequests()
    {
        int count = ClientMainContext.ClanConfiguration.ClanCallCount;
        if (m_tabsReconstructor.RequestsTab.IsAlive(out var tab))
            tab.UpdateUnreadIndicator(count);
        m_centralPanelManager.RequestList.Follow(count);
    }
}
