/*
 * Holds the four sections of the battle pass, switches between them by tabs and passes on changes
 * of the player's state. A tab's handler calls ShowPanel, which resets the summary, activates one
 * section and deactivates the others. The RefreshBattlePassInfo event returns to the rewards tab,
 * whereas the listener kept in BattlePassUtil refreshes the section in view where it stands.
 * Sections derive from GUIBattlePassBasePanel: Show runs at each activation, RefreshPanel at later
 * changes. They put touched goods into the summary through UpdateLeft, where these stay until
 * ShowPanel runs again.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// The values start at 1 and must follow the order of Panels, because Refresh and ShowPanel turn
/// one into the other by a difference of one.
/// </summary>
public enum BattlePassPanelType { REWARD = 1, TASK, EXCHANGE, RANK }

/// <summary>The battle pass: rewards by level, the tasks of each week, and the exchange.</summary>
public sealed class GUIMainBattlePassWindow : GUIMainAskingWindow
{
    private const int RulesText = 270000, HelpText = 30404, SeasonText = 47311;
    private const string EndsOnText = "赛季结束时间";

    [FromTemplate] private SceneObject seasonInfo = null!, togRewardRedPoint = null!;
    [FromTemplate] private UILabel seasonLabel = null!, timeLabel = null!;
    [FromTemplate] private UIToggle togReward = null!, togTask = null!, togExchange = null!, togRank = null!;
    [FromTemplate] private GUIBattlePassRewardPanel guiBattlePassRewardPanel = null!;
    [FromTemplate] private GUIBattlePassTaskPanel guiBattlePassTaskPanel = null!;
    [FromTemplate] private GUIBattlePassExchangePanel guiBattlePassExchangePanel = null!;
    [FromTemplate] private GUIBattlePassRankPanel guiBattlePassRankPanel = null!;

    /// <summary>
    /// It is 0, none of the named values, until ShowPanel first runs; Refresh needs it set, as it
    /// takes its index from it.
    /// </summary>
    private BattlePassPanelType showPanelType;

    private GUIBattlePassBasePanel[] Panels => [guiBattlePassRewardPanel, guiBattlePassTaskPanel, guiBattlePassExchangePanel, guiBattlePassRankPanel];

    /// <summary>What stands at the left of every section.</summary>
    [field: FromTemplate]
    public BattlePassSummary Summary { get; private set; } = null!;

    protected override bool HasHelp => true;

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(RulesText, HelpText);

    protected override void OnCreated()
    {
        OnClickTog(togReward, BattlePassPanelType.REWARD, CustomEvent.panel_battle_pass_reward_click_event_id, CustomEvent.panel_battle_pass_reward_tab_click);
        OnClickTog(togTask, BattlePassPanelType.TASK, CustomEvent.panel_battle_pass_task_click_event_id, CustomEvent.panel_battle_pass_task_tab_click);
        OnClickTog(togExchange, BattlePassPanelType.EXCHANGE, CustomEvent.panel_battle_pass_shop_click_event_id, "panel_see_exchange_window_click");
        // Without an event id, a switch to this tab is not reported.
        OnClickTog(togRank, BattlePassPanelType.RANK);
        // Both listeners stay from creation to destruction, also while the window is closed. That
        // is why their handlers begin by asking IsActive.
        EventManager.AddListener(EventID.RefreshBattlePassInfo, RefreshBpInfo);
        BattlePassUtil.Listen(Refresh);
    }

    protected override void OnDestroyed()
    {
        // The same methods must be taken off as were added in OnCreated, or a destroyed window
        // would go on being called.
        EventManager.SafeRemoveListener(EventID.RefreshBattlePassInfo, RefreshBpInfo);
        BattlePassUtil.StopListening(Refresh);
    }

    protected override void OnEnabled()
    {
        // Draws what BattlePassUtil already knows before the base class does its part.
        RefreshBpInfo(null);
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        MainTracking.Report(CustomEvent.panel_exit_battle_pass_event_id, CustomEvent.panel_exit_battle_pass);
    }

    protected override void Ask() => BattlePassProxy.SendBpGetInfo();

    private void OnClickTog(UIToggle toggle, BattlePassPanelType type, string eventId = "", string parameter = "") => toggle.Changed = () =>
    {
        // A switch of tabs changes two toggles, the one going off and the one coming on; only the
        // latter may act. A toggle whose section is already in view does nothing, so the section
        // isn't reset.
        if (!toggle.Value || type == showPanelType)
            return;
        ShowPanel(type);
        if (eventId != "")
            MainTracking.Report(eventId, parameter);
    };

    /// <summary>A new state leads back to the rewards.</summary>
    private void RefreshBpInfo(Dictionary<string, object?>? args)
    {
        if (!IsActive)
            return;
        OnClickTogReward();
        seasonLabel.Text = Texts.Format(SeasonText, BattlePassUtil.BpSeason);
        timeLabel.Text = GetTimeString(BattlePassUtil.EndDate);
        UpdateGetRewardRedPoint();
    }

    private void Refresh(Dictionary<string, object?>? args)
    {
        if (!IsActive)
            return;
        UpdateGetRewardRedPoint();
        // UpdateInfo, not Show: the numbers change, but goods the player is looking at stay in
        // view.
        Summary.UpdateInfo();
        // TASK is 2 and stands at place 1, so one is taken off.
        Panels[(int)showPanelType - 1].RefreshPanel(args);
    }

    private void OnClickTogReward()
    {
        // The section is shown before the toggle is set. The toggle's handler then finds its type
        // already in view and returns, so the section isn't shown twice and no tab click is
        // reported that the player never made.
        ShowPanel(BattlePassPanelType.REWARD);
        togReward.Value = true;
    }

    private static string GetTimeString(string endDate)
    {
        var caption = FixedTexts.Get(EndsOnText);
        // With no end date known the caption stands alone, and nothing is parsed.
        return endDate == "" ? caption : FixedTexts.Format("{0}{1:yyyy年MM月dd日hh时}", caption, BPWeekTimeMeta.Parse(endDate));
    }

    private void UpdateGetRewardRedPoint() => togRewardRedPoint.SetActive(!BattlePassUtil.IsGetAllReward);

    private void ShowPanel(BattlePassPanelType type)
    {
        showPanelType = type;
        seasonInfo.SetActive(type != BattlePassPanelType.TASK);
        // Puts the pass back in place of any goods touched in the former section.
        Summary.Show();
        // Places count from 0 and types from 1, so REWARD matches place 0 and RANK place 3.
        foreach (var (place, panel) in Panels.Index())
        {
            if (place + 1 == (int)type)
                panel.Activate();
            else
                panel.Deactivate();
        }
    }
}

/// <summary>A section of the battle pass.</summary>
public abstract class GUIBattlePassBasePanel : SceneComponent
{
    [FromTemplate] protected GUIMainBattlePassWindow guiMainBattlePassWindow = null!;

    /// <summary>
    /// The object is switched on first, so Show fills and scrolls a section that is already active.
    /// It runs on each activation, also when the section was in view before.
    /// </summary>
    public void Activate()
    {
        SceneObject.SetActive(true);
        Show();
    }

    public void Deactivate() => SceneObject.SetActive(false);

    /// <summary>After any change of the player's state, while the section is shown.</summary>
    public virtual void RefreshPanel(Dictionary<string, object?>? args)
    {
    }

    /// <summary>From its beginning, with nothing chosen.</summary>
    protected virtual void Show()
    {
    }
}

/// <summary>A place for the best of a season, of whom no server tells yet: its tab is hidden.</summary>
public sealed class GUIBattlePassRankPanel : GUIBattlePassBasePanel;

/// <summary>The player's pass and how far it is; in place of the pass the goods that were touched last.</summary>
public sealed class BattlePassSummary : SceneComponent
{
    private const int NoPassText = 100046, PassText = 100047, LevelText = 47184, CoinsText = 47190;

    [FromTemplate] private SceneObject bpWid = null!, bpDesc = null!, lockGo = null!, itemInfo = null!;
    [FromTemplate] private UISprite bpIcon = null!, itemIcon = null!;
    [FromTemplate] private UILabel vipLevelDesc = null!, itemName = null!, itemDesc = null!, bpLevel = null!, progLabel = null!, score = null!;
    [FromTemplate] private UIProgressBar progress = null!;
    [FromTemplate] private UIButton btnUpgrade = null!, btnBuyLevel = null!;

    public void Show()
    {
        ShowGoods(false);
        UpdateInfo();
    }

    /// <summary>
    /// The product must be known to BackpackUtil, as its data is used without a check. A call
    /// replaces the pass with the goods until Show is called.
    /// </summary>
    public void UpdateLeft(int product)
    {
        ShowGoods(true);
        var currentProduct = BackpackUtil.GetProductMetaById(product)!;
        // The picture meant for the pass is preferred; products without one show their usual icon.
        itemIcon.SpriteName = currentProduct.bpIcon != "" ? currentProduct.bpIcon : currentProduct.icon;
        (itemName.Text, itemDesc.Text) = (Texts.Expand(currentProduct.name), Texts.Expand(currentProduct.desc));
    }

    protected override void OnCreated()
    {
        btnUpgrade.Clicked = () =>
        {
            LuaManager.Instance.OpenBuyBattlePassView();
            Track(CustomEvent.panel_battle_pass_level_up_click);
        };
        btnBuyLevel.Clicked = OnClickBtnBuyLevel;
    }

    public void UpdateInfo()
    {
        var hasPass = BattlePassUtil.BpVipLevel > 0;
        (bpIcon.SpriteName, vipLevelDesc.Text) = (hasPass ? "Reward_ic_03" : "Reward_ic_02", Texts.Get(hasPass ? PassText : NoPassText));
        lockGo.SetActive(!hasPass);
        bpDesc.SetActive(!hasPass);
        btnUpgrade.SetActive(!hasPass);
        // Levels can be bought with a pass and below the top. The number of levels is also the
        // highest level, so with 50 of them the button is gone at level 50.
        btnBuyLevel.SetActive(hasPass && BattlePassUtil.BpLevel < BattlePassUtil.BpCurSeasonLevelMetas.Count);
        bpLevel.Text = Texts.Format(LevelText, BattlePassUtil.BpLevel);
        // 30 of 120 fills a quarter of the bar. When nothing is needed the bar is empty, which
        // avoids a division by zero.
        var (exp, needed) = (BattlePassUtil.BpExp, BattlePassUtil.BpNeedExp);
        (progLabel.Text, progress.Value) = ($"{exp}/{needed}", needed > 0 ? exp / (float)needed : 0);
        score.Text = Texts.Format(CoinsText, BattlePassUtil.BpPoint);
    }

    /// <summary>
    /// The two halves exclude each other; both are set here together so that they can't be shown at
    /// once.
    /// </summary>
    private void ShowGoods(bool areShown)
    {
        bpWid.SetActive(!areShown);
        itemInfo.SetActive(areShown);
    }

    private static void OnClickBtnBuyLevel()
    {
        MainUI.Screen.BuyBattlePassLevelPanel.Show();
        Track("panel_buy_battle_pass_level_click");
    }

    private static void Track(string parameter) =>
        MainTracking.Report(CustomEvent.panel_battle_pass_reward_click_event_id, parameter, $"{BattlePassUtil.BpLevel}");
}
