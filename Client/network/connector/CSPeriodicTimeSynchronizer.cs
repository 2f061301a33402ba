/*
 * Repeats time synchronisation from a routine that lives as long as this state. Cycle waits until
 * the network works, no inactivity flag is set and m_nextTime has come, then pushes a
 * CSTimeSynchronizer and waits until OnCompleted or OnFailed clears the field and sets the next
 * time. SetActive and the application events only change flags, which Cycle reads on its next
 * pass. Answers that arrive after a failed synchronisation are matched by OnLateAnswer against the
 * request ids kept from it.
 */
namespace com.stonecrow.ember.network;

/// <summary>Keeps the clocks synchronised while its owner is active, and does it anew after every pause.</summary>
public class CSPeriodicTimeSynchronizer(bool isApplySynchronization) : CSAbstractBackground
{
    private const int ExtraTimeAfterWait = 1;
    private const int MinutesUsually = 3;
    /// <summary>
    /// A ping of 250 still gives the usual three minutes; 251 gives one.
    /// </summary>
    private const int PingOfBadConnection = 250;
    private const int UnansweredCountMax = 45;

    /// <summary>
    /// Static, so differences in the log carry on across instances; it has no effect on the
    /// synchronisation.
    /// </summary>
    private static ClockTimes? m_previousTimes;

    /// <summary>
    /// Ids of failed synchronisations whose answers may still come; each is removed when its answer
    /// arrives.
    /// </summary>
    private readonly HashSet<int> m_timeSyncRequestIds = [];

    /// <summary>Requests up to this one are those of an earlier state, which may still wait for their answers.</summary>
    private readonly int m_lastForeignRequestId = CSTimeSynchronizer.LastRequestId;

    /// <summary>
    /// Non-null while a synchronisation runs. Cycle waits on it, so every way of ending one must
    /// set it to null.
    /// </summary>
    private CSTimeSynchronizer? m_timeSynchronizer;
    private long m_nextTime;
    private Activity m_activity;
    private bool m_isCycleEnabled;
    /// <summary>
    /// Makes Cycle let one extra second pass before the next synchronisation that falls due.
    /// </summary>
    private bool m_wasInactivity;
    private bool m_needForcibly;
    private bool m_suppressExcessCountWarning;

    [Flags]
    private enum Activity
    {
        None = 0,
        Inactive = 1,
        Paused = 2,
    }

    /// <summary>When to synchronise again, in milliseconds: sooner on a bad connection.</summary>
    public static long GetNextTime(long now) =>
        now + (Utils.Ping <= PingOfBadConnection ? MinutesUsually : 1) * Utils.MillisecondsPerMinute;

    public override void OnStart()
    {
        m_isCycleEnabled = true;
        Network.MessageDispatcher.Register(MessageTypes.TIME_SYNC_ANSWER, OnLateAnswer);
        NetworkConnector.OnApplicationEvent += OnNetworkApplicationEvent;
        NetworkConnector.StartRoutine(Cycle());
    }

    public override void OnEnd()
    {
        // The routine isn't stopped directly; it leaves its loop at the next resumption, and
        // clearing the synchroniser below releases its inner wait.
        m_isCycleEnabled = false;
        SafeUnregister(OnLateAnswer);
        NetworkConnector.OnApplicationEvent -= OnNetworkApplicationEvent;
        if (m_timeSynchronizer != null)
            NetworkConnector.ConnectorStateClose(m_timeSynchronizer);
        m_timeSynchronizer = null;
    }

    /// <summary>The owner tells whether it is the active state.</summary>
    public void SetActive(bool isActive)
    {
        SetActivity(Activity.Inactive, !isActive);
        if (!isActive)
            m_wasInactivity = true;
    }

