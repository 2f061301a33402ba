/*
 * Rounds the corners of a steered path. Targeting receives each new leg and, by curve mode,
 * launches the shell, chains the next corner onto the bend in progress, or begins a fresh bend
 * from the current place. Fly first moves the goal along with a living target, then samples the
 * path for the elapsed time. Numbers 0 to 2 of the positions and velocities follow the path in
 * order, and OriginalPosition is the corner itself while a curve is active.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>
/// A guided shell. The model steers it in corners, one a tick; here each corner is rounded over the tick around it, and a shell that
/// is on its target follows the target itself. Velocities are ways in a tick.
/// </summary>
public class SelfDirectedBulletEngine : AbstractBulletEngine
{
    private IEntityLiving? m_homingOn;
    private bool m_onTarget;

    // The height of its last living target: it keeps that when it loses it.
    private float? m_h;
    private Vector3 m_pos0, m_pos1, m_pos2, m_vel0, m_vel1, m_vel2, m_posCurr, m_velCurr;
    private CurveMode m_curveMode;

    private enum CurveMode : byte { CurveModeClear, CurveModeStraight, CurveModeSingle, CurveModeDouble }

    public override BulletEngineType EngineType => BulletEngineType.SelfDirected;

    /// <summary>
    /// A bend starts half a tick before its corner, which lies a tick ahead, and ends half a tick
    /// after it.
    /// </summary>
    private static int CurveEnd => 3 * TickLength / 2;

    /// <summary>
    /// Clear mode makes the next Targeting launch anew, and without an old target's height.
    /// </summary>
    public override void Destroy()
    {
        (m_homingOn, m_h, m_curveMode) = (null, null, CurveMode.CurveModeClear);
        base.Destroy();
    }

    public override void Targeting(IEntityLiving? target, Vector3 rawTargetPosition, int duration, int durationLong, bool onTarget,
        Vector3 rawTargetPositionNext, int durationNext)
    {
        var elapsed = Elapsed;
        // Precedes base.Targeting, because the old leg's duration and target decide where the
        // shell is now.
        if (m_curveMode != CurveMode.CurveModeClear)
            SetCurrentPositionAndVelocity(elapsed);
        base.Targeting(target, rawTargetPosition, duration, durationLong, onTarget, rawTargetPositionNext, durationNext);
        if (m_curveMode == CurveMode.CurveModeClear)
            Launch(rawTargetPosition, duration, durationNext);
        else if (m_curveMode != CurveMode.CurveModeStraight && elapsed < CurveEnd)
            ContinueCurve();
        else
            BeginCurve(m_posCurr, m_velCurr);
        // The part of the leg flown in a tick. For a leg of four ticks it is 0.25: m_vel2 is a
        // quarter of the way, m_pos2 an eighth. Zero duration gives infinity, which the clamped
        // lerp turns into the whole way.
        var share = durationNext > 0 ? (float)TickLength / durationNext : float.PositiveInfinity;
        m_vel2 = MathEx.LerpClamped(OriginalPosition, TargetPosition, share) - OriginalPosition;
        m_pos2 = MathEx.LerpClamped(OriginalPosition, TargetPosition, share / 2);
        m_onTarget = onTarget;
        m_homingOn = onTarget ? target : null;
    }

    public override void GetExplosionPoint(IEntityLiving? hitEntity, out Vector3 point, out Quaternion rotation)
    {
        (point, rotation) = (TargetPosition, Transform.Rotation);
        if (hitEntity is not null)
            FindImpact(hitEntity.BulletMagnet, hitEntity.BulletMagnet.MagnetTransform.Position, out point, out rotation);
    }

    protected override Vector3 CalculateTargetPosition(IEntityLiving? target, Vector3 rawTargetPosition, bool onTarget)
    {
        if (target is null)
        {
            SCDebug.Assert(onTarget);
            return m_h is { } height ? rawTargetPosition with { Y = height } : OnSurface(rawTargetPosition);
        }
        var aim = target.BulletMagnet.MagnetTransform.Position;
        if (onTarget && target.BulletMagnet.Raycast(OriginalPosition, aim, out var hit))
            return hit.Point;
        m_h = aim.Y;
        return rawTargetPosition with { Y = aim.Y };
    }

    protected override void Fly(int elapsed)
    {
        // A dead target is let go: its model may serve another unit.
        if (m_homingOn is { IsDead: false })
        {
            // Moved before the position is sampled, so the path already ends on the target as it
            // stands now.
            FindImpact(m_homingOn.BulletMagnet, m_homingOn.TargetPosition, out var goal, out _);
            TargetPosition = goal;
        }
        else
            m_homingOn = null;
        SetCurrentPositionAndVelocity(elapsed);
        Transform.Position = m_posCurr;
        TurnTo(m_velCurr);
        if (m_onTarget)
            Bullet.PrefabSettings.Positioning(m_posCurr, TargetPosition);
    }

    private void Launch(Vector3 rawTargetPosition, int duration, int durationNext)
    {
        var start = OriginalPosition;
        m_vel0 = MathEx.LerpClamped(start, durationNext < 1 ? TargetPosition : rawTargetPosition, (float)TickLength / duration) - start;
        m_curveMode = CurveMode.CurveModeStraight;
        if (durationNext >= 1)
            BeginCurve(start, m_vel0);
        TurnTo(m_vel0);
    }

    /// <summary>Half a tick straight on, then around the corner that lies a tick ahead.</summary>
    private void BeginCurve(Vector3 position, Vector3 velocity)
    {
        (m_pos0, m_pos1, OriginalPosition) = (position, position + velocity / 2, position + velocity);
        m_vel0 = m_vel1 = velocity;
        m_curveMode = CurveMode.CurveModeSingle;
    }

    /// <summary>It is still in the last corner when the next is given.</summary>
    private void ContinueCurve()
    {
        (m_pos0, m_pos1, m_vel0, m_vel1) = (m_pos1, m_pos2, m_vel1, m_vel2);
        // The old corner plus the new m_vel1 gives the next corner. The bend goes on without a
        // jump: one tick into the old curve its share was 1 - 0.5, and at zero on the new clock it
        // is 0 + 0.5.
        OriginalPosition += m_vel1;
        m_curveMode = CurveMode.CurveModeDouble;
    }

    private void SetCurrentPositionAndVelocity(int elapsed)
    {
        var ticks = (float)elapsed / TickLength;
        var isBeforeCorner = elapsed <= TickLength / 2;
        // At the end only the position is set, so the shell keeps its last heading. Past this test
        // Duration exceeds elapsed, which keeps the divisors below positive: in the last branch
        // elapsed is at least CurveEnd, more than a tick.
        if (elapsed >= Duration)
            m_posCurr = TargetPosition;
        else if (m_curveMode == CurveMode.CurveModeStraight)
            (m_posCurr, m_velCurr) = (Vector3.Lerp(OriginalPosition, TargetPosition, (float)elapsed / Duration), m_vel0);
        else if (isBeforeCorner && m_curveMode == CurveMode.CurveModeSingle)
            (m_posCurr, m_velCurr) = (Vector3.Lerp(m_pos0, m_pos1, 2 * ticks), m_vel0);
        else if (isBeforeCorner)
            Bend(m_pos0, m_vel0, m_vel1, ticks + 0.5f);
        else if (elapsed < CurveEnd)
            Bend(m_pos1, m_vel1, m_vel2, ticks - 0.5f);
        else
            (m_posCurr, m_velCurr) = (Vector3.Lerp(OriginalPosition, TargetPosition, (float)(elapsed - TickLength) / (Duration - TickLength)), m_vel2);
    }

    /// <summary>
    /// The velocity changes evenly, so the way is the mean of the first and the current velocity
    /// times share. From (4,0,0) to (0,0,4), share 0.5 gives velocity (2,0,2) and offset
    /// (1.5,0,0.5); share 1 gives offset (2,0,2), half a tick of each leg.
    /// </summary>
    private void Bend(Vector3 from, Vector3 velocityBefore, Vector3 velocityAfter, float share)
    {
        m_velCurr = Vector3.Lerp(velocityBefore, velocityAfter, share);
        m_posCurr = from + (velocityBefore + m_velCurr) * (share / 2);
    }
}
