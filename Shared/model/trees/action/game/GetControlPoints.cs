using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetControlPoints : GameActionNode
{
    public override int EntityType => 1579;

    public SharedInt SaveTo { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        SaveTo = tree.getSharedVariable(SaveTo);
    }

    public override void execute(BlackBoard board, BattleSide side) => SaveTo.Value = side.Cp;
}
