/*
 * Describes a fixed text on top of the shared text settings.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWELabel : UWEText
{
    public override int EntityType => EntityTypes.UWE_LABEL;

    public string Text { get; set; }

    public override UWElement cloneMe()
    {
        var clone = new UWELabel();
        copyLabel(clone);
        return clone;
    }

    /// <summary>
    /// Shared with UWELabelScrollable; copyText runs the chain down to copyElement.
    /// </summary>
    public void copyLabel(UWELabel target)
    {
        copyText(target);
        target.Text = Text;
    }
}
