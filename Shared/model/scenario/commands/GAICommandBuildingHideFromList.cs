/*
 * Adds a list of building type ids to what a command carries.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandBuildingHideFromList : GAICommand
{
    public override int EntityType => 1174;

    public int[] TypeIds { get; set; }
}
