/*
 * Groups the billing settings: a list of SKUs, payment switches and the bounds of a dated action.
 */
namespace com.stonecrow.vyr.entities;

public partial class BillingConfiguration : PlainRecord
{
    public List<string> Sku { get; set; }
    public bool XsollaEnabled { get; set; }
    public float Donation { get; set; }
    public DateTime TapjoyStartAction { get; set; }
    public DateTime TapjoyEndAction { get; set; }
}
