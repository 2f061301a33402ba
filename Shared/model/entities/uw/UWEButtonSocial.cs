/*
 * Extends the button with an Icon for social use.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWEButtonSocial : UWEButton
{
    public override int EntityType => EntityTypes.UWE_BUTTON_SOCIAL;

    public string Icon { get; set; }

    public override UWElement cloneMe()
    {
        // Icon is set here because copyButton knows only the base button's properties.
        var clone = new UWEButtonSocial { Icon = Icon };
        copyButton(clone);
        return clone;
    }
}
