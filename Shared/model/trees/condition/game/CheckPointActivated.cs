/*
 * Hands one activated check point per tick to the tree: doTick takes it off the board's list and
 * copies its data into four shared variables. doInitSharedVariables must have run before, so that
 * the values land in the tree's instances.
 */
using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.condition.game;

public partial class CheckPointActivated : Condition
{
    public override int EntityType => 1523;

    public SharedInt SaveCoordXTo { get; set; }
    public SharedInt SaveCoordYTo { get; set; }
    public SharedInt SaveOccTo { get; set; }
    public SharedInt SaveSideTo { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        SaveCoordXTo = tree.getSharedVariable(SaveCoordXTo);
        SaveCoordYTo = tree.getSharedVariable(SaveCoordYTo);
        SaveOccTo = tree.getSharedVariable(SaveOccTo);
        SaveSideTo = tree.getSharedVariable(SaveSideTo);
    }

    /// <summary>Takes the oldest capture that no node has seen yet.</summary>
    public override int doTick(BlackBoard board)
    {
        // With nothing waiting, the four variables keep their earlier values.
        if (board.GlobalActivatedCheckPoints.Count == 0)
        {
            return NodeRunningStatus.FAILURE;
        }

        CheckPoint point = board.GlobalActivatedCheckPoints[0];
        // Removal makes the next tick, of this or another node on the same list, get the following
        // entry.
        board.GlobalActivatedCheckPoints.RemoveAt(0);
        SaveCoordXTo.Value = point.X;
        SaveCoordYTo.Value = point.Y;
        SaveOccTo.Value = point.Occupation;
        SaveSideTo.Value = point.CaptureSide.Id;
        return NodeRunningStatus.SUCCESS;
    }
}
