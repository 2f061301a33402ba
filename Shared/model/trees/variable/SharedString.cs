/*
 * Carries a string as the value of a shared variable.
 */
namespace com.stonecrow.vyr.entities.bt.variable;

public partial class SharedString : SharedVariable
{
    public override int EntityType => 1675;

    public string Value { get; set; }
}
