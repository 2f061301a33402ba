/*
 * Decides what floats above a building and how its selection looks. Requests to show or hide
 * something end in SetIndicators, which filters them by destruction, visibility and screen
 * position, stores the result and opens, refreshes or closes the pooled context menu. OnUpdate
 * repeats the request for the health bar, which brings the menu back when the building returns to
 * the screen. Selection sets the state, rebuilds the indicators, starts an effect and hands the
 * glow to a routine that ends itself after deselection.
 */
using Indicator = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingIndicators;
using State = com.stonecrow.vyr.scenes.battle.entities.ClientBuildingStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// What floats above the building, and its selection.
public sealed partial class ClientBuilding
{
    public const Indicator BuildingIndicatorsProcess = Indicator.ConstructingIcon | Indicator.UpgradingIcon;
    public const Indicator BuildingIndicatorsProcessIcons = BuildingIndicatorsProcess | Indicator.RepairingIcon;
    public const Indicator BuildingIndicatorsAllIcons = BuildingIndicatorsProcessIcons | Indicator.LowPowerIcon | Indicator.DisconnectedIcon;
    public const Indicator BuildingIndicatorsBySelection = Indicator.HealthBar | Indicator.UnitTrainingBar;
    /// <summary>
    /// Holds what needs the context menu. Selected isn't part of it, so that flag alone opens no
    /// menu.
    /// </summary>
    public const Indicator BuildingIndicatorsAll = BuildingIndicatorsAllIcons | BuildingIndicatorsBySelection;

    private Indicator m_indicators;
    private GUIBattleBuildingContextMenuUpdater? m_contextMenu;
    private Transform? m_actionEffect;
    private SelectionMaterialChanger? m_selectionMaterialChanger;

    public Indicator Indicators => Live(m_indicators);

    public bool IsSelected => Live(Has(State.Selected));

    public bool IsCanSelectable => IsCanClickable && IsVisible;

    /// <summary>
    /// A fogged building can still be clicked; a dead one, an invisible one or one with its
    /// collider off can't.
    /// </summary>
    public bool IsCanClickable => !IsDead && m_visibleState != ClientBuildingVisibleState.Invisible && m_collider.Enabled;

    public bool IsHealthBarShowed => (Indicators & Indicator.HealthBar) != 0;

    public bool IsRallyPointShowed => IsSelected && IsSetRallyPoint;

    private bool IsOwnOrObserved => BattleEntityUtils.IsOwnSide(m_side) || BattleStartModeHelper.IsOB;

    private bool IsInScreen => ClientBattleContext.Screen.BattlefieldCamera.IsInScreen(m_cell);

    private Indicator ProcessIcon => Constructing ? Indicator.ConstructingIcon : Upgrading ? Indicator.UpgradingIcon : Indicator.None;

    /// <summary>
    /// Changes just the given bits: with LowPowerIcon (256) stored, enabling HealthBar (4) asks for
    /// 260.
    /// </summary>
    public void SetIndicators(Indicator indicators, bool enable) => SetIndicators(enable ? m_indicators | indicators : m_indicators & ~indicators);

    public void SetIndicators(Indicator indicators)
    {
        // A destroyed building loses all indicators. One that isn't fully visible loses those of
        // the menu but keeps Selected.
        if (Has(State.Destructed))
            indicators = Indicator.None;
        else if (m_visibleState != ClientBuildingVisibleState.Visible)
            indicators &= ~BuildingIndicatorsAll;
        // Called on each update by way of OnUpdate, so an unchanged set must not touch the menu.
        if (indicators == m_indicators)
            return;
        if (!Has(State.Destructed) && IsInScreen)
        {
            m_indicators = indicators;
            ContextMenuUpdate();
            return;
        }
        // Off screen the health bar is dropped and the other bits are remembered. This makes the
        // return work: with 256 stored, OnUpdate asks for 260 once the building is on screen, the
        // sets differ and the menu opens again. If the bar stayed stored, the check above would
        // see no change.
        m_indicators = indicators & ~Indicator.HealthBar;
        ContextMenuClose();
    }

    public void ShowHealthBar()
    {
        CheckAlive();
        SetIndicators(Indicator.HealthBar, true);
    }

    public void HideHealthBar()
    {
        CheckAlive();
        SetIndicators(Indicator.HealthBar, false);
    }

    public void UpdateLifeColor()
    {
        if (m_contextMenu != null)
            m_contextMenu.UpdateLifeColor();
    }

    public void OnSelected()
    {
        CheckAlive();
        // Comes before the glow starts, because the routine gives up at once if it finds the
        // building unselected with a factor of 0.
        SetSelected(true);
        StartActionEffect(ClientBattleContext.Screen.ActionPrefabCollection.BuildingSelectTap);
        SelectionMaterialChanger.Start(this);
    }

    public void OnDeselected()
    {
        // Asks less than OnSelected: a destroyed building may still be deselected as long as it
        // isn't erased or pooled. The glow isn't stopped here; its routine sees the cleared state
        // and fades out.
        CheckStates(State.Defunct, 0);
        SetSelected(false);
        StartActionEffect(null);
    }

    protected override void OnUpdate()
    {
        if (!Has(Gone))
            SetIndicators(Indicator.HealthBar, IsInScreen);
    }

    private void SetSelected(bool isSelected)
    {
        // Only buildings of the own side, or any building for an observer, can be selected.
        SCDebug.Assert(IsOwnOrObserved);
        Set(State.Selected, isSelected);
        RecalculateIndicators();
    }

    private void SetIndicatorIfOwn(Indicator indicators, bool enable)
    {
        if (IsOwnOrObserved)
            SetIndicators(indicators, enable);
    }

