/*
 * Extends the button with two price display flags for purchases.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWEButtonBuy : UWEButton
{
    public override int EntityType => EntityTypes.UWE_BUTTON_BUY;

    public bool ShowOldPrice { get; set; }
    public bool ShowDiscount { get; set; }

    public override UWElement cloneMe()
    {
        // Only the flags declared here are set directly; copyButton supplies everything inherited.
        var clone = new UWEButtonBuy { ShowOldPrice = ShowOldPrice, ShowDiscount = ShowDiscount };
        copyButton(clone);
        return clone;
    }
}
