/*
 * Describes a country by two codes, name, flag, currency and price coefficient; PublicProfile and
 * VyrLocale refer to it.
 */
namespace com.stonecrow.vyr.entities;

public partial class Country : Entity
{
    public override int EntityType => EntityTypes.COUNTRY;

    public string Code2 { get; set; }
    public string Code3 { get; set; }
    public string Name { get; set; }
    public string Flag { get; set; }
    public sbyte PriceCoef { get; set; }
    public string Currency { get; set; }
}
