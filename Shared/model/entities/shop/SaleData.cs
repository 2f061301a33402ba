/*
 * Joins a sale with the presets that change its articles.
 */
namespace com.stonecrow.vyr.entities;

public partial class SaleData : Entity
{
    public SaleData()
    {
    }

    /// <summary>
    /// Takes over the id of the sale, so a null sale throws here; the preset list is kept by
    /// reference, not copied.
    /// </summary>
    public SaleData(Sale sale, List<SalePreset> presets)
    {
        Id = sale.Id;
        Sale = sale;
        Presets = presets;
    }

    public override int EntityType => EntityTypes.SALE_DATA;

    public Sale Sale { get; set; }
    [Text(TextKind.Size)] public List<SalePreset> Presets { get; set; }
}
