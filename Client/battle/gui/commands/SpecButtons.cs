/*
 * Runs the buttons that upgrade and repair the selected building. Each gets its building through
 * Initiate, which must come before the first tap, and works out a ButtonState in OnUpdate. OnClick
 * relies on the state stored by the last update, so it either sends the command or gives the
 * reason that the button was already showing. Both enums begin with None, which no update chooses,
 * so the first update counts as a change and sets up the widgets.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Upgrades the selected building.</summary>
public class GUIBattleBuildingSpecButtonUpgrade : SceneComponent
{
    public enum ButtonState : byte { None, Normal, NotAllowed, NotReachedLevel }

    private const int CaptionText = 110027;
    private const float UnavailableAlpha = 0.25f;

    [FromTemplate] private UISprite m_spriteIcon = null!;
    [FromTemplate] private UILabel m_labelEnergy = null!;
    [FromTemplate] private Tween m_labelEnergyTween = null!;
    [FromTemplate] private UILabel m_labelPrice = null!;
    [FromTemplate] private Tween m_labelPriceTween = null!;
    [FromTemplate] private SceneObject[] m_normalHiddenWidgets = [];
    [FromTemplate] private Tween m_tweenerBackground = null!;
    [FromTemplate] private Tween m_tweenerWhite = null!;
    [FromTemplate] private UILabel m_BtnLabel = null!;

    private ClientBuilding m_building = null!;
    private BuildingLevelType m_currentLevelType = null!, m_nextLevelPrototype = null!;
    private ButtonState m_buttonState;
    /// <summary>
    /// Kept apart from the state, because a shortage of gold or energy can go along with any of the
    /// states. They start as false, so no tween plays until something runs short.
    /// </summary>
    private bool m_isLackResources, m_isLackEnergy;

    public void Initiate(ClientBuilding building, BuildingLevelType current, BuildingLevelType next)
    {
        (m_building, m_currentLevelType, m_nextLevelPrototype) = (building, current, next);
        m_labelPrice.Text = ConvertUtils.IntToStr(next.Price);
        // Shows what the upgrade adds, not the total: going from 50 to 80 gives 30.
        m_labelEnergy.Text = GUIUtils.FormatEnergy(next.Energy - current.Energy);
        OnUpdate();
    }

    public void HighLight() => m_tweenerWhite.ResetAndPlay();

    public void OnClick()
    {
        // Short energy isn't part of this test. The upgrade is still sent, and the energy message
        // below is only a warning.
        bool isTaken = m_buttonState == ButtonState.Normal && !m_isLackResources;
        Hud.Answer(SceneObject, isTaken);
        if (!isTaken)
            m_tweenerBackground.ResetAndPlay();
        if (m_buttonState == ButtonState.NotReachedLevel)
            ClientBuildingHelper.NotReachedLevel(m_nextLevelPrototype);
        else if (m_buttonState == ButtonState.NotAllowed)
            BattleUIEventHelper.BuildingIsOutOfConstructionArea();
        else
        {
            if (isTaken)
                AICommandHelper.SendBuildingUpgrade(m_building);
            else
                BattleUIEventHelper.InsufficientResources();
            if (m_isLackEnergy)
                BattleUIEventHelper.InsufficientEnergy();
        }
    }

    protected override void OnCreated() => m_BtnLabel.Text = Texts.Get(CaptionText);

    protected override void OnUpdate()
    {
        // The level is tested before the connection, so a disconnected building whose next level
        // is out of reach reports the level.
        ButtonState state = !ClientBuildingHelper.IsAccessibleLevelPrototype(m_nextLevelPrototype) ? ButtonState.NotReachedLevel
            : m_building.IsConnected ? ButtonState.Normal : ButtonState.NotAllowed;
        if (Hud.Changed(ref m_buttonState, state))
            EmberUtils.SetActiveWidgets(m_normalHiddenWidgets, state != ButtonState.Normal);
        // Compared at each update, but the tween is played only when the answer flips, or it would
        // be started again and again.
        if (Hud.Changed(ref m_isLackResources, Hud.OwnSide.Gold < m_nextLevelPrototype.Price))
            m_labelPriceTween.Play(m_isLackResources);
        if (Hud.Changed(ref m_isLackEnergy, GUIBattleListUpgrade.IsEnergyShort(m_currentLevelType, m_nextLevelPrototype)))
            m_labelEnergyTween.Play(m_isLackEnergy);
        m_spriteIcon.Alpha = state == ButtonState.Normal && !m_isLackResources ? 1 : UnavailableAlpha;
    }
}

/// <summary>Repairs the selected building, and says why not or how long until.</summary>
public class GUIBattleBuildingSpecButtonRepair : SceneComponent
{
    public enum ButtonState : byte { None, NotNeeded, Normal, LackResources, Disconnected, LowPower, UnderAttack, RepairTooSoon, InRepairing }

    private const int CaptionText = 110024, NotNeededText = 110029, TooSoonText = 110030, RepairingText = 110031;
    private const int LackResourcesText = 110032, DisconnectedText = 110033, UnderAttackText = 110034, ReadyText = 110035;
    private const int TicksBetweenFlashes = 20;
    private const float UnavailableAlpha = 0.25f;

    [FromTemplate] private UISprite m_spriteIcon = null!;
    [FromTemplate] private UISprite m_icoPrice = null!;
    [FromTemplate] private UILabel m_labelPrice = null!;
    [FromTemplate] private Tween m_labelPriceTween = null!;
    [FromTemplate] private UIProgressBar m_timer = null!;
    [FromTemplate] private SceneObject[] m_priceOrTimerWidgets = [];
    [FromTemplate] private UILabel m_labelRepairState = null!;
    [FromTemplate] private Tween m_tweenerBackground = null!;
    [FromTemplate] private UILabel m_BtnLabel = null!;

    private ClientBuilding m_building = null!;
    private ButtonState m_buttonState;
    /// <summary>
    /// m_damageLastTick is the tick that a hit must exceed to flash the button, which may lie later
    /// than the last hit. m_shownNumber starts at -1 so that a first number of 0 is written too.
    /// </summary>
    private int m_damageLastTick, m_shownNumber = -1;

    /// <summary>
    /// Worked out from the current health at each reading, so the price that is shown, compared and
    /// sent follows the damage. FindState takes 0 to mean that there is nothing to repair.
    /// </summary>
    private short Price => CalcCommon.CalcRepairPrice(m_building.PrototypeLevel.RepairPrice, (short)m_building.Health, (short)m_building.MaxHealth);

    public void Initiate(ClientBuilding building)
    {
        // Takes over the last hit of a newly selected building, so that damage from before the
        // selection doesn't flash. Selecting the same building again keeps the threshold.
        if (Hud.Changed(ref m_building, building))
            m_damageLastTick = building.DamageLastTick;
        OnUpdate();
    }

    /// <summary>
    /// Sends the order only in the Normal state, with the price of that moment. Short gold gives a
    /// message without a flash, a lost connection or low power gives both, and the other states
    /// only flash.
    /// </summary>
    public void OnClick()
    {
        Hud.Answer(SceneObject, m_buttonState == ButtonState.Normal);
        if (m_buttonState == ButtonState.Normal)
            AICommandHelper.SendBuildingRepair(m_building, Price);
        else if (m_buttonState == ButtonState.LackResources)
            BattleUIEventHelper.InsufficientResources();
        else
            Flash();
        if (m_buttonState == ButtonState.Disconnected)
            BattleUIEventHelper.BuildingIsOutOfConstructionArea();
        else if (m_buttonState == ButtonState.LowPower)
            BattleUIEventHelper.InsufficientEnergy();
    }

    protected override void OnCreated() => m_BtnLabel.Text = Texts.Get(CaptionText);

    protected override void OnUpdate()
    {
        // Must come first: the state decides which number is written below, and ShowState decides
        // whether it can be seen.
        if (Hud.Changed(ref m_buttonState, FindState()))
            ShowState();
        if (m_buttonState == ButtonState.RepairTooSoon)
            ShowWait(m_building.RepairLastTick, m_building.PrototypeLevel.RepairPause);
        else if (m_buttonState == ButtonState.UnderAttack)
            ShowWait(m_building.DamageLastTick, Hud.OwnSide.RepairDelay);
        else if (m_buttonState is ButtonState.Normal or ButtonState.LackResources)
            ShowNumber(Price);
        // Limits the flashes under steady fire. A hit at tick 100 flashes and moves the threshold
        // to 120, so hits up to 120 pass unnoticed and one at 121 flashes again.
        if (m_building.DamageLastTick > m_damageLastTick)
        {
            m_damageLastTick = m_building.DamageLastTick + TicksBetweenFlashes;
            Flash();
        }
    }

    /// <summary>
    /// Returns the first state that applies, so the order of the tests is a ranking. A building
    /// under fire shows UnderAttack even while it is being repaired, and one with nothing to repair
    /// shows NotNeeded rather than the pause after its last repair.
    /// </summary>
    private ButtonState FindState()
    {
        int tick = ClientBattleContext.CurrentTick;
        // Lets a building pass only if Active is set and Destructed isn't. Masking both bits and
        // comparing with Active tests the two at once.
        if ((m_building.States & (ClientBuildingStates.Active | ClientBuildingStates.Destructed)) != ClientBuildingStates.Active)
            return ButtonState.NotNeeded;
        if (!m_building.IsConnected)
            return ButtonState.Disconnected;
        if (!m_building.IsEnoughEnergy)
            return ButtonState.LowPower;
        // With the last hit at tick 500 and a delay of 100, tick 599 still counts as under attack
        // and 600 no longer does.
        if (tick < m_building.DamageLastTick + Hud.OwnSide.RepairDelay)
            return ButtonState.UnderAttack;
        if (m_building.IsRepairing)
            return ButtonState.InRepairing;
        if (Price == 0)
            return ButtonState.NotNeeded;
        if (tick < m_building.RepairLastTick + m_building.PrototypeLevel.RepairPause)
            return ButtonState.RepairTooSoon;
        return Hud.OwnSide.Gold < Price ? ButtonState.LackResources : ButtonState.Normal;
    }

    private void ShowState()
    {
        bool waits = m_buttonState is ButtonState.UnderAttack or ButtonState.RepairTooSoon;
        bool hasPrice = m_buttonState is ButtonState.Normal or ButtonState.LackResources;
        // LackResources keeps the full icon as well. What sets it apart from Normal is the tween
        // on the price and the text.
        m_spriteIcon.Alpha = hasPrice ? 1 : UnavailableAlpha;
        m_labelPriceTween.Play(m_buttonState == ButtonState.LackResources);
        m_icoPrice.SpriteName = waits ? "ico_timer" : "ico_resources";
        EmberUtils.SetActiveWidgets(m_priceOrTimerWidgets, waits || hasPrice);
        m_timer.SceneObject.SetActive(waits);
        // LowPower has no case here and falls to the default; its explanation comes from OnClick.
        m_labelRepairState.Text = m_buttonState switch
        {
            ButtonState.NotNeeded => Texts.Get(NotNeededText),
            ButtonState.Normal => Texts.Get(ReadyText),
            ButtonState.LackResources => Texts.Get(LackResourcesText),
            ButtonState.Disconnected => Texts.Get(DisconnectedText),
            ButtonState.UnderAttack => Texts.Get(UnderAttackText),
            ButtonState.RepairTooSoon => Texts.Get(TooSoonText),
            ButtonState.InRepairing => Texts.Get(RepairingText),
            _ => "",
        };
    }

    /// <summary>
    /// The number counts down what is left, while the bar grows with the share that has passed.
    /// With a start of 500, a length of 200 and the clock at 550, 150 ticks remain and a quarter is
    /// over. FindState picks the waiting states only while the end lies ahead, so a length of 0
    /// isn't expected in the division.
    /// </summary>
    private void ShowWait(int startTick, int ticks)
    {
        ShowNumber(GUIUtils.ConvertTicksToSeconds(startTick + ticks - BattleTimeUtils.Tick));
        m_timer.Value = (BattleTimeUtils.TickTime - startTick) / ticks;
    }

    /// <summary>
    /// Price and waiting time share one label and one remembered number, so going from one to the
    /// other rewrites the text only if the number differs.
    /// </summary>
    private void ShowNumber(int number)
    {
        if (Hud.Changed(ref m_shownNumber, number))
            m_labelPrice.Text = ConvertUtils.IntToStr(number);
    }

    private void Flash() => m_tweenerBackground.ResetAndPlay();
}
