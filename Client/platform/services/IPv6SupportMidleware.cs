using System.Net.Sockets;

namespace com.stonecrow.vyr.platform;

/// <summary>For systems that have to be asked which family of addresses they reach. A desktop finds that out as it connects.</summary>
public static class IPv6SupportMidleware
{
    public static string GetIPv6(string host, string port) => host + "&&ipv4";

    public static void getIPType(string serverIp, string serverPorts, out string newServerIp, out AddressFamily mIPType) =>
        (newServerIp, mIPType) = GetIPv6(serverIp, serverPorts).Split("&&") is [var address, "ipv6", ..]
            ? (address, AddressFamily.InterNetworkV6)
            : (serverIp, AddressFamily.InterNetwork);
}
