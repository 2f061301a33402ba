/*
 * Describes a label that differs from UWELabel in its EntityType and adds no data.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWELabelScrollable : UWELabel
{
    public override int EntityType => EntityTypes.UWE_LABEL_SCROLLABLE;

    public override UWElement cloneMe()
    {
        var clone = new UWELabelScrollable();
        copyLabel(clone);
        return clone;
    }
}
