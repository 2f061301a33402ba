namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The battle pass: rewards by level, the tasks of each week, and the exchange.</summary>
public sealed class GUIMainBattlePassWindow : GUIMainAbstractWindow
{
    private const int TitleText = 47208, HelpText = 47209, EndText = 47180, LevelText = 47184, CoinsText = 47190, GetPassText = 47188, BuyLevelsText = 47189;
    private const int FirstTabText = 47181;

    [FromTemplate] private UIToggle m_togReward = null!, m_togTask = null!, m_togExchange = null!;
    [FromTemplate] private SceneObject m_togRewardRedPoint = null!;
    [FromTemplate] private BattlePassPanel m_rewardPanel = null!, m_taskPanel = null!, m_exchangePanel = null!;
    [FromTemplate] private UILabel m_timeLabel = null!, m_levelLabel = null!, m_expLabel = null!, m_coins = null!, m_buyText = null!;
    [FromTemplate] private UIProgressBar m_expBar = null!;
    [FromTemplate] private UIButton m_buy = null!;

    protected override bool HasHelp => true;

    private static BattlePassInfo Info => BattlePassUtil.Info;

    private static int LevelsLeft => BattlePassUtil.BpCurSeasonLevelMetas.Count - Info.level;

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(TitleText, HelpText);

    /// <summary>First the pass; whoever has it can buy levels.</summary>
    public void OnBuyClick()
    {
        if (Info.vipLevel == 0)
            MainUI.Screen.BuyBattlePassPanel.Show();
        else
            AskForLevels();
    }

    public void OnTabChange()
    {
        m_rewardPanel.SetActive(m_togReward.Value);
        m_taskPanel.SetActive(m_togTask.Value);
        m_exchangePanel.SetActive(m_togExchange.Value);
        UpdateInfo(null);
    }

    protected override void OnCreated() => EventManager.AddListener(EventID.RefreshBattlePassInfo, UpdateInfo);

    protected override void OnDestroyed() => EventManager.SafeRemoveListener(EventID.RefreshBattlePassInfo, UpdateInfo);

    protected override void OnEnabled()
    {
        OnTabChange();
        BattlePassProxy.SendBpGetInfo();
    }

    private static void AskForLevels()
    {
        var next = BattlePassUtil.BpCurSeasonLevelMetas.Skip(Info.level).Select(level => RewardMeta.ParseList(level.cost)[0]).ToList();
        int PriceOf(int count) => next.Take(count).Sum(price => price.count);
        MainUI.Screen.QuantityWindow.ShowBuyProduct(BackpackUtil.GetProductMetaById(BattlePassUtil.ExpProduct)!, next.Count, next[0].id, PriceOf, count =>
        {
            if (count > 0 && BuyBattlePassPanel.CheckHasEnoughMoney(next[0].id, PriceOf(count)))
                BattlePassProxy.SendBpBuyLevel(count);
        });
    }

    private void UpdateInfo(Dictionary<string, object?>? args)
    {
        if (!IsActive)
            return;
        var left = BattlePassUtil.EndDate - Utils.SCToLocalTime(GameClock.UtcNow.UtcDateTime);
        m_timeLabel.Text = Texts.Format(EndText, GUIUtils.FormatLocalizedTime((int)left.TotalSeconds));
        m_levelLabel.Text = Texts.Format(LevelText, Info.level);
        m_expLabel.Text = Info.needExp > 0 ? $"{Info.exp}/{Info.needExp}" : "";
        m_expBar.Value = Info.needExp > 0 ? Info.exp / (float)Info.needExp : 1;
        m_coins.Text = Texts.Format(CoinsText, Info.point);
        m_buyText.Text = Texts.Get(Info.vipLevel == 0 ? GetPassText : BuyLevelsText);
        m_buy.SetActive(Info.vipLevel == 0 || LevelsLeft > 0);
        m_togRewardRedPoint.SetActive(!BattlePassUtil.IsGetAllReward);
        foreach (var panel in new[] { m_rewardPanel, m_taskPanel, m_exchangePanel })
        {
            if (panel.SceneObject.ActiveInHierarchy)
                panel.Refresh();
        }
    }
}

/// <summary>A section of the battle pass.</summary>
public abstract class BattlePassPanel : SceneComponent
{
    protected static BattlePassInfo Info => BattlePassUtil.Info;

    public abstract void Refresh();
}

/// <summary>All levels in a row, each with a free reward above those of the pass.</summary>
public sealed class GUIBattlePassRewardPanel : BattlePassPanel
{
    [FromTemplate] private SceneObject m_level = null!;
    [FromTemplate] private UIScrollView m_scroll = null!;
    [FromTemplate] private UIButton m_claimAll = null!;

