/*
 * Listens on a free loopback UDP port and offers that same port as ServerAddress, so whatever
 * sends heartbeats for this source ends up in Receive. ProfileId and Scene can be changed by a
 * test between two datagrams.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using com.stonecrow.common.network;

namespace Client.Tests.Networking;

/// <summary>Stands in for the server that hears who is online, and for the client that tells it.</summary>
internal sealed class HeartbeatReceiver : IHeartBeatSource, IDisposable
{
    private readonly UdpClient datagrams = new(new IPEndPoint(IPAddress.Loopback, 0));

    /// <summary>
    /// Without a timeout a missing datagram would block Receive forever; with it, Receive throws a
    /// SocketException.
    /// </summary>
    public HeartbeatReceiver() => datagrams.Client.ReceiveTimeout = (int)TestClient.Patience.TotalMilliseconds;

    public int? ProfileId { get; set; } = 7;

    public string Scene { get; set; } = "Main";

    public NetworkAddress ServerAddress => new("127.0.0.1", ((IPEndPoint)datagrams.Client.LocalEndPoint!).Port);

    public bool IsEmpty => datagrams.Available == 0;

    public string Receive()
    {
        IPEndPoint? sender = null;
        return Encoding.UTF8.GetString(datagrams.Receive(ref sender));
    }

    public void Dispose() => datagrams.Dispose();
}
