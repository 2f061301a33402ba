/*
 * Shows animated marks on the ground for patrol and position orders. The static methods of the
 * subclasses create a mark through Show, which starts its show clip. The caller then owns the mark
 * until it calls Finish, which waits, plays the hide clip and ends in Deactivate, or Deactivate
 * for an immediate end.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle;

/// <summary>A mark that stands while its order is being given and a while longer, then closes and goes back to the pool.</summary>
public abstract class AbstractOrderMark : SceneComponent
{
    [FromTemplate] protected ClipPlayer m_animation = null!;
    [FromTemplate] private Clip m_showClip = null!;
    [FromTemplate] private Clip m_hideClip = null!;
    [FromTemplate] private float m_finishDelayInSeconds = 2;

    /// <summary>
    /// Returns at once; the waiting and hiding run as a routine over the following frames.
    /// </summary>
    public void Finish() => StartRoutine(ShowFinishDelayed());

    /// <summary>At once.</summary>
    public void Deactivate() => ClientBattleContext.PoolController.Destroy(SceneObject);

    protected static T Show<T>(SceneObject prefab, Vector3 point) where T : AbstractOrderMark
    {
        var mark = AnimationHelper.CreateAction(prefab, point, true)!.GetComponent<T>()!;
        mark.m_animation.Play(mark.m_showClip.Name);
        return mark;
    }

    private IEnumerator ShowFinishDelayed()
    {
        yield return Yielders.ForSeconds(m_finishDelayInSeconds);
        m_animation.Play(m_hideClip.Name);
        while (m_animation.IsPlaying())
            yield return null;
        Deactivate();
    }
}

public class PatrolPoint : AbstractOrderMark
{
    public static PatrolPoint ShowInPoint(Vector3 point) => Show<PatrolPoint>(Prefabs.PatrolPoint, point);
}

public class PatrolLine : AbstractOrderMark
{
    [FromTemplate] private UISprite m_sprite = null!;

    public static PatrolLine ShowByPoints(Vector3 start, Vector3 end)
    {
        // The midpoint is set here because Stretch only turns and sizes the mark.
        var line = Show<PatrolLine>(Prefabs.PatrolLine, Util3d.CenterPoint(start, end));
        GroundLine.Stretch(line.Transform, line.m_sprite, start - end);
        return line;
    }
}

public class PointTakePositionAction : AbstractOrderMark
{
    [FromTemplate] private Clip m_idleClip = null!;

    public static PointTakePositionAction ShowStartAndIdle(Vector3 point)
    {
        var mark = Show<PointTakePositionAction>(Prefabs.PointTakePosition, point);
        // Queued, not played, so that the show clip runs to its end before the idle clip takes
        // over.
        mark.m_animation.Queue(mark.m_idleClip.Name);
        return mark;
    }
}

internal static class GroundLine
{
    /// <summary>Lays a mark's x axis along the way, without rolling it, and makes its sprite as long.</summary>
    public static void Stretch(Transform mark, UISprite sprite, Vector3 way)
    {
        // The z part is negated for the turn: a way of (1, 0, 0) gives 0 degrees, one of (0, 0, 1)
        // gives -90. The climb comes from height against length on the ground.
        var (turn, climb) = (MathF.Atan2(-way.Z, way.X), MathF.Atan2(way.Y, Util3d.Vector3To2(way).Length()));
        mark.Rotation = MathEx.FromEuler(Vector3.RadiansToDegrees(new Vector3(0, turn, climb)));
        // Uses the full length including height, so a line on a slope still spans both ends.
        sprite.Width = (int)MathF.Round(way.Length() * BattleMap3DUtils.WidgetUnitsPerCell);
    }
}
