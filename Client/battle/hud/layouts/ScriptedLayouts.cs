/*
 * Holds the two layouts that a mission imposes on the player, a dialog and a camera movement. Both
 * take input away through the empty gesture handler and keep a nullable tick at which to leave.
 * The tick is null while the dialog or the movement lasts; its end sets the tick to the current
 * one plus 1, and UpdateLayout leaves once that is reached. ShowDialog and ScrollTo are the
 * entries and activate the layout themselves, so callers need not do so first.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>
/// Somebody speaks while the battle stands still. The layout leaves one tick after the dialog was closed, back to a placement
/// that it interrupted.
/// </summary>
public class GUIBattleLayoutGeneralDialog : GUIBattleAbstractLayout
{
    /// <summary>None while the dialog is open.</summary>
    private int? m_deactivationTick;

    /// <summary>
    /// The placement that the dialog interrupted, or null if there was none.
    /// </summary>
    private GHBuildingSetArgs? m_buildingSetArgs;

    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.GeneralDialog;
    protected override SceneObject Panel => GUI2D.GeneralDialog.SceneObject;
    protected override AbstractGestureHandler Handler => Handlers.Empty;

    public void ShowDialog(int personId, int stringId)
    {
        SCDebug.Debug($"ShowDialog (personId={personId}, stringId={stringId}, currentTick={ClientBattleContext.CurrentTick})");
        Activate();
        // Cleared here as well as on activation. If a second dialog follows one closed at tick
        // 100, the old value 101 would otherwise end it after one tick.
        m_deactivationTick = null;
        // Held back until CloseDialog sets it to true again.
        ClientBattleContext.IsNeedSendBattleResume = false;
        GUI2D.GeneralDialog.Initiate(personId, stringId);
        BattleWindowUtils.CloseChat();
        // Without an active tutorial quest the work is done; otherwise that quest is ended, so
        // that it does not run on beside the dialog.
        if (ClientBattleContext.TutorialController.ActiveQuest is not { } quest)
            return;
        ClientBattleContext.TutorialController.TutorialFinished(quest.QuestId);
        SCDebug.Warning($"停止引导:{quest.QuestId}");
    }

    public void CloseDialogIfActive()
    {
        if (IsActive)
            CloseDialog();
    }

    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        // Must come before the base activates this layout, while the handler of the interrupted
        // mode can still be found and asked for its state.
        m_buildingSetArgs = GestureManager.ActiveGestureHandler == Handlers.BuildingSet ? Handlers.BuildingSet.SaveLayout() : null;
        m_deactivationTick = null;
        base.OnActivate(activateObjects, arg);
    }

    public override void UpdateLayout()
    {
        // A comparison with null is false, so an open dialog returns here. Written with < instead,
        // the null would slip past the test and close the dialog. Closed at tick 100, the layout
        // stays for tick 100 and leaves at 101.
        if (!(ClientBattleContext.CurrentTick >= m_deactivationTick))
            return;
        if (m_buildingSetArgs != null)
            Layouts.BuildingSet.Activate(m_buildingSetArgs);
        else
            Deactivate();
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        const string Forced = "Dialogue was forcibly closed";
        base.OnDeactivate(deactivateObjects);
        // A tick that is set shows that CloseDialog has already run. If it is null, another layout
        // has pushed the dialog out, and CloseDialog must still run or the battle would stay
        // paused.
        if (m_deactivationTick != null)
            return;
        SCDebug.Error($"{Forced} (newActiveLayout={Dispatcher.NewActiveLayout.ToTypeNameNullable()}, currentTick={ClientBattleContext.CurrentTick})", Forced);
        CloseDialog();
    }

    private void CloseDialog()
    {
        SCDebug.Debug($"CloseDialog (currentTick={ClientBattleContext.CurrentTick})");
        ClientBattleContext.IsNeedSendBattleResume = true;
        ClientBattleContext.IsLogicPausedForGraphic = false;
        ClientBattleContext.LastActivityTime = Utils.GetMilliTicks();
        m_deactivationTick = ClientBattleContext.CurrentTick + 1;
    }
}

/// <summary>The mission moves the camera. All input is blocked until one tick after it has arrived.</summary>
public class GUIBattleLayoutCameraPositioning : GUIBattleAbstractLayout
{
    private int? m_deactivationTick;

    public override GUIBattleLayoutType LayoutType => GUIBattleLayoutType.CameraPositioning;
    protected override SceneObject Panel => GUI2D.TopCollider;
    protected override AbstractGestureHandler Handler => Handlers.Empty;

    /// <param name="distance">0 for the camera's default.</param>
    /// <param name="duration">In ticks.</param>
    public void ScrollTo(Vector3 position, float rotationY, float distance, int duration, bool isShortestRotation)
    {
        // Compared within a tolerance because the distance is a float.
        if (Util3d.IsZeroFloat(distance, AbstractBattlefieldCamera.FloatEpsilon))
            distance = FieldCamera.DistanceDefault;
        if (duration <= 0)
        {
            // Comes before the jump. Leaving this layout sends a running movement to its own
            // target, which would otherwise override the new position.
            Deactivate();
            FieldCamera.TranslateTo(position, rotationY, distance, false);
            return;
        }
        // Activation subscribes to the end of the movement, so it has to precede the start.
        Activate();
        FieldCamera.StartMovement(
            position, rotationY, distance, duration, BattlefieldCameraMovementMeasure.ByLogicTick, isShortestRotation,
            BattlefieldCameraStopMovementStyle.MoveToTarget);
        // Only now: the start has reported the end of the movement before it. A locked camera starts none, and there is nothing to wait for.
        m_deactivationTick = FieldCamera.IsCameraMoved ? null : ClientBattleContext.CurrentTick;
    }

    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        m_deactivationTick = null;
        // Selected units stay selected; only a building is dropped.
        if (Selection.SelectionType == UnitSelectionType.Building)
            Selection.ClearSelection();
        base.OnActivate(activateObjects, arg);
        FieldCamera.OnMovementFinished += OnMovementFinishedHandler;
    }

    public override void UpdateLayout()
    {
        // False while the tick is null, so the layout waits for as long as the camera moves.
        if (ClientBattleContext.CurrentTick >= m_deactivationTick)
            Deactivate();
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        // Unsubscribed before the stop, so that an end reported by the stop cannot set a tick for
        // a layout that is being left.
        FieldCamera.OnMovementFinished -= OnMovementFinishedHandler;
        FieldCamera.StopMovement(BattlefieldCameraStopMovementStyle.MoveToTarget);
        base.OnDeactivate(deactivateObjects);
    }

    private void OnMovementFinishedHandler() => m_deactivationTick = ClientBattleContext.CurrentTick + 1;
}
