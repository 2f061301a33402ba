/*
 * Joins a Sale with the list of its presets.
 */
namespace com.stonecrow.vyr.entities;

public partial class SaleData : Entity
{
    public override int EntityType => 49;

    public List<SalePreset> Presets { get; set; }
    public Sale Sale { get; set; }
}
