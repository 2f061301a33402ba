using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetEnemyUnitsCount : ActionNode
{
    public override int EntityType => 1564;

    public SharedInt SaveTo { get; set; }
    public int UnitType { get; set; }
}
