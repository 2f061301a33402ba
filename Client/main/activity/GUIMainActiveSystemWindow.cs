/*
 * Shows either the daily tasks or the achievements and keeps the red hints on both tabs.
 * OnActivated sets up the tab group, whose OnTabChange callback switches the two sets of objects
 * and shows or hides the AllSeePanel. The hints and the task to scroll to are read from the
 * GUIMainWindowTabForActive behind WindowTab, which calls the two Update methods when its own
 * state changes.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The page that switches between the daily tasks and the achievements.</summary>
public sealed class GUIMainActiveSystemWindow : GUIMainAbstractWindow
{
    private const int RuleTitleText = 270000, RuleText = 130005;
    private const string TabStyle = "Tab";
    private const string DailyTasksText = "每日任务", AchievementsText = "成就";

    private enum TabType { DayActive, Achieve }

    /// <summary>
    /// Indexed by TabType, so both must keep the same order; the length also sets the number of
    /// tabs.
    /// </summary>
    private static readonly string[] m_tabName = [DailyTasksText, AchievementsText];

    [FromTemplate] private TabBtnGroup m_tabBtn = null!;
    [FromTemplate] private AllSeePanel m_all_see_panel = null!;
    [FromTemplate] private SceneObject[] m_dayTaskObj = [];
    [FromTemplate] private SceneObject[] m_achieveObj = [];

    protected override bool HasHelp => true;

    private GUIMainWindowTabForActive Tab => (GUIMainWindowTabForActive)WindowTab;

    public override void OnActivated()
    {
        m_tabBtn.InitTabs(m_tabName.Length, (int)TabType.DayActive, OnTabChange, OnTabRefresh);
        UpdateDayActiveTabRed();
        UpdateAchieveTabRed();
        // Cleared last, because OnTabChange hands TaskId to the panel. Coming back to the daily
        // tab afterwards passes 0 and scrolls to no task.
        Tab.TaskId = 0;
    }

    public void UpdateDayActiveTabRed() => m_tabBtn.SetRedHint((int)TabType.DayActive, Tab.IsDayActiveRed);

    public void UpdateAchieveTabRed() => m_tabBtn.SetRedHint((int)TabType.Achieve, Tab.IsAchieveRed);

    public override void OnClickHelp()
    {
        ClientMainContext.Screen.CommonRuleWindow.ShowRule(RuleTitleText, RuleText, () => Track("panel_avtive_rule_clocse_click"));
        Track(CustomEvent.panel_avtive_rule_click);
    }

    private static void Track(string parameter) => MainTracking.Report(CustomEvent.panel_activity_event_id, parameter);

    private static void OnTabRefresh(UIButton button, int index)
    {
        UIHelper.SetBtnSelectColor(button, false, TabStyle);
        UIHelper.SetChildText(button, "label", FixedTexts.Get(m_tabName[index]));
    }

    private void OnTabChange(UIButton previous, UIButton chosen, int index, bool isInitial)
    {
        UIHelper.SetBtnSelectColor(previous, false, TabStyle);
        UIHelper.SetBtnSelectColor(chosen, true, TabStyle);
        var isDaily = index == (int)TabType.DayActive;
        Array.ForEach(m_dayTaskObj, part => part.SetActive(isDaily));
        Array.ForEach(m_achieveObj, part => part.SetActive(!isDaily));
        if (isDaily)
            m_all_see_panel.Show(Tab.TaskId);
        else
            m_all_see_panel.Hide();
    }
}
