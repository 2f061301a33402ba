/*
 * Holds an amount and a condition for script entity type 1132.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLost : GAICommand
{
    public override int EntityType => 1132;

    public int Amount { get; set; }
    public int Condition { get; set; }
}