    private CellList<BPLevelItem> m_levels = null!;
    private bool m_wasShown;

    public override void Refresh()
    {
        m_levels.Fill(BattlePassUtil.BpCurSeasonLevelMetas, (cell, level) => cell.UpdateInfo(level));
        m_claimAll.SetActive(!BattlePassUtil.IsGetAllReward);
        if (m_wasShown)
            return;
        m_wasShown = true;
        m_scroll.ResetPosition();
    }

    public void OnClaimAllClick() => BattlePassProxy.SendGetAllReward();

    protected override void OnCreated() => m_levels = new(m_level);

    protected override void OnDisabled() => m_wasShown = false;
}

/// <summary>One level with its three rewards.</summary>
public sealed class BPLevelItem : SceneComponent
{
    [FromTemplate] private UILabel m_number = null!;
    [FromTemplate] private SceneObject m_reached = null!;
    [FromTemplate] private BPRewardItem m_slot1 = null!, m_slot2 = null!, m_slot3 = null!;

    public void UpdateInfo(BPLevelMeta level)
    {
        m_number.Text = $"{level.lvl}";
        m_reached.SetActive(level.lvl <= BattlePassUtil.Info.level);
        m_slot1.UpdateInfo(level, 1);
        m_slot2.UpdateInfo(level, 2);
        m_slot3.UpdateInfo(level, 3);
    }
}

/// <summary>A reward: claimed by a click once its level is reached, and explained before.</summary>
public sealed class BPRewardItem : SceneComponent
{
    [FromTemplate] private CommonGiftItem m_item = null!;
    [FromTemplate] private SceneObject m_claimable = null!;

    private BPLevelMeta m_meta = null!;
    private int m_slot;

    public void UpdateInfo(BPLevelMeta level, int slot)
    {
        (m_meta, m_slot) = (level, slot);
        var (product, count) = level.RewardOf(slot);
        SceneObject.SetActive(product != 0);
        if (product == 0)
            return;
        var needsPass = slot > 1 && BattlePassUtil.Info.vipLevel == 0;
        m_item.Init(product, count);
        m_item.SetState(needsPass, BattlePassUtil.HasGetLevelReward(level, slot));
        m_claimable.SetActive(!needsPass && BattlePassUtil.CheckCanGetLevelReward(level, slot));
    }

    public void OnClaimClick() => BattlePassProxy.SendBpTakeLevelAward(m_meta.lvl, m_slot);
}

/// <summary>The tasks of one week. Finished ones pay by themselves; others can be changed for a price.</summary>
public sealed class GUIBattlePassTaskPanel : BattlePassPanel
{
    private const int WeekExpText = 47197;

    [FromTemplate] private SceneObject m_week = null!, m_task = null!;
    [FromTemplate] private UILabel m_totalProgressLabel = null!;

    private CellList<BattlePassWeekItem> m_weeks = null!;
    private CellList<BattlePassWeekTaskItem> m_tasks = null!;
    private int m_currWeek;

    public override void Refresh()
    {
        if (m_currWeek == 0)
            m_currWeek = Info.week;
        m_totalProgressLabel.Text = Texts.Format(WeekExpText, Math.Min(Info.weekExp, Info.weekExpLimit), Info.weekExpLimit);
        m_weeks.Fill(Enumerable.Range(1, BattlePassUtil.WeekCount), (cell, week) => cell.UpdateInfo(this, week, week == m_currWeek));
        m_tasks.Fill(Info.tasks.Where(task => task.week == m_currWeek), (cell, task) => cell.UpdateInfo(task));
    }

    /// <summary>Those to come aren't known yet.</summary>
    public void Choose(int week)
    {
        if (week > Info.week)
            MainUI.Screen.CommonMessageWindow.ShowMessage(FixedTexts.Get("尚未开启，敬请期待"));
        else
            m_currWeek = week;
        Refresh();
    }

    protected override void OnCreated() => (m_weeks, m_tasks) = (new(m_week), new(m_task));

    protected override void OnDisabled() => m_currWeek = 0;
}

public sealed class BattlePassWeekItem : SceneComponent
{
    private const int WeekText = 47196;

    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private SceneObject m_togLock = null!;

    private GUIBattlePassTaskPanel m_panel = null!;
    private int m_number;

