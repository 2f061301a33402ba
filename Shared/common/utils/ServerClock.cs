using System.Threading;

namespace com.stonecrow.common.utils;

/// <summary>
/// What one session knows of its server's time. <see cref="Utils"/> answers for the current one.
/// </summary>
public sealed class ServerClock
{
    private static readonly ServerClock common = new();
    private static readonly AsyncLocal<ServerClock> current = new();

    private readonly Lock gate = new();
    private int ping;
    private long offset;
    private DateTime syncTime;

    /// <summary>
    /// The clock of the calling thread and of every thread and task that it starts from then on. A process
    /// with one session has no need to set it.
    /// </summary>
    public static ServerClock Current
    {
        get => current.Value ?? common;
        set => current.Value = value;
    }

    public bool IsSynced { get; private set; }

    public int Ping => ping;

    /// <summary>Steady milliseconds here minus Unix milliseconds there.</summary>
    public long Offset => Interlocked.Read(ref offset);

    public void Set(int ping, long offset, DateTime syncTime) => Store(true, ping, offset, syncTime);

    public void Clear() => Store(false, 0, 0, DateTime.UtcNow);

    public void Get(out int ping, out long offset, out DateTime syncTime)
    {
        lock (gate)
        {
            ping = this.ping;
            offset = this.offset;
            syncTime = this.syncTime;
        }
    }

    private void Store(bool isSynced, int ping, long offset, DateTime syncTime)
    {
        lock (gate)
        {
            IsSynced = isSynced;
            this.ping = ping;
            Interlocked.Exchange(ref this.offset, offset);
            this.syncTime = syncTime;
        }
    }
}
