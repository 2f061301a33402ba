/*
 * Describes a window action that carries no data, so cloneMe just creates another.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionClose : UWAction
{
    public override int EntityType => EntityTypes.UW_ACTION_CLOSE;

    public override UWAction cloneMe() => new UWActionClose();
}
