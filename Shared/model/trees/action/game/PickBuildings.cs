using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class PickBuildings : GAIActionNode
{
    public override int EntityType => 1560;

    public sbyte Amount { get; set; }
    public sbyte Base { get; set; }
    public SharedInt H { get; set; }
    public sbyte Olds { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public sbyte Uid { get; set; }
    public SharedInt W { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }
}
