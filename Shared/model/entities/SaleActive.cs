/*
 * Represents a running sale: its SaleData plus start and finish times, priority, cooldown, icon
 * and URLs.
 */
namespace com.stonecrow.vyr.entities;

public partial class SaleActive : StoneCrowSerializable
{
    public int Cooldown { get; set; }
    public SaleData Data { get; set; }
    public DateTime Dt { get; set; }
    public DateTime DtFinish { get; set; }
    public string Icon { get; set; }
    public int Priority { get; set; }
    public int UpgradeDiscount { get; set; }
    public List<string> Url { get; set; }
}
