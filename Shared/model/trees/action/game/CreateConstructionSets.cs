using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateConstructionSets : ActionNode
{
    public override int EntityType => 1563;

    public SharedInt ConfigId { get; set; }
}
