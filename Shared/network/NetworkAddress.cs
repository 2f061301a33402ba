/*
 * Pairs a host with a port, compares by value, maps to XML attributes and caches its text until a
 * setter drops it.
 */
using System.Xml.Serialization;

namespace com.stonecrow.common.network;

/// <summary>A server's address or host name, and its port.</summary>
public sealed class NetworkAddress : IEquatable<NetworkAddress>
{
    private string ip;
    private int port;
    /// <summary>
    /// Null until the first ToString, and again after a setter has changed a part.
    /// </summary>
    private string text;

    public NetworkAddress()
    {
    }

    public NetworkAddress(string ip, int port)
    {
        this.ip = ip;
        this.port = port;
    }

    [XmlAttribute("ip")]
    public string Ip
    {
        get => ip;
        set
        {
            ip = value;
            text = null;
        }
    }

    [XmlAttribute("port")]
    public int Port
    {
        get => port;
        set
        {
            if (port == value)
                return;
            port = value;
            text = null;
        }
    }

    public NetworkAddress Clone() => (NetworkAddress)MemberwiseClone();

    public bool Equals(NetworkAddress other) => other != null && port == other.port && ip == other.ip;

    public override bool Equals(object obj) => Equals(obj as NetworkAddress);

    /// <summary>
    /// Follows both mutable parts, so an address must not change while it is a key in a hashed
    /// collection.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(ip, port);

    public override string ToString() => text ??= ip + ":" + port;
}
