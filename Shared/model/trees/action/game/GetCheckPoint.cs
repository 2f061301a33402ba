using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetCheckPoint : ActionNode
{
    public override int EntityType => 1568;

    public SharedInt Idx { get; set; }
    public SharedInt SaveCoordXTo { get; set; }
    public SharedInt SaveCoordYTo { get; set; }
    public SharedInt SaveIdTo { get; set; }
    public SharedInt SaveOccTo { get; set; }
}
