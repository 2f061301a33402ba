namespace com.stonecrow.vyr.client.gui;

/// <summary>A number that counts from what it shows to a new value, in a fixed time.</summary>
public class GUIIncreasingValueLabel : SceneComponent
{
    /// <summary>Large values are shown as money, in ten thousands.</summary>
    public bool needFormat;

    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private float m_time = 1;
    private double m_currentValue;

    public float Time => m_time;

    public void Initialize(int finishValue, bool format = false)
    {
        needFormat = format;
        double shown = m_currentValue;
        StopAllRoutines();
        if (m_time > 0 && SceneObject.ActiveInHierarchy && m_label.SceneObject.ActiveInHierarchy)
            StartRoutine(Count(shown, finishValue));
        else
            SetValue(finishValue, format);
    }

    public void SetValue(int value)
    {
        StopAllRoutines();
        m_currentValue = value;
        m_label.Text = ConvertUtils.IntToStr(value);
    }

    public void SetValue(int value, bool format)
    {
        SetValue(value);
        needFormat = format;
        FormatMoney(value);
    }

    public void FormatMoney(int value) => m_label.Text = needFormat ? Utils.FormatMoney(value) : ConvertUtils.IntToStr(value);

    /// <summary>A count that is cut short, as when its page is hidden, leaves the end value on the label.</summary>
    private IEnumerator Count(double from, int to)
    {
        long start = Utils.GetMilliTicks();
        try
        {
            for (double share = 0; share < 1; share = (Utils.GetMilliTicks() - start) / (m_time * 1000.0))
            {
                m_currentValue = from + (to - from) * share;
                FormatMoney((int)Math.Floor(m_currentValue));
                yield return null;
            }
        }
        finally
        {
            m_currentValue = to;
            FormatMoney(to);
        }
    }
}

/// <summary>A number that counts up from 0; small ones take less time.</summary>
public class GUIIncreasingValueLabelBoundaries : SceneComponent
{
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private float m_minValue = 10;
    [FromTemplate] private float m_minTime = 0.3f;
    [FromTemplate] private float m_maxTime = 1;

    /// <summary>Gives the seconds that it will take.</summary>
    public float PlayZeroToValue(int finishValue)
    {
        if (finishValue == 0)
            return 0;
        float time = finishValue < m_minValue ? m_minTime : m_maxTime;
        StartRoutine(Count(finishValue, time));
        return time;
    }

    public void SetValue(int value)
    {
        StopAllRoutines();
        m_label.Text = ConvertUtils.IntToStr(value);
    }

    private IEnumerator Count(int to, float seconds)
    {
        long start = Utils.GetMilliTicks();
        for (double passed = 0; passed < seconds; passed = (Utils.GetMilliTicks() - start) / 1000.0)
        {
            m_label.Text = ConvertUtils.IntToStr((int)Math.Round(to * passed / seconds));
            yield return null;
        }
        m_label.Text = ConvertUtils.IntToStr(to);
    }
}
