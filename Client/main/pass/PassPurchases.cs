/*
 * Sells passes and levels, asks for consent and shows what a purchase brings. Each window is a
 * GUIPopupWindow: its public Show or ShowConfirm pushes the data, Fill draws it, and CloseActive
 * ends it. BuyBattlePassPanel sends its order by way of BuyBattlePassConfirmPanel, while
 * BuyBattlePassLevelPanel checks the money and sends by itself. Neither changes the player's state
 * here; they only send through BattlePassProxy. The level window and the success window list their
 * goods through PassGoods, which adds up equal products.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Asks before something of the pass is paid: a title over two lines.</summary>
public sealed class BuyBattlePassConfirmPanel : GUIPopupWindow<BuyBattlePassConfirmPanel.Question>
{
    [FromTemplate] private UILabel title = null!, desc = null!, desc1 = null!, okLabel = null!, cancelLabel = null!;
    [FromTemplate] private UIButton btnOk = null!, btnCancel = null!, btnClose = null!;

    /// <summary>
    /// Either action may be null; the answer then just closes the question.
    /// </summary>
    public void ShowConfirm(string title, string desc, string desc1, Action? actionOk, Action? actionCancel) =>
        Push(new(title, desc, desc1, actionOk, actionCancel));

    protected override void OnCreated()
    {
        base.OnCreated();
        // CloseActive returns the question it closed. It comes first, so the action runs when this
        // question is already gone and may raise another.
        btnOk.Clicked = () => CloseActive().ActionOk?.Invoke();
        // The cross counts as a refusal and runs the same action as the cancel button.
        btnCancel.Clicked = btnClose.Clicked = () => CloseActive().ActionCancel?.Invoke();
    }

    protected override void Fill(Question question)
    {
        // Only Desc goes through QuestionText, which yields the text to show and names the two
        // buttons; the title and the second line are shown as they come.
        var text = QuestionText.Read(question.Desc);
        (title.Text, desc.Text, desc1.Text) = (question.Title, text.Text, question.Desc1);
        text.NameButtons(cancelLabel, okLabel);
    }

    public sealed record Question(string Title, string Desc, string Desc1, Action? ActionOk, Action? ActionCancel);
}

/// <summary>The two passes of a season side by side. One can have only one of them.</summary>
public sealed class BuyBattlePassPanel : GUIPopupWindow<BattlePassInfo>
{
    private const string BuyQuestion = "是否以{0}{1}购买高级通行证？", OnlyOneText = "两种方案只能购买其中一种哦~", BuyPlusQuestion = "是否以{0}{1}购买高级通行证Plus？",
        BuyTitle = "购买";

    [FromTemplate] private BuyBattlePassItem buyBattlePassItemNomal = null!, buyBattlePassItemPlus = null!;
    [FromTemplate] private SceneObject normalHasGetGo = null!, plusHasGetGo = null!;
    [FromTemplate] private UIButton btnNormalBuy = null!, btnPlusBuy = null!, btnClose = null!;
    [FromTemplate] private UILabel seasonBeginTimeLabel = null!;

    /// <summary>
    /// Set by Fill, and what the buy buttons sell; a click before the first Fill would find no
    /// plan.
    /// </summary>
    private BPCostMeta bpCostMetaNormal = null!, bpCostMetaSuper = null!;

    /// <summary>
    /// BattlePassInfos must be loaded by now. Fill doesn't read the pushed value but takes what it
    /// needs from BattlePassUtil.
    /// </summary>
    public void Show() => Push(BattlePassUtil.BattlePassInfos!);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnNormalBuy.Clicked = OnClickNormalBuy;
        btnPlusBuy.Clicked = OnClickPlusBuy;
        btnClose.Clicked = () => CloseActive();
    }

    protected override void Fill(BattlePassInfo info)
    {
        UpdateVipBuyState();
        SetSeasonBeginTime();
        (bpCostMetaNormal, bpCostMetaSuper) = (FindPlan(BPVipType.Vip), FindPlan(BPVipType.SuperVip));
        buyBattlePassItemNomal.UpdateInfo(bpCostMetaNormal);
        buyBattlePassItemPlus.UpdateInfo(bpCostMetaSuper);
    }

    private void OnClickNormalBuy() =>
        Buy(bpCostMetaNormal, BuyQuestion, OnlyOneText, "panel_{0}buy_advanced_battle_pass_click");

    private void OnClickPlusBuy() => Buy(bpCostMetaSuper, BuyPlusQuestion, "", "panel_{0}buy_advanced_battle_pass_plus_click");

    private void SetSeasonBeginTime() =>
        seasonBeginTimeLabel.Text = FixedTexts.Format("{0:yyyy-MM-dd}", BPWeekTimeMeta.Parse(BattlePassUtil.BeginDate));

    /// <summary>
    /// If several plans fit the season and type, the last counts. At least one must exist for each
    /// type, since Last throws when it finds none.
    /// </summary>
    private static BPCostMeta FindPlan(BPVipType type) =>
        BattlePassUtil.BpCostMetas.Values.Last(plan => plan.season == BattlePassUtil.BpSeason && plan.type == (int)type);

    private void UpdateVipBuyState()
    {
        var owned = (BPVipType)BattlePassUtil.BpVipLevel;
        normalHasGetGo.SetActive(owned == BPVipType.Vip);
        plusHasGetGo.SetActive(owned == BPVipType.SuperVip);
        // Both buttons go by the same test, so owning either pass ends the sale of both.
        btnNormalBuy.SetActive(owned == BPVipType.Nomal);
        btnPlusBuy.SetActive(owned == BPVipType.Nomal);
    }

    /// <param name="step">The step's name for the statistics, with a place for the player's answer.</param>
    private static void Buy(BPCostMeta plan, string question, string note, string step)
    {
        var price = plan.Price;
        // The answer is put into the step's name: "sure_" makes
        // panel_sure_buy_advanced_battle_pass_click, and an empty answer makes
        // panel_buy_advanced_battle_pass_click.
        void Track(string answer) => MainTracking.Report(
            CustomEvent.panel_battle_pass_reward_click_event_id, string.Format(step, answer), $"{BattlePassUtil.BpLevel}");
        var end = BPWeekTimeMeta.Parse(BattlePassUtil.EndDate);
        MainUI.Screen.BuyBattlePassConfirmPanel.ShowConfirm(
            FixedTexts.Get(BuyTitle), FixedTexts.Format(question, price.count, BackpackUtil.GetCurrencyName(price.id), end), FixedTexts.Get(note), () =>
            {
                // The money is checked at consent, not when the question is raised. If it falls
                // short, nothing is sent and no consent is reported.
                if (!BattlePassUtil.CheckHasEnoughMoney(price))
                    return;
                BattlePassProxy.SendBpBuyVip(plan.type);
                Track("sure_");
            }, () => Track("cancel_"));
        // Runs as soon as the question is up, without waiting for the answer, and so reports the
        // touch on the buy button.
        Track("");
    }
}

/// <summary>What one of the passes brings.</summary>
public sealed class BuyBattlePassItem : SceneComponent
{
    [FromTemplate] private SceneObject subItem = null!;
    [FromTemplate] private UILabel price = null!;
    [FromTemplate] private UISprite costTypeSprite = null!;

    private CellList<BuyBattlePassSubItem>? buyBattlePassSubItems;

    public void UpdateInfo(BPCostMeta plan)
    {
        (price.Text, costTypeSprite.SpriteName) = ($"{plan.Price.count}", BackpackUtil.GetProductIcon(plan.Price.id));
        // Made at the first fill and kept, so later fills work on the same list of lines.
        buyBattlePassSubItems ??= new(subItem);
        buyBattlePassSubItems.Fill(plan.BpVipIds.Select(id => BattlePassUtil.BpVipMetas[$"{id}"]), (line, benefit) => line.SetInfo(benefit));
    }
}

public sealed class BuyBattlePassSubItem : SceneComponent
{
    [FromTemplate] private UISprite icon = null!;
    [FromTemplate] private UILabel label = null!;

    public void SetInfo(BPVipMeta benefit) => (icon.SpriteName, label.Text) = (benefit.icon, Texts.Expand(benefit.description));
}

/// <summary>All that a pass has brought at once: its gifts, and its rewards of the levels that were reached before.</summary>
public sealed class BuyBattlePassVipSuccessPanel : GUIPopupWindow<BPCostMeta>
{
    private const string BoughtText = "[a2b4b4]您已成功购买[-][fda13e]{0}[-][a2b4b4]!已获得以下奖励[-]";

    [FromTemplate] private SceneObject itemGo = null!;
    [FromTemplate] private UILabel desc = null!;
    [FromTemplate] private UIButton btnConfirm = null!, btnClose = null!;

    private CellList<CommonGiftItem>? items;

    /// <summary>
    /// BpVipLevel must already hold the bought pass, since the plan is found by it; First throws if
    /// no plan of the season has that type.
    /// </summary>
    public void Show() =>
        Push(BattlePassUtil.BpCostMetas.Values.First(plan => plan.season == BattlePassUtil.BpSeason && plan.type == BattlePassUtil.BpVipLevel));

    protected override void OnCreated()
    {
        base.OnCreated();
        btnConfirm.Clicked = btnClose.Clicked = () => CloseActive();
    }

    protected override void Fill(BPCostMeta plan)
    {
        // Any type other than Vip is named as the Plus pass.
        var name = FixedTexts.Get(plan.type == (int)BPVipType.Vip ? "高级通行证" : "高级通行证PLUS");
        desc.Text = FixedTexts.Format(BoughtText, name);
        var gifts = plan.BpVipIds.Select(id => BattlePassUtil.BpVipMetas[$"{id}"]).Select(gift => (gift.tid, gift.num));
        // Levels 1 up to the present one, and of each the slots 2 and 3, which need a pass; slot 1
        // is free and owes nothing to the purchase. At level 12 that makes 24 rewards before empty
        // ones are dropped and equal ones joined.
        var rewards = BattlePassUtil.BpCurSeasonLevelMetas.Take(BattlePassUtil.BpLevel).SelectMany(level => new[] { level.RewardOf(2), level.RewardOf(3) });
        // The gifts come first, so they head the list, and a reward of the same product is added
        // to its gift.
        PassGoods.UpdateScrollView(items ??= new(itemGo), gifts.Concat(rewards));
    }
}

/// <summary>Lets whoever has a pass buy levels, and shows what they bring.</summary>
public sealed class BuyBattlePassLevelPanel : GUIPopupWindow<BattlePassInfo>
{
    private const int OnlyWithPassText = 460001;

    [FromTemplate] private SceneObject itemGo = null!;
    [FromTemplate] private UIScrollView rootGrid = null!;
    [FromTemplate] private UISlider progress = null!;
    [FromTemplate] private UILabel labelProg = null!, btnBuyDesc = null!;
    [FromTemplate] private UISprite costTypeSprite = null!;
    [FromTemplate] private UIButton btnBuy = null!, btnMin = null!, btnAdd = null!, btnClose = null!;

    private CellList<CommonGiftItem>? items;
    /// <summary>
    /// How many levels to buy and how many can still be bought; neither is the player's own level.
    /// </summary>
    private int level, maxLevel;

    /// <summary>
    /// Worked out by UpdateInfo whenever the number changes, and read by OnClickBuy. The costs are
    /// added up under the currency of the first level, so the levels bought together must share
    /// one.
    /// </summary>
    private int buyCost, costType;

    /// <summary>
    /// Without a pass there is a message, and at the top level nothing happens. The window thus
    /// opens only when at least one level is left, which UpdateInfo relies on when it reads the
    /// first.
    /// </summary>
    public void Show()
    {
        if (BattlePassUtil.BpVipLevel == 0)
            MainUI.Say(OnlyWithPassText);
        else if (BattlePassUtil.BpLevel < BattlePassUtil.BpCurSeasonLevelMetas.Count)
            Push(BattlePassUtil.BattlePassInfos!);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnBuy.Clicked = OnClickBuy;
        btnAdd.Clicked = () => Step(1);
        btnMin.Clicked = () => Step(-1);
        btnClose.Clicked = () =>
        {
            CloseActive();
            Track("panel_cancel_buy_battle_pass_level_click");
        };
        // It also moves while the window is being made.
        progress.Changed = () =>
        {
            if (m_activeWindowHandle == null)
                return;
            // The slider's way is split into maxLevel - 1 steps. With 11 levels left, 0.34 gives
            // 3.4, rounded to 3, and so 4 levels; the ends give 1 and 11.
            level = (int)MathF.Round(progress.Value * (maxLevel - 1)) + 1;
            UpdateInfo();
        };
    }

    /// <summary>
    /// Starts at one level each time. With 50 levels in the season and the player at 38, up to 12
    /// can be bought.
    /// </summary>
    protected override void Fill(BattlePassInfo info)
    {
        (level, maxLevel) = (1, BattlePassUtil.BpCurSeasonLevelMetas.Count - BattlePassUtil.BpLevel);
        UpdateProgValue();
        // Called outright, so the price and the goods don't depend on the slider reporting a
        // change.
        UpdateInfo();
    }

    private void OnClickBuy()
    {
        // The window closes before the money is checked, so it is gone even if the purchase fails;
        // the number and the cost remain in the fields.
        CloseActive();
        if (!BattlePassUtil.CheckHasEnoughMoney(new() { id = costType, count = buyCost }))
            return;
        BattlePassProxy.SendBpBuyLevel(level);
        Track("panel_sure_buy_battle_pass_level_click");
    }

    private void Step(int change)
    {
        level = Math.Clamp(level + change, 1, maxLevel);
        // Moving the slider leads back to its handler, which finds the same number and updates the
        // price. With 11 levels left, 4 puts the slider at 0.3, which reads as 4 again.
        UpdateProgValue();
        Track("panel_change_buy_battle_pass_level_click", $"{level}");
    }

    /// <summary>
    /// The inverse of the slider's handler. With a single level left the divisor is held at 1, so
    /// the slider stands at 0 and nothing is divided by zero.
    /// </summary>
    private void UpdateProgValue() => progress.Value = (level - 1) / MathF.Max(maxLevel - 1, 1);

    private void UpdateInfo()
    {
        // Level n stands at index n - 1, so the index BpLevel is the next level. At 38, buying 3
        // takes the indexes 38 to 40, the levels 39 to 41.
        var levels = BattlePassUtil.BpCurSeasonLevelMetas.GetRange(BattlePassUtil.BpLevel, level);
        (buyCost, costType) = (levels.Sum(next => next.Price.count), levels[0].Price.id);
        (labelProg.Text, btnBuyDesc.Text, costTypeSprite.SpriteName) = ($"{level}/{maxLevel}", $"{buyCost}", BackpackUtil.GetProductIcon(costType));
        var rewards = levels.SelectMany(next => Enumerable.Range(1, 3).Select(next.RewardOf));
        // Products that CheckFrameHasGet reports as already owned are left out of the list; the
        // price stays the same.
        PassGoods.UpdateScrollView(items ??= new(itemGo), rewards.Where(reward => !BattlePassUtil.CheckFrameHasGet(reward.Product)));
        // The list changes with the number of levels, so it is shown from its start again.
        rootGrid.ResetPosition();
    }

    private static void Track(string parameter, string value = "") =>
        MainTracking.Report(CustomEvent.panel_battle_pass_reward_click_event_id, parameter, value);
}

/// <summary>
/// Joins goods for both windows: (5, 2), (0, 1), (7, 1), (5, 3) becomes 5 of product 5 and then 1
/// of product 7. Product 0, an empty slot, is dropped before grouping, so callers may pass rewards
/// unfiltered.
/// </summary>
internal static class PassGoods
{
    /// <summary>Each product once, in the order in which they were met.</summary>
    public static void UpdateScrollView(CellList<CommonGiftItem> items, IEnumerable<(int Product, int Count)> goods) => items.Fill(
        goods.Where(good => good.Product != 0).GroupBy(good => good.Product),
        (cell, good) => cell.Init(good.Key, good.Sum(one => one.Count)));
}
