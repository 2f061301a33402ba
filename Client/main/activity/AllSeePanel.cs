/*
 * Draws the day's tasks and point boxes from ActiveProxy.ActivaData and sends the claims for both.
 * Show notes a task to scroll to and draws what is already known, while OnEnabled listens for
 * GetActive and UpdateActive and then requests the data, so UpdateUI runs again on those events.
 * UpdateUI hands each box and row its state through Init, and their click handlers work only on
 * what Init last left there. A claim merely hides its own button; the claimed look comes with a
 * later redraw.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The day's tasks, and the boxes that their points open.</summary>
public sealed class AllSeePanel : SceneComponent
{
    /// <summary>
    /// Distance from one row to the next in the scroll view's units. UpdateUI multiplies it by a
    /// row's place, so it has to match the spacing at which the rows are laid out.
    /// </summary>
    private const float RowHeight = 130;

    [FromTemplate] private UILabel m_today_active_count = null!, m_week_active_count = null!;
    [FromTemplate] private ActiveBox[] m_boxs = [];
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private ActiveTaskItem m_row = null!;

    private CellList<ActiveTaskItem> m_items = null!;
    private int m_taskId;
    /// <summary>
    /// Set by Show and cleared by the first UpdateUI that finds data. Later events therefore redraw
    /// the rows without moving a list that the player may have scrolled.
    /// </summary>
    private bool m_reset;

    /// <param name="taskId">Brought into sight; 0 for none.</param>
    public void Show(int taskId)
    {
        (m_taskId, m_reset) = (taskId, true);
        SceneObject.SetActive(true);
        // If no data has come yet, UpdateUI returns at once and leaves m_reset set, so the
        // scrolling happens with the first event that finds data.
        UpdateUI(null);
    }

    public void Hide() => SceneObject.SetActive(false);

    protected override void OnEnabled()
    {
        // The listeners are in place before ACTIVE_INFO is called, so its answer cannot slip past
        // them.
        EventManager.AddListener(EventID.GetActive, UpdateUI);
        EventManager.AddListener(EventID.UpdateActive, UpdateUI);
        EventManager.AddListener(EventID.OnDayUpdate, OnDayUpdate);
        Module.ACTIVE_INFO();
    }

    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.GetActive, UpdateUI);
        EventManager.SafeRemoveListener(EventID.UpdateActive, UpdateUI);
        EventManager.SafeRemoveListener(EventID.OnDayUpdate, OnDayUpdate);
    }

    /// <summary>Those with something to claim come first, claimed ones last.</summary>
    private static IEnumerable<(ActiveItemData Task, ActiveTaskProgress State)> Sort(ActiveProgress data) => data.TaskStates
        .Where(state => ActiveProxy.ActiveQuest.TryGetValue($"{state.Id}", out var task) && task.showLock != 0)
        .Select(state => (Task: ActiveProxy.ActiveQuest[$"{state.Id}"], State: state))
        .OrderBy(entry => entry.State.IsTaken)
        .ThenBy(entry => !entry.Task.IsDone(entry.State.Progress))
        .ThenBy(entry => entry.Task.order);

    /// <summary>
    /// Only asks for the new day's data; the redraw follows through GetActive or UpdateActive.
    /// </summary>
    private static void OnDayUpdate(Dictionary<string, object?>? args) => Module.ACTIVE_INFO();

    private void UpdateUI(Dictionary<string, object?>? args)
    {
        if (ActiveProxy.ActivaData is not { } data)
            return;
        (m_today_active_count.Text, m_week_active_count.Text) = ($"{data.DailyPoints}", $"{data.WeekPoints}");
        // Rewards are keyed from "1" while the boxes count from 0: the box at index 2 gets reward
        // "3". The order of m_boxs in the template therefore decides which reward each box shows.
        foreach (var (index, box) in m_boxs.Index())
            box.Init(ActiveProxy.ActiveReward[$"{index + 1}"], data);
        // The full bar stands for the threshold of the reward whose key is DailyBoxes. The cast
        // keeps the fraction, and the cap holds the bar at its end: with a threshold of 100, 50
        // points give 0.5 and 150 give 1.
        m_progressBar.Value = Math.Min((float)data.DailyPoints / ActiveProxy.ActiveReward[$"{ActiveBoxReward.DailyBoxes}"].point, 1);
        // Made into a list once, because the rows and the search for m_taskId below must share the
        // same order.
        var tasks = Sort(data).ToList();
        (m_items ??= new(m_row.SceneObject)).Fill(tasks, (row, entry) => row.Init(entry.Task, entry.State.IsTaken, entry.State.Progress));
        if (!m_reset)
            return;
        m_reset = false;
        m_scrollView.ResetPosition();
        // FindIndex gives -1 for a task that isn't listed and 0 for the top one, and neither needs
        // a move. A task at index 2 moves the list by 260.
        if (tasks.FindIndex(entry => entry.Task.id == m_taskId) is > 0 and var place)
            m_scrollView.MoveRelative(new(0, place * RowHeight, 0));
    }
}

/// <summary>A box that opens at so many points. A click takes what is in it, or says what it will be.</summary>
public sealed class ActiveBox : SceneComponent
{
    private const string TakenAlreadyText = "已经领取过", WeekTooShortText = "周活跃不足{0}", DayTooShortText = "日活跃不足{0}";

    [FromTemplate] private UISprite m_show = null!;
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private SceneObject m_canGet = null!;

    private ActiveBoxReward m_boxReward = null!;
    /// <summary>
    /// The first holds whether the box was taken at the last Init. The second lasts from a long
    /// press until the next press begins.
    /// </summary>
    private bool m_isLq, m_IsLongPress;
    private int m_points;

    public void Init(ActiveBoxReward box, ActiveProgress data)
    {
        m_boxReward = box;
        m_isLq = data.IsTaken(box);
        m_points = data.PointsFor(box);
        m_show.SpriteName = m_isLq ? box.iconB : box.iconA;
        m_label.Text = $"{box.point}";
        // Besides being the sign that the box can be opened, this object is the guard that OnClick
        // tests before it claims.
        m_canGet.SetActive(!m_isLq && m_points >= box.point);
    }

    /// <summary>The tip stays for as long as the finger that asked for it.</summary>
    private void OnPress(bool isDown)
    {
        // The release hides the tip but leaves m_IsLongPress set, because OnClick must still see
        // it to ignore a click that ends a long press. Only the next press clears it.
        if (!isDown && m_IsLongPress)
            HideBoxInfo();
        if (isDown)
            m_IsLongPress = false;
    }

    private void OnClick()
    {
        if (m_IsLongPress)
            return;
        if (m_isLq)
            MainUI.Say(FixedTexts.Get(TakenAlreadyText));
        else if (m_points < m_boxReward.point)
        {
            // The text names the threshold and not what is missing: with 30 points for a box of 50
            // it says 50.
            MainUI.Say(FixedTexts.Format(m_boxReward.IsWeekly ? WeekTooShortText : DayTooShortText, m_boxReward.point));
            ShowTip();
        }
        else if (m_canGet.ActiveSelf)
        {
            // A double click opens it once.
            m_canGet.SetActive(false);
            Module.GET_ACTIVE_AWARD(m_boxReward.id);
            MainTracking.Report(CustomEvent.panel_activity_event_id, "panel_avtive_click_box", $"{m_boxReward.id}");
        }
    }

    private void OnLongPress()
    {
        m_IsLongPress = true;
        ShowTip();
        MainTracking.Report(CustomEvent.panel_activity_event_id, "panel_avtive_long_press_box", $"{m_boxReward.id}");
    }

    private static void HideBoxInfo() => MainUI.Screen.ActiveBoxInfo.Hide();

    private void ShowTip() => MainUI.Screen.ActiveBoxInfo.ShowBoxInfo($"{m_boxReward.itemID}", PosType.Down);
}

/// <summary>A task with its goods and one button: to claim them, or to go where it is done.</summary>
public sealed class ActiveTaskItem : SceneComponent
{
    /// <summary>
    /// The jump values that JumpPage handles itself; it passes others on to LuaManager.
    /// </summary>
    private const int RoomsTarget = 5, ModesTarget = 6;
    private const string ClaimText = "领取", GoText = "前往";

    [FromTemplate] private UISprite m_ico = null!, m_btn_bg = null!;
    [FromTemplate] private UILabel m_title = null!, m_desc = null!, m_progress = null!, m_days = null!, m_btn_label = null!;
    [FromTemplate] private UIProgressBar m_bar = null!;
    [FromTemplate] private CommonGiftItem[] m_points = [];
    [FromTemplate] private SceneObject m_done = null!;
    [FromTemplate] private UIWidget m_mask = null!;

    private ActiveItemData m_task = null!;
    private int m_value;

    /// <summary>
    /// Worked out from the task and progress of the last Init, so the button's look and what
    /// ClaimOrGo does agree.
    /// </summary>
    private bool IsDone => m_task.IsDone(m_value);

    public void Init(ActiveItemData task, bool isClaimed, int progress)
    {
        (m_task, m_value) = (task, progress);
        m_ico.SpriteName = task.mis_Icon;
        (m_title.Text, m_desc.Text) = (Texts.Expand(task.title), Texts.Expand(task.descr));
        ShowProgress(task, progress);
        m_mask.Alpha = isClaimed ? 0.5f : 1;
        m_done.SetActive(isClaimed);
        // An unfinished task keeps its button only if it has somewhere to go: with jump 0 the
        // button stays hidden until the task is done.
        m_btn_bg.SetActive(!isClaimed && (IsDone || task.jump > 0));
        m_btn_bg.SpriteName = IsDone ? "button_green" : "button";
        m_btn_label.Text = FixedTexts.Get(IsDone ? ClaimText : GoText);
        CommonGiftItem.ShowAll(m_points, task.Goods);
    }

    private void ShowProgress(ActiveItemData task, int progress)
    {
        // A card has no bar and no count, but the days that are left: progress 30 shows 29, 1
        // shows 0, and 0 shows nothing. For other tasks both bar and text stop at the goal, so 7
        // of 5 reads "5/5".
        m_bar.SetActive(!task.IsCard);
        m_bar.Value = Math.Min((float)progress / task.value, 1);
        m_progress.Text = task.IsCard ? "" : $"{Math.Min(progress, task.value)}/{task.value}";
        m_days.Text = task.IsCard && progress > 0 ? FixedTexts.Format("剩余天数 {0}", progress - 1) : "";
    }

    public void ClaimOrGo()
    {
        // Reported before the branch, so a claim is counted as well as a jump, both under the
        // task's jump value.
        MainTracking.Report(CustomEvent.panel_activity_event_id, "panel_avtive_click_task", $"{m_task.jump}");
        if (!IsDone)
        {
            JumpPage(m_task.jump);
            return;
        }
        // A double click claims once.
        m_btn_bg.SetActive(false);
        Module.GET_ACTIVE_TASK_AWARD(m_task.id);
    }

    /// <summary>
    /// Both room targets first ask HasRoomInHome, and if it says yes nothing is opened here. Other
    /// values skip that question.
    /// </summary>
    private static void JumpPage(int jump)
    {
        if (jump is not (RoomsTarget or ModesTarget))
            LuaManager.Instance.JumpTo(jump, "dayActive");
        else if (LuaManager.Instance.HasRoomInHome("AlreadyInRoom"))
            return;
        else if (jump == RoomsTarget)
            GUICustomWindow.Open("pvp");
        else
            GUIMainWindowHelper.OpenPage(GUIWindowType.PVP);
    }
}
