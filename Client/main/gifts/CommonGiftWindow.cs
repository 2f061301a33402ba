/*
 * Shows received goods as a popup with a grid of cells. Both public Show methods turn their data
 * into pairs of id and count for the private Show, which pushes them with the callback as one
 * Gifts record. Fill lays that record out, and closing the window runs its callback.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Shows goods that the player has just received.</summary>
public sealed class CommonGiftWindow : GUIPopupWindow<CommonGiftWindow.Gifts>
{
    [FromTemplate] private SceneObject m_cell = null!;
    [FromTemplate] private UIGrid m_grid = null!;

    private readonly List<CommonGiftItem> m_giftItems = [];

    public void Show(JsonArray? goods, Action? callback) => Show(
        goods?.Select(static entry =>
            (GUIMainFightSkillPanel.GetValueByKey(entry, "goodsId"), GUIMainFightSkillPanel.GetValueByKey(entry, "count"))), callback);

    /// <summary>
    /// Every entry needs both keys, because the indexer throws on a missing one.
    /// </summary>
    public void ShowByLua(Dictionary<string, int>[]? goods, Action? callback) =>
        Show(goods?.Select(static entry => (entry["goodsId"], entry["count"])), callback);

    /// <summary>
    /// The callback comes from the record that CloseActive returns, not from a field, so a later
    /// Show can't replace it. It runs after the window has been closed.
    /// </summary>
    public void ClickSure() => CloseActive().OnClosed?.Invoke();

    public void ClickClose() => ClickSure();

    protected override void Fill(Gifts data)
    {
        // Cells are only ever added. After a fill with 5 goods, one with 2 reuses the first two
        // cells and switches the other three off.
        while (m_giftItems.Count < data.Goods.Count)
            m_giftItems.Add(LoomTools.AddChild(m_grid.SceneObject, m_cell)!.GetComponent<CommonGiftItem>()!);
        foreach (var (index, cell) in m_giftItems.Index())
        {
            cell.SetActive(index < data.Goods.Count);
            if (index < data.Goods.Count)
                cell.Init(data.Goods[index].Id, data.Goods[index].Count);
        }
        m_grid.Reposition();
    }

    private void Show(IEnumerable<(int Id, int Count)>? goods, Action? callback)
    {
        // The pattern needs at least one entry. Null and empty lists both go to the callback at
        // once, so a caller who waits for it can go on.
        if (goods?.ToList() is [_, ..] list)
            Push(new Gifts(list, callback));
        else
            callback?.Invoke();
    }

    public sealed record Gifts(List<(int Id, int Count)> Goods, Action? OnClosed);
}

public sealed class CommonGiftItem : SceneComponent
{
    [FromTemplate] private UISprite m_showIcon = null!, m_frame = null!;
    [FromTemplate] private UILabel m_countLabel = null!;
    [FromTemplate] private UILabel m_name = null!;

    /// <summary>
    /// An id without a row in the table still shows its count, with quality 0, an empty name and
    /// the picture that the cell already has.
    /// </summary>
    public void Init(int goodsId, int count)
    {
        var product = BackpackUtil.GetProductMetaById(goodsId);
        BackpackUtil.SetIconQuality(m_frame, product?.quality ?? 0);
        m_countLabel.Text = $"{count}";
        m_name.Text = Texts.Expand(product?.name ?? "");
        m_showIcon.SpriteName = product?.icon ?? m_showIcon.SpriteName;
    }
}
