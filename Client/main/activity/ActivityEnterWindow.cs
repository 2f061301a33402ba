namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Lights up while a gift waits, whose hours may also begin while the player looks at the menu.</summary>
public sealed class ActivityEnterInTab() : GUIMainWindowTab(GUIWindowType.Activity)
{
    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        EventManager.AddListener(EventID.ClickRedPoint, RealSetRed);
        EventManager.AddListener(EventID.GetWholeTimeActivity, RealSetRed);
        RealSetRed(null);
        StartRoutine(RequestInfo());
    }

    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.ClickRedPoint, RealSetRed);
        EventManager.SafeRemoveListener(EventID.GetWholeTimeActivity, RealSetRed);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        MainTracking.Menu("panel_activity_click", IsRed ? MainTracking.Yes : MainTracking.No);
    }

    private static bool IsRed => SignIns.CanSign || !SignIns.IsSpun || ActivityProxy.CanLq();

    private static IEnumerator RequestInfo()
    {
        while (!ClientMainContext.NetworkConnector.CanSendCommonamd)
            yield return Yielders.ForMilliseconds500;
        SignIns.Ask();
        Module.GET_WHOLE_POINT_ACTIVITIES_INFO();
    }

    private void RealSetRed(Dictionary<string, object?>? args) => SetRedPoint(IsRed);
}

/// <summary>The gifts for coming back, and the phone number that can be bound for another one.</summary>
public sealed class ActivityEnterWindow : GUIMainAbstractWindow
{
    private const int RuleTitleText = 270000, RuleText = 43090;

    [FromTemplate] private UIToggle m_signIn = null!, m_bindPhone = null!;
    [FromTemplate] private SceneObject m_items_panel = null!, m_signInDot = null!;
    [FromTemplate] private ActivityBindPhone m_activityBindPhone = null!;
    [FromTemplate] private CommonActivityItem[] m_bannerItems = [];

    protected override bool HasHelp => true;

    public override void OnActivated()
    {
        m_bindPhone.SetActive(BindPhoneUtils.m_phone_number == "");
        m_signIn.Value = true;
        UpdateRed(null);
    }

    public void OnClickTab()
    {
        m_items_panel.SetActive(m_signIn.Value);
        m_activityBindPhone.SetActive(m_bindPhone.Value);
    }

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(RuleTitleText, RuleText, null);

    protected override void OnEnabled()
    {
        EventManager.AddListener(EventID.FinshBindCode, OnBound);
        EventManager.AddListener(EventID.GetWholeTimeActivity, UpdateRed);
    }

    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.FinshBindCode, OnBound);
        EventManager.SafeRemoveListener(EventID.GetWholeTimeActivity, UpdateRed);
    }

    private void OnBound(Dictionary<string, object?>? args) => OnActivated();

    private void UpdateRed(Dictionary<string, object?>? args)
    {
        Array.ForEach(m_bannerItems, banner => banner.Refresh());
        m_signInDot.SetActive(m_bannerItems.Any(banner => banner.IsShowRed));
    }
}

public enum ActiveType { DailyLogin = 1, SVDayLogin, ExcactTime }

/// <summary>A banner that opens one of the three gifts.</summary>
public sealed class CommonActivityItem : SceneComponent
{
    private const int DailyView = 1012, SevenDaysView = 1014, HoursView = 1015;

    [FromTemplate] private ActiveType m_activeType;
    [FromTemplate] private SceneObject m_objRed = null!;

    public bool IsShowRed => m_activeType switch
    {
        ActiveType.DailyLogin => !SignIns.IsSpun,
        ActiveType.SVDayLogin => BindPhoneUtils.CanShow(BindPhoneUtils.Activity),
        _ => ActivityProxy.CanLq(),
    };

    /// <summary>The seven days don't come again.</summary>
    public void Refresh()
    {
        SceneObject.SetActive(m_activeType != ActiveType.SVDayLogin || !LuaManager.Instance.IsSignOver());
        m_objRed.SetActive(IsShowRed);
        if (Transform.Parent!.SceneObject.GetComponent<UILayout>().IsAlive(out var layout))
            layout.Reposition();
    }

    private void OnClick() => UIHelper.OpenLuaView(m_activeType switch
    {
        ActiveType.DailyLogin => DailyView,
        ActiveType.SVDayLogin => SevenDaysView,
        _ => HoursView,
    });
}
