using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Goods in a row, which scrolls when it is too long. Each call shows its own window, one after the other, and has its own callback.</summary>
public abstract class GoodsWindow : GUIPopupWindow<GoodsWindow.Gifts>
{
    [FromTemplate] private SceneObject m_cell = null!;
    [FromTemplate] private UIScrollView m_src = null!;

    private CellList<CommonGiftItem>? m_giftItems;

    /// <summary>Without goods it doesn't open, and calls back at once.</summary>
    public void Show(JsonNode? goods, Action? callback) => Show(
        (goods as JsonArray)?.Select(static entry =>
            (GUIMainFightSkillPanel.GetValueByKey(entry, "goodsId"), GUIMainFightSkillPanel.GetValueByKey(entry, "count"))), callback);

    public void Show(Dictionary<string, int>[]? goods, Action? callback) =>
        Show(goods?.Select(static entry => (entry["goodsId"], entry["count"])), callback);

    public void Show(int goodsId, int count, Action? callback) => Show([(goodsId, count)], callback);

    public void ShowByLua(Dictionary<string, int>[]? goods, Action? callback) => Show(goods, callback);

    public void Hide() => CloseActive().OnClosed?.Invoke();

    protected override void Fill(Gifts data)
    {
        m_giftItems ??= new(m_cell);
        m_giftItems.Fill(data.Goods, (cell, good) => Fill(cell, good.Id, good.Count));
        // Few stand in the middle, many begin at the left.
        m_src.ContentPivot = m_src.ContentBounds.Size.X > m_src.Panel!.Width ? UIPivot.Left : UIPivot.Center;
        m_src.ResetPosition();
    }

    protected virtual void Fill(CommonGiftItem cell, int id, int count) => cell.Init(id, count);

    private void Show(IEnumerable<(int Id, int Count)>? goods, Action? callback)
    {
        if (goods?.ToList() is [_, ..] list)
            Push(new Gifts(list, callback));
        else
            callback?.Invoke();
    }

    public sealed record Gifts(List<(int Id, int Count)> Goods, Action? OnClosed);
}

/// <summary>Goods that the player may take.</summary>
public sealed class CommonGiftWindow : GoodsWindow
{
    public void ClickSure() => Hide();

    public void ClickClose() => Hide();
}

/// <summary>Tells the player what has just been received. Gifts can be opened on the spot.</summary>
public sealed class CommonReward : GoodsWindow
{
    protected override void OnEnabled() => AudioHelper.PlaySound(AudioFile.PanelTransition.Int_reward);

    protected override void Fill(CommonGiftItem cell, int id, int count) =>
        cell.Init(id, count, BackpackUtil.GetProductMetaById(id)?.type == (int)BackpackType.GIFT ? Use : null);

    private void Use(int id)
    {
        if (BackpackUtil.GetProductInfoByPId(id) is not { } stack)
            return;
        BackpackProxy.SendUseItem(stack.id, 1);
        Hide();
    }
}
