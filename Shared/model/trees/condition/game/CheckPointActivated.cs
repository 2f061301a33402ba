using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition.game;

public partial class CheckPointActivated : Condition
{
    public override int EntityType => 1523;

    public SharedInt SaveCoordXTo { get; set; }
    public SharedInt SaveCoordYTo { get; set; }
    public SharedInt SaveOccTo { get; set; }
    public SharedInt SaveSideTo { get; set; }
}
