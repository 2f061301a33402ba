/*
 * Draws once at opening whether the child may run, so that the ticks until the next opening follow
 * the same draw; a refused child gives FAILURE.
 */
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Probability : Decorator
{
    public override int EntityType => 1518;

    public bool CanRun { get; set; }
    public SharedInt P { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        P = tree.getSharedVariable(P);
    }

    public override void doOpen(BlackBoard board) => CanRun = CheckAndCalc.getRandomInt(board.Battle) % 100 <= P.Value;

    public override int doTick(BlackBoard board) => CanRun ? Child.execute(board) : NodeRunningStatus.FAILURE;
}
