using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Loop : Decorator
{
    public override int EntityType => 1512;

    public int CurrentLoopNum { get; set; }
    public SharedInt LoopCount { get; set; }
    public SharedBool LoopForever { get; set; }
    public SharedBool ResetWhenFinish { get; set; }
}
