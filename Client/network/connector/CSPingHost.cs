/*
 * Probes a host once and reports either the round trip or an error. OnStart creates the probe and
 * starts a routine that polls it until it is done or the timeout has passed. Success, failure and
 * Cancel all go through ToEnd, whose flag lets just the first caller dispose the probe, close the
 * state and go on to a callback.
 */
namespace com.stonecrow.ember.network;

/// <summary>Measures once, in milliseconds, how long the way to a host and back takes.</summary>
public class CSPingHost(string host, Action<int> onCompleted, RequestFailedDelegate onFailed) : CSAbstractBackground
{
    private PingProbe? m_pingSender;
    private bool m_isClose;

    public override string StateToString() => "Wait (host='" + host + "')";

    public override void OnStart()
    {
        try
        {
            m_pingSender = new PingProbe(host);
            NetworkConnector.StartRoutine(Wait(Utils.GetMilliTicks()));
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            ToFailed(ConnectorStateErrors.Failed);
        }
    }

    public override void OnEnd()
    {
        // A set flag means ToEnd has already run, so nothing is left to report.
        if (m_isClose)
            return;
        SCDebug.Error(GetType().Name + ".OnEnd::Unexpected closure of the class");
        ToFailed(ConnectorStateErrors.Failed);
    }

    /// <summary>Ends without a word.</summary>
    public void Cancel() => ToEnd();

    private IEnumerator Wait(long startTime)
    {
        while (m_pingSender is { IsDone: false })
        {
            if (Utils.GetMilliTicks() - startTime > ClientConfiguration.PingHostTimeout)
            {
                ToFailed(ConnectorStateErrors.TimeoutExpired);
                yield break;
            }
            yield return null;
        }
        // ToEnd clears the field, so a Cancel during the wait leads here and the routine leaves
        // without a callback.
        if (m_pingSender == null)
            yield break;
        var time = m_pingSender.Milliseconds;
        // Zero is a valid time; a negative one counts as a failed probe.
        if (time >= 0)
        {
            if (ToEnd())
                onCompleted(time);
            yield break;
        }
        SCDebug.Warning("Negative Ember ping (ping=" + time + ")");
        ToFailed(ConnectorStateErrors.Failed);
    }

    private void ToFailed(ConnectorStateErrors error)
    {
        if (!ToEnd())
            return;
        SCDebug.Warning("Ping host failed (error=" + error + ", host='" + host + "')");
        onFailed(error);
    }

    /// <summary>False when the state has ended before.</summary>
    private bool ToEnd()
    {
        if (m_isClose)
            return false;
        // Set before Close, so that an OnEnd reached through it returns at once instead of
        // reporting an unexpected closure.
        m_isClose = true;
        m_pingSender?.Dispose();
        m_pingSender = null;
        Close();
        return true;
    }
}
