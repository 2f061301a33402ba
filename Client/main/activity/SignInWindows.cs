using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

using static GUIMainFightSkillPanel;

/// <summary>A gift's window; it changes while it is open when the server tells of something new.</summary>
public abstract class GUISignInWindow : GUIPopupWindow<object>
{
    private static readonly object nothing = new();

    public void Show() => Push(nothing);

    public void Close() => CloseActive();

    protected override void OnEnabled() => EventManager.AddListener(EventID.GetWholeTimeActivity, OnChanged);

    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.GetWholeTimeActivity, OnChanged);

    protected abstract void Refresh();

    protected override void Fill(object data) => Refresh();

    private void OnChanged(Dictionary<string, object?>? args) => Refresh();
}

public sealed class SVDaySignWindow : GUISignInWindow
{
    [FromTemplate] private SVDSignItem[] m_days = [];

    private Dictionary<string, JsonNode>? m_rows;

    protected override void Refresh()
    {
        if (m_rows == null)
            ConfigManager.GetConfig(ConfigManager.LoginSignConfig, out m_rows);
        foreach (var (index, cell) in m_days.Index())
            cell.Init(m_rows[$"{index + 1}"], index + 1);
    }
}

/// <summary>One of the seven days: still to come, open, or signed.</summary>
public sealed class SVDSignItem : SceneComponent
{
    [FromTemplate] private UILabel m_day_title = null!, m_count_name = null!, m_sign_label = null!;
    [FromTemplate] private UISprite m_show_icon = null!;
    [FromTemplate] private SceneObject m_sign_obj = null!, m_sign_bg = null!;
    [FromTemplate] private UIWidget m_look = null!;

    /// <summary>Of the last line: usually, and while there is something to take.</summary>
    [FromTemplate] private Color[] m_colors = [];

    private int m_day;

    public void Init(JsonNode row, int day)
    {
        m_day = day;
        var goods = RewardMeta.ParseList(GetStrByKey(row, "rewards"))[0];
        bool isSigned = SignIns.Signed.Contains(day), isOpen = !isSigned && day <= SignIns.Today;
        m_day_title.Text = FixedTexts.Format("第{0}天", day);
        m_show_icon.SpriteName = GetStrByKey(row, "icon");
        m_count_name.Text = $"{BackpackUtil.GetProductName(goods.id)} x{goods.count}";
        m_sign_obj.SetActive(isSigned);
        m_sign_bg.SetActive(isOpen);
        m_look.Alpha = isSigned ? 0.5f : 1;
        m_sign_label.Color = m_colors[isOpen ? 1 : 0];
        m_sign_label.Text = FixedTexts.Get(isSigned ? "已签到" : !isOpen ? "待签到" : day == SignIns.Today ? "点击签到" : "可领取");
    }

    private void OnClick() => Module.SendLoginSignSVDay(m_day);
}

/// <summary>The daily spin. It is paid when the button is pressed, and shown when the light stands still.</summary>
public sealed class DailySpinWindow : GUISignInWindow
{
    [FromTemplate] private LuckyDraw m_draw = null!;
    [FromTemplate] private CommonGiftItem[] m_slots = [];
    [FromTemplate] private GUIMainActionButton m_spin = null!;

    private bool m_isTurning;

    public void OnSpin()
    {
        m_isTurning = true;
        m_spin.ShowHidden();
        SignIns.Spin(slot =>
        {
            if (!SceneObject.ActiveInHierarchy)
                return;
            m_draw.SetFinishListener(() => ShowPrize(slot));
            m_draw.Play([slot]);
        });
    }

    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        base.OnWindowDeactivate(windowHandle);
        m_isTurning = false;
    }

    protected override void Refresh()
    {
        foreach (var (slot, goods) in m_slots.Zip(SignIns.Wheel))
            slot.Init(RewardMeta.ParseList(goods)[0].id, RewardMeta.ParseList(goods)[0].count);
        m_spin.SetText(0, FixedTexts.Get(SignIns.IsSpun ? "明天再来" : "抽奖"));
        if (SignIns.IsSpun || m_isTurning)
            m_spin.ShowHidden();
        else
            m_spin.Show(OnSpin);
    }

    private void ShowPrize(int slot)
    {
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
        Module.GET_WHOLE_POINT_ACTIVITIES_INFO();
        base.Fill(data);
    }

    protected override void Refresh()
    {
        foreach (var (row, item) in m_exacTimeItems.Zip(ActivityProxy.WholePointDatas ?? []))
            row.InitData(item);
    }
}

public sealed class ExacTimeItem : SceneComponent
{
    [FromTemplate] private UILabel m_title_label = null!, m_state_label = null!;
    [FromTemplate] private CommonGiftItem[] m_wp_items = [];
    [FromTemplate] private SceneObject m_btn = null!;

    private WholePointItem m_item = null!;

    public void InitData(WholePointItem item)
    {
        m_item = item;
        m_title_label.Text = $"{item.beginTime} – {item.endTime}";
        m_btn.SetActive(item.state == WholePointItem.Open);
        m_state_label.Text = item.state == WholePointItem.Open ? "" : FixedTexts.Get(item.state == WholePointItem.Taken ? "已领取" : "时间未到");
        var goods = RewardMeta.ParseList(item.rewards);
        foreach (var (index, cell) in m_wp_items.Index())
        {
            cell.SetActive(index < goods.Count);
            if (index < goods.Count)
                cell.Init(goods[index].id, goods[index].count);
        }
    }

    public void Claim() => Module.GET_WHOLE_POINT_ACTIVITIES_AWARD(m_item.id);
}
