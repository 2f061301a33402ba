/*
 * Describes a language with its countries, font, ISO 639 name and resource file.
 */
namespace com.stonecrow.vyr.entities;

public partial class VyrLocale : StoneCrowSerializable
{
    public List<Country> Countries { get; set; }
    public string FontName { get; set; }
    public int Language { get; set; }
    public string Name { get; set; }
    public string NameISO639 { get; set; }
    public ResourceInfo Resource { get; set; }
}