    public void UpdateInfo(GUIBattlePassTaskPanel panel, int week, bool isChosen)
    {
        (m_panel, m_number, m_label.Text) = (panel, week, Texts.Format(WeekText, week));
        m_togLock.SetActive(week > BattlePassUtil.Info.week);
        GetComponent<UIToggle>()!.Value = isChosen;
    }

    private void OnClick() => m_panel.Choose(m_number);
}

public sealed class BattlePassWeekTaskItem : SceneComponent
{
    private const int WeeklyTask = 2, RefreshText = 47202, ConfirmText = 47204, DoneText = 47203;

    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_title = null!, m_progressText = null!, m_refreshText = null!, m_done = null!;
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private CommonGiftItem m_reward = null!;
    [FromTemplate] private UIButton m_btnRefresh = null!;

    private BPTaskInfo m_bpTaskInfo = null!;

    private static BPQuestRefreshMeta? NextRefresh =>
        BattlePassUtil.BpQuestRefreshMetas.Find(refresh => refresh.type == WeeklyTask && refresh.count == BattlePassUtil.Info.weekRefreshCount + 1);

    public void UpdateInfo(BPTaskInfo task)
    {
        m_bpTaskInfo = task;
        var quest = BattlePassUtil.BpQuestMetas[$"{task.id}"];
        (m_icon.SpriteName, m_title.Text) = (quest.icon, Texts.Expand(quest.description));
        (m_progressText.Text, m_progressBar.Value) = ($"{task.progress}/{task.target}", task.progress / (float)task.target);
        m_reward.Init(BattlePassUtil.ExpProduct, quest.exp);
        m_reward.SetState(false, task.isAward);
        m_done.Text = task.isAward ? Texts.Get(DoneText) : "";
        m_btnRefresh.SetActive(!task.isAward && task.week == BattlePassUtil.Info.week && NextRefresh != null);
        m_refreshText.Text = NextRefresh is { } refresh ? Texts.Format(RefreshText, RewardMeta.ParseList(refresh.cost)[0].count) : "";
    }

    public void OnRefreshClick()
    {
        var price = RewardMeta.ParseList(NextRefresh!.cost)[0];
        var question = Texts.Format(ConfirmText, price.count, BackpackUtil.GetProductName(price.id));
        MainUI.Screen.DialogWindow.Show(question, GUIDialogWindowButtons.OkCancel, null, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok && BuyBattlePassPanel.CheckHasEnoughMoney(price.id, price.count))
                BattlePassProxy.SendBpRefreshTask(m_bpTaskInfo.id);
        });
    }
}

/// <summary>What pass coins buy, each so many times in a season.</summary>
public sealed class GUIBattlePassExchangePanel : BattlePassPanel
{
    private const int ConfirmText = 47201, NoCoinsText = 100208, LevelTooLowText = 460002, SoldOutText = 460003;

    [FromTemplate] private SceneObject m_article = null!;

    private CellList<BattlePassExchangeItem> m_articles = null!;

    public override void Refresh() => m_articles.Fill(BattlePassUtil.BpExchangeMetas, (cell, article) => cell.SetInfo(this, article));

    public void Exchange(BPExchangeMeta article)
    {
        var left = article.count - BattlePassUtil.GetBpExchangeDataSoldCount(article.id);
        if (Info.level < article.needLevel || left <= 0)
            MainUI.Screen.CommonMessageWindow.ShowMessage(Texts.Get(left <= 0 ? SoldOutText : LevelTooLowText));
        else if (Info.point < article.cost)
            MainUI.Screen.CommonMessageWindow.ShowMessage(Texts.Get(NoCoinsText));
        else if (left == 1)
            Confirm(article, 1);
        else
            MainUI.Screen.QuantityWindow.ShowBuyProduct(
                BackpackUtil.GetProductMetaById(article.tid)!, Math.Min(left, Info.point / article.cost), BattlePassUtil.ExpProduct,
                count => count * article.cost, count =>
                {
                    if (count > 0)
                        BattlePassProxy.SendOnExchage(article.id, count);
                });
    }

    protected override void OnCreated() => m_articles = new(m_article);

    private static void Confirm(BPExchangeMeta article, int count) => MainUI.Screen.DialogWindow.Show(
        Texts.Format(ConfirmText, article.cost * count, BackpackUtil.GetProductName(article.tid)), GUIDialogWindowButtons.OkCancel, null, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok)
                BattlePassProxy.SendOnExchage(article.id, count);
        });
}

public sealed class BattlePassExchangeItem : SceneComponent
{
    private const int LockText = 47198, LeftText = 47199, SoldOutText = 47200;

