namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Lies over the trees: the player's plans for one half, and those that the game suggests.</summary>
public sealed class GUITalentChangePlanInfo : SceneComponent
{
    private const int ChooseTargetText = 30112, NotYetText = 30110;
    private const int Slots = TalentUtils.MaxCustomTalentPlan;

    private readonly List<TalentPlanItem> m_items = [];

    [FromTemplate] private UIToggle togCustom = null!, togRecommend = null!;
    [FromTemplate] private UILabel note = null!;
    [FromTemplate] private UIGrid grid = null!;
    [FromTemplate] private UIScrollView scrollView = null!;
    [FromTemplate] private SceneObject itemTemplate = null!;

    private TalentUnitType CurrentUnitType;
    private TalRecommendMeta? selectTalRecommendMeta;

    public void Show(TalentUnitType half)
    {
        (CurrentUnitType, selectTalRecommendMeta) = (half, null);
        SceneObject.SetActive(true);
        togCustom.Value = true;
        Redraw();
    }

    /// <summary>The player now chooses which of his plans gives way to it.</summary>
    public void ReplaceCustomPlan(TalRecommendMeta recommended)
    {
        selectTalRecommendMeta = recommended;
        togCustom.Value = true;
        Redraw();
    }

    protected override void OnCreated()
    {
        itemTemplate.SetActive(false);
        for (var i = 0; i < Slots; i++)
        {
            var item = LoomTools.AddChild(grid.SceneObject, itemTemplate)!;
            item.Name = "talent_plan" + i;
            m_items.Add(item.GetComponent<TalentPlanItem>()!);
        }
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
        {
            MainUI.Screen.Research.Changed += ShowOwnPlans;
            EventManager.AddListener(EventID.UnlockTalentPlanItem, UnlockTalentPlanItem);
        }
    }

    protected override void OnDisabled()
    {
        if (ClientMainContext.Screen != null)
            ClientMainContext.Screen.Research.Changed -= ShowOwnPlans;
        EventManager.SafeRemoveListener(EventID.UnlockTalentPlanItem, UnlockTalentPlanItem);
    }

    private void UnlockTalentPlanItem(Dictionary<string, object?>? args) => Redraw();

    private void OnClicktogCustom() => Redraw();

    private void OnClicktogRecommend()
    {
        if (togRecommend.Value)
            selectTalRecommendMeta = null;
        Redraw();
    }

    private void OnClickbtnClose() => SceneObject.SetActive(false);

    public void ShowOwnPlans()
    {
        selectTalRecommendMeta = null;
        togCustom.Value = true;
        Redraw();
    }

    public void Redraw()
    {
        if (togRecommend.Value)
            ShowRecommended();
        else
            ShowOwn();
        grid.Reposition();
        scrollView.ResetPosition();
    }

    private void ShowOwn()
    {
        note.Text = selectTalRecommendMeta == null ? "" : Texts.Get(ChooseTargetText);
        var plans = TalentUtils.GetCustomTalentPlanInfos(CurrentUnitType);
        foreach (var (index, item) in m_items.Index())
        {
            item.SetActive(index < plans.Count || selectTalRecommendMeta == null);
            if (index >= plans.Count)
                item.Lock(index + 1, CurrentUnitType);
            else if (selectTalRecommendMeta == null)
                item.UpdateCustom(plans[index]);
            else
                item.Replace(plans[index], selectTalRecommendMeta);
        }
    }

    private void ShowRecommended()
    {
        var plans = TalentUtils.GetTalRecommendMetas(CurrentUnitType);
        var isOpen = TalentUtils.AvailablePoints(CurrentUnitType) >= TalentUtils.MaxUnitPoint;
        note.Text = isOpen ? "" : Texts.Get(NotYetText);
        foreach (var (index, item) in m_items.Index())
        {
            item.SetActive(index < plans.Count);
            if (index < plans.Count)
                item.UpdateRecommend(plans[index], isOpen);
        }
    }
}

/// <summary>A plan, or the place for one that can be bought.</summary>
public sealed class TalentPlanItem : SceneComponent
{
    private const int PlanText = 100033, InUseText = 100034, UseText = 100035, UnlockText = 100036, ReplaceText = 100037, LockedText = 100032;
    private const int SureText = 100041, ReplaceQuestionText = 100042, UnlockQuestionText = 30117, GoldText = 100003, NoGoldText = 100012, NewNameText = 100043;
    private const int Price = 2000, LongestName = 6;