    /// <summary>
    /// Builds the set anew from the states instead of changing single bits. For a foreign building
    /// just selection and low power count.
    /// </summary>
    private void RecalculateIndicators()
    {
        var indicators = If(State.Selected, Indicator.Selected) | If(State.LowPower, Indicator.LowPowerIcon);
        if (IsOwnOrObserved)
            indicators |= Indicator.HealthBar | ProcessIcon | If(State.UnitTraining, Indicator.UnitTrainingBar)
                | If(State.Disconnected, Indicator.DisconnectedIcon) | If(State.Repairing, Indicator.RepairingIcon);
        SetIndicators(indicators);

        Indicator If(State state, Indicator indicator) => Has(state) ? indicator : Indicator.None;
    }

    private void ContextMenuUpdate()
    {
        if ((m_indicators & BuildingIndicatorsAll) != 0)
            ContextMenuShow();
        else
            ContextMenuClose();
    }

    private void ContextMenuUpdateOnUpgradeLevel()
    {
        if (m_contextMenu != null)
            m_contextMenu.ForcedUpdate2();
    }

    private void ContextMenuShow()
    {
        // An open menu is refreshed and kept, so a building has one menu at a time.
        if (m_contextMenu != null)
        {
            m_contextMenu.ForcedUpdate();
            return;
        }
        var hud = Hud.GUI2D;
        var place = new InstantiateLocation(hud.BuildingContextMenuUpdatersParent.Transform);
        var menu = ClientBattleContext.PoolController.InstantiateStrictly(hud.BuildingContextMenuUpdaterPrefab, place);
        menu.Transform.LocalScale = Vector3.One;
        m_contextMenu = menu.GetComponent<GUIBattleBuildingContextMenuUpdater>();
        SCDebug.AssertIsNotNull(m_contextMenu);
        m_contextMenu!.Initiate(this);
    }

    private void ContextMenuClose()
    {
        // The field is emptied before Close runs, so a call that comes back here meanwhile finds
        // no menu to close twice. The finally block returns the object to the pool even if Close
        // throws.
        var menu = m_contextMenu;
        m_contextMenu = null;
        if (menu == null)
            return;
        try
        {
            menu.Close();
        }
        finally
        {
            ClientBattleContext.PoolController.Destroy(menu.SceneObject, false);
        }
    }

    /// <summary>
    /// Ends the running effect first; null does no more than that. Observers get no effect although
    /// they can select.
    /// </summary>
    private void StartActionEffect(SceneObject? prefab)
    {
        if (m_actionEffect != null)
            ClientBattleContext.PoolController.Destroy(m_actionEffect.SceneObject, false);
        m_actionEffect = null;
        if (prefab == null || BattleStartModeHelper.IsOB || !BattleEntityUtils.IsOwnSide(m_side))
            return;
        m_actionEffect = AnimationHelper.CreateAction(prefab, this, Transform, true);
        if (m_actionEffect != null)
            foreach (var updater in m_actionEffect.GetComponents<AbstractBattleBuildingActionEffectUpdater>())
                updater.Initiate(this);
    }

    /// <summary>Lets a building glow while it is selected, with copies of its materials that all selected buildings of the side share.</summary>
    private sealed class SelectionMaterialChanger(ClientBuilding building)
    {
        private const string GlowValue = "_VFactor";
        /// <summary>
        /// The full way from 0 to 1 takes a sixth of a second. With frames of 0.05 seconds the
        /// factor goes 0.3, 0.6, 0.9, 1.
        /// </summary>
        private const float GlowPerSecond = 6;

        private float m_factor;

        public static void Start(ClientBuilding building)
        {
            // A building selected again while it fades out keeps its changer, and the running
            // routine turns the factor upwards from where it is.
            if (building.m_selectionMaterialChanger != null)
                return;
            var changer = building.m_selectionMaterialChanger = new(building);
            foreach (var renderer in building.Renderers)
                BattleEmberUtils.ReplacingMaterial(
                    null, building.m_side, renderer, static side => side.ReplaceMaterialsSelection,
                    static side => side.ReplaceMaterialsSelectionRevers, Prepare);
            building.StartRoutine(changer.Glow());
        }

        public static void Stop(ClientBuilding building)
        {
            if (building.m_selectionMaterialChanger == null)
                return;
            // Ends the routine as well, since its loop runs while this field points to its own
            // changer.
            building.m_selectionMaterialChanger = null;
            foreach (var renderer in building.Renderers)
                BattleEmberUtils.ReturnReplacingMaterial(building.m_side, renderer, static side => side.ReplaceMaterialsSelectionRevers);
        }

        private static void Prepare(Material material)
        {
            material.EnableKeyword("SC_SELECTION_ON");
            // Matches the factor of a new changer, which starts at 0.
            material.SetFloat(GlowValue, 0);
        }

        // Writes also at full glow: the building that was selected before fades the same material out.
        private IEnumerator Glow()
        {
            while (building.m_selectionMaterialChanger == this)
            {
                var isSelected = building.Has(State.Selected);
                // The materials go back when the fade has reached 0, not at deselection, which
                // would cut the glow off.
                if (!isSelected && m_factor <= 0)
                {
                    Stop(building);
                    yield break;
                }
                m_factor = MathEx.MoveTowards(m_factor, isSelected ? 1 : 0, Clock.Delta * GlowPerSecond);
                foreach (var renderer in building.Renderers)
                    renderer.SharedMaterial!.SetFloat(GlowValue, m_factor);
                yield return null;
            }
        }
    }
}