    [FromTemplate] private CommonGiftItem m_item = null!;
    [FromTemplate] private UILabel m_itemName = null!, m_remain = null!, m_labelPrice = null!;

    private GUIBattlePassExchangePanel m_panel = null!;
    private BPExchangeMeta m_bpExchangeMeta = null!;

    public void SetInfo(GUIBattlePassExchangePanel panel, BPExchangeMeta article)
    {
        (m_panel, m_bpExchangeMeta) = (panel, article);
        var left = article.count - BattlePassUtil.GetBpExchangeDataSoldCount(article.id);
        var isLocked = BattlePassUtil.Info.level < article.needLevel;
        m_item.Init(article.tid, article.num);
        m_item.SetState(isLocked, left <= 0);
        m_itemName.Text = BackpackUtil.GetProductName(article.tid);
        m_remain.Text = isLocked ? Texts.Format(LockText, article.needLevel) : left > 0 ? Texts.Format(LeftText, left) : Texts.Get(SoldOutText);
        m_labelPrice.Text = $"{article.cost}";
    }

    public void OnBuyClick() => m_panel.Exchange(m_bpExchangeMeta);
}

/// <summary>The two passes of a season side by side. One can have only one of them.</summary>
public sealed class BuyBattlePassPanel : GUIPopupWindow<BattlePassInfo>
{
    private const int ConfirmText = 47194, NoMoneyText = 47206, TopUpView = 1013;

    [FromTemplate] private BuyBattlePassItem m_normal = null!, m_plus = null!;

    /// <summary>Offers to get more when there is too little.</summary>
    public static bool CheckHasEnoughMoney(int product, int amount)
    {
        var owned = product switch
        {
            1 => ClientContext.ActiveProfile!.Credits,
            2 => ClientContext.Gold,
            3 => ClientContext.Ticket,
            _ => 0,
        };
        if (owned >= amount)
            return true;
        MainUI.Screen.DialogWindow.Show(Texts.Format(NoMoneyText, BackpackUtil.GetProductName(product)), GUIDialogWindowButtons.OkCancel, null, answer =>
        {
            if (answer.Result != GUIDialogWindowResult.Ok)
                return;
            if (product == 3)
                UIHelper.OpenLuaView(TopUpView);
            else
                GUIMainWindowHelper.SelectMainMenu("shop;cash");
        });
        return false;
    }

    public void Show() => Push(BattlePassUtil.Info);

    public void OnCloseClick() => CloseActive();

    public void Buy(BPCostMeta plan)
    {
        var price = RewardMeta.ParseList(plan.cost)[0];
        CloseActive();
        if (!CheckHasEnoughMoney(price.id, price.count))
            return;
        var question = Texts.Format(ConfirmText, price.count, BackpackUtil.GetProductName(price.id));
        MainUI.Screen.DialogWindow.Show(question, GUIDialogWindowButtons.OkCancel, null, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok)
                BattlePassProxy.SendBpBuyVip(plan.type);
        });
    }

    protected override void Fill(BattlePassInfo info)
    {
        m_normal.UpdateInfo(this, BattlePassUtil.BpCostMetas.Find(plan => plan.type == 1)!);
        m_plus.UpdateInfo(this, BattlePassUtil.BpCostMetas.Find(plan => plan.type == 2)!);
    }
}

/// <summary>What one of the passes brings.</summary>
public sealed class BuyBattlePassItem : SceneComponent
{
    [FromTemplate] private SceneObject m_line = null!;
    [FromTemplate] private UILabel m_price = null!;
    [FromTemplate] private UISprite m_costTypeSprite = null!;

    private CellList<BuyBattlePassSubItem>? m_lines;
    private BuyBattlePassPanel m_panel = null!;
    private BPCostMeta m_plan = null!;

    public void UpdateInfo(BuyBattlePassPanel panel, BPCostMeta plan)
    {
        (m_panel, m_plan) = (panel, plan);
        var price = RewardMeta.ParseList(plan.cost)[0];
        (m_price.Text, m_costTypeSprite.SpriteName) = ($"{price.count}", BackpackUtil.GetProductIcon(price.id));
        m_lines ??= new(m_line);
        m_lines.Fill(plan.BpVipIds.Select(id => BattlePassUtil.BpVipMetas[$"{id}"]), (line, benefit) => line.SetInfo(benefit));
    }

    public void OnBuyClick() => m_panel.Buy(m_plan);
}

public sealed class BuyBattlePassSubItem : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_label = null!;

    public void SetInfo(BPVipMeta benefit) => (m_icon.SpriteName, m_label.Text) = (benefit.icon, Texts.Expand(benefit.description));
}
