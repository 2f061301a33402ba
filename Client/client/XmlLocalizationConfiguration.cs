/*
 * Maps the XML list of languages to objects, one XmlLocalizationEntry for each entry element, by
 * way of the attributes on the properties.
 */
using System.Xml.Serialization;

namespace com.stonecrow.vyr.localization;

/// <summary>The file that lists the languages of the game.</summary>
[XmlRoot("mapping")]
public class XmlLocalizationConfiguration
{
    [XmlArray("entries"), XmlArrayItem("entry")]
    public List<XmlLocalizationEntry> Entries { get; set; } = [];
}

public class XmlLocalizationEntry
{
    [XmlElement("name")]
    public string Name { get; set; } = "";

    [XmlElement("nameISO639")]
    public string NameIso639 { get; set; } = "";

    /// <summary>
    /// Read from the element called ember, not from one named like the property; 0 if the element
    /// is missing.
    /// </summary>
    [XmlElement("ember")]
    public int LanguageId { get; set; }

    /// <summary>
    /// Null if the element is missing, whereas the names above stay empty strings.
    /// </summary>
    [XmlElement("language")]
    public string? Language { get; set; }

    [XmlArray("countries"), XmlArrayItem("country")]
    public List<string>? Countries { get; set; }

    [XmlElement("fontName")]
    public string FontName { get; set; } = "";
}
