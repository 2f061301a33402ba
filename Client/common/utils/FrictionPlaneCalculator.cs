namespace com.stonecrow.common.utils;

/// <summary>Glides on after a drag, with the speed of its last step, until friction stops it.</summary>
public class FrictionPlaneCalculator
{
    private readonly Vector2 m_pointB;
    private readonly float m_timeStart;
    private readonly float m_timeEnd;
    private readonly float m_friction;
    private readonly Vector2 m_direction;
    private readonly float m_distance;
    private readonly float m_velocity;
    private readonly bool m_isEqual;

    /// <param name="pointA">Where the drag was at <paramref name="timePrev"/>.</param>
    /// <param name="pointB">Where it ended at <paramref name="timeStart"/>.</param>
    public FrictionPlaneCalculator(Vector2 pointA, Vector2 pointB, float timePrev, float timeStart, float friction, float maxVelocity, float epsilon)
    {
        m_pointB = pointB;
        m_isEqual = Util3d.IsVector2Equal(pointA, pointB, epsilon) || Util3d.IsZeroFloat(timeStart - timePrev, epsilon);
        if (m_isEqual)
            return;
        m_timeStart = timeStart;
        m_friction = friction;
        m_direction = pointB - pointA;
        m_distance = m_direction.Length();
        m_velocity = MathF.Min(m_distance / (timeStart - timePrev), maxVelocity);
        m_timeEnd = m_velocity / friction + timeStart;
    }

    public bool Calculate(float timeN, out Vector2 pointN)
    {
        pointN = m_pointB;
        if (m_isEqual)
            return true;
        var time = Math.Clamp(timeN, m_timeStart, m_timeEnd);
        var elapsed = time - m_timeStart;
        pointN += m_direction * (elapsed * ((m_velocity + (m_velocity - elapsed * m_friction)) * 0.5f) / m_distance);
        return time >= m_timeEnd;
    }
}
