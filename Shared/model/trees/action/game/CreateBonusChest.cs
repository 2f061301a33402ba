using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateBonusChest : GAIIndexNode
{
    public override int EntityType => 1549;

    public SharedInt CoordX { get; set; }
    public SharedInt CoordY { get; set; }
    public SharedInt Occ { get; set; }
    public SharedBool OverrideCoord { get; set; }
    public SharedBool OverrideOcc { get; set; }
}
