/*
 * Maps the XML list of bundle files, with size, checksum and direct dependencies, to objects.
 * Dependencies are filenames to be looked up again with GetResource, which returns the first exact
 * match or null.
 */
using System.ComponentModel;
using System.Xml.Serialization;

namespace com.stonecrow.common.resources;

/// <summary>The files of the asset bundles and what each of them needs.</summary>
[XmlRoot("resourcesManifest")]
public class ResourcesManifest
{
    [XmlArray("resources"), XmlArrayItem("resource")]
    public List<ResourceManifest> Resources { get; set; } = [];

    public ResourceManifest? GetResource(string filename) => Resources.Find(resource => resource.Filename == filename);

    public override string ToString() => string.Concat(Resources.Select(resource => "{ Filename: " + resource.Filename + "}"));
}

public class ResourceManifest
{
    [XmlAttribute("filename")]
    public string Filename { get; set; } = "";

    [XmlAttribute("filesize"), DefaultValue(0)]
    public int Filesize { get; set; }

    /// <summary>
    /// AssetBundleLoader compares this with a lower-case SHA-256 digest of the file.
    /// </summary>
    [XmlAttribute("crc"), DefaultValue("")]
    public string CRC { get; set; } = "";

    [XmlArray("dependencies"), XmlArrayItem("dependency")]
    public List<string> Dependencies { get; set; } = [];
}
