using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetHqCoord : GameActionNode
{
    public override int EntityType => 1578;

    public SharedInt SaveX { get; set; }
    public SharedInt SaveY { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        SaveX = tree.getSharedVariable(SaveX);
        SaveY = tree.getSharedVariable(SaveY);
    }

    public override void execute(BlackBoard board, BattleSide side)
    {
        Coordinate hq = side.HqCoords.Count > 0 ? side.HqCoords[0] : side.HqCoord;
        SaveX.Value = hq.X;
        SaveY.Value = hq.Y;
    }
}
