/*
 * Shows the season's levels as a row of columns and lets the player look at rewards, claim one, or
 * claim all that wait. The panel fills one BattlePassRewardItem for each level, which hands its
 * sub items the level and a slot number. The choice is kept in the panel as a pair of level and
 * slot, and each sub item asks CheckIsSelectItem about it while being filled. Claims are only sent
 * from here; the marks change when RefreshPanel fills the row from BattlePassUtil again.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>All levels in a row, each with a free reward above those of the pass.</summary>
public sealed class GUIBattlePassRewardPanel : GUIBattlePassBasePanel
{
    [FromTemplate] private UIScrollView loopGrid = null!;
    [FromTemplate] private SceneObject battlePassRewardItem = null!, btnTakeRewardRedPoint = null!;
    [FromTemplate] private UIButton btnTakeReward = null!;
    [FromTemplate] private float columnWidth = 118;

    private CellList<BattlePassRewardItem> items = null!;
    private BPLevelMeta? currentSelect;
    /// <summary>
    /// The slot of the chosen reward within currentSelect, counted from 1; not the number of a
    /// level.
    /// </summary>
    private int currentLevelIndex;

    public bool CheckIsSelectItem(BPLevelMeta level, int slot) => level == currentSelect && slot == currentLevelIndex;

    public void SelectItem(BPLevelMeta level, int slot)
    {
        (currentSelect, currentLevelIndex) = (level, slot);
        // Fills the whole row, so that the mark leaves the old reward as well as reaching the new
        // one.
        RefreshPanel(null);
        var product = level.RewardOf(slot).Product;
        guiMainBattlePassWindow.Summary.UpdateLeft(product);
        MainTracking.Report(CustomEvent.panel_battle_pass_reward_click_event_id, CustomEvent.panel_battle_pass_reward_preview_click, $"{product}");
    }

    protected override void OnCreated()
    {
        items = new(battlePassRewardItem);
        btnTakeReward.Clicked = BattlePassProxy.SendGetAllReward;
    }

    protected override void Show()
    {
        RefreshPanel(null);
        loopGrid.ResetPosition();
        // The columns that don't fit in view. With 50 levels, a width of 1180 and columns of 118,
        // 10 fit and 40 are hidden.
        var hidden = BattlePassUtil.BpCurSeasonLevelMetas.Count - loopGrid.Panel!.Width / columnWidth;
        // The drag is a share of the hidden columns: index 20 of 40 gives 0.5. Index 45 would give
        // 1.125 and is cut to 1, the end of the row. Level 21 stands at index 20, hence the minus
        // one in GetShowFirstItemIndex.
        loopGrid.SetDragAmount(Math.Clamp(GetShowFirstItemIndex() / hidden, 0, 1), 0);
    }

    public override void RefreshPanel(Dictionary<string, object?>? args)
    {
        items.Fill(BattlePassUtil.BpCurSeasonLevelMetas, (item, level) => item.UpdateInfo(level));
        btnTakeReward.SetActive(!BattlePassUtil.IsGetAllReward);
        btnTakeRewardRedPoint.SetActive(!BattlePassUtil.IsGetAllReward);
    }

    /// <summary>The first reward that waits, else the present level.</summary>
    private static int GetShowFirstItemIndex() => BattlePassUtil.IsGetAllReward ? BattlePassUtil.BpLevel - 1 : BattlePassUtil.FirstNotGetRewardIndex;
}

/// <summary>One level with its three rewards.</summary>
public sealed class BattlePassRewardItem : SceneComponent
{
    [FromTemplate] private UILabel title = null!;
    [FromTemplate] private SceneObject canGetTitle = null!, maskGo = null!;
    [FromTemplate] private BattlePassRewardSubItem[] battlePassRewardSubItems = [];

    public void UpdateInfo(BPLevelMeta level)
    {
        title.Text = $"{level.lvl}";
        canGetTitle.SetActive(level.lvl == BattlePassUtil.BpLevel);
        // The mask covers levels not reached yet; the present one stays clear and carries the
        // title mark.
        maskGo.SetActive(level.lvl > BattlePassUtil.BpLevel);
        // Slots count from 1 while places count from 0, so the order of the sub items in the
        // template decides which reward each one shows.
        foreach (var (place, reward) in battlePassRewardSubItems.Index())
            reward.UpdateInfo(level, place + 1);
    }
}

/// <summary>A reward: a touch explains it, and claims it once its level is reached.</summary>
public sealed class BattlePassRewardSubItem : SceneComponent
{
    [FromTemplate] private UISprite icon = null!, quality = null!;
    [FromTemplate] private UILabel num = null!;
    [FromTemplate] private SceneObject toggle = null!, hasGet = null!, lockGo = null!, canGet = null!;
    [FromTemplate] private GUIBattlePassRewardPanel guiBattlePassRewardPanel = null!;

    private BPLevelMeta bpLevelMeta = null!;
    private int idx;

    public void UpdateInfo(BPLevelMeta level, int slot)
    {
        (bpLevelMeta, idx) = (level, slot);
        var (product, count) = level.RewardOf(slot);
        // Product 0 stands for an empty slot. The cell is hidden and left before its icon and
        // quality are looked up, and comes back when a later level fills the slot.
        SceneObject.SetActive(product != 0);
        if (product == 0)
            return;
        (icon.SpriteName, num.Text) = (BackpackUtil.GetProductIcon(product), count > 1 ? $"{count}" : "");
        BackpackUtil.SetIconQuality(quality, BackpackUtil.GetProductMetaById(product)!.quality);
        toggle.SetActive(guiBattlePassRewardPanel.CheckIsSelectItem(level, slot));
        // Slot 1 is free to all; slots 2 and up need a pass. While locked, neither the claimed nor
        // the claimable mark is shown.
        var isLocked = slot > 1 && BattlePassUtil.BpVipLevel == 0;
        lockGo.SetActive(isLocked);
        hasGet.SetActive(!isLocked && BattlePassUtil.HasGetLevelReward(level, slot));
        canGet.SetActive(!isLocked && BattlePassUtil.CheckCanGetLevelReward(level, slot));
    }

    private void OnClick()
    {
        // A touch that claims also selects, so the goods appear in the summary either way.
        if (BattlePassUtil.CheckCanGetLevelReward(bpLevelMeta, idx))
        {
            BattlePassProxy.SendBpTakeLevelAward(bpLevelMeta.lvl, idx);
            MainTracking.Report(
                CustomEvent.panel_battle_pass_reward_click_event_id, CustomEvent.panel_battle_pass_reward_click, $"{bpLevelMeta.RewardOf(idx).Product}");
        }
        guiBattlePassRewardPanel.SelectItem(bpLevelMeta, idx);
    }
}
