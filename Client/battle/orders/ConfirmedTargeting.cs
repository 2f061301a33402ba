/*
 * Two modes in which the player first aims and then confirms. OnStart binds the shared buttons
 * with OK switched off, gestures set or clear the target and switch OK to match, and a click on OK
 * sends the order and leaves the mode. OnStop gives the buttons back and clears what is left of
 * the aim. As the buttons hold one pair of actions, a mode must unbind before the next one binds.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>The buttons OK and Cancel, lent to one mode at a time.</summary>
internal static class ConfirmButtons
{
    /// <summary>
    /// Cancel just leaves the mode; clearing up is left to the mode's OnStop.
    /// </summary>
    public static void Bind(Action ok, bool isOkAvailable)
    {
        (GUI2D.ButtonConfirmOk.OnClickAction, GUI2D.ButtonConfirmCancel.OnClickAction) = (ok, LeaveMode);
        SetOkAvailable(isOkAvailable);
    }

    public static void Unbind()
    {
        GUI2D.ButtonConfirmOk.OnClickAction = GUI2D.ButtonConfirmCancel.OnClickAction = null;
        // OK is switched on again, so that a mode which refused a target does not leave it dead
        // for the next user.
        SetOkAvailable(true);
    }

    public static void SetOkAvailable(bool isAvailable)
    {
        if (isAvailable)
            GUI2D.ButtonConfirmOk.SetAvailable();
        else
            GUI2D.ButtonConfirmOk.SetUnavailable();
    }
}

/// <summary>Taps move the aim over ground that has been seen; OK launches.</summary>
public class GHSuperWeaponTargeting : GHAbstractClickHandler
{
    private const int UnexploredText = 19147;

    /// <summary>There while the last tap was a valid target.</summary>
    private SuperWeaponAttackAction? m_action;

    /// <summary>
    /// Updated by refused taps too, so it is a valid target just while m_action is there.
    /// </summary>
    private Vector3 m_pointOnTerrain;

    public override void OnStart()
    {
        base.OnStart();
        ConfirmButtons.Bind(ButtonOkClick, false);
    }

    public override void OnStop()
    {
        ConfirmButtons.Unbind();
        RemoveAim();
        base.OnStop();
    }

    protected override void OnBattleMapClick(Gesture gesture)
    {
        m_pointOnTerrain = SurfaceAt(gesture.Position);
        // Refuses points off the map as well as cells still in the dark. TryGetCell has to come
        // first, since there is no cell to ask about fog outside the map.
        if (Map.TryGetCell(CellOf(m_pointOnTerrain), out var cell) && cell.FoggyState != BattleCellFoggyState.Dark)
            Aim();
        else
        {
            RemoveAim();
            Effects.CreateAction(Prefabs.AttackSuperWeaponTapX, m_pointOnTerrain);
            Hud.ShowHint(Texts.Get(UnexploredText));
            Deny();
        }
        // One place for both outcomes: Aim leaves an action behind, RemoveAim leaves null.
        ConfirmButtons.SetOkAvailable(m_action != null);
    }

    private void Aim()
    {
        // A further tap moves the existing aim instead of putting a second one on the field.
        if (m_action == null)
            m_action = SuperWeaponAttackAction.CreateAction(OwnSide, m_pointOnTerrain);
        else
            m_action.SetPosition(m_pointOnTerrain);
        // Worked out afresh for each tap, so the time shown fits the present state of the battle.
        m_action.ShowTime(SideAct.calcNuclearLaunchDuration(ClientBattleContext.Battle));
        Play(AudioFile.BattleGUI.ItemIntSuperPoint);
        VyrVibro.NotifySuccess();
    }

    private void RemoveAim()
    {
        if (m_action != null)
            m_action.SelfDestroy();
        m_action = null;
    }

    /// <summary>The aim stays on the field for the launch to take over.</summary>
    private void ButtonOkClick()
    {
        if (m_action == null)
            return;
        AICommandHelper.SendSuperWeaponLaunch(BattleMap3DUtils.WorldPointToLogicPoint(m_pointOnTerrain));
        m_action.Deferred();
        // Let go before LeaveMode, so that RemoveAim in OnStop finds nothing and does not destroy
        // the aim handed over to the launch.
        m_action = null;
        LeaveMode();
    }
}

/// <summary>A drag draws the bombers' run, OK sends them. The camera stands still meanwhile.</summary>
public class GHUnitBomberTargeting : AbstractGestureHandler
{
    /// <summary>
    /// The finger that draws; null while none does. Gestures of other fingers are compared with it
    /// and ignored.
    /// </summary>
    private int? m_fingerId;
    /// <summary>
    /// Has a meaning just together with m_endPoint, so OnStart does not reset it.
    /// </summary>
    private Point2i m_startPoint;
    private Point2i? m_endPoint;

    private static BattleActionEffectBomberTargeting Route => Screen.ActionEffects.BomberTargeting;

    public override void OnStart()
    {
        (m_fingerId, m_endPoint) = (null, null);
        Route.Clear();
        ConfirmButtons.Bind(ButtonOkClick, false);
    }

    public override void OnStop()
    {
        Route.Close();
        ConfirmButtons.Unbind();
        base.OnStop();
    }

    public override void OnShortTapBegan(Gesture gesture)
    {
        // A second finger neither restarts the run nor takes over the drawing.
        if (m_fingerId != null || GestureManager.GestureCount > 1)
            return;
        m_fingerId = gesture.FingerId;
        m_startPoint = Route.SetStart(gesture.Position);
        // A new touch discards the former run. OK stays off until the finger is dragged, so a mere
        // tap cannot send the bombers.
        SetEnd(null);
    }

    public override void OnTapDrag(Gesture gesture)
    {
        if (gesture.FingerId == m_fingerId)
            SetEnd(Route.SetEnd(gesture.Position));
    }

    public override void OnTapEnded(Gesture gesture)
    {
        if (gesture.FingerId != m_fingerId)
            return;
        m_fingerId = null;
        // Lifting the finger keeps the run for OK; the sound is left out if nothing was drawn.
        if (m_endPoint != null)
            Play(AudioFile.BattleGUI.ItemIntBombard);
    }

    public override void OnTapCanceled(Gesture gesture)
    {
        if (gesture.FingerId != m_fingerId)
            return;
        m_fingerId = null;
        // Unlike a lifted finger, a cancelled touch throws the run away and switches OK off.
        SetEnd(null);
    }

    private void SetEnd(Point2i? endPoint)
    {
        m_endPoint = endPoint;
        // End point and button change together here, so OK is on exactly while there is a run to
        // send.
        ConfirmButtons.SetOkAvailable(endPoint != null);
    }

    private void ButtonOkClick()
    {
        // Takes the end point into a local, so the order does not depend on what leaving the mode
        // does to the field.
        if (m_endPoint is not { } endPoint)
            return;
        Route.Hide();
        LeaveMode();
        AICommandHelper.SendUnitsBomberTargeting(Selection.SelectedUnits, m_startPoint, endPoint);
        Voices.TryPlayBombardVoiceToSelectedUnits();
    }
}
