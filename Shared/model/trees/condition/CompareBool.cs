using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition;

public partial class CompareBool : Condition
{
    public override int EntityType => 1522;

    public SharedBool A { get; set; }
    public SharedBool B { get; set; }
}
