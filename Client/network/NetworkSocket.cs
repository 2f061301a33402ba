using System.Net.Sockets;

namespace com.stonecrow.common.network;

/// <summary>A connected socket and its stream.</summary>
internal sealed class NetworkSocket
{
    private volatile bool isClosedByPeer;
    private volatile bool isAborted;

    public NetworkSocket(Socket socket)
    {
        Socket = socket;
        Stream = new NetworkSocketStream(socket);
    }

    public Socket Socket { get; }

    public NetworkSocketStream Stream { get; }

    /// <summary>Whether the socket was closed under its threads. What they meet then is no error.</summary>
    public bool IsAborted => isAborted;

    /// <summary>
    /// Whether the other end has closed the connection and all it sent was read. Only the receiving
    /// thread can tell: for others, bytes that it has just taken look the same as an end.
    /// </summary>
    public bool IsClosedByPeer
    {
        get => isClosedByPeer;
        set => isClosedByPeer = value;
    }

    public NetworkConnectionStatus ConnectionStatus
    {
        get
        {
            if (!Socket.Connected)
                return NetworkConnectionStatus.TcpClientDisconnected;
            return IsClosedByPeer ? NetworkConnectionStatus.ConnectionBroken : NetworkConnectionStatus.Connected;
        }
    }

    /// <summary>Wakes the threads from whatever they wait for, so that they end.</summary>
    public void Abort()
    {
        isAborted = true;
        Socket.Close();
    }
}
