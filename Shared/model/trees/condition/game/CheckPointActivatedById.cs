/*
 * Looks for a check point with the id in CpId among those of the battle, and fails as long as one
 * is there.
 */
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition.game;

public partial class CheckPointActivatedById : Condition
{
    public override int EntityType => 1524;

    public SharedInt CpId { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        CpId = tree.getSharedVariable(CpId);
    }

    public override int doTick(BlackBoard board)
    {
        foreach (CheckPoint point in board.Battle.CheckPoints)
        {
            if (point.Id == CpId.Value)
            {
                return NodeRunningStatus.FAILURE;
            }
        }

        // Reached when no id matched, so an empty list succeeds too.
        return NodeRunningStatus.SUCCESS;
    }
}
