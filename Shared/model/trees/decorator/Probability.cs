using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Probability : Decorator
{
    public override int EntityType => 1518;

    public bool CanRun { get; set; }
    public SharedInt P { get; set; }
}
