using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateCheckPoint : GAIIndexNode
{
    public override int EntityType => 1548;

    public SharedInt CoordX { get; set; }
    public SharedInt CoordY { get; set; }
    public SharedBool OverrideCoord { get; set; }
}
