/*
 * Repeats its child across ticks: each finished child run raises CurrentLoopNum, and the node
 * reports RUNNING until LoopCount is reached, or without end while LoopForever is set.
 */
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.decorator;

public partial class Loop : Decorator
{
    public override int EntityType => 1512;

    public int CurrentLoopNum { get; set; }
    public SharedInt LoopCount { get; set; }
    public SharedBool LoopForever { get; set; }
    public SharedBool ResetWhenFinish { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        LoopCount = tree.getSharedVariable(LoopCount);
        LoopForever = tree.getSharedVariable(LoopForever);
        ResetWhenFinish = tree.getSharedVariable(ResetWhenFinish);
    }

    /// <summary>At most one repetition ends in a pass, and a failed one counts as well.</summary>
    public override int doTick(BlackBoard board)
    {
        // Checked before the child runs: with LoopCount 2, two ticks that finish the child return
        // RUNNING, and the third returns SUCCESS without running it.
        if (!LoopForever.Value && CurrentLoopNum >= LoopCount.Value)
        {
            return NodeRunningStatus.SUCCESS;
        }

        if (Child.execute(board) != NodeRunningStatus.RUNNING)
        {
            CurrentLoopNum++;
        }

        return NodeRunningStatus.RUNNING;
    }

    public override void doClose(BlackBoard board)
    {
        // Without the reset the count stays, and a finished loop succeeds at once when ticked
        // again.
        if (ResetWhenFinish.Value)
        {
            CurrentLoopNum = 0;
        }
    }
}
