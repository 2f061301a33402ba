/*
 * Gathers a patrol route from two taps and sends it to the selected units. The first tap stores
 * the start and shows its mark; a later tap in another cell goes to Send, which draws the route,
 * leaves the mode and gives the order. Whether a start is pending is told by
 * m_startPointOnTerrain, and OnStop relies on it to know whose mark to remove.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>Two taps on different cells give the route; a long tap gives up.</summary>
public class GHUnitPatrolTargeting : GHAbstractClickHandler
{
    /// <summary>
    /// Null while the first tap is awaited; m_startPoint may be used just when this is set.
    /// </summary>
    private Vector3? m_startPointOnTerrain;
    private PatrolPoint m_startPoint = null!;

    /// <summary>The marks of the last route, which stay for a while.</summary>
    private AbstractOrderMark[] m_route = [];

    public override void OnStart()
    {
        base.OnStart();
        m_startPointOnTerrain = null;
        // Marks of the former route go now, so that two routes are not on show together.
        foreach (var mark in m_route)
        {
            if (mark != null)
                mark.Deactivate();
        }
        m_route = [];
    }

    public override void OnStop()
    {
        // Left with half a route: the lone start mark would otherwise stay on the field.
        if (m_startPointOnTerrain != null)
            m_startPoint.Deactivate();
        base.OnStop();
    }

    public override void OnLongTapBegan(Gesture gesture)
    {
        // A hold counts as giving up just when it is the sole gesture, not with a second finger
        // down.
        if (GestureManager.GestureCount == 1)
            CancelPatrolMode();
    }

    public override void OnTapCanceled(Gesture gesture)
    {
        base.OnTapCanceled(gesture);
        CancelPatrolMode();
    }

    protected override void OnBattleMapClick(Gesture gesture)
    {
        var point = SurfaceAt(gesture.Position);
        // A tap in the start cell gives no route, so the start is kept and the next tap can still
        // complete it.
        if (m_startPointOnTerrain is not { } start)
            (m_startPointOnTerrain, m_startPoint) = (point, PatrolPoint.ShowInPoint(point));
        else if (CellOf(point) != CellOf(start))
            Send(start, point);
        Play(AudioFile.BattleGUI.ItemIntMove);
        Voices.TryPlayPatrolVoiceToSelectedUnits();
    }

    private static void CancelPatrolMode() => LeaveMode();

    private void Send(Vector3 start, Vector3 end)
    {
        // Cleared before LeaveMode, or OnStop would take the start mark for an abandoned one and
        // remove it from the finished route.
        m_startPointOnTerrain = null;
        m_route = [m_startPoint, PatrolPoint.ShowInPoint(end), PatrolLine.ShowByPoints(start, end)];
        Array.ForEach(m_route, mark => mark.Finish());
        LeaveMode();
        AICommandHelper.SendSelectedUnitsPatrolTargeting(NearestMapCell(start), NearestMapCell(end));
        Counters.IncrementPatrolCommandCount();
    }
}
