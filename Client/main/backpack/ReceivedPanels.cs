namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Tells of goods that have come, with words of the caller's. What comes while it is open joins the rest.</summary>
public sealed class BackpackShowProductPanel : GUIPopupWindow<BackpackShowProductPanel.Goods>
{
    [FromTemplate] private UILabel titleLabel = null!, descLabel = null!;
    [FromTemplate] private SceneObject itemGo = null!;
    [FromTemplate] private UIButton btnOK = null!, btnClose = null!;

    private CellList<CommonGiftItem> items = null!;

    /// <param name="actionOk">Runs when the player confirms, not when he only closes the window.</param>
    public void ShowProduct(int itemId, int count, string title, string desc, Action? actionOk)
    {
        if (m_activeWindowHandle == null)
        {
            Push(new([(itemId, count)], title, desc, actionOk));
            return;
        }
        ActiveData.Items.Add((itemId, count));
        Fill(ActiveData);
    }

    /// <summary>Points of the battle pass.</summary>
    public void ShowExp(int expNum, string title, string desc, Action? actionOk) => ShowProduct(BattlePassUtil.ExpProduct, expNum, title, desc, actionOk);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnOK.Clicked = () => CloseActive().ActionOk?.Invoke();
        btnClose.Clicked = () => CloseActive();
    }

    protected override void Fill(Goods goods)
    {
        (titleLabel.Text, descLabel.Text) = (goods.Title, goods.Desc);
        items ??= new(itemGo);
        items.Fill(goods.Items, (cell, item) => cell.Init(item.Id, item.Count));
    }

    public sealed record Goods(List<(int Id, int Count)> Items, string Title, string Desc, Action? ActionOk);
}

/// <summary>Shows a look that a trial has lent, and offers to wear it at once.</summary>
public sealed class ReceiveFacadePanel : GUIPopupWindow<ReceiveFacadePanel.Loan>
{
    private const string TrialTime = "[b][abeaff]体验时间:[-][ffe400]{0}", TrialForever = "[b][abeaff]体验时间:[-][ffe400]永久";

    [FromTemplate] private UILabel labelName = null!, labelTime = null!;
    [FromTemplate] private UISprite icon = null!;
    [FromTemplate] private UIButton btnEquip = null!, btnClose = null!, btnLater = null!;

    /// <param name="time">In seconds; 0 for good. A look that the player's side hasn't got isn't shown.</param>
    public void ShowProduct(List<RewardMeta> awards, long time)
    {
        if (BackpackUtil.GetFacadeMetaByPId(awards[0].id) is { } facade)
            Push(new(facade, time));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnEquip.Clicked = () =>
        {
            BackpackProxy.SendEquipItem(CloseActive().Facade.id, true);
            Track(MainTracking.Yes);
        };
        btnClose.Clicked = btnLater.Clicked = () =>
        {
            CloseActive();
            Track(MainTracking.No);
        };
    }

    protected override void Fill(Loan loan)
    {
        (labelName.Text, icon.SpriteName) = (Texts.Expand(loan.Facade.fname), loan.Facade.Picture);
        labelTime.Text = loan.Time == 0 ? FixedTexts.Get(TrialForever) : FixedTexts.Format(TrialTime, GUIUtils.FormatLocalizedTime((int)loan.Time));
    }

    private static void Track(string answer) => MainTracking.Report(CustomEvent.panel_store_feel_card_tab_event_id, "panel_equipment_is_equip", answer);

    public sealed record Loan(FacadeMeta Facade, long Time);
}
