using System.Net;
using System.Net.Sockets;

namespace com.stonecrow.common.network;

/// <summary>Both ends of a connected socket.</summary>
public sealed class NetworkInfo
{
    private const int InterNetwork = 2;
    private const int InterNetworkV6 = 23;

    public readonly IPEndPoint LocalEndPoint;
    public readonly IPEndPoint RemoteEndPoint;

    /// <summary>2 for IPv4, 23 for IPv6 on every platform, because it goes to the server.</summary>
    public readonly int AddressFamily;

    public NetworkInfo(Socket socket)
    {
        LocalEndPoint = (IPEndPoint)socket.LocalEndPoint;
        RemoteEndPoint = (IPEndPoint)socket.RemoteEndPoint;
        AddressFamily = socket.AddressFamily == System.Net.Sockets.AddressFamily.InterNetworkV6
            ? InterNetworkV6
            : InterNetwork;
    }
}
