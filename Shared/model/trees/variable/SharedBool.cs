/*
 * Carries a bool that conditions and decorators read by reference.
 */
namespace com.stonecrow.vyr.entities.bt.variable;

public partial class SharedBool : SharedVariable
{
    public override int EntityType => 1673;

    public bool Value { get; set; }
}
