/*
 * Adds to a sale its priority, its start and finish dates and its cooldown. The sale and its
 * presets are reached through Data.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The sale that runs for the player.</summary>
public partial class SaleActive : PlainRecord
{
    public int Priority { get; set; }
    public DateTime Dt { get; set; }
    public DateTime DtFinish { get; set; }
    public int Cooldown { get; set; }
    public int UpgradeDiscount { get; set; }
    public string Icon { get; set; }
    public List<string> Url { get; set; }
    public SaleData Data { get; set; }
}
