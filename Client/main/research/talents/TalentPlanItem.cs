/*
 * Shows a talent plan as a row and turns its single button into whatever the row offers at that
 * moment. The shared base writes the name and the points per tree, and keeps those points as the
 * text that goes with tracking. For the player's own rows, filling, locking or offering a
 * replacement sets the state that the click handler later reads. A replacement is offered on a row
 * already filled with a plan, since that plan is the one overwritten. Buying and replacing wait
 * for a confirmed dialog, and TalentUtils then changes and sends the plans.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>What the button of a player's row does: use the plan, buy the place, or give the plan up for a recommended one.</summary>
public enum ItemState { OPEN = 1, LOCK = 3, REPLACE = 5 }

/// <summary>A plan by its name and its points in each tree.</summary>
public abstract class TalentPlanRow : SceneComponent
{
    private const int UseText = 100035;

    [FromTemplate] private UILabel NameLabel = null!;
    [FromTemplate] private List<UISprite> pointbg = null!;
    [FromTemplate] private List<UILabel> PointLabels = null!;

    [field: FromTemplate] protected GUITalentChangePlanInfo m_GUITalentChangePlanInfo { get; private set; } = null!;
    [field: FromTemplate] protected SceneObject widTalent { get; private set; } = null!;
    [field: FromTemplate] protected UIButton BtnUse { get; private set; } = null!;
    [field: FromTemplate] protected UILabel BtnLabel { get; private set; } = null!;

    /// <summary>The points in each tree, as analytics know a plan.</summary>
    protected string Skill { get; private set; } = "";

    /// <summary>
    /// Counts the ids tree by tree, so 12 in the first, none in the second and 18 in the third give
    /// "12,0,18". An id without a known talent matches no tree and is left out.
    /// </summary>
    public static string SkillOf(List<int> levelIds, TalentUnitType half) => string.Join(',', Enumerable.Range(0, TalentUtils.MaxTree)
        .Select(index => levelIds.Count(id => TalentUtils.GetTalResMetaByUpgradeLevelId(id)?.type == TalentUtils.TreeOf(half, index))));

    /// <summary>
    /// Puts the plain use text on the button, so callers that want another label must set it
    /// afterwards.
    /// </summary>
    protected void Fill(string name, List<int> levelIds, TalentUnitType half)
    {
        (NameLabel.Text, BtnLabel.Text, Skill) = (name, Texts.Get(UseText), SkillOf(levelIds, half));
        // SkillOf writes a number for empty trees too, so this runs MaxTree times even without
        // levels, and both template lists need that many entries.
        foreach (var (index, points) in Skill.Split(',').Index())
            (pointbg[index].SpriteName, PointLabels[index].Text) = (GUITalentMaxUnitInfo.BadgeOf(TalentUtils.TreeOf(half, index)), points);
    }
}

public sealed class TalentRecommendPlanItem : TalentPlanRow
{
    [FromTemplate] private UILabel m_DescLabel = null!;

    private TalRecommendMeta currentTalRecommendMeta = null!;

    public void UpdateRecommend(TalRecommendMeta plan)
    {
        currentTalRecommendMeta = plan;
        Fill(Texts.Expand(plan.fullName), plan.lvlIds, plan.unitType);
        m_DescLabel.Text = Texts.Expand(plan.description);
        // Compares all points granted for the half, not the unspent ones: with 29 the button is
        // off, with 30 it is on, however many are already spent.
        BtnUse.IsEnabled = TalentUtils.AvailablePoints(plan.unitType) >= TalentUtils.MaxUnitPoint;
    }

    private void OnClickBtnUse()
    {
        GUIMainTalentWindow.Track("choose_use_recommended_plan", Skill);
        m_GUITalentChangePlanInfo.ReplaceCustomPlan(currentTalRecommendMeta);
    }
}

/// <summary>A plan of the player, or the place for one that can be bought.</summary>
public sealed class TalentPlanItem : TalentPlanRow
{
    private const int PlanText = 100033, InUseText = 100034, UnlockText = 100036, ReplaceText = 100037, LockedText = 100032, PointsText = 1805;
    private const int SureText = 100041, ReplaceQuestionText = 100042, UnlockQuestionText = 30117, GoldText = 100003, NewNameText = 100043;
    /// <summary>
    /// Price only fills the question's text; the command that BuyTalentPlan sends carries no
    /// amount.
    /// </summary>
    private const int Price = 2000, LongestName = 6;
    private const string ReplacedText = "方案已替换";

    [FromTemplate] private UILabel PointLabel = null!, m_UseLabel = null!;
    [FromTemplate] private UIButton BtnEditorName = null!;
    [FromTemplate] private UISprite spLock = null!;

    private ItemState itemState;
    private TalentUnitType m_half;
    /// <summary>
    /// Has to be the very object in TalentUtils' list, because renaming and replacing write to it
    /// and then send that list.
    /// </summary>
    private CustomTalentPlanInfo currenTalentPlanInfo = null!;
    private TalRecommendMeta replaceTalRecommendMeta = null!;

    public void UpdateCustom(CustomTalentPlanInfo plan)
    {
        currenTalentPlanInfo = plan;
        Fill(TextMarkup.Escape(plan.Name), plan.UpgradeLevelIds, plan.UnitType);
        PointLabel.Text = $"{Texts.Get(PointsText)}: {plan.UpgradeLevelIds.Count}";
        m_UseLabel.Text = plan.InUse ? Texts.Get(InUseText) : "";
        ShowState(ItemState.OPEN);
        // Comes after ShowState, which switches the button on for every state.
        BtnUse.SetActive(!plan.InUse);
    }

    /// <summary>Offers the plan to be overwritten.</summary>
    public void Replace(TalRecommendMeta recommended)
    {
        (replaceTalRecommendMeta, BtnLabel.Text, m_UseLabel.Text) = (recommended, Texts.Get(ReplaceText), "");
        // Brings the button back even for the plan in use, where UpdateCustom hid it. RepacePlan
        // passes such a plan through Research.Apply before overwriting it.
        ShowState(ItemState.REPLACE);
    }

    /// <summary>
    /// The index counts from zero, so index 2 is labelled with number 3. The half is kept for the
    /// purchase, as a locked row has no plan to take it from.
    /// </summary>
    public void Lock(int index, TalentUnitType half)
    {
        m_half = half;
        Fill(Texts.Get(PlanText) + (index + 1), [], half);
        (PointLabel.Text, m_UseLabel.Text, BtnLabel.Text) = (Texts.Get(LockedText), "", Texts.Get(UnlockText));
        ShowState(ItemState.LOCK);
    }

    /// <summary>
    /// Renaming is offered only in OPEN, while the points per tree stay visible in REPLACE as well
    /// and give way to the lock in LOCK.
    /// </summary>
    private void ShowState(ItemState state)
    {
        itemState = state;
        BtnUse.SetActive(true);
        BtnEditorName.SetActive(state == ItemState.OPEN);
        spLock.SetActive(state == ItemState.LOCK);
        widTalent.SetActive(state != ItemState.LOCK);
    }

    private void OnClickBtnUse()
    {
        switch (itemState)
        {
            case ItemState.OPEN:
                GUIMainTalentWindow.Track("use_talent_custom_plan", Skill, new() { ["curretProgameName"] = currenTalentPlanInfo.Name });
                // The mark of the plan in use moves only in the callback of Research.Apply, so the
                // row isn't changed here.
                TalentUtils.ChangePlan(currenTalentPlanInfo);
                break;
            case ItemState.LOCK:
                GUIMainTalentWindow.Track("unlock_new_talent_custom_plan_item", Skill);
                // A confirmed question can still send nothing: BuyTalentPlan returns at once while
                // an earlier purchase is unanswered.
                MainUI.Screen.GUICommonDialog.Show(Texts.Get(SureText), Texts.Format(UnlockQuestionText, Price, Texts.Get(GoldText)), SendUnlockPlan);
                break;
            case ItemState.REPLACE:
                GUIMainTalentWindow.Track("choose_replace_talent_custom_plan", Skill);
                MainUI.Screen.GUICommonDialog.Show(Texts.Get(SureText), Texts.Get(ReplaceQuestionText), ReplacePlan);
                break;
        }
    }

    /// <summary>Only the server knows whether a place is paid for already, so the gold isn't looked at here.</summary>
    private void SendUnlockPlan() => TalentUtils.BuyTalentPlan(m_half);

    private void ReplacePlan()
    {
        GUIMainTalentWindow.Track("sure_replace_custom_plan", Skill);
        // The callback runs immediately for a plan that isn't in use, otherwise when
        // Research.Apply calls it. Message and list stay inside it so that they follow the actual
        // overwrite.
        TalentUtils.RepacePlan(currenTalentPlanInfo, replaceTalRecommendMeta, () =>
        {
            MainUI.Say(FixedTexts.Get(ReplacedText));
            m_GUITalentChangePlanInfo.ShowOwnPlans();
        });
    }

    private void OnClickEditorName()
    {
        GUIMainTalentWindow.Track("modify_talent_custom_plan_name", Skill, new() { ["curretProgameName"] = currenTalentPlanInfo.Name });
        MainUI.Screen.NameWindow.Show(Texts.Get(NewNameText), "", ChangeName, null, LongestName);
    }

    /// <summary>
    /// The new name is written to the plan before the redraw, which therefore needs no answer from
    /// the server.
    /// </summary>
    private void ChangeName(string name)
    {
        TalentUtils.RenamePlan(currenTalentPlanInfo, name);
        m_GUITalentChangePlanInfo.Redraw();
    }
}
