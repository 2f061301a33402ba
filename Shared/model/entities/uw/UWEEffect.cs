/*
 * Describes an effect by placement and colour alone, so copyElement does the entire copy.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWEEffect : UWElement
{
    public override int EntityType => EntityTypes.UWE_EFFECT;

    public override UWElement cloneMe()
    {
        var clone = new UWEEffect();
        copyElement(clone);
        return clone;
    }
}