    private IEnumerator Cycle()
    {
        m_nextTime = GetNextTime(Utils.GetMilliTicks());
        while (m_isCycleEnabled)
        {
            if (Network.IsDisposed || Network.State != NetworkState.Worked || m_activity != Activity.None)
            {
                yield return Yielders.ForSeconds(ExtraTimeAfterWait);
                continue;
            }
            if (m_needForcibly)
            {
                m_needForcibly = false;
                // Zero lies before the present time, so the synchronisation is due at once. The
                // flag is consumed only when the state is active and the network works, so it
                // isn't lost during a pause.
                m_nextTime = 0;
            }
            if (Utils.GetMilliTicks() < m_nextTime)
            {
                yield return Yielders.ForMilliseconds200;
                continue;
            }
            // After a pause the connection gets a moment to settle.
            if (!m_wasInactivity)
            {
                m_timeSynchronizer = new CSTimeSynchronizer(m_timeSyncRequestIds, isApplySynchronization, OnCompleted, OnFailed);
                Push(m_timeSynchronizer);
                while (m_timeSynchronizer != null)
                    yield return Yielders.ForSeconds(ExtraTimeAfterWait);
                // Inactivity that came up while the synchronisation ran is forgotten, so it
                // doesn't delay the next one.
                m_wasInactivity = false;
                continue;
            }
            m_wasInactivity = false;
            yield return Yielders.ForSeconds(ExtraTimeAfterWait);
        }
    }

    private void OnCompleted()
    {
        m_nextTime = GetNextTime(Utils.GetMilliTicks());
        m_timeSynchronizer = null;
    }

    private void OnFailed(ConnectorStateErrors error, HashSet<int>? requestIds)
    {
        // A failure is tried again after one minute, whatever the ping.
        m_nextTime = Utils.GetMilliTicks() + Utils.MillisecondsPerMinute;
        m_timeSynchronizer = null;
        if (requestIds == null || m_suppressExcessCountWarning)
            return;
        // The size is checked before the ids are added, so 44 kept ids plus 3 new ones make 47,
        // and only the next failure trips the limit. From then on this instance neither collects
        // ids nor checks late answers, so the error is logged once.
        if (m_timeSyncRequestIds.Count < UnansweredCountMax)
        {
            m_timeSyncRequestIds.UnionWith(requestIds);
            return;
        }
        m_suppressExcessCountWarning = true;
        m_timeSyncRequestIds.Clear();
        SCDebug.Error("Exceeding the number of unhandled messages TimeSyncAnswer");
    }

    private void OnLateAnswer(Message message)
    {
        // While a synchronisation is running, its answers aren't judged here.
        if (m_suppressExcessCountWarning || m_timeSynchronizer != null)
            return;
        var requestId = ((TimeSyncAnswer)message).RequestId;
        // If the last foreign id is 10, an answer to 9 is passed over; an answer to 12 must be
        // among the kept ids, or it is logged as unhandled.
        if (requestId > m_lastForeignRequestId && !m_timeSyncRequestIds.Remove(requestId))
            SCDebug.Error("Unhandled message TimeSyncAnswer (requestId=" + requestId + ")", "Unhandled message TimeSyncAnswer");
    }

    private void OnNetworkApplicationEvent(ApplicationEvent appEvent)
    {
        if (appEvent == ApplicationEvent.Pause)
        {
            SetActivity(Activity.Paused, true);
            m_wasInactivity = true;
            // After the resume, Cycle first makes the synchronisation due, then uses up
            // m_wasInactivity with a one-second wait, and synchronises on the following pass.
            m_needForcibly = true;
        }
        else if (appEvent == ApplicationEvent.Resume)
        {
            SetActivity(Activity.Paused, false);
        }

        var times = new ClockTimes(Utils.GetMilliTicks(), Environment.TickCount, NativeTimeUtils.GetNativeMillisecTime());
        // At the first event there is nothing to compare with, so the differences come out as 0.
        var previous = m_previousTimes ?? times;
        SCDebug.Info("CSPeriodicTimeSynchronizer.OnNetworkApplicationEvent::milliTicks=" + times.MilliTicks + " (" + (times.MilliTicks - previous.MilliTicks)
            + "), tickCount=" + times.TickCount + " (" + (times.TickCount - previous.TickCount)
            + "), nativeMilliTicks=" + times.NativeMilliTicks + " (" + (times.NativeMilliTicks - previous.NativeMilliTicks) + "), appEvent=" + appEvent);
        m_previousTimes = times;
    }

    /// <summary>
    /// The flags are independent: with both set the value is 3, and clearing Paused leaves 1, so a
    /// resume doesn't wake a state whose owner is still inactive.
    /// </summary>
    private void SetActivity(Activity flag, bool isSet) => m_activity = isSet ? m_activity | flag : m_activity & ~flag;

    private sealed record ClockTimes(long MilliTicks, int TickCount, long NativeMilliTicks);
}
