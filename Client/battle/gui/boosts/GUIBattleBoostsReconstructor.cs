/*
 * Fills the eight card slots with the boosts carried in the tactic plan and remembers which card
 * the player has opened. ListReconstruct reads the carried boosts, filters them with the matcher
 * it is given and hands each slot a trio or null. ShowTrioPanel and HideTrioPanel fade the
 * category panel out and in and keep GetCurrentBoostTrioBtn in step. ListHide reverses the switch
 * between the power label and the rally object that ListReconstruct makes.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A boost that the player carries, with the side's own stock of it.</summary>
public sealed class BoostTrio(BoostType prototype, Boost stock, int level)
{
    public int BoostIds => prototype.Id;

    /// <summary>The side's own copy of the type, which is the one that orders must name.</summary>
    public BoostType Prototypes => stock.Type;
    public Boost BestBoost => stock;
    public int Lv => level;

    /// <summary>Uses that have cost their boost points.</summary>
    public int PaidUses { get; set; }

    /// <summary>The offer that sells it during the battle.</summary>
    public GoodsBattleBoost? Goods { get; set; }
}

/// <summary>The cards of the tactic plan's slots, the empty ones too.</summary>
public class GUIBattleBoostsReconstructor : GUIBattleBuildingBoostList<GUIBattleBoostTrioButton>
{
    private const int Slots = 8;

    [FromTemplate] private GUIBattleProfileMoneyPanel m_panelMoney = null!;
    [FromTemplate] private GUIBattleBoostCategoryPanel m_panelCategory = null!;
    [FromTemplate] private GUIBattleBoostTrioPanel m_itemBig = null!;
    [FromTemplate] private UILabel m_powerLabel = null!;
    [FromTemplate] private SceneObject m_rally = null!;

    private List<BoostTrio>? m_boostTrios;

    public GUIBattleProfileMoneyPanel PanelMoney => m_panelMoney;
    public IGUIBattleBoostMatcher Matcher { get; private set; } = GUIBattleBoostMatcherEmpty.Instance;
    public GUIBattleBoostTrioButton? GetCurrentBoostTrioBtn { get; private set; }

    public void ListReconstruct(IGUIBattleBoostMatcher matcher)
    {
        HideTrioPanel();
        SetOpen(true);
        m_rally.SetActive(false);
        // Read on the first opening and then kept, even if empty, so that PaidUses and Goods set
        // on a trio outlast closing the list and changing the filter.
        m_boostTrios ??= [.. CarriedTrios()];
        List<BoostTrio> trios = m_boostTrios.FindAll(trio => matcher.IsBoostMatch(trio.Prototypes) != GUIBattleBoostMatchResult.No);
        // Each slot is initiated on every call: with three matches, indexes 3 to 7 get null
        // instead of keeping the trio of an earlier filter.
        for (int i = 0; i < Slots; i++)
            ShowItem(i).Initiate(trios.ElementAtOrDefault(i));
        m_powerLabel.SceneObject.SetActive(true);
        m_powerLabel.Text = FixedTexts.Format("Boost points: {0}", LuaManager.Instance.GetAlltacticsPower());
        Reposition();
        Matcher = matcher;
    }

    public override void ListHide()
    {
        base.ListHide();
        m_panelMoney.SceneObject.SetActive(false);
        m_panelCategory.SceneObject.SetActive(false);
        m_powerLabel.SceneObject.SetActive(false);
        m_rally.SetActive(true);
    }

    /// <summary>Applies the card's boost, or says why not.</summary>
    public void ShowTrioPanel(GUIBattleBoostTrioButton card)
    {
        m_panelCategory.PlayTweenToTransparent();
        GetCurrentBoostTrioBtn = card;
        // The card must hold a trio; cards of empty slots were initiated with null.
        m_itemBig.Initiate(card.BoostTrio!);
    }

    public void HideTrioPanel()
    {
        m_panelCategory.PlayTweenToOpaque();
        GetCurrentBoostTrioBtn = null;
    }

    /// <summary>
    /// Reads the plan's keys "1" to "8". A slot whose number is not positive, or whose tactic or
    /// boost type is unknown, is skipped without a gap: slots 1 and 3 filled give trios 0 and 1.
    /// Where the side has no stock of the boost, an empty one is made from the type, so that
    /// BestBoost is not null.
    /// </summary>
    private static IEnumerable<BoostTrio> CarriedTrios()
    {
        var carry = TacticsProxy.TacticInfoData?["carry"];
        for (int slot = 1; slot <= Slots && carry != null; slot++)
            if (carry.Number(ConvertUtils.IntToStr(slot)) is > 0 and var tacticId
                && TacticsProxy.TacIdInfoDic?.GetValueOrDefault(tacticId) is { } tactic
                && ClientContext.Boosts?.GetValueOrDefault(tactic.boostId) is { } type)
                yield return new(type, Hud.OwnSide.AllBoosts.GetValueOrDefault(tactic.boostId) ?? new Boost(type, 0, 0), tactic.boostlevel);
    }
}
