namespace com.stonecrow.ember.network;

/// <summary>One request for the server's time and what its answer says. Times are milliseconds.</summary>
public class TimeSyncInfo(int requestId)
{
    private long m_sendRequestTimestamp;

    public int RequestId => requestId;

    /// <summary>On the clock here; written by the connection's thread.</summary>
    public long SendRequestTimestamp
    {
        get => System.Threading.Volatile.Read(ref m_sendRequestTimestamp);
        set => System.Threading.Volatile.Write(ref m_sendRequestTimestamp, value);
    }

    public bool IsAnswered { get; private set; }

    /// <summary>The time of one way.</summary>
    public long T { get; private set; }

    /// <summary>The clock here minus the server's.</summary>
    public long DiffTime { get; private set; }

    public void Take(TimeSyncAnswer answer)
    {
        var received = answer.Meta.StartReceivingTimestamp;
        T = (received - SendRequestTimestamp - (answer.SendTimestamp - answer.ReceiveTimestamp)) / 2;
        if (T < 0)
        {
            const string message = "TimeSync::t < 0";
            SCDebug.Error(
                message + " (T1=" + SendRequestTimestamp + ", T2=" + answer.ReceiveTimestamp + ", T3=" + answer.SendTimestamp + ", T4=" + received + ")",
                message);
        }
        DiffTime = received - answer.SendTimestamp - T;
        IsAnswered = true;
    }
}
