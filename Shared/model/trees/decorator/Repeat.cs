using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Repeat : Decorator
{
    public override int EntityType => 1517;

    public SharedInt Times { get; set; }
}
