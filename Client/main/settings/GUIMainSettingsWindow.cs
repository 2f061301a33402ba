/*
 * Runs the settings page of the main screen. A tap on a tab goes to the reconstructor's
 * ActivateTab, which either leads elsewhere (the promo window, a pump request) or marks the tab as
 * active and has the window's ShowPanel switch on the panel of that category. Initiate has to come
 * before the other calls, since it creates the tabs that they select. The ranks are a view without
 * a tab: ShowRankInfo selects null, which clears the page, and then puts the list and its title on
 * top. The flag m_opensWithRanks carries that choice over to OnActivated.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>The page of the settings: one panel for each of its tabs, and the ranks for links that name one.</summary>
public sealed class GUIMainSettingsWindow : GUIMainAbstractWindow, ILinkTarget
{
    private const int RulesTitleText = 270000, RulesText = 30204, RanksText = 41041;
    private const string CustomerServiceId = "cssetting";

    [FromTemplate] private GUIMainSettingsHelpPanel m_helpPanel = null!;
    [FromTemplate] private GUIMainSettingsRanksList m_ranksList = null!;
    [FromTemplate] private SceneObject m_btn_cssetting = null!;

    /// <summary>What belongs to the settings and not to the ranks.</summary>
    [FromTemplate] private SceneObject[] m_withoutRanks = [];

    /// <summary>A link has named a rank while the page was still on its way in.</summary>
    private bool m_opensWithRanks;

    [field: FromTemplate] public GUIMainSettingsTabsReconstructor TabsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsCentralPanel SettingsCentralPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsBugsCentralPanel BugsCentralPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsSounds SoundsPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsOperations OperationsPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainChangePhoneWindow ChangePhoneWindow { get; private set; } = null!;
    [field: FromTemplate] public SceneObject GoPubWeb { get; private set; } = null!;

    /// <summary>Only scripts show it; every change of the tab hides it again.</summary>
    [field: FromTemplate] public SceneObject GoClearAcount { get; private set; } = null!;

    protected override bool HasHelp => true;

    public override void Initiate(GUIMainWindowTab tab)
    {
        base.Initiate(tab);
        GUIMainSettingsUtil.BuildInfo();
        // Hands the panel to a static helper, through which the setting controls reach it without
        // knowing this window. OnDestroyed has to take it back.
        GUIMainSettingsUtil.SetHelpPanel(m_helpPanel);
        // SettingsTab is null until InitiateTabs has run, and activating null would leave the page
        // with all panels hidden.
        TabsReconstructor.InitiateTabs();
        TabsReconstructor.ActivateTab(TabsReconstructor.SettingsTab);
        HarvaneAPI.GetConfig(CustomerServiceId, remoteSwitch =>
        {
            // The answer comes through a callback and may arrive after the button is gone, hence
            // the null check. No answer (null) counts as closed, and an open switch still needs
            // IsCanContactKF.
            if (m_btn_cssetting != null)
                m_btn_cssetting.SetActive(remoteSwitch?.IsOpen() == true && LuaManager.Instance.IsCanContactKF);
        });
    }

    public override void OnActivated()
    {
        AudioHelper.PlaySound(AudioFile.PanelTransition.Int_transition1);
        // Opening the page normally returns it to the first tab. After ShowRankInfo that step is
        // skipped, because selecting a tab would hide the ranks again.
        if (!m_opensWithRanks)
            TabsReconstructor.ActivateTab(TabsReconstructor.SettingsTab);
        // Holds for one opening; the next one starts at the settings tab again.
        m_opensWithRanks = false;
    }

    public override void OnClickHelp() => ClientMainContext.Screen.CommonRuleWindow.ShowRule(RulesTitleText, RulesText);

    /// <summary>
    /// The first selector is the rank's id as text, so the array must not be empty. An unknown id
    /// is logged and the page stays as it is.
    /// </summary>
    public void FollowLink(string[] selectors)
    {
        if (ClientMainContext.Ranks.Find(rank => rank.Id.ToString() == selectors[0]) is { } rank)
            ShowRankInfo(rank);
        else
            SCDebug.Error("Can't find rank with id = " + selectors[0]);
    }

    public void ShowRankInfo(ProfileRank rank)
    {
        // Read before the toggle below, which may switch pages. If this page is already the active
        // one, no opening is awaited, and a flag left set would make the next normal opening skip
        // the settings tab.
        m_opensWithRanks = Dispatcher.ActiveWindow != this;
        WindowTab.Toggle.Value = true;
        // Goes before Show and SetTitle: selecting null ends in ShowPanel, which hides the ranks
        // and empties the title.
        TabsReconstructor.ActivateTab(null);
        m_ranksList.Show(rank);
        SetTitle(Texts.Get(RanksText));
    }

    /// <summary>Null hides all.</summary>
    public void ShowPanel(SettingsCategory? category)
    {
        // The extras that belong to no tab are cleared first, so nothing opened on the previous
        // tab stays over the new panel.
        m_ranksList.Hide();
        SetTitle("");
        ChangePhoneWindow.Hide();
        GoClearAcount.SetActive(false);
        // Each panel compares the category with its own, so at most one is shown. Null equals none
        // of them, and that is how all get hidden.
        SettingsCentralPanel.SceneObject.SetActive(category == SettingsCategory.Settings);
        OperationsPanel.SceneObject.SetActive(category == SettingsCategory.BattleSettings);
        SoundsPanel.SceneObject.SetActive(category == SettingsCategory.Sounds);
        BugsCentralPanel.SceneObject.SetActive(category == SettingsCategory.Bugs);
        // Shown on the bugs tab alone, and there it also needs an address, a build that is not
        // under audit and a channel for which IsExChannel is false.
        GoPubWeb.SetActive(
            category == SettingsCategory.Bugs && ClientConfiguration.PublicWebUrl != "" && !ClientConfiguration.IsAudit && !ZintraManager.IsExChannel());
    }

    /// <summary>
    /// Without this the static helper would keep pointing at a panel of a destroyed page.
    /// </summary>
    protected override void OnDestroyed() => GUIMainSettingsUtil.SetHelpPanel(null);

    /// <summary>The ranks have one of their own.</summary>
    private void SetTitle(string ranks)
    {
        // Comes first, as the next line uses m_wifiBatteryMoney without a null check.
        InitTopBar();
        m_wifiBatteryMoney!.GetComponent<BindLuaClass>()!.CallFunction("SetTitleFromCS", ranks);
        // An empty title stands for "no ranks": ShowPanel passes "" and the parts come back,
        // ShowRankInfo passes a text and they go.
        Array.ForEach(m_withoutRanks, part => part.SetActive(ranks == ""));
    }

    private void OnClickGiftCode() => TabsReconstructor.OpenPromoWindow();

    private void OnClickClearAccount() => GUIMainSettingsCentralPanel.ReadyLoginOut();

    private void OnClickPublicWeb() => DeviceInfo.OpenUrl(ClientConfiguration.PublicWebUrl);

    private void OnClickCustomerService() => LuaManager.Instance.OpenCustomerService(CustomerServiceId);
}

public sealed class GUIMainSettingsTab : GUIAbstractSettingsTab
{
    /// <summary>
    /// The tab looks for its reconstructor among its parents, so it must sit below one. CreateTab
    /// sees to that by adding tabs as children; those from the template must be placed there.
    /// </summary>
    public override void OnClick() => GetComponentInParent<GUIMainSettingsTabsReconstructor>()!.ActivateTab(this);
}

public sealed class GUIMainSettingsTabsReconstructor : GUIAbstractSettingsTabsReconstructor
{
    [FromTemplate] private GUIMainSettingsWindow m_window = null!;

    public GUIAbstractSettingsTab? BugsTab { get; private set; }

    /// <summary>These two lead elsewhere and are never chosen. The page makes neither, but its template may bring them.</summary>
    [field: FromTemplate(Optional = true)] public GUIMainSettingsTab? PromoTab { get; private set; }
    [field: FromTemplate(Optional = true)] public GUIMainSettingsTab? PumpQuestsTab { get; private set; }

    public override void InitiateTabs()
    {
        base.InitiateTabs();
        BugsTab = CreateTab(SettingsCategory.Bugs);
        // Until Initiate runs, a tab's category is the enum's zero value, Settings, and a tap on
        // it would open that panel instead of the promo window.
        if (PromoTab != null)
            PromoTab.Initiate(SettingsCategory.Promo);
        if (PumpQuestsTab != null)
            PumpQuestsTab.Initiate(SettingsCategory.Pump);
    }

    /// <summary>
    /// Promo and Pump return without reaching Select, so the tab chosen before stays marked and its
    /// panel stays open.
    /// </summary>
    public override void ActivateTab(GUIAbstractSettingsTab? tab, object? param = null)
    {
        if (tab != null && tab.Category == SettingsCategory.Promo)
            OpenPromoWindow();
        else if (tab != null && tab.Category == SettingsCategory.Pump)
            MainUI.Send(new PumpNewRequest());
        else
            Select(tab);
    }

    public void OpenPromoWindow() => ClientMainContext.Screen.EnterPromoWindow.Show();

    private void Select(GUIAbstractSettingsTab? tab)
    {
        // The old tab is released before the new one is set. Tapping the active tab again thus
        // turns it off and on, and it ends up selected.
        if (m_activeTab != null)
            m_activeTab.OnTabDeselect();
        m_activeTab = tab;
        if (tab != null)
            tab.OnTabSelect();
        // Runs for null too, so the panels are hidden when no tab is active.
        m_window.ShowPanel(tab == null ? null : tab.Category);
    }
}
