using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetHqCoord : GameActionNode
{
    public override int EntityType => 1578;

    public SharedInt SaveX { get; set; }
    public SharedInt SaveY { get; set; }
}
