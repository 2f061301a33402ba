/*
 * Describes a sale itself, by its texts, discount, locations and sound; the changed terms of
 * single articles are in SalePreset, and SaleData joins both.
 */
namespace com.stonecrow.vyr.entities;

public partial class Sale : Entity
{
    public override int EntityType => EntityTypes.SALE;

    public string Name { get; set; }
    public string Description { get; set; }
    public string Promo { get; set; }
    public int Discount { get; set; }
    public string[] Location { get; set; }
    public sbyte IsFract { get; set; }
    public string Sound { get; set; }
    public sbyte ProfitLevel { get; set; }
}
