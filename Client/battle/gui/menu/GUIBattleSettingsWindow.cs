/*
 * Runs the in-battle menu: one window with three panels, of which the active tab's category picks
 * the one to show. Show opens it on the settings tab; Hide closes it and lets waiting popups
 * through. Tabs reach the window through Hud.GUI2D.ObjectivesPanel, which is this window in spite
 * of its name. The central panel also holds the surrender button and the testers' buttons.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The battle's menu: the settings in three tabs, and the way out. The battle goes on behind it.</summary>
public class GUIBattleSettingsWindow : SceneComponent
{
    [FromTemplate] private GUIMainSettingsHelpPanel m_helpPanel = null!;

    [field: FromTemplate] public GUIBattleSettingsTabsReconstructor TabsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIBattleSettingsCentralPanel SettingsCentralPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsSounds SoundsPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsOperations OperationsPanel { get; private set; } = null!;

    public bool IsOnScreen => SceneObject.ActiveInHierarchy;

    public void Show()
    {
        SceneObject.SetActive(true);
        TabsReconstructor.ActivateTab(TabsReconstructor.SettingsTab);
    }

    public void Hide()
    {
        // Other buttons call Hide without asking whether the menu is open; without this check they
        // would set off the waiting popups each time.
        if (!IsOnScreen)
            return;
        SceneObject.SetActive(false);
        Hud.GUI2D.PopupDialog.ShowWaiting();
    }

    protected override void OnCreated()
    {
        GUIMainSettingsUtil.BuildInfo();
        GUIMainSettingsUtil.SetHelpPanel(m_helpPanel);
    }

    /// <summary>
    /// The help panel is held statically, so it is cleared lest it outlive the window.
    /// </summary>
    protected override void OnDestroyed() => GUIMainSettingsUtil.SetHelpPanel(null);

    protected override void OnFirstUpdate()
    {
        // The tabs are set up first, because Show selects one of them.
        TabsReconstructor.InitiateTabs();
        Show();
    }
}

public class GUIBattleSettingsTab : GUIAbstractSettingsTab
{
    public override void OnClick() => Hud.GUI2D.ObjectivesPanel.TabsReconstructor.ActivateTab(this);
}

public class GUIBattleSettingsTabsReconstructor : GUIAbstractSettingsTabsReconstructor
{
    [FromTemplate] private GUIBattleSettingsWindow m_window = null!;

    public override void ActivateTab(GUIAbstractSettingsTab? tab, object? param = null)
    {
        if (tab == null)
            return;
        // The old tab is deselected before the new one is selected, so reselecting the same tab,
        // as Show may do, leaves it selected.
        if (m_activeTab != null)
            m_activeTab.OnTabDeselect();
        m_activeTab = tab;
        tab.OnTabSelect();
        m_window.SettingsCentralPanel.SceneObject.SetActive(tab.Category == SettingsCategory.Settings);
        m_window.OperationsPanel.SceneObject.SetActive(tab.Category == SettingsCategory.BattleSettings);
        m_window.SoundsPanel.SceneObject.SetActive(tab.Category == SettingsCategory.Sounds);
    }
}

public class GUIBattleSettingsCentralPanel : GUIAbstractSettingsCentralPanel
{
    private const int FirstMissionConfederation = 2000, FirstMissionResistance = 2100;

    [FromTemplate] private GUIBattleActionSurrender m_buttonSurrender = null!;
    [FromTemplate] private GUIBattleActionWin m_buttonWin = null!;
    [FromTemplate] private GUIBattleActionCheat m_buttonCheat = null!;

    public void Show()
    {
        // The "or" belongs to the pattern, so IsPvE applies to both ids. Without a Description the
        // id is null and matches neither.
        bool isFirstMission = ClientBattleContext.IsPvE && ClientBattleContext.Description?.Mission.Id is FirstMissionConfederation or FirstMissionResistance;
        // IsBattleWon is read at the time of the call; the button follows a later change when Show
        // is called again.
        m_buttonSurrender.SceneObject.SetActive(!ClientBattleContext.IsBattleWon && !BattleStartModeHelper.IsReplay && !isFirstMission);
    }

    protected override void OnCreated()
    {
        m_buttonWin.SceneObject.SetActive(GUIBattleActionWin.IsSupported);
        m_buttonCheat.SceneObject.SetActive(GUIBattleActionCheat.IsSupported);
        Show();
    }

    protected override void ChangeGraphics(Action<ClientDeviceQuality> change)
    {
        base.ChangeGraphics(change);
        // Comes after the base call, so that the battle picks up the changed setting.
        BattleQualitySetter.Refresh();
    }
}
