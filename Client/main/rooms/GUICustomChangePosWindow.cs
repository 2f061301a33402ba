namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A line with a question, a yes and a no that counts down: a wish to swap seats, or an invitation.</summary>
public sealed class GUICustomWindowInviteItem : GUIPiledPanel
{
    private const string DeclineText = "取消({0})";

    [FromTemplate] private UILabel label = null!, m_cancelLabel = null!;
    [FromTemplate(Optional = true)] private UIToggle? m_toggle;

    private Action? m_ok, m_cancel;

    public int RoomID { get; private set; }
    public int SendProfileId { get; private set; }
    public float Time { get; private set; }
    public string SenderName { get; private set; } = "";
    public int Head { get; private set; }
    public string HeadName { get; private set; } = "";
    public bool isPve { get; set; }
    public bool isRanking { get; set; }

    /// <summary>Where the sender sat when he asked to swap.</summary>
    public GUICustomRoomSeat? Seat { get; set; }

    /// <summary>The player wants to hear no more from the sender for a while.</summary>
    public bool Checked => m_toggle != null && m_toggle.Value;

    public void show(string text, Action ok, Action cancel, float time, int profileId, int roomId, string name, int head, string headName, int leftTime)
    {
        (label.Text, m_ok, m_cancel) = (text, ok, cancel);
        (Time, SendProfileId, RoomID, SenderName, Head, HeadName) = (time, profileId, roomId, name, head, headName);
        TickTime(leftTime);
    }

    public void TickTime(int leftTime) => m_cancelLabel.Text = FixedTexts.Format(DeclineText, leftTime);

    public void ClickOk() => m_ok.SCSafeInvoke();

    public void ClickNo() => m_cancel.SCSafeInvoke();
}

/// <summary>Rows that are asked of the player and end by themselves.</summary>
public abstract class GUICustomRequestList : SceneComponent
{
    [FromTemplate] protected GUICustomWindowInviteItem m_item = null!;
    [FromTemplate] protected UIScrollView m_srcview = null!;
    [FromTemplate] protected UIGrid m_grid = null!;

    /// <summary>Oldest first.</summary>
    protected readonly List<GUICustomWindowInviteItem> items = [];

    protected abstract int showLabelTime { get; }

    protected override void OnCreated()
    {
        m_item.SetActive(false);
        // The rows take clicks themselves; what is free around them belongs to the page below.
        m_srcview.GetComponent<BoxCollider>()!.Enabled = false;
    }

    protected override void OnEnabled() => StartRoutine(CheckTime());

    protected bool IsShown(int roomId, int profileId) => items.Exists(item => item.RoomID == roomId && item.SendProfileId == profileId);

    protected abstract void Expire(GUICustomWindowInviteItem item);

    protected void StartResetPos()
    {
        SceneObject.SetActive(items.Count > 0);
        if (SceneObject.ActiveInHierarchy)
            StartRoutine(ResetPos());
    }

    private IEnumerator CheckTime()
    {
        while (true)
        {
            items.FindAll(item => Clock.Time - item.Time > showLabelTime).ForEach(Expire);
            items.ForEach(item => item.TickTime((int)(item.Time + showLabelTime - Clock.Time)));
            yield return Yielders.ForSeconds(0.5f);
        }
    }

    private IEnumerator ResetPos()
    {
        yield return Yielders.EndOfFrame;
        m_grid.Reposition();
        m_srcview.ResetPosition();
    }
}

/// <summary>Who wants to swap seats with the player: each stands above the seat of who asks, those from the bench in a list.</summary>
public sealed class GUICustomChangePosWindow : GUICustomRequestList
{
    private const string WantsToSwapText = "[ffe42d]{0}[-]想和你交换位置";

    private static readonly Vector3 placeAboveSeat = new(0, 180, 0);

    private readonly List<GUICustomWindowInviteItem> itemPool = [];

    [FromTemplate] private Transform m_poolParent = null!;

    protected override int showLabelTime => 10;

    private static GUICustomWindow Page => MainUI.Screen.GUIDispatcher.CustomWindow!;

    public void ShowChangeNotify(int roomId, int sendProfileId, string name)
    {
        SceneObject.SetActive(true);
        if (IsShown(roomId, sendProfileId))
            return;
        var item = TakeItem();
        item.Seat = Page.GetSeatByProfile(sendProfileId);
        if (item.Seat is { IsOB: false } seat)
        {
            item.Transform.SetParent(seat.Transform, false);
            item.Transform.LocalPosition = placeAboveSeat;
        }
        string text = FixedTexts.Format(WantsToSwapText, TextMarkup.Escape(name));
        item.show(text, () => AgreeChange(item), () => DenyChange(item), Clock.Time, sendProfileId, roomId, name, 0, "", showLabelTime);
        items.Add(item);
        StartResetPos();
    }

    public void AgreeChange(GUICustomWindowInviteItem item)
    {
        Module.AgreeChangePlayer(item.RoomID, item.SendProfileId);
        ClearAll();
        GUICustomWindow.Track("panel_change_seat_click", Page.OwnerWord);
    }

    public void DenyChange(GUICustomWindowInviteItem item)
    {
        Module.DenyChangePlayer(item.RoomID, item.SendProfileId);
        ClearItem(item);
        GUICustomWindow.Track("panel_refuse_change_seat_click", Page.OwnerWord);
    }

    public void ClearAll() => items.ToList().ForEach(ClearItem);

    /// <summary>Whoever has left his seat no longer offers it.</summary>
    public void ClearMoved() => items.FindAll(item => Page.GetSeatByProfile(item.SendProfileId) != item.Seat).ForEach(ClearItem);

    public void ClearItem(GUICustomWindowInviteItem item)
    {
        items.Remove(item);
        itemPool.Add(item);
        item.Transform.SetParent(m_poolParent, false);
        item.SetActive(false);
        StartResetPos();
    }

    protected override void Expire(GUICustomWindowInviteItem item) => ClearItem(item);

    /// <summary>Hidden before, so that it comes up as a new one.</summary>
    private GUICustomWindowInviteItem TakeItem()
    {
        if (itemPool.Count == 0)
            itemPool.Add(LoomTools.AddChild(m_poolParent.SceneObject, m_item.SceneObject)!.GetComponent<GUICustomWindowInviteItem>()!);
        var item = itemPool[0];
        itemPool.RemoveAt(0);
        item.Transform.LocalScale = Vector3.One;
        item.SetActive(false);
        item.SetActive(true);
        return item;
    }
}
