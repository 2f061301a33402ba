using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition;

public partial class CompareInt : Condition
{
    public override int EntityType => 1521;

    public SharedInt A { get; set; }
    public SharedInt B { get; set; }
    public int Comp { get; set; }
}
