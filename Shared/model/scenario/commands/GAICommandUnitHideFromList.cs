/*
 * Carries a list of type ids and its type number, without logic here.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandUnitHideFromList : GAICommand
{
    public override int EntityType => 1181;

    public int[] TypeIds { get; set; }
}
