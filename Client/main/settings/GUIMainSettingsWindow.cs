namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>The page of the settings: one panel for each of its tabs, and the ranks for links that name one.</summary>
public sealed class GUIMainSettingsWindow : GUIMainAbstractWindow, ILinkTarget
{
    private const int RulesTitleText = 270000, RulesText = 30204;
    private const string CustomerServiceId = "cssetting";

    [FromTemplate] private GUIMainSettingsHelpPanel m_helpPanel = null!;
    [FromTemplate] private GUIMainSettingsRanksList m_ranksList = null!;
    [FromTemplate] private SceneObject m_goToPublicWebAction = null!;
    [FromTemplate] private SceneObject m_btn_cssetting = null!;

    [field: FromTemplate] public GUIMainSettingsTabsReconstructor TabsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsCentralPanel SettingsCentralPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsBugsCentralPanel BugsCentralPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsSounds SoundsPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainSettingsOperations OperationsPanel { get; private set; } = null!;

    protected override bool HasHelp => true;

    public override void Initiate(GUIMainWindowTab tab)
    {
        base.Initiate(tab);
        GUIMainSettingsUtil.BuildInfo();
        GUIMainSettingsUtil.SetHelpPanel(m_helpPanel);
        TabsReconstructor.InitiateTabs();
        TabsReconstructor.ActivateTab(TabsReconstructor.SettingsTab);
        HarvaneAPI.GetConfig(CustomerServiceId, remoteSwitch =>
        {
            if (m_btn_cssetting != null)
                m_btn_cssetting.SetActive(remoteSwitch?.IsOpen() == true && LuaManager.Instance.IsCanContactKF);
        });
    }

    public override void OnActivated() => AudioHelper.PlaySound(AudioFile.PanelTransition.Int_transition1);

    public override void OnClickHelp() => ClientMainContext.Screen.CommonRuleWindow.ShowRule(RulesTitleText, RulesText);

    public void FollowLink(string[] selectors)
    {
        if (ClientMainContext.Ranks.Find(rank => rank.Id.ToString() == selectors[0]) is { } rank)
            ShowRankInfo(rank);
        else
            SCDebug.Error("Can't find rank with id = " + selectors[0]);
    }

    public void ShowRankInfo(ProfileRank rank)
    {
        WindowTab.Toggle.Value = true;
        TabsReconstructor.ActivateTab(null);
        m_ranksList.Show(rank);
    }

    /// <summary>Null hides all.</summary>
    public void ShowPanel(SettingsCategory? category)
    {
        m_ranksList.Hide();
        SettingsCentralPanel.SceneObject.SetActive(category == SettingsCategory.Settings);
        OperationsPanel.SceneObject.SetActive(category == SettingsCategory.BattleSettings);
        SoundsPanel.SceneObject.SetActive(category == SettingsCategory.Sounds);
        BugsCentralPanel.SceneObject.SetActive(category == SettingsCategory.Bugs);
        m_goToPublicWebAction.SetActive(
            category == SettingsCategory.Bugs && ClientConfiguration.PublicWebUrl != "" && !ClientConfiguration.IsAudit && !ZintraManager.IsExChannel());
    }

    public void OpenPromoWindow() => ClientMainContext.Screen.EnterPromoWindow.Show();

    private void OnClickPublicWeb() => DeviceInfo.OpenUrl(ClientConfiguration.PublicWebUrl);

    private void OnClickCustomerService() => LuaManager.Instance.OpenCustomerService(CustomerServiceId);
}

public sealed class GUIMainSettingsTab : GUIAbstractSettingsTab
{
    public override void OnClick() => GetComponentInParent<GUIMainSettingsTabsReconstructor>()!.ActivateTab(this);
}

public sealed class GUIMainSettingsTabsReconstructor : GUIAbstractSettingsTabsReconstructor
{
    [FromTemplate] private GUIMainSettingsWindow m_window = null!;

    public GUIAbstractSettingsTab? BugsTab { get; private set; }

    public override void InitiateTabs()
    {
        base.InitiateTabs();
        BugsTab = CreateTab(SettingsCategory.Bugs);
    }

    public override void ActivateTab(GUIAbstractSettingsTab? tab, object? param = null)
    {
        if (m_activeTab != null)
            m_activeTab.OnTabDeselect();
        m_activeTab = tab;
        if (tab != null)
            tab.OnTabSelect();
        m_window.ShowPanel(tab == null ? null : tab.Category);
    }
}

/// <summary>The game's switches, and below them who is signed in and the way out.</summary>
public sealed class GUIMainSettingsCentralPanel : GUIAbstractSettingsCentralPanel
{
    [FromTemplate] private UILabel m_userName = null!;
    [FromTemplate] private UILabel m_userType = null!;
    [FromTemplate] private SceneObject m_chooseLanguage = null!;
    [FromTemplate] private SceneObject m_chooseCountry = null!;

    public static void loginOut() => AccountLogout.Run();

    public void OnAccountLogout() => ClientMainContext.Screen.DialogWindow.Show(FixedTexts.Get("是否要切换当前账号？"), GUIDialogWindowButtons.OkCancel, null, answer =>
    {
        if (answer.Result == GUIDialogWindowResult.Ok)
            loginOut();
    });

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (ClientMainContext.IsWarm)
            return;
        var platform = SDKCtrl.Instance!;
        m_userName.Text = string.IsNullOrEmpty(platform.user_name) ? ClientContext.ActiveProfile!.Profile.Name : platform.user_name;
        m_userType.Text = FixedTexts.Get(platform.user_type);
        m_chooseLanguage.SetActive(ClientContext.Localization.AvailableLocales is { Count: > 1 });
        m_chooseCountry.SetActive(ClientMainContext.Countries.Count > 1);
    }

    private void OnClickLanguage() => LuaManager.Instance.CommonCallLua<object>("Language", "Choosers");

    private void OnClickCountry() => LuaManager.Instance.CommonCallLua<object>("Country", "Choosers");
}

/// <summary>Which build this is, and the operator's legal pages.</summary>
public sealed class GUIMainSettingsBugsCentralPanel : SceneComponent, ILocalizable
{
    private const int DescriptionText = 111, AuditDescriptionText = 100400;
    private const string BuildVersion = "1.0.1.5";

    [FromTemplate] private UILabel m_labelDescription = null!;

    public void OnLocalizationChange() =>
        m_labelDescription.Text = Texts.Format(ClientConfiguration.IsAudit ? AuditDescriptionText : DescriptionText, BuildVersion);

    public void OnClickLink1() => Open("/contract.shtml");

    public void OnClickLink2() => Open("/rule/preview/95328940-9f7a-4298-94f7-d937898abb97");

    public void OnClickLink3() => Open("/privacy_guide_children.shtml?ADTAG=gamepcbottom");

    public void OnClickLink6() => Open("/rule/preview/6b4d4ff6-ebfe-428e-85e2-8063311ece47");

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            OnLocalizationChange();
    }

    private static void Open(string path) => PlatformServices.Accounts.OpenUrl(FileUtils.CombinePaths(ClientConfiguration.PublisherUrl, path), "v2");
}