    [FromTemplate] private GUITalentChangePlanInfo m_GUITalentChangePlanInfo = null!;
    [FromTemplate] private UILabel NameLabel = null!, m_UseLabel = null!, m_BtnLabel = null!, m_DescLabel = null!;
    [FromTemplate] private UIButton BtnEditorName = null!, BtnUse = null!;
    [FromTemplate] private UISprite spLock = null!;
    [FromTemplate] private List<UILabel> PointLabels = null!;

    private CustomTalentPlanInfo? currenTalentPlanInfo;
    private Action m_onUse = null!;

    public void UpdateCustom(CustomTalentPlanInfo plan)
    {
        Fill(plan.Name, plan.UpgradeLevelIds, plan.UnitType, Texts.Get(UseText), () => Use(plan));
        (currenTalentPlanInfo, m_UseLabel.Text) = (plan, plan.InUse ? Texts.Get(InUseText) : "");
        BtnUse.SetActive(!plan.InUse);
        BtnEditorName.SetActive(true);
    }

    public void UpdateRecommend(TalRecommendMeta plan, bool isOpen)
    {
        Fill(Texts.Expand(plan.fullName), plan.lvlIds, plan.unitType, Texts.Get(UseText), () => m_GUITalentChangePlanInfo.ReplaceCustomPlan(plan));
        m_DescLabel.Text = Texts.Expand(plan.description);
        BtnUse.IsEnabled = isOpen;
    }

    /// <summary>Offers the plan to be overwritten.</summary>
    public void Replace(CustomTalentPlanInfo plan, TalRecommendMeta recommended) =>
        Fill(plan.Name, plan.UpgradeLevelIds, plan.UnitType, Texts.Get(ReplaceText), () => MainUI.Screen.GUICommonDialog.Show(
            Texts.Get(SureText), Texts.Get(ReplaceQuestionText), () => TalentUtils.RepacePlan(plan, recommended, ReportReplaced)));

    public void Lock(int number, TalentUnitType half)
    {
        Fill(Texts.Get(PlanText) + number, [], half, Texts.Get(UnlockText), () => AskToUnlock(half));
        m_DescLabel.Text = Texts.Get(LockedText);
        spLock.SetActive(true);
    }

    private static void Use(CustomTalentPlanInfo plan)
    {
        GUIMainTalentWindow.Track("use_talent_custom_plan", plan.Id);
        TalentUtils.ChangePlan(plan);
    }

    private static void AskToUnlock(TalentUnitType half) => MainUI.Screen.GUICommonDialog.Show(
        Texts.Get(SureText), Texts.Format(UnlockQuestionText, Price, Texts.Get(GoldText)), () => SendUnlockPlan(half));

    private static void SendUnlockPlan(TalentUnitType half)
    {
        if (ClientContext.Gold < Price)
            MainUI.Screen.CommonMessageWindow.ShowMessage(NoGoldText);
        else
            TalentUtils.BuyTalentPlan(half);
    }

    private void ReportReplaced()
    {
        MainUI.Screen.CommonMessageWindow.ShowMessage(FixedTexts.Get("方案已替换"));
        m_GUITalentChangePlanInfo.ShowOwnPlans();
    }

    private void Fill(string name, List<int> levelIds, TalentUnitType half, string action, Action onUse)
    {
        (NameLabel.Text, m_UseLabel.Text, m_DescLabel.Text, m_BtnLabel.Text) = (TextMarkup.Escape(name), "", "", action);
        (currenTalentPlanInfo, m_onUse, BtnUse.IsEnabled) = (null, onUse, true);
        BtnUse.SetActive(true);
        BtnEditorName.SetActive(false);
        spLock.SetActive(false);
        foreach (var (index, label) in PointLabels.Index())
        {
            var count = levelIds.Count(id => TalentUtils.GetTalResMetaByUpgradeLevelId(id)?.type == TalentUtils.TreeOf(half, index));
            label.Text = levelIds.Count == 0 ? "" : count.ToString();
        }
    }

    private void OnClickBtnUse() => m_onUse();

    private void OnClickEditorName() => MainUI.Screen.NameWindow.Show(Texts.Get(NewNameText), "", name =>
    {
        TalentUtils.RenamePlan(currenTalentPlanInfo!, name);
        m_GUITalentChangePlanInfo.Redraw();
    }, null, LongestName);
}
