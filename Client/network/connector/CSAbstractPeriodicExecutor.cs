namespace com.stonecrow.ember.network;

/// <summary>Does something at fixed times. After a halt it catches up, one run a frame.</summary>
public abstract class CSAbstractPeriodicExecutor : CSAbstractBackground
{
    private bool m_isCycleEnabled;

    public override void OnStart()
    {
        m_isCycleEnabled = true;
        NetworkConnector.StartRoutine(Cycle());
    }

    public override void OnEnd() => m_isCycleEnabled = false;

    /// <summary>Milliseconds from one run to the next.</summary>
    protected abstract int GetInterval();

    protected abstract void Execute();

    private IEnumerator Cycle()
    {
        var nextTime = Utils.GetMilliTicks() + GetInterval();
        while (m_isCycleEnabled)
        {
            if (Utils.GetMilliTicks() >= nextTime)
            {
                nextTime += GetInterval();
                Execute();
            }
            yield return null;
        }
    }
}
