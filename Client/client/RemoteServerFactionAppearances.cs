using System.Xml.Serialization;

namespace com.stonecrow.vyr.config;

/// <summary>How the factions present themselves to a new player.</summary>
public class RemoteServerFactionAppearances
{
    [XmlElement("confederation")]
    public RemoteServerFactionAppearance? Confederation { get; set; }

    [XmlElement("resistance")]
    public RemoteServerFactionAppearance? Resistance { get; set; }
}

public class RemoteServerFactionAppearance
{
    /// <summary>From 1 on a bonus is shown.</summary>
    [XmlElement("bonusPvP")]
    public int BonusPvP { get; set; }

    [XmlElement("selectButtonEffect")]
    public int SelectButtonEffect { get; set; }

    [XmlElement("selectButtonArrow")]
    public int SelectButtonArrow { get; set; }
}
