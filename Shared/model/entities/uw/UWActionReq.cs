/*
 * Describes a request action whose single integer, Param, is carried over by cloneMe.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionReq : UWAction
{
    public override int EntityType => EntityTypes.UW_ACTION_REQUEST;

    public int Param { get; set; }

    public override UWAction cloneMe() => new UWActionReq { Param = Param };
}
