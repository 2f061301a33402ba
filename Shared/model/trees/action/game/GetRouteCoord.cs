using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetRouteCoord : GameActionNode
{
    public override int EntityType => 1580;

    public SharedInt ConfigId { get; set; }
    public SharedInt CoordIdx { get; set; }
    public SharedInt Idx { get; set; }
    public SharedInt SaveX { get; set; }
    public SharedInt SaveY { get; set; }
}
