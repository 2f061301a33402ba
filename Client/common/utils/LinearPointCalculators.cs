/*
 * Computes one-dimensional positions over time from values fixed at construction. Each constructor
 * first decides whether there is any motion; if not, it sets m_isEqual and leaves the timing
 * fields at zero, so Calculate must test that flag before it divides. Otherwise Calculate clamps
 * the time between start and end and derives the place from that alone. Calls change no state, so
 * times may be asked in any order.
 */
namespace com.stonecrow.common.utils;

/// <summary>A motion along a line. Times, places and speeds are in the units of the caller.</summary>
public interface ILinearPointCalculator
{
    /// <summary>Gives the place at a time, and whether the motion is over.</summary>
    bool Calculate(float timeN, out float pointN);
}

/// <summary>Moves at constant speed.</summary>
public class LinearPointCalculator : ILinearPointCalculator
{
    private readonly float m_pointB;
    private readonly float m_distance;
    private readonly float m_duration;
    private readonly float m_timeStart;
    private readonly float m_timeEnd;
    private readonly bool m_isEqual;

    public LinearPointCalculator(float pointA, float pointB, float timeStart, float duration, float epsilon)
    {
        if (duration < 0)
            throw new ArgumentOutOfRangeException(nameof(duration), duration, "Negative value of duration");
        m_pointB = pointB;
        m_isEqual = Util3d.IsFloatEqual(pointA, pointB, epsilon) || Util3d.IsZeroFloat(duration, epsilon);
        if (m_isEqual)
            return;
        m_distance = pointB - pointA;
        m_duration = duration;
        m_timeStart = timeStart;
        // Never before m_timeStart, since negative durations were refused; Math.Clamp in Calculate
        // throws if its bounds are reversed.
        m_timeEnd = timeStart + duration;
    }

    public bool Calculate(float timeN, out float pointN)
    {
        pointN = m_pointB;
        if (m_isEqual)
            return true;
        var time = Math.Clamp(timeN, m_timeStart, m_timeEnd);
        // Works back from the end, so the remainder is zero there and the result is exactly
        // pointB. From 10 to 20 in 4 units, time 1 after the start gives 20 - 10 * 3 / 4 = 12.5.
        pointN -= m_distance * (m_timeEnd - time) / m_duration;
        return time >= m_timeEnd;
    }
}

/// <summary>
/// Slows down evenly until it stands at the end, and never leaves its range. The longer the way within
/// the range, the longer it takes.
/// </summary>
public class ClampedFrictionLinearCalculator : ILinearPointCalculator
{
    private readonly float m_pointA;
    private readonly float m_timeStart;
    private readonly float m_timeEnd;
    private readonly float m_distanceMin;
    private readonly float m_distanceMax;
    private readonly float m_velocity;
    private readonly bool m_isEqual;

    public ClampedFrictionLinearCalculator(float pointA, float pointB, float timeStart, float durationMin,
        float durationMax, float distanceMin, float distanceMax, float epsilon)
    {
        if (durationMin < 0)
            throw new ArgumentOutOfRangeException(nameof(durationMin), durationMin, "Negative value of durationMin");
        if (durationMax < durationMin)
            throw new ArgumentException("durationMax < durationMin");
        if (distanceMax < distanceMin)
            throw new ArgumentException("distanceMax < distanceMin");
        if (pointA < distanceMin || pointA > distanceMax)
            throw new ArgumentOutOfRangeException(nameof(pointA), pointA, "Value of pointA is out of range");
        if (pointB < distanceMin || pointB > distanceMax)
            throw new ArgumentOutOfRangeException(nameof(pointB), pointB, "Value of pointB is out of range");

        m_pointA = pointA;
        var way = pointB - pointA;
        m_isEqual = Util3d.IsZeroFloat(way, epsilon);
        // If the bounds coincide, so do both points, and with a positive epsilon this return comes
        // before the division by their difference.
        if (m_isEqual)
            return;
        // The bounds serve here as lengths too: with bounds 0 to 100 and durations 1 to 3, a way
        // of 50 takes 2 * 50 / 100 + 1 = 2.
        var duration = (durationMax - durationMin) * (MathF.Abs(way) - distanceMin) / (distanceMax - distanceMin) + durationMin;
        m_isEqual = duration < epsilon;
        if (m_isEqual)
            return;
        m_distanceMin = distanceMin;
        m_distanceMax = distanceMax;
        m_timeStart = timeStart;
        m_timeEnd = duration + timeStart;
        // Speed falls evenly to zero, so its mean is half the initial speed; doubling way /
        // duration makes the motion cover the whole way.
        m_velocity = 2 * (way / duration);
    }

    public bool Calculate(float timeN, out float pointN)
    {
        pointN = m_pointA;
        if (m_isEqual)
            return true;
        var time = Math.Clamp(timeN, m_timeStart, m_timeEnd);
        var elapsed = time - m_timeStart;
        // Elapsed time multiplied by the mean of the initial and current speed. A way of 50 in 2
        // starts at 50; after 1 the speed is 25 and the way covered 37.5.
        pointN += elapsed * ((m_velocity + m_velocity * (1 - elapsed / (m_timeEnd - m_timeStart))) * 0.5f);
        // Keeps rounding errors from carrying the point past a bound.
        pointN = Math.Clamp(pointN, m_distanceMin, m_distanceMax);
        return time >= m_timeEnd;
    }
}
