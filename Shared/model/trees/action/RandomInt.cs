using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action;

public partial class RandomInt : ActionNode
{
    public override int EntityType => 1550;

    public SharedInt From { get; set; }
    public SharedInt Len { get; set; }
    public SharedInt SaveTo { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        From = tree.getSharedVariable(From);
        Len = tree.getSharedVariable(Len);
        SaveTo = tree.getSharedVariable(SaveTo);
    }

    public override int doTick(BlackBoard board)
    {
        SaveTo.Value = From.Value + IntMath.Mod(CheckAndCalc.getRandomInt(board.Battle), Len.Value);
        return NodeRunningStatus.SUCCESS;
    }
}
