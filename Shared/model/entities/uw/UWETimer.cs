/*
 * Describes a timer bound to a Date, drawn with the shared text settings.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWETimer : UWEText
{
    public override int EntityType => EntityTypes.UWE_TIMER;

    public DateTime Date { get; set; }

    public override UWElement cloneMe()
    {
        var clone = new UWETimer { Date = Date };
        copyText(clone);
        return clone;
    }
}
