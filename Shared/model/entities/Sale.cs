/*
 * Describes a sale's texts, discount, location and sound; SaleData combines it with presets.
 */
namespace com.stonecrow.vyr.entities;

public partial class Sale : Entity
{
    public override int EntityType => 47;

    public string Description { get; set; }
    public int Discount { get; set; }
    /// <summary>
    /// A signed byte, not a bool, so compare it with a number.
    /// </summary>
    public sbyte IsFract { get; set; }
    public string[] Location { get; set; }
    public string Name { get; set; }
    public sbyte ProfitLevel { get; set; }
    public string Promo { get; set; }
    public string Sound { get; set; }
}
