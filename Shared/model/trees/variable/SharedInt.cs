/*
 * Carries an int that nodes read and, like CheckPointActivated, write.
 */
namespace com.stonecrow.vyr.entities.bt.variable;

public partial class SharedInt : SharedVariable
{
    public override int EntityType => 1672;

    public int Value { get; set; }
}
