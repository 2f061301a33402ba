/*
 * Executes its child Times times within one tick and returns the last result.
 */
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Repeat : Decorator
{
    public override int EntityType => 1517;

    public SharedInt Times { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        Times = tree.getSharedVariable(Times);
    }

    /// <summary>All repetitions happen in one pass.</summary>
    public override int doTick(BlackBoard board)
    {
        // Stays the answer when Times is zero or negative, as the child isn't run then.
        int result = NodeRunningStatus.SUCCESS;
        for (int i = 0; i < Times.Value; i++)
        {
            result = Child.execute(board);
        }

        return result;
    }
}
