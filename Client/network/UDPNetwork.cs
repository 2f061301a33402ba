using System.Net;
using System.Net.Sockets;
using System.Text;

namespace com.stonecrow.common.network;

/// <summary>Sends datagrams to one address. What can't be sent is logged and forgotten.</summary>
internal sealed class UDPNetwork : IDisposable
{
    private readonly Socket? socket;
    private readonly IPEndPoint? serverEnd;

    public UDPNetwork(NetworkAddress address)
    {
        if (!IPAddress.TryParse(address.Ip, out var ip))
        {
            SCDebug.Warning("UDPNetwork::Address is not an IP address (address=" + address + ")");
            return;
        }
        serverEnd = new IPEndPoint(ip, address.Port);
        socket = new Socket(ip.AddressFamily, SocketType.Dgram, ProtocolType.Udp);
    }

    public void Send(string text)
    {
        if (socket == null || serverEnd == null)
            return;
        try
        {
            socket.SendTo(Encoding.UTF8.GetBytes(text), serverEnd);
        }
        catch (Exception e)
        {
            SCDebug.Info("Send Error" + e);
        }
    }

    public void Dispose() => socket?.Dispose();
}
