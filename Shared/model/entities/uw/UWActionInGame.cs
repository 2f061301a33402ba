/*
 * Describes an action that names an in-game Location, which cloneMe carries into the new instance.
 */
namespace com.stonecrow.vyr.entities.uw;

public partial class UWActionInGame : UWAction
{
    public override int EntityType => EntityTypes.UW_ACTION_IN_GAME;

    public string Location { get; set; }

    public override UWAction cloneMe() => new UWActionInGame { Location = Location };
}
