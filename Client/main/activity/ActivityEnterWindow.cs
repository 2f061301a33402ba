/*
 * Shows the activities' window with its tabs, banners and red marks. OnActivated does the full
 * refresh: it hides closed sections, selects the default tab and updates the marks. While the
 * window is enabled, GetWholeTimeActivity updates only the marks, and FinshBindCode repeats the
 * full refresh. The page of the timed event stores that it was seen and then raises
 * GetWholeTimeActivity itself, which clears its mark.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Lights up while a gift waits, whose hours may also begin while the player looks at the menu.</summary>
public sealed class ActivityEnterInTab() : GUIRewardTab(GUIWindowType.Activity, "panel_activity_click", EventID.ClickRedPoint, EventID.GetWholeTimeActivity)
{
    protected override bool IsRed => SignIns.CanSign || !SignIns.IsSpun || ActivityProxy.CanLq() || ActivityTimeLimit.IsNew;
}

/// <summary>The sections of the activities, by the numbers of the analytics.</summary>
public enum ActiviyTabType { SignIn = 1, BindPhone = 4, TimeLimit }

public sealed class CommonTabItem : GUITabBase
{
    [field: FromTemplate] public ActiviyTabType InfoType { get; private set; }
}

/// <summary>The gifts for coming back, the phone number that can be bound for another one, and the event that runs for a time.</summary>
public sealed class ActivityEnterWindow : GUIMainAbstractWindow
{
    private const int RuleTitleText = 270000, RuleText = 43090;

    [FromTemplate] private UIGrid m_left_grid = null!;
    [FromTemplate] private CommonTabItem[] m_tabs = [];
    [FromTemplate] private CommonActivityItem[] m_bannerItems = [];

    /// <summary>The place of the section that each visit begins with.</summary>
    [FromTemplate] private int m_defaultTab;

    protected override bool HasHelp => true;

    private static bool IsPhoneFree => BindPhoneUtils.m_phone_number == "";

    public override void OnActivated()
    {
        foreach (var tab in m_tabs)
            tab.SetActive(IsOpen(tab.InfoType));
        // Has to follow the loop, since the grid should be laid out with the tabs that are now
        // visible.
        m_left_grid.Reposition();
        // This is an index into m_tabs, not a number of ActiviyTabType.
        m_tabs[m_defaultTab].TabSelect();
        UpdateRed(null);
    }

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(RuleTitleText, RuleText, null);

    protected override void OnEnabled()
    {
        EventManager.AddListener(EventID.FinshBindCode, OnBound);
        EventManager.AddListener(EventID.GetWholeTimeActivity, UpdateRed);
    }

    /// <summary>
    /// Removes the same two handlers that OnEnabled adds; a listener added there needs its
    /// counterpart here.
    /// </summary>
    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.FinshBindCode, OnBound);
        EventManager.SafeRemoveListener(EventID.GetWholeTimeActivity, UpdateRed);
    }

    /// <summary>
    /// Sections without a condition of their own, such as SignIn, are open at all times.
    /// </summary>
    private static bool IsOpen(ActiviyTabType type) => type switch
    {
        ActiviyTabType.BindPhone => IsPhoneFree,
        ActiviyTabType.TimeLimit => LuaManager.Instance.IsShowTimeLimitActive(),
        _ => true,
    };

    /// <summary>
    /// Once a number is bound the phone section closes, so the whole window is set up again and
    /// returns to the default tab.
    /// </summary>
    private void OnBound(Dictionary<string, object?>? args) => OnActivated();

    private void UpdateRed(Dictionary<string, object?>? args)
    {
        UpdateActiveRed(GetBannerRed());
        UpdateTLActiveRed(ActivityTimeLimit.IsNew);
    }

    private void UpdateActiveRed(bool isRed) => FindTab(ActiviyTabType.SignIn).UpdateRed(isRed);

    private void UpdateTLActiveRed(bool isRed) => FindTab(ActiviyTabType.TimeLimit).UpdateRed(isRed);

    /// <summary>
    /// The result is used without a null check, so the template must hold a tab for SignIn and one
    /// for TimeLimit, even while the latter is hidden.
    /// </summary>
    private CommonTabItem FindTab(ActiviyTabType type) => Array.Find(m_tabs, tab => tab.InfoType == type)!;

    private bool GetBannerRed()
    {
        // Refreshes all banners in a pass of its own, because Any stops at the first red one and
        // would leave the rest outdated.
        Array.ForEach(m_bannerItems, banner => banner.Refresh());
        return m_bannerItems.Any(banner => banner.IsShowRed);
    }
}

public enum ActiveType { DailyLogin = 1, SVDayLogin, ExcactTime }

/// <summary>A banner that opens one of the three gifts.</summary>
public sealed class CommonActivityItem : SceneComponent
{
    private const int DailyView = 1012, SevenDaysView = 1014, HoursView = 1015;

    [FromTemplate] private ActiveType m_activeType;
    [FromTemplate] private SceneObject m_objRed = null!;

    /// <summary>
    /// The last arm serves ExcactTime, the gifts at fixed hours. The result doesn't depend on
    /// whether the banner is visible.
    /// </summary>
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
        // Visibility may just have changed, so the siblings are arranged again where the parent
        // has a living layout.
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

/// <summary>The operator's event, from its announcement to its end. What it is about stands in the letter of the same number.</summary>
public sealed class ActivityTimeLimit : SceneComponent
{
    private const int BeginsText = 43110, EndsText = 43111;

    [FromTemplate] private UILabel m_title = null!, m_text = null!, m_time = null!;
    [FromTemplate] private GUIServerPicture m_picture = null!;

    /// <summary>The player hasn't looked at it yet.</summary>
    public static bool IsNew => IsShown && Preferences.GetInt(LastSeenKey, 0) != Info!.Id;

    /// <summary>
    /// The start isn't checked, so an announced event counts as shown before it begins. At the
    /// exact moment of DtFinish it no longer does.
    /// </summary>
    public static bool IsShown => Info is { } info && Utils.ServerDateTimeNow < info.DtFinish;

    private static string LastSeenKey => ClientConfiguration.Instance.PrefKeys.LastEventId;

    private static ActionEventInfo? Info => ClientMainContext.EventUserConfiguration?.Info;

    protected override void OnEnabled()
    {
        if (Info is not { } info)
            return;
        // The letter may be missing; title and text are then empty, while picture and countdown
        // still appear.
        var letter = ClientContext.NewMailManager.GetMail(info.Id, isOstrel: false);
        (m_title.Text, m_text.Text) = (letter?.title ?? "", letter?.content ?? "");
        m_picture.Load(info.Icons, ResourceCategory.Texture, _ => { });
        StartRoutine(Yielders.EverySecond(() => ShowTime(info)));
        // The number must be stored before the event is raised, because the listeners read IsNew
        // again. Only the latest number is kept, so an event with another number counts as new.
        Preferences.SetInt(LastSeenKey, info.Id);
        Preferences.Save();
        EventManager.Dispath(EventID.GetWholeTimeActivity);
    }

    protected override void OnDisabled() => m_picture.Clear();

    private void ShowTime(ActionEventInfo info)
    {
        // Until the start the label counts down to it, from then on to the end. With 90 seconds to
        // go it shows BeginsText with 90 seconds; at 0 it changes to EndsText and the time left
        // until DtFinish.
        bool hasBegun = MainUI.SecondsUntil(info.DtStart) <= 0;
        int seconds = MainUI.SecondsUntil(hasBegun ? info.DtFinish : info.DtStart);
        // Max holds the display at zero if the page stays open past the end.
        m_time.Text = Texts.Format(hasBegun ? EndsText : BeginsText, GUIUtils.FormatLocalizedTime(Math.Max(seconds, 0)));
    }
}
