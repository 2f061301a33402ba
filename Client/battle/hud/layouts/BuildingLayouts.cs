/*
 * Runs the modes that deal with buildings: placing one, confirming its removal, and choosing where
 * its units gather. Placement and removal hand their work to a gesture handler or to the confirm
 * buttons. The rally point modes share a base class that shows the points on activation, waits for
 * RallyPointWasSet, keeps the result visible for a moment and then calls Leave. The two subclasses
 * decide whose points are shown, who gets the order and where the player goes afterwards.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Its argument is a <see cref="GHBuildingSetArgs"/>.</summary>
public class GUIBattleLayoutBuildingSet : GUIBattleModeLayout
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.BuildingSet;
    protected override HudControls Controls => HudControls.Powers;
    protected override SceneObject Panel => GUI2D.PanelBuildingSet.SceneObject;
    protected override AbstractGestureHandler Handler => Handlers.BuildingSet;
    protected override string Banner => Text(ModeText.PlaceBuilding);

    public override void OnPostActivate(object? arg)
    {
        base.OnPostActivate(arg);
        BattleUIEventHelper.PlaceBuilding();
        // The cast throws if the argument is of another type, so whoever activates this layout
        // must pass the placement's own arguments.
        Handlers.BuildingSet.CreatePreBuilding((GHBuildingSetArgs)arg!);
    }
}

/// <summary>Asks before the selected building is pulled down. One that falls meanwhile leaves the selection, which ends the question.</summary>
public class GUIBattleLayoutBuildingRemove : GUIBattleModeLayout
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.BuildingRemove;
    /// <summary>
    /// Remove relies on this too: taking the building out of the selection changes the selection,
    /// and that ends the mode.
    /// </summary>
    public override GUIBattleLayoutStyles Styles => GUIBattleLayoutStyles.DeactivateAtSelectionChanges;
    protected override SceneObject Panel => GUI2D.PanelConfirm;
    protected override AbstractGestureHandler Handler => Handlers.Empty;
    protected override string Banner => Text(ModeText.RemoveBuilding);

    public override void OnPostActivate(object? arg)
    {
        base.OnPostActivate(arg);
        ConfirmButtons.Bind(Remove, true);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        // The buttons were bound to Remove on activation. Left bound, they could still pull down a
        // building after the question is gone.
        ConfirmButtons.Unbind();
    }

    private static void Remove()
    {
        // Kept in a local because the building leaves the selection before the order that names it
        // is sent.
        var building = Selection.SelectedBuilding!;
        Selection.Remove(building);
        AICommandHelper.SendBuildingRemove(building);
    }
}

/// <summary>Shows the rally points while a new one is chosen, and that one for a moment longer.</summary>
public abstract class GUIBattleLayoutAbstractRallyPointSet : GUIBattleModeLayout, IGUIBattleLayoutCameraUsable
{
    /// <summary>
    /// In seconds; the time between setting the point and leaving the mode.
    /// </summary>
    [FromTemplate] private float m_deactivationModeDelay = 0.8f;

    /// <summary>
    /// Null while the layout is inactive, and BarrackBuildings is then an empty list.
    /// </summary>
    private BuildingRallyPointsShower? m_rallyPointsShower;

    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.BuildingRallyPointSet;
    public override GUIBattleLayoutStyles Styles => GUIBattleLayoutStyles.DeactivateAtSelectionChanges;
    /// <summary>
    /// Turns false as soon as the point is set, so the camera is not moved away during the closing
    /// delay.
    /// </summary>
    public bool IsCameraTranslateAllowed => !RallyPointIsSet;

    /// <summary>Those whose points are shown.</summary>
    public List<ClientBuilding> BarrackBuildings => m_rallyPointsShower?.BarrackBuildings ?? [];

    /// <summary>Those that get the order.</summary>
    public abstract IReadOnlyList<ClientBuilding> OrderedBuildings { get; }

    protected override AbstractGestureHandler Handler => Handlers.BuildingRallyPointSet;
    protected override string Banner => Text(RallyPointIsSet ? ModeText.RallyPointSet : ModeText.ChooseRallyPoint);
    protected bool RallyPointIsSet { get; private set; }

    public void RallyPointWasSet()
    {
        // Set before Banner is read, because Banner picks its text by this flag.
        RallyPointIsSet = true;
        GUI2D.ModeDescriptor.Show(Banner);
        StartRoutine(LeaveSoon());
    }

    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        // The same component serves again and again, and leaving does not clear the flag. Without
        // this line the second use would begin with the text for a point already set.
        RallyPointIsSet = false;
        m_rallyPointsShower = ShowRallyPoints(arg);
        base.OnActivate(activateObjects, arg);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        // Ends a pending LeaveSoon. Otherwise, if the player switched modes within the delay,
        // Leave would still run and disturb the new layout.
        StopAllRoutines();
        // False only on the way back to the selected building's own layout, which shows rally
        // points as well.
        m_rallyPointsShower?.RallyPointHide(Dispatcher.NewActiveLayout != Layouts.SelectionBuilding);
        m_rallyPointsShower = null;
    }

    protected abstract BuildingRallyPointsShower ShowRallyPoints(object? arg);

    protected abstract void Leave();

    private IEnumerator LeaveSoon()
    {
        yield return Yielders.ForSeconds(m_deactivationModeDelay);
        Leave();
    }
}

/// <summary>For the selected building. The point of a headquarters is that of the whole base.</summary>
public class GUIBattleLayoutBuildingRallyPointSet : GUIBattleLayoutAbstractRallyPointSet
{
    public override IReadOnlyList<ClientBuilding> OrderedBuildings => [ObservableBuilding];

    /// <summary>
    /// For a headquarters the text goes from ChooseCommonRallyPoint to CommonRallyPointSet; other
    /// buildings use the base's pair.
    /// </summary>
    protected override string Banner => ObservableBuilding.Prototype.Type != BuildingType.BU_TYPE_HQ ? base.Banner
        : Text(RallyPointIsSet ? ModeText.CommonRallyPointSet : ModeText.ChooseCommonRallyPoint);

    /// <summary>
    /// Read from the selection at each use, so a building must be selected for as long as this
    /// layout is active.
    /// </summary>
    private static ClientBuilding ObservableBuilding => Selection.SelectedBuilding!;

    protected override BuildingRallyPointsShower ShowRallyPoints(object? arg)
    {
        var shower = new BuildingRallyPointsShower(this, ObservableBuilding);
        shower.RallyPointShow();
        return shower;
    }

    protected override void Leave() => LeaveMode();
}

/// <summary>For all buildings that train one category of units, which is its argument.</summary>
public class GUIBattleLayoutQuickSpawnRallyPointSet : GUIBattleLayoutAbstractRallyPointSet
{
    public override IReadOnlyList<ClientBuilding> OrderedBuildings => BarrackBuildings;

    protected override BuildingRallyPointsShower ShowRallyPoints(object? arg)
    {
        var shower = new BuildingRallyPointsShower(this, null);
        // The category must arrive as a boxed int; null or another type throws. No single building
        // is given to the shower, which looks the buildings up by category.
        shower.RallyPointShow((int)arg!);
        return shower;
    }

    /// <summary>
    /// Goes back to the list of units to train, not out of the mode as for a single building.
    /// </summary>
    protected override void Leave() => Layouts.SpawningList.Activate();
}
