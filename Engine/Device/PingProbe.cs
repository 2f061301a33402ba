using System.Net.NetworkInformation;

namespace Engine;

/// <summary>Measures the way to an address and back once.</summary>
public sealed class PingProbe : IDisposable
{
    const int LongestWait = 5000;

    readonly Ping ping = new();

    public PingProbe(string address) => System.Threading.Tasks.Task.Run(() => Measure(address));

    public bool IsDone { get; private set; }

    /// <summary>-1 when no answer came.</summary>
    public int Milliseconds { get; private set; } = -1;

    public void Dispose() => ping.Dispose();

    async System.Threading.Tasks.Task Measure(string address)
    {
        try
        {
            PingReply reply = await ping.SendPingAsync(address, LongestWait);
            if (reply.Status == IPStatus.Success)
                Milliseconds = (int)reply.RoundtripTime;
        }
        catch (Exception)
        {
            // An unknown host, no network, no right to ask: there is no answer.
        }
        IsDone = true;
    }
}
