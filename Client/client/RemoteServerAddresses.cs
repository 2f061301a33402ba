/*
 * Binds an XML document with the root gs to properties. The names in the attributes are what
 * counts in the file, so changing one means that existing files are no longer read into that
 * property. A missing text element leaves its property null.
 */
using System.Xml.Serialization;

namespace com.stonecrow.vyr.config;

/// <summary>The server address file: where to log in, and the services around it.</summary>
[XmlRoot("gs")]
public class RemoteServerAddresses
{
    [XmlArray("loginServers"), XmlArrayItem("server")]
    public List<NetworkAddress>? LoginServers { get; set; }

    [XmlArray("loginTestServers"), XmlArrayItem("server")]
    public List<NetworkAddress>? LoginTestServers { get; set; }

    [XmlElement("loginNotice")]
    public string? LoginNotice { get; set; }

    [XmlElement("serverUrl")]
    public string? ServerUrl { get; set; }

    [XmlElement("checknameUrl")]
    public string? CheckNameUrl { get; set; }

    /// <summary>Separated by commas.</summary>
    [XmlElement("channelIds")]
    public string? ChannelIds { get; set; }
}

public class RemoteServerAddress
{
    /// <summary>
    /// The XML serializer needs a constructor without parameters, which the other one would
    /// otherwise suppress.
    /// </summary>
    public RemoteServerAddress()
    {
    }

    public RemoteServerAddress(string ip, int port)
    {
        Ip = ip;
        Port = port;
    }

    [XmlElement("ip")]
    public string? Ip { get; set; }

    [XmlElement("port")]
    public int Port { get; set; }
}
