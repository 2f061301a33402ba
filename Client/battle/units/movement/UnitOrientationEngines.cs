/*
 * Tilts units for the eye: planes roll in their turns, and units change their slope as they enter
 * the special mode. The roll engine makes a target roll out of successive headings from ToRotate,
 * and OnUpdate moves towards it. The other engine blends orientation and rotation over a fixed
 * time. Both write Transform.Rotation and then call MoveEngine.OnTransformChanged, so that
 * whatever follows the unit learns of it.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Banks a flying plane into its turns: quickly at first, and back to level when the turning ends.</summary>
public class UnitRollOrientationEngine : AbstractUnitEngine, IUnitBirth, IUnitRotatableEngine, IUnitLiftable, IUnitSpecToMode
{
    private const float StepRollAngleMax = 22, StepRollAngleMin = 2, Level = 0.1f;

    [FromTemplate] private float m_angleMax = 20;

    // Degrees of roll for each degree of the turn.
    [FromTemplate] private float m_angleFactor = 4;
    private bool m_isFlying;
    private int m_targetTick;
    private float m_prevAngle, m_nextAngle, m_currentRollAngle, m_targetRollAngle, m_stepRollAngle;

    public override void Create()
    {
        base.Create();
        m_isFlying = false;
        m_currentRollAngle = m_targetRollAngle = 0;
    }

    public void ToBirth(ClientBuilding? trainer)
    {
        m_isFlying = true;
        m_prevAngle = m_nextAngle = Unit.Angle;
    }

    public void ToTakeoff()
    {
        m_isFlying = true;
        (m_targetTick, m_targetRollAngle, m_prevAngle) = (0, 0, m_nextAngle);
    }

    public void ToSpecMode(int duration)
    {
        m_isFlying = false;
        // Levels the plane at once instead of easing it back, as no further update will do so.
        Stop();
        Roll(0);
    }

    public void ToRotate(float angle)
    {
        if (!m_isFlying)
            return;
        // True when this turn goes the other way from the last: headings 10, 20 and then 15 rose
        // and now fall.
        var isReversal = m_nextAngle > m_prevAngle != angle > m_nextAngle;
        // With a factor of 4 the rolling speed is 22 * 4 = 88, and double that, 176, on a
        // reversal, where the plane has to swing across level. A turn that merely continues keeps
        // its present speed.
        if (!IsStarted || isReversal)
            m_stepRollAngle = (isReversal ? 2 : 1) * StepRollAngleMax * m_angleFactor;
        Start1();
        (m_targetTick, m_prevAngle, m_nextAngle) = (BattleTimeUtils.Tick, m_nextAngle, angle);
        // With a factor of 4 and a maximum of 20, a turn of 3 degrees asks for a roll of 12, while
        // one of 8 asks for 32 and is held at 20.
        m_targetRollAngle = Math.Clamp(BattleMap3DUtils.DeltaAngle(m_prevAngle, angle) * m_angleFactor, -m_angleMax, m_angleMax);
    }

    protected override void OnUpdate()
    {
        var roll = MathEx.MoveTowards(m_currentRollAngle, m_targetRollAngle, m_stepRollAngle * Clock.Delta);
        // MoveTowards ends exactly on its target, so equality is enough here. From then on the
        // speed is only 2 * 4 = 8, and small changes within the same turn are followed gently.
        if (roll == m_targetRollAngle)
            m_stepRollAngle = StepRollAngleMin * m_angleFactor;
        // Both must be near 0: a plane that is level but about to bank has to keep updating.
        if (MathF.Abs(roll - m_targetRollAngle) < Level && MathF.Abs(roll) < Level)
        {
            roll = 0;
            Stop();
        }
        // No heading has come in this tick, so the turn is over and the plane rolls back at full
        // speed. This stands after the slowing above so as to override it. ToTakeoff sets the tick
        // to 0 for the same effect.
        if (m_targetTick < BattleTimeUtils.Tick)
            (m_targetRollAngle, m_stepRollAngle) = (0, StepRollAngleMax * m_angleFactor);
        Roll(roll);
    }

    /// <summary>A turn of this frame may have set the plane level again.</summary>
    protected override void OnLateUpdate() => Roll(m_currentRollAngle);

    private void Roll(float degrees)
    {
        m_currentRollAngle = degrees;
        // Built afresh from slope and heading each time, so that rolls don't add up from frame to
        // frame.
        Transform.Rotation = BattleMap3DUtils.RotateAroundOrientation(Unit.Orientation, Unit.Angle) * MathEx.AngleAxis(-degrees, Axis.Right);
        Unit.MoveEngine.OnTransformChanged();
    }
}

/// <summary>Sets a unit upright, or lays it on the slope, as its special mode wants it.</summary>
public class UnitSpecToModeOrientationEngine : AbstractUnitEngine, IUnitSpecToMode
{
    private Vector3 m_originalOrientation, m_targetOrientation;
    private Quaternion m_originalRotation, m_targetRotation;
    private long m_startTime;
    private int m_duration;

    public override void Create()
    {
        base.Create();
        // Also the fallback for a landing where no ground is found, as ToSpecMode then leaves the
        // target unchanged.
        m_targetOrientation = Axis.Up;
    }

    public void ToSpecMode(int duration)
    {
        if (Unit.PrototypeNormalState.Vertical == Unit.PrototypeSpecState.Vertical)
            return;
        if (Unit.PrototypeSpecState.Vertical != 0)
            m_targetOrientation = Axis.Up;
        else if (BattleMap3DUtils.RaycastDownOnSurfaceFast(Transform.Position.X, Transform.Position.Z, out var hit))
            m_targetOrientation = hit.Orientation;
        else
            SCDebug.Warning($"AirUnitSpecToModeEngine: Air unit has landed outside terrain (unit Id = {Unit.Id})");
        if (Util3d.IsVector3Equal(Unit.Orientation, m_targetOrientation, Util3d.FloatEpsilonDefault))
            return;
        (m_originalOrientation, m_originalRotation) = (Unit.Orientation, Transform.Rotation);
        // The heading is taken once. Until the change is over, the rotation is blended between
        // these two values, whatever Unit.Angle becomes meanwhile.
        m_targetRotation = BattleMap3DUtils.RotateAroundOrientation(m_targetOrientation, Unit.Angle);
        m_startTime = Utils.GetScaledMilliTicks();
        // Turns ticks into the unit of m_startTime; at least 1, because OnUpdate divides by it.
        m_duration = Math.Max(duration * LogicThread.ProcessLogicTimeout, 1);
        Start1();
    }

    protected override void OnUpdate()
    {
        // Capped at exactly 1, so the test below is reliable and the last step lands on the
        // target.
        var progress = MathF.Min((float)(Utils.GetScaledMilliTicks() - m_startTime) / m_duration, 1);
        if (progress == 1)
            Stop();
        Unit.Orientation = Vector3.Lerp(m_originalOrientation, m_targetOrientation, progress);
        Transform.Rotation = MathEx.LerpUnclamped(m_originalRotation, m_targetRotation, progress);
        Unit.MoveEngine.OnTransformChanged();
    }
}
