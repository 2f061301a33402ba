/*
 * Holds three gift windows, for the seven sign-in days, the daily spin and the rewards at fixed
 * hours, with the cells of the first and the last. Their common base draws through Refresh, both
 * when a window is filled and when GetWholeTimeActivity arrives while it is enabled. The windows
 * take their state from SignIns and ActivityProxy, and a press sends a request or starts a spin.
 * Refresh can thus run many times during one showing and has to set each cell anew.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A gift's window; it changes while it is open when the server tells of something new.</summary>
public abstract class GUISignInWindow : GUIPopupWindow<object>
{
    /// <summary>
    /// Push wants a data object, but these windows read their state elsewhere, so one empty object
    /// serves for every Show.
    /// </summary>
    private static readonly object nothing = new();

    public void Show() => Push(nothing);

    public void Close() => CloseActive();

    protected override void OnEnabled() => EventManager.AddListener(EventID.GetWholeTimeActivity, OnChanged);

    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.GetWholeTimeActivity, OnChanged);

    protected abstract void Refresh();

    /// <summary>
    /// Overrides add here what should happen once per filling; what must also follow an event
    /// belongs in Refresh.
    /// </summary>
    protected override void Fill(object data) => Refresh();

    private void OnChanged(Dictionary<string, object?>? args) => Refresh();
}

public sealed class SVDaySignWindow : GUISignInWindow
{
    [FromTemplate] private SVDSignItem[] m_days = [];

    /// <summary>
    /// Read from the config on the first Refresh and kept, with the day's number as key.
    /// </summary>
    private Dictionary<string, JsonNode>? m_rows;

    /// <summary>What was signed when the window was last seen.</summary>
    private HashSet<int>? m_seen;

    /// <summary>The open day whose answer is awaited: a double click signs once.</summary>
    private int m_signing;

    /// <summary>The goods' window covers this one; whoever comes back from it sees which day it was for.</summary>
    protected override void Fill(object data)
    {
        // The cells are drawn first, then the effect plays on days signed since the last filling.
        // With 1 and 2 seen and 1, 2 and 3 signed, it plays on m_days[2]. On the first filling
        // m_seen is null, so Signed is compared with itself and nothing plays.
        base.Fill(data);
        foreach (int day in SignIns.Signed.Except(m_seen ?? SignIns.Signed))
            m_days[day - 1].PlayEffect();
        // A copy, so that later changes to Signed still show up as a difference.
        m_seen = [.. SignIns.Signed];
    }

    protected override void Refresh()
    {
        // Any refresh lifts the lock, so a day that is still unsigned afterwards can be pressed
        // again.
        m_signing = 0;
        if (m_rows == null)
            ConfigManager.GetConfig(ConfigManager.LoginSignConfig, out m_rows);
        foreach (var (index, cell) in m_days.Index())
            Show(cell, index + 1);
    }

    private void Show(SVDSignItem cell, int day)
    {
        // Init puts the cell back to the look of a day to come, and the cases below only change
        // what differs. Signed is tested before the date, or a signed today would look open; a
        // later day matches no case and keeps the first look.
        cell.Init(m_rows![$"{day}"], day, () => Sign(day));
        if (SignIns.Signed.Contains(day))
            cell.ShowLq();
        else if (day == SignIns.Today)
            cell.ShowCurrent();
        else if (day < SignIns.Today)
            cell.ShowOutOfDate();
    }

    private void Sign(int day)
    {
        if (day == m_signing)
            return;
        // Only a day that is open, up to today and unsigned, is locked against a second press. A
        // press on another day leaves the lock as it is.
        if (day <= SignIns.Today && !SignIns.Signed.Contains(day))
            m_signing = day;
        Module.SendLoginSignSVDay(day);
    }
}

/// <summary>One of the seven days, with its goods. It begins as one that is still to come.</summary>
public sealed class SVDSignItem : SceneComponent
{
    private const string ClaimText = "点击签到", ClaimLateText = "可领取", ClaimedText = "已签到", NotYetText = "待签到";

    [FromTemplate] private UILabel m_day_title = null!, m_count_name = null!, m_sign_label = null!;
    [FromTemplate] private UISprite m_show_icon = null!;
    [FromTemplate] private SceneObject m_sign_obj = null!, m_sign_bg = null!, m_particelsParent = null!;
    [FromTemplate] private Color default_title, lq_title, default_des, lq_des, default_bg, lq_bg;

    /// <summary>Of the last line.</summary>
    [FromTemplate] private Color lq_signdes, current_signdes, future_signdes, outDate_signdes;

    private Action m_click_action = null!;

    public void Init(JsonNode row, int day, Action click)
    {
        m_click_action = click;
        m_day_title.Text = FixedTexts.Format("第{0}天", day);
        // Only the first of the row's rewards is shown, so the list must hold at least one.
        var goods = RewardMeta.ParseList(row.Text("rewards"))[0];
        m_count_name.Text = $"{BackpackUtil.GetProductName(goods.id)} x{goods.count}";
        m_show_icon.SpriteName = row.Text("icon");
        ShowDefault();
    }

    public void ShowCurrent() => ShowOpen(ClaimText, current_signdes);

    /// <summary>A day that was missed can be signed later.</summary>
    public void ShowOutOfDate() => ShowOpen(ClaimLateText, outDate_signdes);

    /// <summary>
    /// Relies on Init having hidden m_sign_bg; it changes the colours and turns on the signed mark.
    /// </summary>
    public void ShowLq()
    {
        Paint(lq_title, lq_des, lq_bg);
        m_sign_obj.SetActive(true);
        ShowState(ClaimedText, lq_signdes);
    }

    public void PlayEffect()
    {
        // The parent is switched on before its emitters are started, and the search includes
        // inactive children.
        m_particelsParent.SetActive(true);
        AnimController.PlayParticles(m_particelsParent.GetComponentsInChildren<ParticleEmitter>(true));
    }

    private void ShowDefault()
    {
        Paint(default_title, default_des, default_bg);
        m_sign_obj.SetActive(false);
        m_sign_bg.SetActive(false);
        ShowState(NotYetText, future_signdes);
    }

    /// <summary>
    /// Leaves the default colours of title and goods in place; an open day differs by its
    /// background and last line.
    /// </summary>
    private void ShowOpen(string state, Color color)
    {
        m_sign_bg.SetActive(true);
        ShowState(state, color);
    }

    private void Paint(Color title, Color goods, Color picture) => (m_day_title.Color, m_count_name.Color, m_show_icon.Color) = (title, goods, picture);

    private void ShowState(string state, Color color) => (m_sign_label.Text, m_sign_label.Color) = (FixedTexts.Get(state), color);

    private void OnClick() => m_click_action();
}

/// <summary>The daily spin. It is paid when the button is pressed, and shown when the light stands still.</summary>
public sealed class DailySpinWindow : GUISignInWindow
{
    private const string TomorrowText = "明天再来", SpinText = "抽奖";

    [FromTemplate] private LuckyDraw m_draw = null!;
    [FromTemplate] private CommonGiftItem[] m_slots = [];
    [FromTemplate] private GUIMainActionButton m_spin = null!;

    /// <summary>The slot of a prize that he hasn't been told of yet.</summary>
    private int? m_won;

    /// <summary>From the press until the prize is shown: the balances must not tell it earlier.</summary>
    public bool IsSpinning { get; private set; }

    /// <summary>Nor does whoever closes the window earlier miss his prize.</summary>
    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        // IsSpinning is cleared before the prize is shown, so the balances are already free to
        // change.
        base.OnWindowDeactivate(windowHandle);
        StopSpinning();
        ShowPrize();
    }

    public void OnSpin()
    {
        // Set before the request goes out, so that a balance arriving with the answer is already
        // held back.
        IsSpinning = true;
        m_spin.ShowHidden();
        SignIns.Spin(slot =>
        {
            m_won = slot;
            // The answer may come after the window has gone. The light can't run then, so the
            // prize is shown at once.
            if (!SceneObject.ActiveInHierarchy)
            {
                ShowPrize();
                return;
            }
            // The listener is set before Play, which calls it when the light has stopped and its
            // pause is over.
            m_draw.SetFinishListener(ShowPrize);
            m_draw.Play([slot]);
        });
    }

    protected override void Refresh()
    {
        // Pairs stop at the shorter list. A slot's place here is also its index in SignIns.Wheel
        // and in the light's ring, so the three must agree.
        foreach (var (slot, goods) in m_slots.Zip(SignIns.Wheel))
            slot.Init(RewardMeta.ParseList(goods)[0].id, RewardMeta.ParseList(goods)[0].count);
        m_spin.SetText(0, FixedTexts.Get(SignIns.IsSpun ? TomorrowText : SpinText));
        // Returns before StopSpinning, because a refresh may arrive while the light still runs and
        // must not release the balances early.
        if (SignIns.IsSpun)
        {
            m_spin.ShowHidden();
            return;
        }
        StopSpinning();
        m_spin.Show(OnSpin);
    }

    private void StopSpinning()
    {
        IsSpinning = false;
        // Sent after the flag is cleared, so listeners that ask IsSpinning now get false.
        EventManager.Dispath(EventID.UpdateGold, []);
    }

    private void ShowPrize()
    {
        // Both the end of the light and the closing of the window lead here. Whichever comes first
        // empties m_won, so the prize is shown once.
        if (m_won is not { } slot)
            return;
        m_won = null;
        var prize = RewardMeta.ParseList(SignIns.Wheel[slot])[0];
        MainUI.Screen.CommonReward.Show(prize.id, prize.count, null);
    }
}

/// <summary>The rewards at fixed hours.</summary>
public sealed class ExacTimeLoginPanel : GUISignInWindow
{
    [FromTemplate] private UISprite m_person = null!;
    [FromTemplate] private ExacTimeItem[] m_exacTimeItems = [];

    protected override void Fill(object data)
    {
        m_person.SpriteName = MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID ? "person_f1_colonnel" : "person_f2_commander";
        // Asks for fresh data, while base.Fill draws what is at hand; the next
        // GetWholeTimeActivity draws again.
        Module.GET_WHOLE_POINT_ACTIVITIES_INFO();
        base.Fill(data);
    }

    protected override void Refresh()
    {
        // Without data no row is touched, and surplus rows or items are passed over.
        foreach (var (row, item) in m_exacTimeItems.Zip(ActivityProxy.WholePointDatas ?? []))
            row.InitData(item);
    }
}

public sealed class ExacTimeItem : SceneComponent
{
    private const string ClaimedText = "已领取", NotNowText = "时间未到";

    [FromTemplate] private UILabel m_title_label = null!, m_state_label = null!;
    [FromTemplate] private CommonGiftItem[] m_wp_items = [];
    [FromTemplate] private SceneObject m_btn = null!;

    private WholePointItem m_item = null!;

    public void InitData(WholePointItem item)
    {
        m_item = item;
        m_title_label.Text = $"{item.beginTime} – {item.endTime}";
        // Button and text exclude each other: an open item has the button and an empty label, a
        // taken or untimely one only the text.
        m_btn.SetActive(item.state == WholePointItem.Open);
        m_state_label.Text = item.state == WholePointItem.Open ? "" : FixedTexts.Get(item.state == WholePointItem.Taken ? ClaimedText : NotNowText);
        CommonGiftItem.ShowAll(m_wp_items, item.rewards);
    }

    public void Claim() => Module.GET_WHOLE_POINT_ACTIVITIES_AWARD(m_item.id);
}
