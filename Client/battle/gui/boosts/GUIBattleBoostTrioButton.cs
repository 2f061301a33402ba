/*
 * Runs the tactic cards in battle, from drawing a card to sending its boost. Initiate fills a card
 * from its BoostTrio, and events keep its look, cost and availability up to date. A tap goes
 * through BoostsReconstructor.ShowTrioPanel, and the trio item then checks the card and applies
 * the boost, buys it first or refuses it. Tactic points are taken off in UpdateCold, when the
 * side's count of uses has gone up, not at the tap. The money panel shows the balance that
 * purchases draw on.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The card of one slot of the tactic plan.</summary>
public class GUIBattleBoostTrioButton : SceneComponent
{
    private const int HighlightTweens = 1;
    private const float DisabledAlpha = 0.3f;
    private const string TopLevelText = "最大";

    [FromTemplate] private SceneObject contianer = null!;
    [FromTemplate] private SceneObject blackMask = null!;
    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UISprite m_spriteIcon = null!;
    [FromTemplate] private UILabel m_boost_step = null!;
    [FromTemplate] private UILabel m_lv = null!;
    [FromTemplate] private UILabel m_cost_power_label = null!;
    [FromTemplate] private SceneObject m_panelRedeploy = null!;
    [FromTemplate] private UILabel m_labelRedeployCount = null!;
    [FromTemplate] private Tween m_tweenerBackground = null!;
    [FromTemplate] private GUIBattleTutorialWidget m_tutorialWidget = null!;

    /// <summary>
    /// Kept so that OnDisabled unsubscribes from the same side that OnEnabled subscribed to.
    /// </summary>
    private ClientBattleSideOwn m_side = null!;

    public BoostTrio? BoostTrio { get; private set; }
    /// <summary>
    /// Used means that no boost is left in BestBoost. A card without a trio compares null with 0,
    /// which is false.
    /// </summary>
    public bool isUsed => BoostTrio?.BestBoost.Count == 0;
    /// <summary>
    /// Needs a BoostTrio, as Tactic reads its id. With costs "3;5;8" step 0 gives 3 and step 7
    /// gives 8; an unknown tactic or an unreadable cost gives 0.
    /// </summary>
    public int CostTacPower => CostAtStep(Tactic?.tacticsCost, Hud.Battle.BoostStep);

    private BoostInfo? Tactic => TacticsProxy.BoostIdInfoDic?.GetValueOrDefault(EntityUtils.NormalizePrototypeId(BoostTrio!.BoostIds));
    private PressHint Hint => field ??= new(this, ShowHint, () => Hud.Screen.HintWindow.Close());

    /// <summary>The last of the costs holds for all later steps.</summary>
    public static int CostAtStep(string? costs, int step) =>
        costs?.Split(';', StringSplitOptions.RemoveEmptyEntries) is [_, ..] entries
        && int.TryParse(entries[Math.Clamp(step, 0, entries.Length - 1)], out int cost) ? cost : 0;

    public void Initiate(BoostTrio? trio)
    {
        // Set first, because Tactic, isUsed and the two updates below read it.
        BoostTrio = trio;
        contianer.SetActive(trio != null);
        m_tutorialWidget.NameAfter(trio?.BoostIds);
        // An empty slot is only hidden; its labels keep their old content.
        if (trio == null)
            return;
        m_labelName.Text = Texts.Expand(trio.Prototypes.Name);
        // Level 5 with no next level reads as the top text, level 3 with a next one as "3级".
        m_lv.Text = LevelOf(Tactic);
        Hud.ShowBoost(m_spriteIcon, trio.Prototypes);
        UpdateCold();
        UpdateBoostStep();
        int redeploys = Hud.OwnSide.GetBoostActivationAmount(trio.Prototypes);
        m_panelRedeploy.SetActive(redeploys > 0);
        m_labelRedeployCount.Text = ConvertUtils.IntToStr(redeploys);
        Tween[] highlight = EmberUtils.GetTweenersInGameObject(SceneObject, HighlightTweens, true);
        if (Hud.OwnSide.GivenLogicBoosts.ContainsKey(trio.Prototypes.Id))
            EmberUtils.PlayTweeners(highlight);
        else
            EmberUtils.StopTweeners(highlight);
    }

    public void OnClick()
    {
        if (BoostTrio == null)
            return;
        Hud.GUI2D.BoostsReconstructor.ShowTrioPanel(this);
        GUIBattleCurrentBoost.Track("panel_skill_card_use_click", BoostTrio.BoostIds);
    }

    public void ClickRejected()
    {
        Hud.Answer(SceneObject, false);
        m_tweenerBackground.ResetAndPlay();
    }

    public void OnPress(bool isDown) => Hint.Press(isDown);

    public void OnDragStart() => Hint.Cancel();

    /// <summary>
    /// Called both directly and as an event handler, which is why the argument is optional.
    /// </summary>
    public void UpdateCold(Dictionary<string, object?>? arguments = null)
    {
        if (BoostTrio == null)
            return;
        blackMask.SetActive(isUsed);
        m_spriteIcon.Color = isUsed ? Color.Black : Color.White;
        m_spriteIcon.Alpha = Hud.OwnSide.IsEnabledBoost(BoostTrio.Prototypes) ? 1 : DisabledAlpha;
        // Charges each use not yet paid for: with PaidUses 1 and 3 uses counted, the cost is taken
        // twice. PaidUses lives on the trio, so repeated events and redrawn cards don't charge
        // again.
        for (; BoostTrio.PaidUses < Hud.OwnSide.BoostUses.GetValueOrDefault(BoostTrio.BoostIds); BoostTrio.PaidUses++)
            LuaManager.Instance.CostTacticsPower(CostTacPower);
    }

    public void UpdateBoostStep(Dictionary<string, object?>? arguments = null)
    {
        if (BoostTrio == null)
            return;
        m_boost_step.Text = GUIBattleCurrentBoost.GetBoostStep(Hud.Battle.BoostStep);
        m_cost_power_label.Text = ConvertUtils.IntToStr(CostTacPower);
    }

    /// <summary>
    /// Stays subscribed while the card is disabled, so uses are still charged then. OnEnabled and
    /// OnDisabled handle the other events.
    /// </summary>
    protected override void OnCreated() => EventManager.AddListener(EventID.BattleSkillCold, UpdateCold);

    protected override void OnEnabled()
    {
        m_side = Hud.OwnSide;
        m_side.OnBoostEnableChanged += OnBoostEnableChanged;
        EventManager.AddListener(EventID.UpdateBoostStep, UpdateBoostStep);
    }

    protected override void OnDisabled()
    {
        Hint.Cancel();
        m_side.OnBoostEnableChanged -= OnBoostEnableChanged;
        EventManager.SafeRemoveListener(EventID.UpdateBoostStep, UpdateBoostStep);
    }

    protected override void OnDestroyed() => EventManager.SafeRemoveListener(EventID.BattleSkillCold, UpdateCold);

    private void OnBoostEnableChanged(BoostType type, bool isEnabled)
    {
        // Ids are compared normalized, so variants that share a normalized id also match; the
        // whole card is then redrawn.
        if (BoostTrio != null && EntityUtils.NormalizePrototypeId(BoostTrio.Prototypes.Id) == EntityUtils.NormalizePrototypeId(type.Id))
            Initiate(BoostTrio);
    }

    private bool ShowHint()
    {
        if (BoostTrio == null)
            return false;
        Hud.Screen.HintWindow.Show(Texts.Expand(BoostTrio.Prototypes.Name), Texts.Expand(BoostTrio.Prototypes.Description));
        GUIBattleCurrentBoost.Track("panel_skill_card_use_long_click", BoostTrio.BoostIds);
        return true;
    }

    /// <summary>Nothing for a tactic that has only one level.</summary>
    private static string LevelOf(BoostInfo? tactic) => tactic switch
    {
        null or { nextLevel: 0, boostlevel: <= 1 } => "",
        { nextLevel: 0 } => FixedTexts.Get(TopLevelText),
        _ => FixedTexts.Format("{0}级", tactic.boostlevel),
    };
}

/// <summary>The enlarged card. It is never seen, as choosing a card applies its boost at once.</summary>
public class GUIBattleBoostTrioPanel : SceneComponent
{
    [FromTemplate] private GUIBattleBoostTrioItem m_boostItems = null!;

    /// <summary>
    /// Needs a current card in BoostsReconstructor, which has to be set before this call.
    /// </summary>
    public void Initiate(BoostTrio trio) => m_boostItems.Initiate(trio, Hud.GUI2D.BoostsReconstructor.GetCurrentBoostTrioBtn!);
}

/// <summary>What a tap on a card leads to: the boost is applied, bought and applied, or refused with a reason.</summary>
public class GUIBattleBoostTrioItem : SceneComponent
{
    private const int UnavailableText = 291, TooDearText = 299, BuyQuestionText = 541;
    private const string UsedAlreadyText = "该战术本局已经使用", TooFewPointsText = "战术点不够";

    /// <summary>
    /// The balance held on the client goes down before the command is sent, without waiting for an
    /// answer.
    /// </summary>
    public static void BoostBuyAndApply(GoodsBattleBoost goods)
    {
        Hud.Dispatcher.ActivateLayoutBySelection();
        Hud.OwnSide.SetProfileBalance(Hud.OwnSide.ProfileGold - goods.CostG, Hud.OwnSide.ProfileCredits - goods.CostC);
        AICommandHelper.SendBoostBuyAndApply(goods);
    }

    public void Initiate(BoostTrio trio, GUIBattleBoostTrioButton card)
    {
        // The order matters: the second test rules out used cards without goods, which makes
        // trio.Goods! below valid, and the points are tested before Buy, so nobody pays for a
        // boost that they lack the points to play.
        if (!Hud.OwnSide.IsEnabledBoost(trio.Prototypes))
        {
            Hud.GUI2D.InfoFeed.AddMessage(UnavailableText, InfoFeedIconNames.Attention, InfoFeedIconColors.Yellow, GUIInfoFeedOptions.None);
            card.ClickRejected();
        }
        else if (card.isUsed && trio.Goods == null)
            Refuse(card, UsedAlreadyText);
        else if (LuaManager.Instance.GetAlltacticsPower() < card.CostTacPower)
            Refuse(card, TooFewPointsText);
        else if (card.isUsed)
            Buy(card, trio.Goods!);
        else
        {
            Hud.Answer(card.SceneObject, true);
            Hud.Dispatcher.ActivateLayoutBySelection();
            AICommandHelper.SendBoostApply(trio.Prototypes);
        }
    }

    private static void Refuse(GUIBattleBoostTrioButton card, string reason)
    {
        Hud.GUI2D.common_message.ShowMessage(FixedTexts.Get(reason));
        card.ClickRejected();
    }

    /// <summary>Gold is spent only after a question.</summary>
    private static void Buy(GUIBattleBoostTrioButton card, GoodsBattleBoost goods)
    {
        // A gold price above 0 decides for gold; otherwise the credits are compared.
        bool isForGold = goods.CostG > 0;
        if (isForGold ? Hud.OwnSide.ProfileGold < goods.CostG : Hud.OwnSide.ProfileCredits < goods.CostC)
        {
            Hud.GUI2D.InfoFeed.AddMessage(TooDearText, InfoFeedIconNames.Attention, InfoFeedIconColors.Red, GUIInfoFeedOptions.None);
            Hud.GUI2D.BoostsReconstructor.PanelMoney.LackResources();
            card.ClickRejected();
            return;
        }
        Hud.Answer(card.SceneObject, true);
        if (!isForGold)
            BoostBuyAndApply(goods);
        else
        {
            string question = Texts.Format(BuyQuestionText, goods.CostG);
            // The purchase is sent from the callback, only for Ok; another answer leaves the
            // balance as it was.
            Hud.Screen.DialogWindow.Show(question, GUIDialogWindowButtons.OkCancel, GUIManagedWindowDepth.Normal, goods, null, answer =>
            {
                if (answer.Result == GUIDialogWindowResult.Ok)
                    BoostBuyAndApply(goods);
            });
        }
    }
}

/// <summary>The account's balance, for boosts that are bought.</summary>
public class GUIBattleProfileMoneyPanel : SceneComponent
{
    [FromTemplate] private UILabel m_labelGold = null!;
    [FromTemplate] private UILabel m_labelCredits = null!;
    [FromTemplate] private Tween m_tweenerBackground = null!;

    private ClientBattleSideOwn m_side = null!;

    public void LackResources() => m_tweenerBackground.ResetAndPlay();

    protected override void OnEnabled()
    {
        m_side = Hud.OwnSide;
        m_side.OnBalanceChanged += ShowBalance;
        // The balance may have changed while the panel was disabled and unsubscribed, so it is
        // drawn at once.
        ShowBalance();
    }

    protected override void OnDisabled() => m_side.OnBalanceChanged -= ShowBalance;

    private void ShowBalance()
    {
        m_labelGold.Text = ConvertUtils.IntToStr(m_side.ProfileGold);
        m_labelCredits.Text = ConvertUtils.IntToStr(m_side.ProfileCredits);
    }
}
