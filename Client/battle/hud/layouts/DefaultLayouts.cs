/*
 * Provides the layouts that apply when no mode is running, one for playing with nothing selected
 * and one for watching. Initiate is static and works on the shared interface, not on a layout: it
 * resets the lists, windows and hints, then switches off the panels, so that layouts start from an
 * empty screen.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Nothing is selected.</summary>
public class GUIBattleLayoutDefault : GUIBattleAbstractLayout
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.Default;
    public override GUIBattleLayoutStyles Styles => GUIBattleLayoutStyles.DeactivateAtSelectionChanges;
    /// <summary>
    /// Adding and deselecting are left out, as there is no selection to add to or to drop.
    /// </summary>
    protected override HudControls Controls => HudControls.Everyday | HudControls.QuickSelection;
    protected override AbstractGestureHandler Handler => Handlers.Idle;

    /// <summary>Hides all that is any layout's to show.</summary>
    public static void Initiate()
    {
        var gui = GUI2D;
        // These two are initiated only here, but their objects are among the panels switched off
        // below in either case.
        if (!BattleStartModeHelper.IsOB)
        {
            gui.AddingSelectionModeController.Initiate();
            gui.QuickSelectionUnitsReconstructor.Initiate();
        }
        gui.ButtonCurrentBoost.Initiate(null, 0, 0);
        gui.BuildingsReconstructor.ListHide();
        gui.BoostsReconstructor.ListHide();
        gui.BuildingPanelMenuUpdater.Reset();
        gui.ChatWindow.Hide();
        gui.ChatCategoryWindow.Hide();
        gui.ModeDescriptor.Hide();
        gui.TutorialHint.Hide();
        // Takes the widget of every control whether the mission allows it or not, since hiding
        // needs no permission.
        SceneObject[] panels =
        [
            gui.PanelBuild, gui.PanelBuildingSet.SceneObject, gui.PanelConfirm, gui.PanelCancelation, gui.UnitSpecButtonsReconstructor.SceneObject,
            gui.PanelMiningReconstructor.SceneObject, gui.TopCollider, .. HudControls.All.Widgets(Screen.UISwitcher).Select(control => control.Widget),
        ];
        foreach (var panel in panels)
            panel.SetActive(false);
    }
}

/// <summary>The battle is only watched; the panels for that show themselves.</summary>
public class GUIBattleLayoutReplayDefault : GUIBattleAbstractLayout
{
    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.Default;
    protected override AbstractGestureHandler Handler => Handlers.ReplayIdle;

    /// <summary>
    /// Does not call the base; the boost button is all that this layout hands over for hiding.
    /// </summary>
    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects) => deactivateObjects.Add(GUI2D.ButtonCurrentBoost.SceneObject);
}
