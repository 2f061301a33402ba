using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateBonusChestEx : GAIActionNode
{
    public override int EntityType => 1566;

    public SharedInt Amount { get; set; }
    public sbyte Model { get; set; }
    public SharedInt Occupation { get; set; }
    public SharedInt Radius { get; set; }
    public sbyte Type { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }
}
