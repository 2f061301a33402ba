/*
 * Shows the weekly tasks of one week, with a tab for each week of the season, and lets an
 * unfinished task be exchanged for currency. UpdateInfo sets the week, fills the tabs and stores
 * the order of the task ids; ShowTasks draws the rows by looking each id up in BattlePassUtil. An
 * exchange runs from the row's button through a confirm dialog to Refresh, which sends it. When
 * RefreshPanel then gets the old and new ids, it swaps them in the stored order, so the other rows
 * keep their places.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The tasks of one week. Finished ones pay by themselves; others can be changed for a price.</summary>
public sealed class GUIBattlePassTaskPanel : GUIBattlePassBasePanel
{
    private const int WeekExpText = 47197;
    private const string NotBegunText = "尚未开启，敬请期待";

    [FromTemplate] private SceneObject togWeek = null!, taskItem = null!;
    [FromTemplate] private UILabel totalProgressLabel = null!;

    private CellList<BattlePassWeekItem> togWeekList = null!;
    private CellList<BattlePassWeekTaskItem> itemList = null!;

    // A task that takes another's place stays in its row.
    private List<int> itemIndexList = [];
    private int currWeek;

    /// <summary>Those to come aren't known yet.</summary>
    public void OnClickTogWeek(int week)
    {
        // A week still to come brings a message and falls back to the week in view. UpdateInfo
        // runs even so, because it sets every tab again and thereby takes the mark off the one
        // just touched.
        if (week > BattlePassUtil.BpWeek)
        {
            MainUI.Say(FixedTexts.Get(NotBegunText));
            week = currWeek;
        }
        UpdateInfo(week);
    }

    public void SelectItem(BPQuestMeta quest)
    {
        // Every task pays in the same goods, so the summary shows ExpProduct whichever row was
        // touched.
        guiMainBattlePassWindow.Summary.UpdateLeft(BattlePassUtil.ExpProduct);
        MainTracking.Report(CustomEvent.panel_battle_pass_task_click_event_id, CustomEvent.panel_battle_pass_weekly_task_item_click, $"{quest.id}");
    }

    protected override void OnCreated() => (togWeekList, itemList) = (new(togWeek), new(taskItem));

    protected override void Show() => UpdateInfo(BattlePassUtil.BpWeek);

    public override void RefreshPanel(Dictionary<string, object?>? args)
    {
        // Arguments may be null, but if given they must hold the key oldId, since reading a
        // missing key throws. Without an int there, or with an id not in this week's list (IndexOf
        // gives -1), the week is built anew.
        if (args?["oldId"] is not int oldId || itemIndexList.IndexOf(oldId) is not (>= 0 and var row))
        {
            UpdateInfo(currWeek);
            return;
        }
        // With rows 11, 12, 13 and a change from 12 to 27 the rows become 11, 27, 13. Sorting
        // again could move the new task elsewhere.
        itemIndexList[row] = (int)args["newId"]!;
        ShowTasks();
    }

    private void UpdateInfo(int week)
    {
        currWeek = week;
        // The number of entries of this season gives the number of tabs, which are numbered from 1
        // without gaps.
        var weeks = BattlePassUtil.BpWeekTimeMetas.Values.Count(one => one.season == BattlePassUtil.BpSeason);
        togWeekList.Fill(Enumerable.Range(1, weeks), (cell, number) => cell.UpdateInfo(number, number == week));
        // The order is fixed here by the tasks' own comparison and then kept as ids until the next
        // UpdateInfo.
        itemIndexList = [.. BattlePassUtil.BpTaskInfos.Where(task => task.type == (int)BPTaskType.Week && task.week == week).Order().Select(task => task.id)];
        ShowTasks();
    }

    private void ShowTasks()
    {
        totalProgressLabel.Text = Texts.Format(WeekExpText, BattlePassUtil.BpWeekExp, BattlePassUtil.BpWeekExpLimit);
        // The tasks are looked up at each drawing, so progress is current though the list holds
        // ids alone. Each id must still be among BpTaskInfos.
        itemList.Fill(itemIndexList.Select(id => BattlePassUtil.BpTaskInfos.Find(task => task.id == id)!), (cell, task) => cell.UpdateInfo(task));
    }
}

public sealed class BattlePassWeekItem : SceneComponent
{
    private const int WeekText = 47196;

    [FromTemplate] private UILabel weekLabel = null!;
    [FromTemplate] private SceneObject togLock = null!;
    [FromTemplate] private GUIBattlePassTaskPanel guiBattlePassTaskPanel = null!;

    private int number;

    public void UpdateInfo(int week, bool isChosen)
    {
        (number, weekLabel.Text) = (week, Texts.Format(WeekText, week));
        togLock.SetActive(week > BattlePassUtil.BpWeek);
        // Set for each tab, so exactly the one whose number equals the week in view is on.
        GetComponent<UIToggle>()!.Value = isChosen;
    }

    private void OnClick() => guiBattlePassTaskPanel.OnClickTogWeek(number);
}

public sealed class BattlePassWeekTaskItem : SceneComponent
{
    private const int ProgressText = 910, Credits = 1, NoCreditsText = 299, NoGoldText = 100012;
    private const string NoticeTitle = "提示", OtherTaskQuestion = "确认花费{0}{1}刷新该任务吗？", ChangesLeftText = "每周任务共可以刷新{0}次本周剩余{1}次";

    [FromTemplate] private UISprite icon = null!;
    [FromTemplate] private UILabel taskName = null!, taskDesc = null!, progressLabel = null!, itemNum = null!;
    [FromTemplate] private UIProgressBar progressSlider = null!;
    [FromTemplate] private SceneObject finishWid = null!, overTimeWid = null!;
    [FromTemplate] private UIButton btnRefresh = null!;
    [FromTemplate] private GUIBattlePassTaskPanel guiBattlePassTaskPanel = null!;

    private BPTaskInfo bpTaskInfo = null!;
    private BPQuestMeta bpQuestMeta = null!;

    /// <summary>
    /// The quest's texts and exp come from BpQuestMetas, keyed by the id as text; progress and
    /// target come from the task itself. A progress of 3 out of 12 puts the bar at 0.25, and the
    /// cast to float keeps that fraction from being lost.
    /// </summary>
    public void UpdateInfo(BPTaskInfo task)
    {
        (bpTaskInfo, bpQuestMeta) = (task, BattlePassUtil.BpQuestMetas[$"{task.id}"]);
        (icon.SpriteName, itemNum.Text) = (bpQuestMeta.icon, $"{bpQuestMeta.exp}");
        (taskName.Text, taskDesc.Text) = (Texts.Expand(bpQuestMeta.title), string.Format(Texts.Expand(bpQuestMeta.description), task.target));
        (progressLabel.Text, progressSlider.Value) = (Texts.Format(ProgressText, task.progress, task.target), task.progress / (float)task.target);
        SetState();
    }

    protected override void OnCreated() => btnRefresh.Clicked = OnClickBtnRefresh;

    /// <summary>Once the week has brought all that it can, there is nothing left to do.</summary>
    private void SetState()
    {
        var isOver = bpTaskInfo.week < BattlePassUtil.BpWeek;
        // A full week counts as done for each of its tasks, even those with progress still
        // missing.
        var isDone = bpTaskInfo.CanGetReward || BattlePassUtil.BpIsWeekExpFull;
        // One of three states is shown: a past week wins over done, and the bar remains for tasks
        // still open.
        overTimeWid.SetActive(isOver);
        finishWid.SetActive(!isOver && isDone);
        progressSlider.SetActive(!isOver && !isDone);
        // WeekRefreshCount is the number of the next change, not of those made, so the last one is
        // still allowed when both are equal. Fixed tasks can't be changed.
        btnRefresh.SetActive(!isOver && !isDone && !bpTaskInfo.isFixed && BattlePassUtil.WeekRefreshCount <= BattlePassUtil.MaxWeekRefreshCount);
    }

    private void OnClick() => guiBattlePassTaskPanel.SelectItem(bpQuestMeta);

    private void OnClickBtnRefresh()
    {
        // With 3 changes a week, the first (next is 1) shows 3 left and the third shows 1; at 4
        // the button is gone.
        var (next, most) = (BattlePassUtil.WeekRefreshCount, BattlePassUtil.MaxWeekRefreshCount);
        // The price depends on which change of the week it is. If none is listed for this number,
        // no question is asked.
        if (BattlePassUtil.BpQuestRefreshMetas.Find(refresh => refresh.type == (int)BPTaskType.Week && refresh.count == next)?.CostInfo is not { } price)
            return;
        MainUI.Screen.BuyBattlePassConfirmPanel.ShowConfirm(
            FixedTexts.Get(NoticeTitle), FixedTexts.Format(OtherTaskQuestion, price.count, BackpackUtil.GetCurrencyName(price.id)),
            FixedTexts.Format(ChangesLeftText, most, most + 1 - next), () => Refresh(price), () => Track("panel_cancel_refresh_weekly_task"));
        // Reports that the question was raised; the answers have reports of their own.
        Track("panel_refresh_daily_task");
    }

    private void Refresh(RewardMeta price)
    {
        // Currency 1 is paid from the profile's credits; any other is measured against the gold.
        var isInCredits = price.id == Credits;
        if ((isInCredits ? ClientContext.ActiveProfile!.Credits : ClientContext.Gold) < price.count)
        {
            MainUI.Say(isInCredits ? NoCreditsText : NoGoldText);
            return;
        }
        // Only the id of the task to be replaced is sent. The row stays as it is until
        // RefreshPanel brings the new id.
        BattlePassProxy.SendBpRefreshTask(bpTaskInfo.id);
        Track("panel_sure_refresh_weekly_task", new() { ["value"] = $"{price.count}{BackpackUtil.GetProductName(price.id)}" });
    }

    private void Track(string parameter, Dictionary<string, object>? extra = null) =>
        MainTracking.Report(CustomEvent.panel_battle_pass_task_click_event_id, parameter, $"{bpQuestMeta.id}", extra);
}
