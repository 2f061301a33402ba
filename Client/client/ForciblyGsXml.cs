using System.Xml.Serialization;

namespace com.stonecrow.vyr.config;

/// <summary>Servers that a developer has chosen in place of the configured ones: a list, or a file that has one.</summary>
[XmlRoot("config")]
public class ForciblyGsXml
{
    public ForciblyGsXml()
    {
    }

    public ForciblyGsXml(string name, string url)
    {
        Name = name;
        Url = url;
    }

    public ForciblyGsXml(string name, List<NetworkAddress> addresses)
    {
        Name = name;
        Addresses = addresses;
    }

    [XmlElement("name")]
    public string? Name { get; set; }

    [XmlElement("url")]
    public string? Url { get; set; }

    [XmlArray("addresses"), XmlArrayItem("server")]
    public List<NetworkAddress>? Addresses { get; set; }

    public override string ToString() =>
        "ForciblyGsXml{name=" + Name + ", url=" + Url + ", addresses=" + ClientArrayUtils.ToString(Addresses) + "}";
}

/// <summary>The servers chosen for this run only.</summary>
public static class ClientServerAddressConfiguration
{
    public static event Action? OnForciblyAddressesChanged;

    public static ForciblyGsXml? ForciblyAddresses { get; set; }

    public static void DoForciblyAddressesChanged() => OnForciblyAddressesChanged.SCSafeInvoke();
}
