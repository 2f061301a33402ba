/*
 * Estimates how the local clock stands to the server's from a batch of time requests, then reports
 * success or failure. OnStart registers the answer handler, sends the batch and starts a routine
 * that watches the connection and the timeout. Answers are matched in order with m_timeSyncInfos
 * by m_answerIndex; once the last is in, Apply averages the samples, or sends another batch if too
 * few are usable. List and index run on across batches, while the last request id, the last time
 * zone and the discrepancy count are static and outlive the instance.
 */
using System.Globalization;

namespace com.stonecrow.ember.network;

/// <param name="requestIds">The requests whose answers may still come; null when there are none.</param>
public delegate void TimeSynchronizerFailedDelegate(ConnectorStateErrors error, HashSet<int>? requestIds);

/// <summary>
/// Finds out once how the server's clock stands to the one here, from the mean of a few requests. Three
/// batches at most; answers come in the order of the requests.
/// </summary>
/// <param name="timeSyncRequestIds">Requests of earlier tries, whose answers don't count.</param>
/// <param name="isApplySynchronization">Otherwise the result is only reported.</param>
public class CSTimeSynchronizer(
    HashSet<int>? timeSyncRequestIds, bool isApplySynchronization, Action onCompleted, TimeSynchronizerFailedDelegate onFailed) : CSAbstractBackground
{
    /// <summary>
    /// Includes the first batch: SendRequests raises m_repeatCount to 1 on the first call, and
    /// Apply gives up when it finds 3.
    /// </summary>
    private const int BatchCountMax = 3;
    private const int SampleCountMin = 2;
    private const int PingTooBig = 250;
    private const int DiscrepancyTolerance = 100;
    private const int DiscrepancyGrave = 300000;

    /// <summary>
    /// Null until the first Apply, so the first synchronization reports no time zone change.
    /// </summary>
    private static int? m_lastUtcOffset;
    private static int m_timeDiscrepancyErrorCount;

    private readonly List<TimeSyncInfo> m_timeSyncInfos = new(6);
    /// <summary>
    /// Reset by SendRequests, which gives each batch the full response timeout.
    /// </summary>
    private long m_waitingPointTime;
    /// <summary>
    /// Index of the next expected answer, which is also the number of slots used up so far.
    /// </summary>
    private int m_answerIndex;
    private int m_repeatCount;
    private string m_ip = "";
    private bool m_isCycleEnabled;

    /// <summary>
    /// Counts on across instances, so a new request doesn't repeat the id of an earlier try and
    /// late answers can be told apart.
    /// </summary>
    internal static int LastRequestId { get; private set; }

    public override string StateToString() => "Wait [" + m_answerIndex + "]";

    public override void OnStart()
    {
        // Registered before anything is sent, so that a quick answer finds its handler.
        Network.MessageDispatcher.Register(MessageTypes.TIME_SYNC_ANSWER, OnAnswer);
        if (!SendRequests())
            return;
        m_isCycleEnabled = true;
        NetworkConnector.StartRoutine(Wait());
    }

    public override void OnEnd()
    {
        m_isCycleEnabled = false;
        SafeUnregister(OnAnswer);
    }

    private bool SendRequests()
    {
        if (Network.State != NetworkState.Worked)
        {
            ToFailed(ConnectorStateErrors.InternetTroubles);
            return false;
        }
        m_waitingPointTime = Utils.GetMilliTicks();
        m_repeatCount++;
        m_ip = Network.Address.ToStringIpNullable();
        for (var i = 0; i < ClientConfiguration.TimeSyncRequestCount; i++)
        {
            var info = new TimeSyncInfo(++LastRequestId);
            m_timeSyncInfos.Add(info);
            var result = Network.SendMessageAsync(new TimeSyncRequest { RequestId = info.RequestId }, info, OnRequestSent);
            // A send that hasn't completed isn't a failure. If it goes wrong later, this loop
            // doesn't learn of it, and the checks in Wait have to end the state.
            if (!result.IsCompleted || result.ResultStatus is SendMessageAsyncResultStatus.Delivered or SendMessageAsyncResultStatus.Sent)
                continue;
            ToFailed(result.ResultStatus == SendMessageAsyncResultStatus.SerializationError
                ? ConnectorStateErrors.SerializationError
                : ConnectorStateErrors.InternetTroubles);
            return false;
        }
        return true;
    }

    // Runs on the connection's thread.
    private static void OnRequestSent(ISendMessageAsyncResult result)
    {
        // Stamped when the message has gone out, not when it was queued, so that waiting on this
        // side isn't counted as travel time.
        if (result.ResultStatus is SendMessageAsyncResultStatus.Delivered or SendMessageAsyncResultStatus.Sent)
            ((TimeSyncInfo)result.AsyncState!).SendRequestTimestamp = Utils.GetMilliTicks();
    }

    private IEnumerator Wait()
    {
        while (m_isCycleEnabled)
        {
            var isConnected = !Network.IsDisposed && Network.State == NetworkState.Worked;
            // The warning below is for a connected server that stays silent; without a connection
            // the silence needs no explaining. Both cases end as InternetTroubles.
            if (!isConnected || Utils.GetMilliTicks() - m_waitingPointTime > ClientConfiguration.ResponseTimeout)
            {
                if (isConnected)
                    SCDebug.Warning(GetType().Name + "::Server did not send TimeSyncAnswer");
                ToFailed(ConnectorStateErrors.InternetTroubles);
                yield break;
            }
            yield return null;
        }
    }

    private void OnAnswer(Message message)
    {
        try
        {
            var answer = (TimeSyncAnswer)message;
            // Remove returns true for an answer to an earlier try. Its id is taken out of the set
            // that was passed in, and the answer is dropped before it can use up a slot of this
            // run.
            if (timeSyncRequestIds == null || !timeSyncRequestIds.Remove(answer.RequestId))
                Process(answer);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
            // Apply and onCompleted run inside this try as well. An exception from onCompleted
            // therefore reaches ToFailed, which does nothing once the state has ended.
            ToFailed(ConnectorStateErrors.Failed);
        }
    }

    private void Process(TimeSyncAnswer answer)
    {
        if (m_answerIndex >= m_timeSyncInfos.Count)
        {
            const string unexpected = "Unexpected message TimeSyncAnswer";
            SCDebug.Error(unexpected + " (answerIndex=" + m_answerIndex + ", count=" + m_timeSyncInfos.Count + ")", unexpected);
            ToFailed(ConnectorStateErrors.Failed);
            return;
        }
        // The index moves on even when the ids differ. That slot is spent, its info stays
        // unanswered, and Apply leaves it out of the mean.
        var info = m_timeSyncInfos[m_answerIndex++];
        if (info.RequestId != answer.RequestId)
        {
            const string inconsistent = "Inconsistent sequence number TimeSyncAnswer.RequestId";
            SCDebug.Error(
                inconsistent + " (expectedInfo.RequestId=" + info.RequestId + ", answer.RequestId=" + answer.RequestId
                + ", answerIndex=" + m_answerIndex + ", count=" + m_timeSyncInfos.Count + ")",
                inconsistent);
            return;
        }
        info.Take(answer);
        // Count covers all batches: after two batches of three requests it is 6, so the second is
        // complete when the index goes from 5 to 6.
        if (m_answerIndex == m_timeSyncInfos.Count)
            Apply();
    }

    private void Apply()
    {
        var answered = m_timeSyncInfos.FindAll(info => info.IsAnswered);
        // The smaller number wins: with three requests in a batch two samples are enough, with one
        // configured request a single sample is. Samples of earlier batches still count.
        if (answered.Count < Math.Min(SampleCountMin, ClientConfiguration.TimeSyncRequestCount))
        {
            if (m_repeatCount >= BatchCountMax)
                ToFailed(ConnectorStateErrors.Failed);
            else
                SendRequests();
            return;
        }
        // Integer mean: samples of 0 and 1 give 1 / 2 = 0, which is then raised to 1 because
        // SetServerTime refuses anything smaller.
        var ping = answered.Sum(info => info.T) / answered.Count;
        if (ping == 0)
            ping = 1;
        var diffTime = answered.Sum(info => info.DiffTime) / answered.Count;
        var utcOffset = Utils.GetCurrentTimeZoneToUtcOffset();
        SCDebug.InfoFmt(
            "currentPing={0}, newPing={1}, nowTime={2}, currentDiffTime={3}, newDiffTime={4}, count={5}, pings=[{6}], diffTimes=[{7}], utcOffset={8}",
            Utils.Ping, ping, Utils.GetMilliTicks(), Utils.GetDiffClientServerTime(), diffTime, answered.Count,
            string.Join(", ", answered.Select(info => info.T)), string.Join(", ", answered.Select(info => info.DiffTime)), utcOffset);
        CheckTimeZone(utcOffset);
        // A mean too large for an int throws here instead of wrapping round, and OnAnswer turns
        // the exception into a failure.
        SetServerTime(checked((int)ping), diffTime, utcOffset);
        ToCompleted();
    }

    private static void CheckTimeZone(int utcOffset)
    {
        if (m_lastUtcOffset is { } last && last != utcOffset)
            SCDebug.Critical("Time zone change detected", new ClientEventPairList(3)
            {
                { CEParamNameI.UtcOffset, utcOffset },
                { CEParamNameI.UtcOffsetPrev, last },
                { CEParamNameI.UtcOffsetDiff, Math.Abs(utcOffset - last) },
            });
        m_lastUtcOffset = utcOffset;
    }

    private void SetServerTime(int ping, long diffTime, int utcOffset)
    {
        if (ping < 1)
        {
            SCDebug.Error("SetServerTime::Ping is too small", new ClientEventPairList { { CEParamNameI.Ping, ping } });
            return;
        }
        if (ping >= PingTooBig)
            SCDebug.Warning("SetServerTime::Ping is too big (ping=" + ping + ")");
        var now = DateTime.UtcNow;
        // Must come before Utils.SetServerTime, which would replace the previous values that this
        // compares with. The event's ServerSyncTime likewise still rests on the earlier
        // synchronization.
        var discrepancy = CheckDiscrepancy(ping, diffTime, now);
        SendEventHelper.SendEvent(Network, ClientEventName.Ping, new ClientEventPairList(10)
        {
            { CEParamNameS.Ip, m_ip },
            { CEParamNameS.ServerType, NetworkConnector.ServerType },
            { CEParamNameI.Ping, ping },
            { CEParamNameI.DiffTime, diffTime },
            { CEParamNameS.SystemTime, Format(DateTime.Now) },
            { CEParamNameS.ServerSyncTime, Format(Utils.SCToLocalTime(Utils.ServerDateTimeNow)) },
            { CEParamNameS.EmberTime, Clock.RealTime.ToString("0.###", CultureInfo.InvariantCulture) },
            { CEParamNameI.UtcOffset, utcOffset },
            { CEParamNameI.PauseCount, ApplicationUtils.PauseCount },
            { CEParamNameI.MsecDiscrepancy, discrepancy },
        });
        // Without this flag the event is still sent and onCompleted still runs, but the time held
        // by Utils stays as it was.
        if (isApplySynchronization)
            Utils.SetServerTime(ping, diffTime, now);
    }

    /// <summary>How far the clocks have drifted apart since the last time, in milliseconds.</summary>
    private static long CheckDiscrepancy(int ping, long diffTime, DateTime syncTime)
    {
        Utils.GetServerTime(out var previousPing, out var previousDiffTime, out var previousSyncTime);
        // A stored difference of 0 is taken to mean that there is nothing to compare with.
        if (previousDiffTime == 0)
            return 0;
        var discrepancy = Math.Abs(diffTime - previousDiffTime);
        // Drift is tolerated up to the largest of both pings and 100 ms. With pings of 40 and 150,
        // a drift of 120 passes; with 40 and 60 the limit is 100 and the same drift is reported as
        // "0.2s".
        if (discrepancy <= Math.Max(Math.Max(previousPing, ping), DiscrepancyTolerance))
            return discrepancy;
        const string message = "Detected a discrepancy of system time";
        // DiffTime here is the time between the two synchronizations; the clock differences
        // themselves are in DiffTimePrev and DiffTimeNew.
        var parameters = new ClientEventPairList(8)
        {
            { CEParamNameS.Magnitude, GetMagnitude(discrepancy) },
            { CEParamNameI.MsecDiscrepancy, discrepancy },
            { CEParamNameI.DiffTime, (long)(syncTime - previousSyncTime).TotalMilliseconds },
            { CEParamNameI.PingPrev, previousPing },
            { CEParamNameI.PingNew, ping },
            { CEParamNameI.DiffTimePrev, previousDiffTime },
            { CEParamNameI.DiffTimeNew, diffTime },
            { CEParamNameI.Count, ++m_timeDiscrepancyErrorCount },
        };
        // Up to 300000 ms, five minutes, is a warning; more is an error marked as expected.
        if (discrepancy <= DiscrepancyGrave)
            SCDebug.Warning(message, parameters);
        else
            SCDebug.Error(message, parameters, DebugOptions.IsExpected);
        return discrepancy;
    }

    /// <summary>
    /// Upper bounds are inclusive: 1000 gives "1s", 1001 gives "5s".
    /// </summary>
    private static string GetMagnitude(long discrepancy) => discrepancy switch
    {
        <= 200 => "0.2s",
        <= 1000 => "1s",
        <= 5000 => "5s",
        <= 60000 => "60s",
        _ => ">60s",
    };

    private static string Format(DateTime time) => time.ToString(ClientEventPair.DATE_PATTERN, CultureInfo.InvariantCulture);

    private void ToCompleted()
    {
        Close();
        onCompleted();
    }

    private void ToFailed(ConnectorStateErrors error)
    {
        // The owner's own failure doesn't undo what it was told.
        if (InternalState == InternalConnectorState.Ended)
            return;
        LogFailure(error);
        Close();
        // Slots from m_answerIndex on have had no answer: if one of three was used up, the ids of
        // the other two are handed over. The owner can give them to the next synchronizer as
        // timeSyncRequestIds.
        var unanswered = m_timeSyncInfos.Skip(m_answerIndex).Select(info => info.RequestId).ToHashSet();
        onFailed(error, unanswered.Count > 0 ? unanswered : null);
    }
}
