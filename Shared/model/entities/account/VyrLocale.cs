/*
 * Describes a client language, with its font, countries and resource. Copying goes through the
 * five-argument constructor and then sets Resource, so a new property must be added there too.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A language that the client can be shown in.</summary>
public partial class VyrLocale : PlainRecord
{
    public VyrLocale()
    {
    }

    public VyrLocale(int language)
    {
        Language = language;
    }

    /// <summary>
    /// Keeps the given list itself, so adding a country through a copied locale also shows in the
    /// source locale.
    /// </summary>
    public VyrLocale(int language, string name, string nameISO639, List<Country> countries, string fontName)
    {
        Language = language;
        Name = name;
        NameISO639 = nameISO639;
        Countries = countries;
        FontName = fontName;
    }

    public int Language { get; set; }
    [Text(TextKind.Bare)] public string Name { get; set; }
    public ResourceInfo Resource { get; set; }
    [Text(TextKind.Hidden)] public List<Country> Countries { get; set; }
    [Text(TextKind.Hidden)] public string NameISO639 { get; set; }
    [Text(TextKind.Bare)] public string FontName { get; set; }

    /// <summary>Shares the countries and the resource with this locale.</summary>
    public VyrLocale copy() => new(Language, Name, NameISO639, Countries, FontName) { Resource = Resource };
}
