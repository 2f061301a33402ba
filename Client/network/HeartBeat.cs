/*
 * Sends a JSON text with the profile and the scene on each call of SendRequse. The text is kept
 * between calls and built anew when the source names another profile or scene. The socket is made
 * along with a text, once an address is known, and then serves until Dispose.
 */
using System.Text.Json;

namespace com.stonecrow.common.network;

/// <summary>Tells the game server by datagram which profile is online, and in which scene.</summary>
internal sealed class HeartBeat(IHeartBeatSource? source) : IDisposable
{
    private UDPNetwork? updNetwork;
    private string strHeartbeat = "";
    private int? lastProfileId;
    private string? lastScene;
    private bool isDisposed;

    /// <summary>Sends one datagram, once somebody is logged in.</summary>
    public void SendRequse()
    {
        // A call that comes after Dispose ends here and doesn't touch the closed socket.
        if (source == null || isDisposed)
            return;
        if (strHeartbeat.Length == 0 || source.ProfileId != lastProfileId || source.Scene != lastScene)
            InitHeartbreat(source);
        if (strHeartbeat.Length > 0)
            updNetwork?.Send(strHeartbeat);
    }

    public void Dispose()
    {
        isDisposed = true;
        updNetwork?.Dispose();
    }

    private void InitHeartbreat(IHeartBeatSource source)
    {
        // Before the first login the text stays empty, so nothing is sent and the next call tries
        // again.
        if (source.ProfileId is not { } profileId)
            return;
        lastProfileId = profileId;
        lastScene = source.Scene;
        strHeartbeat = JsonSerializer.Serialize(new { profileId, Source = lastScene });
        if (updNetwork == null && source.ServerAddress is { } address)
            updNetwork = new UDPNetwork(address);
    }
}
