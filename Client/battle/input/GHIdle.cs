/*
 * Turns the taps and drags of normal play into calls on the current click handler. OnTap sorts a
 * tap by the entity under it and by whether it is the second of two, and the small tap methods
 * then choose by selection type and by owner. The click handler depends on the selection mode and
 * is replaced whenever that mode changes, so FollowSelection must run before the first tap
 * arrives. One flag links a first tap to the double tap or frame that follows it. Long taps and
 * double-tap drags leave this class for the selection frame's handler.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>Normal play: taps select and order, a long tap or the drag of a double tap opens the selection frame.</summary>
public partial class GHIdle : GHAbstractIdle, IBattleReplayRestartable
{
    /// <summary>
    /// A layer mask, not a layer number: only bit 27 is set, so the ray in TryClickToAction tests
    /// that one layer.
    /// </summary>
    private const int ClickableLayers = 1 << 27;

    /// <summary>
    /// Null until FollowSelection or SetSelectionModeReplaceClickHandler has run, and replaced as a
    /// whole afterwards, so state kept inside a handler is lost on a mode change.
    /// </summary>
    private AbstractClickHandler m_clickHandler = null!;

    /// <summary>The last tap was made in the adding mode: the double tap or frame that follows adds too.</summary>
    private bool m_doubleClickToSelectionModeAdd;

    /// <summary>Holds until the selection's mode changes.</summary>
    public void SetSelectionModeReplaceClickHandler(UnitSpeedMoveStyle speedMoveStyle) => m_clickHandler = new SelectionModeReplaceClickHandler(speedMoveStyle);

    /// <summary>
    /// Nothing is undone here; the listeners are attached in OnGameObjectsActivated.
    /// </summary>
    public void OnSceneReset() { }

    public void OnGameObjectsActivated() => FollowSelection();

    public override void OnStop()
    {
        m_doubleClickToSelectionModeAdd = false;
        base.OnStop();
    }

    public override void OnShortTapBegan(Gesture gesture)
    {
        AICommandVisualizerHelper.OnShortTapBegan(gesture);
        base.OnShortTapBegan(gesture);
    }

    public override void OnLongTapBegan(Gesture gesture)
    {
        // A second finger on the screen or a held lock keeps the frame closed, and the long tap
        // then has no effect.
        if (GestureManager.GestureCount == 1 && !Dispatcher.LongTapLocker.IsLocked)
            ActivateSelectionRectangle(gesture, SelectRectangleActivationWay.LongTap);
    }

    public override void OnTapDrag(Gesture gesture)
    {
        // On the second tap of a pair the frame's handler first gets the start of the gesture,
        // inside ActivateSelectionRectangle, and then this same drag, so no movement is lost in
        // the handover.
        if (gesture.TapCount == 2)
            ActivateSelectionRectangle(gesture, SelectRectangleActivationWay.TapDrag).OnTapDrag(gesture);
        else
            base.OnTapDrag(gesture);
    }

    public override void OnTapCanceled(Gesture gesture)
    {
        m_doubleClickToSelectionModeAdd = false;
        base.OnTapCanceled(gesture);
    }

    protected override void OnFirstUpdate() => FollowSelection();

    /// <summary>
    /// The switch is not held by this handler, so it would stay on after the handler is gone.
    /// </summary>
    protected override void OnDestroyed() => AICommandVisualizerHelper.ForcedMoveDisable = false;

    protected override void OnTapMissed() => m_doubleClickToSelectionModeAdd = false;

    protected override void OnTap(ClientEntity? entity, Vector3 point, Gesture gesture, bool isDouble)
    {
        // The flag is read and cleared before the branches because TapGround and TapUnit pass the
        // field by reference and may set it again. Example: tap one sets it to true; tap two, a
        // double, takes add = true and leaves false, so a third tap starts clean.
        var add = m_doubleClickToSelectionModeAdd;
        m_doubleClickToSelectionModeAdd = false;
        // Double cases stand before their single ones, since the single tests would match them
        // too. A building has no double case, so both taps on it go to TapBuilding.
        if (entity == null && isDouble)
            DoubleTapGround(point, add);
        else if (entity == null)
            TapGround(point, gesture);
        else if (entity is ClientUnit second && isDouble)
            DoubleTapUnit(second, point, add);
        else if (entity is ClientUnit unit)
            TapUnit(unit, point);
        else if (entity is ClientBuilding building)
            TapBuilding(building, point);
        else if (entity is ClientBonusBox box)
            m_clickHandler.ClickOnBonusBox(box, point, isDouble);
        else if (entity is ClientFlag flag)
            m_clickHandler.ClickOnFlag(flag, point, isDouble);
        else
            throw UnexpectedEntity(entity);
    }

    private static void TryClickToAction(Vector2 screenPoint)
    {
        // The var pattern also matches null, so it is IsMissing that decides whether there is
        // something to click.
        if (Physics.Raycast(FieldCamera.CachedCamera.ScreenRay(screenPoint), ClickableLayers, out var hit)
            && hit.Collider!.GetComponent<IClickableAction>() is var action && !IsMissing(action))
            action!.OnClick();
    }

    /// <summary>The selection drops its listeners when it is disposed.</summary>
    private void FollowSelection()
    {
        Selection.OnSelectionModeChanged += ChooseClickHandler;
        Selection.OnReselectionUnitsChanged += AICommandVisualizerHelper.OnReselectionUnitsChanged;
        // The event reports only changes, so the mode already in force has to be applied once by
        // hand.
        ChooseClickHandler();
    }

    private void ChooseClickHandler() => m_clickHandler = Selection.SelectionMode == UnitSelectionMode.Add
        ? new SelectionModeAddClickHandler()
        : new SelectionModeReplaceClickHandler(UnitSpeedMoveStyle.DifferentSpeed);

    private GHSelectionRectangle ActivateSelectionRectangle(Gesture gesture, SelectRectangleActivationWay way)
    {
        ForgetTap();
        if (m_doubleClickToSelectionModeAdd)
            Selection.SelectionMode = UnitSelectionMode.Add;
        Layouts.SelectRectangle.Activate(way);
        VyrVibro.ImpactLight();
        // The gesture began under this handler, so its start is repeated for the frame's handler
        // before that one sees a drag.
        Handlers.SelectionRectangle.OnShortTapBegan(gesture);
        return Handlers.SelectionRectangle;
    }

    private void TapGround(Vector3 point, Gesture gesture)
    {
        switch (Selection.SelectionType)
        {
            // Clickable things of the scene react only while nothing is selected; otherwise a tap
            // on the ground belongs to the selection.
            case UnitSelectionType.None: TryClickToAction(gesture.OriginalPosition); break;
            case UnitSelectionType.Units: m_clickHandler.ClickOnEmptyPlaceAtUnitSelection(point, ref m_doubleClickToSelectionModeAdd); break;
            case UnitSelectionType.Building: m_clickHandler.ClickOnEmptyPlaceAtBuildingSelection(point); break;
        }
    }

    private void DoubleTapGround(Vector3 point, bool add)
    {
        // The else branch serves a selected building as well as an empty selection.
        if (Selection.SelectionType == UnitSelectionType.Units)
            m_clickHandler.DoubleClickOnEmptyPlaceAtUnitSelection(point, add);
        else
            m_clickHandler.DoubleClickOnEmptyPlaceAtNoneSelection(point);
    }

    private void TapUnit(ClientUnit unit, Vector3 point)
    {
        // Own is asked before ally, and whatever is neither counts as an enemy.
        if (BattleEntityUtils.IsOwnEntity(unit))
            m_clickHandler.ClickOnOwnUnit(unit, ref m_doubleClickToSelectionModeAdd);
        else if (BattleEntityUtils.IsAllyEntity(unit))
            m_clickHandler.ClickOnAllyUnit(unit, point);
        else
            m_clickHandler.ClickOnEnemyUnit(unit, point);
    }

    private void DoubleTapUnit(ClientUnit unit, Vector3 point, bool add)
    {
        // Without selected units the double tap is dropped; OnTap has already cleared the flag by
        // then.
        if (Selection.SelectionType != UnitSelectionType.Units)
            return;
        if (BattleEntityUtils.IsOwnEntity(unit))
            m_clickHandler.DoubleClickOnOwnUnitAtUnitSelection(unit, add);
        else if (BattleEntityUtils.IsAllyEntity(unit))
            m_clickHandler.DoubleClickOnAllyUnitAtUnitSelection(point);
        else
            m_clickHandler.DoubleClickOnEnemyUnitAtUnitSelection(unit, point);
    }

    private void TapBuilding(ClientBuilding building, Vector3 point)
    {
        if (BattleEntityUtils.IsOwnEntity(building))
            m_clickHandler.ClickOnOwnBuilding(building);
        else if (BattleEntityUtils.IsAllyEntity(building))
            m_clickHandler.ClickOnAllyBuilding(building);
        else
            m_clickHandler.ClickOnEnemyBuilding(building, point);
    }
}
