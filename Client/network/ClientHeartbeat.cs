namespace com.stonecrow.common.network;

/// <summary>Sends the heartbeat datagram every few seconds for as long as it exists.</summary>
public sealed class ClientHeartbeat : SceneComponent
{
    private const float Interval = 5;

    private HeartBeat? heartBeat;

    /// <summary>What the datagrams say.</summary>
    public IHeartBeatSource Source { get; set; } = new OnlinePlayer();

    protected override void OnFirstUpdate()
    {
        heartBeat = new HeartBeat(Source);
        StartRoutine(SendForever(heartBeat));
    }

    protected override void OnDestroyed() => heartBeat?.Dispose();

    protected override void OnAppQuit() => heartBeat?.Dispose();

    private static IEnumerator SendForever(HeartBeat heartBeat)
    {
        while (true)
        {
            heartBeat.SendRequse();
            yield return RoutineWait.Seconds(Interval);
        }
    }
}
