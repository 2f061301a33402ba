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
            new Gift(entry.Number("goodsId"), entry.Number("count"))), callback);

    /// <summary>Each has a "goodsId" and a "count"; an "extra" above 0 marks what came on top.</summary>
    public void Show(Dictionary<string, int>[]? goods, Action? callback) =>
        Show(goods?.Select(static entry => new Gift(entry["goodsId"], entry["count"], entry.GetValueOrDefault("extra") > 0)), callback);

    public void Show(int goodsId, int count, Action? callback) => Show([new Gift(goodsId, count)], callback);

    public void ShowByLua(Dictionary<string, int>[]? goods, Action? callback) => Show(goods, callback);

    public void Hide() => CloseActive().OnClosed?.Invoke();

    protected override void Fill(Gifts data)
    {
        m_giftItems ??= new(m_cell);
        m_giftItems.Fill(data.Goods, Fill);
        // Few stand in the middle, many begin at the left.
        m_src.ContentPivot = m_src.ContentBounds.Size.X > m_src.Panel!.Width ? UIPivot.Left : UIPivot.Center;
        m_src.ResetPosition();
    }

    protected virtual void Fill(CommonGiftItem cell, Gift gift) => cell.Init(gift.Id, gift.Count, gift.IsExtra);

    private void Show(IEnumerable<Gift>? goods, Action? callback)
    {
        if (goods?.ToList() is [_, ..] list)
            Push(new Gifts(list, callback));
        else
            callback?.Invoke();
    }

    public sealed record Gift(int Id, int Count, bool IsExtra = false);

    public sealed record Gifts(List<Gift> Goods, Action? OnClosed);
}

/// <summary>Goods that the player may take.</summary>
public sealed class CommonGiftWindow : GoodsWindow
{
    public void ClickSure() => Hide();

    public void ClickClose() => Hide();
}

/// <summary>
/// Tells the player what has just been received. Gifts can be opened on the spot, and cards used; which goods are cards, and how each
/// is used, the window's script says.
/// </summary>
public sealed class CommonReward : GoodsWindow
{
    private const int Card = 10;

    private static readonly int[] gifts = [11, 41, 42, 43];

    [FromTemplate] private BindLuaClass m_commonRewardCtrl = null!;

    public CommonRewardType GetType(string goodsId) => BackpackUtil.GetProductMetaById(goodsId)?.type switch
    {
        Card when Opens(goodsId, "GetBoostByUnlockItemId") => CommonRewardType.SkillCard,
        Card when Opens(goodsId, "GetFactoryByUnlockItemId") => CommonRewardType.FactoryChangeCard,
        { } type when gifts.Contains(type) => CommonRewardType.Gift,
        _ => CommonRewardType.Normal,
    };

    protected override void OnEnabled() => AudioHelper.PlaySound(AudioFile.PanelTransition.Int_reward);

    protected override void Fill(CommonGiftItem cell, Gift gift) =>
        cell.Init($"{gift.Id}", gift.Count, gift.IsExtra, OnItemUseBtnClick, GetType($"{gift.Id}"));

    private void OnItemUseBtnClick(string goodsId, CommonRewardType type)
    {
        if (HandleItemUse(goodsId, type))
            Hide();
    }

    private bool HandleItemUse(string goodsId, CommonRewardType type) => type switch
    {
        CommonRewardType.SkillCard => m_commonRewardCtrl.CallFunction<string, bool>(goodsId, "UseSkillCard"),
        CommonRewardType.FactoryChangeCard => m_commonRewardCtrl.CallFunction<string, bool>(goodsId, "UseFactoryChangedCard"),
        CommonRewardType.Gift => m_commonRewardCtrl.CallFunction<string, bool>(goodsId, "UseGiftItem"),
        _ => false,
    };

    private bool Opens(string goodsId, string question) => m_commonRewardCtrl.CallFunction<string, int>(goodsId, question) > 0;
}
