namespace com.stonecrow.vyr.gui.loadingwindow;

public interface ILoadingWindowProgressCalculator
{
    /// <summary>The bar's fill, from 0 to 1, for the stage that the loading has reached.</summary>
    float Calculate(int percent);
}

/// <summary>
/// Keeps the bar moving while a long stage lasts: it creeps to a first mark and on to a second. Once the loading itself is past the
/// first, what is left of it fills the rest of the bar.
/// </summary>
public class LoadingWindowProgressCalculator : ILoadingWindowProgressCalculator
{
    private const float Epsilon = 0.001f;

    private readonly int m_smoothPercentA;
    private readonly int m_smoothPercentB;
    private readonly float m_durationB;
    private int m_smoothPercent;
    private float m_lastProgress;
    private int m_lastPercent;
    private ILinearPointCalculator m_progressCalculator;

    /// <param name="durationA">Milliseconds to the first mark.</param>
    public LoadingWindowProgressCalculator(int smoothPercentA, int smoothPercentB, float durationA, float durationB)
    {
        if (smoothPercentA < 0)
            throw new ArgumentOutOfRangeException(nameof(smoothPercentA), "Negative value of smoothPercentA");
        if (smoothPercentB < smoothPercentA)
            throw new ArgumentException("smoothPercentB < smoothPercentA");
        if (smoothPercentB > 100)
            throw new ArgumentOutOfRangeException(nameof(smoothPercentB), "smoothPercentB > 100");
        (m_smoothPercentA, m_smoothPercentB, m_durationB) = (smoothPercentA, smoothPercentB, durationB);
        m_progressCalculator = BeginLeg(smoothPercentA, durationA);
    }

    public float Calculate(int percent)
    {
        if (percent <= m_smoothPercentA)
        {
            if (m_progressCalculator.Calculate(Utils.GetMilliTicks(), out m_lastProgress))
                m_progressCalculator = BeginLeg(m_smoothPercentB, m_durationB);
            return m_lastProgress;
        }
        m_lastPercent = Math.Max(percent, m_lastPercent);
        return m_smoothPercent == 100 ? 1 : m_lastProgress + (1 - m_lastProgress) * (m_lastPercent - m_smoothPercent) / (100 - m_smoothPercent);
    }

    private ClampedFrictionLinearCalculator BeginLeg(int percent, float duration)
    {
        float from = m_smoothPercent / 100f, to = percent / 100f;
        m_smoothPercent = m_lastPercent = percent;
        return new(from, to, Utils.GetMilliTicks(), duration, duration, from, to, Epsilon);
    }
}
