using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition.game;

public partial class CheckPointActivatedById : Condition
{
    public override int EntityType => 1524;

    public SharedInt CpId { get; set; }
}
