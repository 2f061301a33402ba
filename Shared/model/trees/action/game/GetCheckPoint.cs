using com.stonecrow.vyr.entities.bt.variable;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class GetCheckPoint : ActionNode
{
    public override int EntityType => 1568;

    public SharedInt Idx { get; set; }
    public SharedInt SaveCoordXTo { get; set; }
    public SharedInt SaveCoordYTo { get; set; }
    public SharedInt SaveIdTo { get; set; }
    public SharedInt SaveOccTo { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        Idx = tree.getSharedVariable(Idx);
        SaveIdTo = tree.getSharedVariable(SaveIdTo);
        SaveCoordXTo = tree.getSharedVariable(SaveCoordXTo);
        SaveCoordYTo = tree.getSharedVariable(SaveCoordYTo);
        SaveOccTo = tree.getSharedVariable(SaveOccTo);
    }

    public override int doTick(BlackBoard board)
    {
        List<CheckPoint> points = board.Battle.CheckPoints;
        if (Idx.Value < 0 || Idx.Value >= points.Count)
        {
            return NodeRunningStatus.FAILURE;
        }

        CheckPoint point = points[Idx.Value];
        SaveIdTo.Value = point.Id;
        SaveCoordXTo.Value = point.X;
        SaveCoordYTo.Value = point.Y;
        SaveOccTo.Value = point.Occupation;
        return NodeRunningStatus.SUCCESS;
    }
}
