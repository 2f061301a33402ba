/*
 * Offers the goods of the running season for pass coins and carries a purchase from the touch to
 * the order. The chosen article lives in CurrentSelect, and each cell compares itself with it
 * while being filled, so a new choice becomes visible through RefreshPanel. A click on a cell's
 * button selects the article, passes the checks of OnClickBtnExchange, asks for a count if more
 * than one is left, and then asks for consent in a dialog. The order is sent on that consent.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>What pass coins buy, each so many times in a season.</summary>
public sealed class GUIBattlePassExchangePanel : GUIBattlePassBasePanel
{
    private const int HowManyView = 1019, SureText = 100041, NoCoinsText = 100208, LevelTooLowText = 460002, SoldOutText = 460003;
    private const string ExchangeQuestion = "是否花费{0}通行证币购买{1}？";

    [FromTemplate] private SceneObject exchangeItem = null!;
    [FromTemplate] private UIScrollView loopGrid = null!;

    private CellList<BattlePassExchangeItem> items = null!;

    /// <summary>
    /// Null from Show until an article is touched. Track and ExchangeByCount read it without a
    /// check, so SelectItem has to run before them.
    /// </summary>
    public BPExchangeMeta? CurrentSelect { get; private set; }

    public void SelectItem(BPExchangeMeta article)
    {
        CurrentSelect = article;
        RefreshPanel(null);
        guiMainBattlePassWindow.Summary.UpdateLeft(article.tid);
    }

    public void OnClickBtnExchange(BPExchangeMeta article)
    {
        // Comes before the checks because Track and ExchangeByCount work on CurrentSelect, not on
        // the argument.
        SelectItem(article);
        Track("panel_exchange_wp_click");
        // With a count of 5 and 3 sold, 2 are left and the count view opens; with 4 sold, 1 is
        // left and the question comes at once.
        var left = article.count - BattlePassUtil.GetBpExchangeDataSoldCount(article.id);
        // The first obstacle is the one told: level, then stock, then the price of a single piece.
        if (BattlePassUtil.BpLevel < article.needLevel)
            MainUI.Say(LevelTooLowText);
        else if (left <= 0)
            MainUI.Say(SoldOutText);
        else if (BattlePassUtil.BpPoint < article.cost)
            MainUI.Say(NoCoinsText);
        else if (left == 1)
            ExchangeByCount(1);
        else
        {
            (BattlePassUtil.currentSelect, BattlePassUtil.ExchangeCall) = (article, ExchangeCall);
            // The view is opened by number alone, so the article and the callback are laid down in
            // BattlePassUtil beforehand. ExchangeCall clears both again.
            UIHelper.OpenLuaView(HowManyView);
        }
    }

    protected override void OnCreated() => items = new(exchangeItem);

    protected override void Show()
    {
        // Cleared before the cells are filled, or the former choice would still be marked.
        CurrentSelect = null;
        RefreshPanel(null);
        loopGrid.ResetPosition();
    }

    /// <summary>
    /// An article with fract 0 is open to every fraction; any other must match the player's. The
    /// arguments are ignored, the list is always built anew.
    /// </summary>
    public override void RefreshPanel(Dictionary<string, object?>? args) => items.Fill(
        BattlePassUtil.BpExchangeMetas.Where(article =>
            article.season == BattlePassUtil.BpSeason && (article.fract == 0 || article.fract == MainUI.Player.Fraction.Id)),
        (item, article) => item.SetInfo(article));

    private void ExchangeCall(int count)
    {
        // A count of zero or less buys nothing, yet the shared pair is cleared all the same.
        if (count > 0)
            ExchangeByCount(count);
        (BattlePassUtil.currentSelect, BattlePassUtil.ExchangeCall) = (null, null);
    }

    private void ExchangeByCount(int count)
    {
        // Held in a local, so the consent orders the very article that the question named, with
        // the same count.
        var article = CurrentSelect!;
        var question = FixedTexts.Format(ExchangeQuestion, article.cost * count, BackpackUtil.GetProductName(article.tid));
        MainUI.Screen.GUICommonDialog.Show(
            Texts.Get(SureText), question, () =>
            {
                BattlePassProxy.SendOnExchage(article.id, count);
                Track("panel_sure_exchange_wp");
            }, () => Track("panel_cancel_exchange_wp"));
    }

    private void Track(string parameter) => MainTracking.Report(CustomEvent.panel_battle_pass_shop_click_event_id, parameter, $"{CurrentSelect!.tid}");
}

public sealed class BattlePassExchangeItem : SceneComponent
{
    private const string SoldOutText = "[110A06]剩余：[-][ff0000]0[-]", LeftText = "[110A06]剩余：{0}[-]", OpensAtText = "{0}级解锁";

    [FromTemplate] private UISprite icon = null!, quality = null!;
    [FromTemplate] private UILabel itemName = null!, num = null!, remain = null!, labelPrice = null!, lockLabel = null!;
    [FromTemplate] private SceneObject toggle = null!, iconMask = null!, lockGo = null!;
    [FromTemplate] private UIButton btnExchange = null!;
    [FromTemplate] private GUIBattlePassExchangePanel guiBattlePassExchangePanel = null!;

    private BPExchangeMeta bpExchangeMeta = null!;

    public void SetInfo(BPExchangeMeta article)
    {
        bpExchangeMeta = article;
        // Counted as in OnClickBtnExchange, so the cell and the refusals agree.
        var left = article.count - BattlePassUtil.GetBpExchangeDataSoldCount(article.id);
        var isLocked = BattlePassUtil.BpLevel < article.needLevel;
        (itemName.Text, icon.SpriteName) = (BackpackUtil.GetProductName(article.tid), BackpackUtil.GetProductIcon(article.tid));
        BackpackUtil.SetIconQuality(quality, BackpackUtil.GetProductMetaById(article.tid)!.quality);
        (num.Text, labelPrice.Text) = (article.num > 1 ? $"{article.num}" : "", $"{article.cost}");
        // A locked article hides its remainder, even when sold out; the level that opens it is
        // named in lockLabel instead.
        remain.Text = isLocked ? "" : left <= 0 ? FixedTexts.Get(SoldOutText) : FixedTexts.Format(LeftText, left);
        lockLabel.Text = isLocked ? FixedTexts.Format(OpensAtText, article.needLevel) : "";
        iconMask.SetActive(isLocked || left <= 0);
        lockGo.SetActive(isLocked);
        btnExchange.IsGreyed = isLocked || left <= 0;
        toggle.SetActive(article == guiBattlePassExchangePanel.CurrentSelect);
    }

    /// <summary>
    /// The article is read at the click, not at creation, so the button follows whatever SetInfo
    /// stored last.
    /// </summary>
    protected override void OnCreated() => btnExchange.Clicked = () => guiBattlePassExchangePanel.OnClickBtnExchange(bpExchangeMeta);

    private void OnClick()
    {
        guiBattlePassExchangePanel.SelectItem(bpExchangeMeta);
        MainTracking.Report(CustomEvent.panel_battle_pass_shop_click_event_id, "panel_click_wp_preview_click", $"{bpExchangeMeta.tid}");
    }
}
