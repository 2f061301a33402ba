/*
 * Covers the layouts for selected units and for a selected building, and those in which the player
 * draws a shape to select. The unit layout compares version numbers at each update and rebuilds
 * its action buttons only when something is newer; events tell it of a new mode or a reselection.
 * The building layout does its work in UpdateLayout, by comparing the building it shows with the
 * selected one. Both share the base's list of weapon sectors, which is emptied of its sectors when
 * the layout is left.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Something is selected: the everyday controls stay, and the weapons' ranges are shown.</summary>
public abstract class GUIBattleLayoutAbstractSelection : GUIBattleAbstractLayout
{
    /// <summary>
    /// The sectors now on the field. A count above 0 tells UpdateLayout that they may need
    /// renewing.
    /// </summary>
    protected readonly List<WeaponAttackSectorComponent> m_weaponAttackSectors = new(2);

    public override GUIBattleLayoutStyles Styles => GUIBattleLayoutStyles.DeactivateAtSelectionChanges;
    protected override HudControls Controls => HudControls.Everyday | HudControls.Deselect;

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        WeaponAttackSectorDestroy();
    }

    public override void OnUISwitcherChanged(BattleUISwitcher uiSwitcher)
    {
        base.OnUISwitcherChanged(uiSwitcher);
        GUI2D.ButtonSpawn.SetActive(uiSwitcher.ButtonSpawn);
    }

    /// <summary>In place of those shown so far.</summary>
    protected void WeaponAttackSectorCreate(bool lookTo)
    {
        WeaponAttackSectorDestroy();
        WeaponAttackSectorComponent.ActionsCreate(m_weaponAttackSectors, lookTo);
    }

    private void WeaponAttackSectorDestroy() => WeaponAttackSectorComponent.ActionsDestroy(m_weaponAttackSectors);
}

/// <summary>Shows what the selected units can do; in the adding mode, the kinds of units to add instead.</summary>
public class GUIBattleLayoutSelectionUnits : GUIBattleLayoutAbstractSelection
{
    /// <summary>
    /// Lies below every version from 0 up, so the next update counts as a change.
    /// </summary>
    private const int Never = -1;

    /// <summary>The newest change of the selection or its units that the buttons show.</summary>
    private int m_version;

    /// <summary>
    /// What the buttons show now. Null means not known and differs even from an empty set of
    /// actions, so the next comparison shows the buttons afresh.
    /// </summary>
    private ClientUnitStateSpecType? m_specButtons;

    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.SelectionUnits;
    public override GUIBattleLayoutStyles Styles => base.Styles | GUIBattleLayoutStyles.SupportSelectionModeAdd;
    /// <summary>
    /// Worked out at each reading, as the adding mode can go on and off while this layout stays
    /// active.
    /// </summary>
    protected override HudControls Controls => base.Controls | HudControls.AddingMode | (IsAdding ? HudControls.QuickSelection : HudControls.None);
    protected override SceneObject? Panel => IsAdding ? null : GUI2D.UnitSpecButtonsReconstructor.SceneObject;
    protected override AbstractGestureHandler Handler => Handlers.Idle;

    private static bool IsAdding => Selection.SelectionMode == UnitSelectionMode.Add;

    public override void OnPostActivate(object? arg)
    {
        Selection.OnSelectionModeChanged += OnSelectionModeChanged;
        Selection.OnReselectionUnitsChanged += OnReselectionUnitsChanged;
        // The events report only later changes, so both handlers are called once by hand to set up
        // the first state.
        OnSelectionModeChanged();
        OnReselectionUnitsChanged(Selection.SelectedUnits);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        // Must match the subscriptions in OnPostActivate, or a layout that is no longer active
        // would go on changing panels.
        Selection.OnSelectionModeChanged -= OnSelectionModeChanged;
        Selection.OnReselectionUnitsChanged -= OnReselectionUnitsChanged;
        GUI2D.ModeDescriptor.Hide();
        base.OnDeactivate(deactivateObjects);
    }

    public override void OnUISwitcherChanged(BattleUISwitcher uiSwitcher)
    {
        // The mission's switches also limit the actions, so they must be worked out again although
        // no unit has changed.
        m_version = Never;
        base.OnUISwitcherChanged(uiSwitcher);
    }

    public override void UpdateLayout()
    {
        if (!CheckVersion())
            return;
        // Units that leave the selection are not announced as a reselection.
        if (m_weaponAttackSectors.Count > 0)
            OnReselectionUnitsChanged(Selection.SelectedUnits);
        var actions = AvailableActions();
        // A newer version often leaves the actions as they were, for instance when a unit joins
        // others of its kind; the buttons are then left alone.
        if (actions != m_specButtons)
            GUI2D.UnitSpecButtonsReconstructor.Show(actions);
        m_specButtons = actions;
    }

    /// <summary>
    /// Joins the actions of all selected units, so one able unit is enough for a button, and then
    /// strikes out what does not fit the group or the mission. A single unit that offers Defend,
    /// TakePositions and Hide keeps at most Defend: TakePositions needs two units, and Hide is
    /// removed in any case.
    /// </summary>
    private static ClientUnitStateSpecType AvailableActions()
    {
        var units = Selection.SelectedUnits;
        ClientUnitStateSpecType actions = 0;
        for (var i = 0; i < units.Count; i++)
            actions |= units[i].GetAvailableSpecTypes();
        if (ClientBattleContext.Battle.AlwaysDefend)
            actions &= ~ClientUnitStateSpecType.Defend;
        if (units.Count < 2)
            actions &= ~ClientUnitStateSpecType.TakePositions;
        if (!ClientUnitHelper.IsSelectedGroopCanMoveWithSameSpeed())
            actions &= ~ClientUnitStateSpecType.SameSpeed;
        // Hide and Unhide get no button here. The last mask leaves only the buttons that the
        // mission permits.
        return actions & ~(ClientUnitStateSpecType.Hide | ClientUnitStateSpecType.Unhide) & (ClientUnitStateSpecType)Screen.UISwitcher.UnitSpecButtons;
    }

    /// <summary>
    /// Goes through all units even after a newer one is found, so that m_version ends at the
    /// highest number. With m_version 7, a selection at 5 and units at 8 and 9, it returns true and
    /// leaves 9; the next call returns false. Stopping at 8 would report the same state twice.
    /// </summary>
    private bool CheckVersion()
    {
        var hasChanged = MaxVersion(Selection.Version);
        for (var i = 0; i < Selection.SelectedUnits.Count; i++)
            hasChanged |= MaxVersion(Selection.SelectedUnits[i].Version);
        return hasChanged;
    }

    /// <summary>
    /// Tests and raises m_version in one step. One maximum serves the selection and its units
    /// together, so a change counts only if its number is above those seen before.
    /// </summary>
    private bool MaxVersion(int version)
    {
        var isNewer = version > m_version;
        m_version = Math.Max(m_version, version);
        return isNewer;
    }

    private void OnSelectionModeChanged()
    {
        (m_version, m_specButtons) = (Never, null);
        // A switch of the mode does not change the layout, so the panels are exchanged here by
        // hand.
        GUI2D.UnitSpecButtonsReconstructor.SceneObject.SetActive(!IsAdding);
        GUI2D.QuickSelectionUnitsReconstructor.SceneObject.SetActive(IsAdding && Screen.UISwitcher.PanelQuickSelectionUnits);
        if (IsAdding)
            GUI2D.ModeDescriptor.Show((int)ModeText.AddingMode);
        else
            GUI2D.ModeDescriptor.Hide();
    }

    private void OnReselectionUnitsChanged(IReadOnlyList<ClientUnit> units)
    {
        // Sectors that already belong to the selection are kept, which avoids rebuilding them at
        // each newer version.
        if (!WeaponAttackSectorComponent.IsUnitAlreadySelected(Selection.SelectedUnits, m_weaponAttackSectors))
            WeaponAttackSectorCreate(lookTo: true);
    }
}

/// <summary>Brings the selected building to the middle and opens its menu.</summary>
public class GUIBattleLayoutSelectionBuilding : GUIBattleLayoutAbstractSelection
{
    /// <summary>
    /// Counted in system time, not in ticks of the battle.
    /// </summary>
    [FromTemplate] private int m_cameraMotionDuration = 150;

    /// <summary>
    /// The building whose menu is open. It is null after leaving, so the first update of the next
    /// activation opens the menu.
    /// </summary>
    private ClientBuilding? m_observableBuilding;
    private BuildingRallyPointsShower? m_rallyPointsShower;

    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.SelectionBuilding;
    protected override AbstractGestureHandler Handler => Handlers.BuildingSelected;

    /// <summary>The selection can go from one building straight to another, without a change of layout.</summary>
    public override void UpdateLayout()
    {
        // With no building selected there is nothing to show, and the change of layout is left to
        // the style flag.
        if (m_observableBuilding == Selection.SelectedBuilding || Selection.SelectedBuilding == null)
            return;
        // Must come before BuildingEnterMenu, which replaces the shower; the old points could then
        // no longer be hidden through it.
        m_rallyPointsShower?.RallyPointHide(needHideAll: true);
        BuildingEnterMenu(Selection.SelectedBuilding);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        // False only when the rally point of this building is to be chosen next, as that layout
        // shows points too.
        m_rallyPointsShower?.RallyPointHide(needHideAll: Dispatcher.NewActiveLayout != Layouts.BuildingRallyPointSet);
        (m_observableBuilding, m_rallyPointsShower) = (null, null);
        GUI2D.BuildingPanelMenuUpdater.Reset();
    }

    /// <summary>
    /// Reached only from UpdateLayout, both for the first building and for each one that follows
    /// it.
    /// </summary>
    private void BuildingEnterMenu(ClientBuilding building)
    {
        m_observableBuilding = building;
        m_rallyPointsShower = new BuildingRallyPointsShower(this, building);
        m_rallyPointsShower.RallyPointShow();
        GUI2D.BuildingPanelMenuUpdater.EnterMenu(building);
        FieldCamera.StartMovement(building.TransformCache.Position, m_cameraMotionDuration, BattlefieldCameraMovementMeasure.BySystemTime);
        Play(AudioFile.BattleGUI.ItemBuildingMenuOpen);
        WeaponAttackSectorCreate(lookTo: false);
    }
}

/// <summary>
/// Base for selecting by a drawn shape; its style lacks DeactivateAtSelectionChanges, so a changed
/// selection does not by that flag end the drawing.
/// </summary>
public abstract class GUIBattleLayoutAbstractSelectShape : GUIBattleModeLayout
{
    public override GUIBattleLayoutStyles Styles => GUIBattleLayoutStyles.SupportSelectionModeAdd;
    protected override HudControls Controls => HudControls.Powers | HudControls.Chat | HudControls.AddingMode;
}

public class GUIBattleLayoutSelectRectangle : GUIBattleLayoutAbstractSelectShape
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.SelectRectangle;
    protected override AbstractGestureHandler Handler => Handlers.SelectionRectangle;
    protected override string Banner => Text(ModeText.DrawRectangle);

    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        base.OnActivate(activateObjects, arg);
        // A missing argument or one of another type counts as Other and does not throw.
        Handlers.SelectionRectangle.SetSelectRectangleActivationWay(arg as SelectRectangleActivationWay? ?? SelectRectangleActivationWay.Other);
    }
}

/// <summary>
/// Needs no argument, unlike the rectangle, whose handler is told how it was started.
/// </summary>
public class GUIBattleLayoutSelectPolygon : GUIBattleLayoutAbstractSelectShape
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.SelectPolygon;
    protected override AbstractGestureHandler Handler => Handlers.SelectionPolygon;
    protected override string Banner => Text(ModeText.DrawPolygon);
}
