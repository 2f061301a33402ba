/*
 * Describes an action that opens a Url, which cloneMe hands to the copy unchanged.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionToUrl : UWAction
{
    public override int EntityType => EntityTypes.UW_ACTION_TO_URL;

    public string Url { get; set; }

    public override UWAction cloneMe() => new UWActionToUrl { Url = Url };
}
