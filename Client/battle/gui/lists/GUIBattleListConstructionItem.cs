/*
 * Shows one building type with its price, energy, count and state, and turns a tap into placement
 * or a refusal. Initiate loads the type and resets what the card remembers; after that OnUpdate
 * compares the state, the gold and the building count with the remembered values and touches the
 * widgets where they differ. A change in the type's redeploy count runs Initiate again. Initiate
 * has to come before the first update, which reads Prototype and the count updater.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The card of one building type: a tap starts placing it, or says why that can't be.</summary>
public class GUIBattleListConstructionItem : GUIBattleTipsButton
{
    /// <summary>
    /// None is what Initiate sets before the real state is worked out; InternalUpdate yields one of
    /// the other three.
    /// </summary>
    public enum ButtonState : byte { None, Normal, NotReachedLevel, NotResearched }

    private const int NotResearchedText = 338, IncomeText = 300107;
    private const string NoValue = "–";

    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private UILabel m_labelEnergy = null!;
    [FromTemplate] private UILabel m_labelPrice = null!;
    [FromTemplate] private Tween m_labelPriceTween = null!;
    [FromTemplate] private TweenPlayer m_playTween = null!;
    [FromTemplate] private SceneObject m_normalClickWidget = null!;
    [FromTemplate] private SceneObject m_redClickWidget = null!;
    [FromTemplate] private Tween m_whiteClickWidget = null!;
    [FromTemplate] private UISprite m_icoBuilding = null!;
    [FromTemplate] private UILabel m_labelCount = null!;
    [FromTemplate] private GUIBattleTutorialWidget m_tutorialWidget = null!;
    [FromTemplate] private SceneObject[] m_notReachedLevelShownWidgets = [];
    [FromTemplate] private SceneObject[] m_notResearchedShownWidgets = [];
    [FromTemplate] private SceneObject m_panelRedeploy = null!;
    [FromTemplate] private UILabel m_labelRedeployCount = null!;
    [FromTemplate] private UILabel m_recommandLabel = null!;
    [FromTemplate] private UILabel m_labelResourceAddSpeed = null!;

    private LabelBuildingCountUpdater m_labelBuildingCountUpdater = null!;
    private BuildingRedeployInfo m_redeploy = null!;
    private ButtonState m_buttonState;
    private int m_redeployCount;
    private bool m_isLackResources;

    public BuildingType Prototype { get; private set; } = null!;

    /// <summary>
    /// Price, energy and research are judged by the first level, so Levels must not be empty.
    /// </summary>
    private BuildingLevelType Level => Prototype.Levels[0];

    /// <summary>What one more supply depot adds to the income of a side that has so many.</summary>
    public static int IncomeOfNextDepot(BattleSide side, int depots) => (int)(MathF.Pow(side.IncomeScDecr / 100f, depots) * side.IncomeScBase);

    public void Initiate(BuildingType type)
    {
        Prototype = type;
        // No computed state equals None, so the InternalUpdate below is sure to see a change and
        // run ShowState, even if the card had the same state for its former type.
        m_buttonState = ButtonState.None;
        m_redeployCount = Hud.OwnSide.BuildingRedeploy.GetCount(type);
        m_labelName.Text = Texts.Get(type.Name);
        m_labelEnergy.Text = GUIUtils.FormatEnergy(Level.Energy);
        m_labelEnergy.SetActive(Level.Energy != 0);
        // A building waiting to be redeployed costs nothing, so the price reads 0 while there is
        // one.
        m_labelPrice.Text = ConvertUtils.IntToStr(m_redeployCount != 0 ? 0 : Level.Price);
        m_panelRedeploy.SetActive(m_redeployCount != 0);
        m_labelRedeployCount.Text = ConvertUtils.IntToStr(m_redeployCount);
        // The flag and the tween are reset together; InternalUpdate starts the tween again if gold
        // is short for the new type.
        m_isLackResources = false;
        m_labelPriceTween.Play(false);
        Hud.ShowModel(m_icoBuilding, type.ModelName);
        m_recommandLabel.SceneObject.SetActive(!ClientBattleContext.IsPvE && type.RecommendNum > 0 && ClientContext.ShowRecommandNum);
        m_recommandLabel.Text = FixedTexts.Format("推荐建造{0}个", type.RecommendNum);
        m_labelResourceAddSpeed.SceneObject.SetActive(type.Type == BuildingType.BU_TYPE_SUPPLY_DEPOT);
        // A new updater has no count yet, so its first Update reports one. The handler must be
        // attached before InternalUpdate, or that first report, which fills the income text and
        // may hide the recommendation, would be lost.
        m_labelBuildingCountUpdater = new(m_labelCount, type);
        m_labelBuildingCountUpdater.OnNumChanged += OnBuildingNumChanged;
        m_tutorialWidget.NameAfter(EntityUtils.NormalizePrototypeId(type.Id));
        InternalUpdate();
    }

    public void HilghtLight() => m_whiteClickWidget.ResetAndPlay();

    public override void ShowHint() => Hud.Screen.UnitTipsWindow.Show(Prototype);

    /// <summary>
    /// Goes by the state and the lack of gold found at the last update. Missing research or level
    /// is reported before missing gold, since gold alone wouldn't help there.
    /// </summary>
    public void OnClick()
    {
        if (m_buttonState == ButtonState.NotResearched)
        {
            Hud.ShowHint(Texts.Get(NotResearchedText));
            Hud.Deny();
        }
        else if (m_buttonState == ButtonState.NotReachedLevel)
            ClientBuildingHelper.NotReachedLevel(Level);
        else if (m_isLackResources)
        {
            BattleUIEventHelper.InsufficientResources();
            Hud.Deny();
        }
        else
            Hud.Layouts.BuildingSet.Activate(new GHBuildingSetArgs(Prototype, m_redeployCount > 0, null));
    }

    protected override void OnEnabled()
    {
        // The object is kept so that OnDisabled unsubscribes from the very one subscribed to, even
        // if Hud.OwnSide has changed meanwhile.
        m_redeploy = Hud.OwnSide.BuildingRedeploy;
        m_redeploy.OnCountChanged += OnRedeployPrototypeCountChanged;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_redeploy.OnCountChanged -= OnRedeployPrototypeCountChanged;
    }

    protected override void OnUpdate() => InternalUpdate();

    /// <summary>
    /// The count decides the price, the redeploy panel and the lack of gold, so the whole card is
    /// filled anew.
    /// </summary>
    private void OnRedeployPrototypeCountChanged(BuildingType type)
    {
        if (EntityUtils.EntityEquals(Prototype, type))
            Initiate(Prototype);
    }

    private void InternalUpdate()
    {
        // Research is checked first: an unresearched type shows as NotResearched even if its level
        // isn't accessible either.
        ButtonState state = Level.Available != BuildingLevelType.RESEARCHED ? ButtonState.NotResearched
            : ClientBuildingHelper.IsAccessibleLevelPrototype(Level) ? ButtonState.Normal : ButtonState.NotReachedLevel;
        if (Hud.Changed(ref m_buttonState, state))
            ShowState();
        // With 400 gold and a price of 500 the card is lacking, but not if a redeploy is waiting,
        // as that is free. Unresearched types show no price and so don't count as lacking.
        bool isLacking = state != ButtonState.NotResearched && m_redeployCount == 0 && Hud.OwnSide.Gold < Level.Price;
        if (Hud.Changed(ref m_isLackResources, isLacking))
            m_labelPriceTween.Play(isLacking);
        // Lack of gold doesn't change the target: a card in the Normal state keeps the normal
        // click widget.
        m_playTween.Target = state == ButtonState.Normal ? m_normalClickWidget : m_redClickWidget;
        m_labelBuildingCountUpdater.Update();
    }

    private void ShowState()
    {
        EmberUtils.SetActiveWidgets(m_notReachedLevelShownWidgets, m_buttonState == ButtonState.NotReachedLevel);
        EmberUtils.SetActiveWidgets(m_notResearchedShownWidgets, m_buttonState == ButtonState.NotResearched);
        // Overwrites the numbers that Initiate has just written, which is why Initiate calls
        // InternalUpdate last.
        if (m_buttonState == ButtonState.NotResearched)
            m_labelPrice.Text = m_labelEnergy.Text = NoValue;
    }

    private void OnBuildingNumChanged(int count)
    {
        // The count is of depots already there, so the text gives what the next would add: with
        // IncomeScDecr 50, IncomeScBase 100 and two depots, 0.5 * 0.5 * 100 = 25. Fractions are
        // cut off. The label is visible for supply depots alone.
        m_labelResourceAddSpeed.Text = Texts.Format(IncomeText, IncomeOfNextDepot(Hud.OwnSide.BattleSide, count));
        if (count >= Prototype.RecommendNum)
            m_recommandLabel.SceneObject.SetActive(false);
    }
}

/// <summary>Keeps a label at the number of the own side's buildings of one type.</summary>
public sealed class LabelBuildingCountUpdater(UILabel label, BuildingType prototype)
{
    /// <summary>
    /// No real count equals this, so the first Update writes the label and raises the event, even
    /// for a count of 0.
    /// </summary>
    private int m_buildingCount = int.MinValue;

    public event Action<int>? OnNumChanged;

    public void Update()
    {
        if (!Hud.Changed(ref m_buildingCount, ClientBuildingHelper.GetBuildingCount(prototype)))
            return;
        label.Text = ConvertUtils.IntToStr(m_buildingCount);
        OnNumChanged?.Invoke(m_buildingCount);
    }
}
