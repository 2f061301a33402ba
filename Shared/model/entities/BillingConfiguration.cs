/*
 * Carries billing settings: a donation figure, a list of SKUs, two dates that bound an action, and
 * a switch.
 */
namespace com.stonecrow.vyr.entities;

public partial class BillingConfiguration : StoneCrowSerializable
{
    public float Donation { get; set; }
    public List<string> Sku { get; set; }
    public DateTime TapjoyEndAction { get; set; }
    public DateTime TapjoyStartAction { get; set; }
    public bool XsollaEnabled { get; set; }
}
