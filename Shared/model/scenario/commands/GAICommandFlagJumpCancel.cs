/*
 * Holds a cell position for script entity type 1170.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandFlagJumpCancel : GAICommand
{
    public override int EntityType => 1170;

    public int X { get; set; }
    public int Y { get; set; }
}
