namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The page that switches between the daily tasks and the achievements.</summary>
public sealed class GUIMainActiveSystemWindow : GUIMainAbstractWindow
{
    private const int RuleTitleText = 270000, RuleText = 130005;
    private const string TabStyle = "Tab";

    private enum TabType { DayActive, Achieve }

    private static readonly string[] m_tabName = ["每日任务", "成就"];

    [FromTemplate] private TabBtnGroup m_tabBtn = null!;
    [FromTemplate] private SceneObject m_dayTaskObj = null!;
    [FromTemplate] private SceneObject m_achieveObj = null!;

    protected override bool HasHelp => true;

    private GUIMainWindowTabForActive Tab => (GUIMainWindowTabForActive)WindowTab;

    public override void OnActivated()
    {
        m_tabBtn.InitTabs(m_tabName.Length, (int)TabType.DayActive, OnTabChange, OnTabRefresh);
        UpdateTabReds();
        Tab.TaskId = 0;
    }

    public void UpdateTabReds()
    {
        m_tabBtn.SetRedHint((int)TabType.DayActive, Tab.IsDayActiveRed);
        m_tabBtn.SetRedHint((int)TabType.Achieve, Tab.IsAchieveRed);
    }

    public override void OnClickHelp()
    {
        ClientMainContext.Screen.CommonRuleWindow.ShowRule(RuleTitleText, RuleText, () => MainTracking.Report(CustomEvent.panel_activity_event_id, "panel_avtive_rule_clocse_click"));
        MainTracking.Report(CustomEvent.panel_activity_event_id, CustomEvent.panel_avtive_rule_click);
    }

    private static void OnTabRefresh(UIButton button, int index)
    {
        UIHelper.SetBtnSelectColor(button, false, TabStyle);
        UIHelper.SetChildText(button, "Label", FixedTexts.Get(m_tabName[index]));
    }

    private void OnTabChange(UIButton previous, UIButton chosen, int index, bool isInitial)
    {
        UIHelper.SetBtnSelectColor(previous, false, TabStyle);
        UIHelper.SetBtnSelectColor(chosen, true, TabStyle);
        m_dayTaskObj.SetActive(index == (int)TabType.DayActive);
        m_achieveObj.SetActive(index == (int)TabType.Achieve);
    }
}
