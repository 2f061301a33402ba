/*
 * Shows a window of talent plans for one half, with a tab for the player's own and a tab for
 * recommended ones. Show sets the half and starts on the own plans; Redraw then fills the list of
 * the tab that is on. ReplaceCustomPlan puts the window into a second mode, in which the tabs
 * vanish and the own plans are offered for replacement. ShowOwnPlans ends that mode, whether
 * called by the close button, by a new Show or by a change of research.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Lies over the trees until it is closed.</summary>
public abstract class TalentInfo : SceneComponent
{
    public void Activate() => SceneObject.SetActive(true);

    public void Deactivate() => SceneObject.SetActive(false);
}

/// <summary>What plans are for.</summary>
public sealed class GUITalentRuleInfo : TalentInfo
{
    private void OnclickBtnClose() => Deactivate();
}

/// <summary>The player's plans for one half, and those that the game suggests.</summary>
public sealed class GUITalentChangePlanInfo : TalentInfo
{
    private const int UnitsText = 100021, BuildingsText = 100022, TitleText = 100038, NotYetText = 30110;

    [FromTemplate] private UILabel TitleLabel = null!, RecommendNotUseLabel = null!, UseRecommendPlanLabel = null!;
    [FromTemplate] private UIToggle togCustom = null!, togRecommend = null!;
    [FromTemplate] private UIScrollView m_scrollViewCustom = null!, m_scrollViewRecommend = null!;
    [FromTemplate] private SceneObject m_customTemplate = null!, m_recommendTemplate = null!;
    [FromTemplate] private GUITalentRuleInfo m_rules = null!;

    /// <summary>
    /// Both lists are made in OnCreated, which has to run before the first Redraw.
    /// </summary>
    private CellList<TalentPlanItem> m_telentCustomPlanItem = null!;
    private CellList<TalentRecommendPlanItem> m_telentRecommendPlanItem = null!;
    /// <summary>
    /// Set by Show and read by every redraw and report, so Show has to come first.
    /// </summary>
    private TalentUnitType CurrentUnitType;

    /// <summary>While one is set, the player chooses which of his plans gives way to it.</summary>
    private TalRecommendMeta? selectTalRecommendMeta;

    /// <summary>
    /// Also called on an open window when the page changes its half; a replacement under way is
    /// then dropped. The rules are closed so that they don't cover the plans on a new opening.
    /// </summary>
    public void Show(TalentUnitType half)
    {
        CurrentUnitType = half;
        TitleLabel.Text = Texts.Get(half == TalentUnitType.FIGHT_UNIT ? UnitsText : BuildingsText) + Texts.Get(TitleText);
        Activate();
        m_rules.Deactivate();
        ShowOwnPlans();
    }

    public void ReplaceCustomPlan(TalRecommendMeta recommended)
    {
        // Set ahead of the toggle, whose handler redraws according to it. The explicit Redraw
        // serves the case that the own tab was on already.
        selectTalRecommendMeta = recommended;
        togCustom.Value = true;
        Redraw();
    }

    /// <summary>Leaves the choice of a plan to be replaced.</summary>
    public void ShowOwnPlans()
    {
        selectTalRecommendMeta = null;
        togCustom.Value = true;
        Redraw();
    }

    public void Redraw()
    {
        // While a plan is to be replaced, the tabs give way to the label, so the player can leave
        // the mode only by a choice or by closing.
        togCustom.SetActive(selectTalRecommendMeta == null);
        togRecommend.SetActive(selectTalRecommendMeta == null);
        UseRecommendPlanLabel.SetActive(selectTalRecommendMeta != null);
        m_scrollViewCustom.SetActive(togCustom.Value);
        m_scrollViewRecommend.SetActive(togRecommend.Value);
        CheckRecommendCanUse();
        // Fills just the list on view; the other is filled when its tab is opened.
        if (togRecommend.Value)
            UpdateRecomend();
        else
            UpdateCustom();
    }

    protected override void OnCreated()
    {
        (m_telentCustomPlanItem, m_telentRecommendPlanItem) = (new(m_customTemplate), new(m_recommendTemplate));
        // The templates are patterns for the cells and must not appear as rows themselves.
        m_customTemplate.SetActive(false);
        m_recommendTemplate.SetActive(false);
        RecommendNotUseLabel.Text = Texts.Get(NotYetText);
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
        {
            // ShowOwnPlans and not Redraw: after a change of research, the pending replacement is
            // dropped and the own tab comes back.
            MainUI.Screen.Research.Changed += ShowOwnPlans;
            // A newly unlocked place just needs a redraw, so the tab and a pending replacement
            // stay.
            EventManager.AddListener(EventID.UnlockTalentPlanItem, UnlockTalentPlanItem);
        }
    }

    protected override void OnDisabled()
    {
        // Without a screen there is no research object left to unsubscribe from, whereas the event
        // listener is removed in either case.
        if (ClientMainContext.Screen != null)
            ClientMainContext.Screen.Research.Changed -= ShowOwnPlans;
        EventManager.SafeRemoveListener(EventID.UnlockTalentPlanItem, UnlockTalentPlanItem);
    }

    private void UnlockTalentPlanItem(Dictionary<string, object?>? args) => Redraw();

    private void OnClicktogCustom()
    {
        // The toggle that goes off is ignored, so one change of tab is reported once.
        if (togCustom.Value)
            OnTab("see_talent_custom_plan_talent_tab");
    }

    private void OnClicktogRecommend()
    {
        if (togRecommend.Value)
            OnTab("see_recommended_plan_tab");
    }

    private void OnTab(string name)
    {
        // The report names the plan in use, whichever tab or plan is being looked at.
        var current = TalentUtils.GetPlanInUse(CurrentUnitType);
        GUIMainTalentWindow.Track(name, TalentPlanRow.SkillOf(current.UpgradeLevelIds, CurrentUnitType), new() { ["curretProgameName"] = current.Name });
        Redraw();
    }

    private void OnClickbtnClose()
    {
        // Closing works in two steps: during a replacement it leads back to the own plans, and
        // from there it closes the window.
        if (selectTalRecommendMeta == null)
            Deactivate();
        else
            ShowOwnPlans();
    }

    private void OnClickRules() => m_rules.Activate();

    /// <summary>
    /// The note shows on the recommended tab while the half has fewer points available than
    /// MaxUnitPoint. Spent points don't matter here, as they are part of the available ones.
    /// </summary>
    private void CheckRecommendCanUse() =>
        RecommendNotUseLabel.SetActive(togRecommend.Value && TalentUtils.AvailablePoints(CurrentUnitType) < TalentUtils.MaxUnitPoint);

    /// <summary>Places that can still be bought stand below the plans, except while one of these is to be replaced.</summary>
    private void UpdateCustom()
    {
        var plans = TalentUtils.GetCustomTalentPlanInfos(CurrentUnitType);
        // With 2 plans and 5 places, cells 0 and 1 show plans and cells 2 to 4 are locked. During
        // a replacement there are just 2 cells, as an empty place has nothing to replace.
        var places = selectTalRecommendMeta == null ? TalentUtils.MaxCustomTalentPlan : plans.Count;
        m_telentCustomPlanItem.Fill(Enumerable.Range(0, places), (item, index) =>
        {
            item.SceneObject.Name = "talent_plan" + index;
            if (index >= plans.Count)
                item.Lock(index, CurrentUnitType);
            else
                item.UpdateCustom(plans[index]);
            // Comes after UpdateCustom, which gives the cell the plan that would give way. Locked
            // cells cannot get here, because then there are as many places as plans.
            if (selectTalRecommendMeta != null)
                item.Replace(selectTalRecommendMeta);
        });
        m_scrollViewCustom.ResetPosition();
    }

    private void UpdateRecomend()
    {
        m_telentRecommendPlanItem.Fill(TalentUtils.GetTalRecommendMetas(CurrentUnitType), (item, plan) => item.UpdateRecommend(plan));
        m_scrollViewRecommend.ResetPosition();
    }
}
