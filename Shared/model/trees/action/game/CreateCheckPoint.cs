using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateCheckPoint : GAIIndexNode
{
    public override int EntityType => 1548;

    public SharedInt CoordX { get; set; }
    public SharedInt CoordY { get; set; }
    public SharedBool OverrideCoord { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        base.doInitSharedVariables(tree);
        OverrideCoord = tree.getSharedVariable(OverrideCoord);
        CoordX = tree.getSharedVariable(CoordX);
        CoordY = tree.getSharedVariable(CoordY);
    }

    protected override OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board) => board.CheckPointConfigs;

    /// <summary>The tree itself answers to the capture, so the script doesn't jump.</summary>
    protected override void prepare(GAICommand command)
    {
        var point = (GAICommandCheckPoint)command;
        if (OverrideCoord.Value)
        {
            point.X = (short)CoordX.Value;
            point.Y = (short)CoordY.Value;
        }

        point.JumpSide1 = point.JumpSide2 = point.JumpSide3 = point.JumpSide4 = point.JumpSide5 = point.JumpSide6 = 0;
    }
}
