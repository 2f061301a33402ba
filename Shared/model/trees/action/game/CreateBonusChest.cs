using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateBonusChest : GAIIndexNode
{
    public override int EntityType => 1549;

    public SharedInt CoordX { get; set; }
    public SharedInt CoordY { get; set; }
    public SharedInt Occ { get; set; }
    public SharedBool OverrideCoord { get; set; }
    public SharedBool OverrideOcc { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        base.doInitSharedVariables(tree);
        OverrideCoord = tree.getSharedVariable(OverrideCoord);
        CoordX = tree.getSharedVariable(CoordX);
        CoordY = tree.getSharedVariable(CoordY);
        OverrideOcc = tree.getSharedVariable(OverrideOcc);
        Occ = tree.getSharedVariable(Occ);
    }

    protected override OrderedDictionary<int, List<GAICommand>> getConfigs(BlackBoard board) => board.BonusChestConfigs;

    protected override void prepare(GAICommand command)
    {
        var chest = (GAICommandBonusChest)command;
        if (OverrideCoord.Value)
        {
            chest.X = (short)CoordX.Value;
            chest.Y = (short)CoordY.Value;
        }

        if (OverrideOcc.Value)
        {
            chest.Occupation = (sbyte)Occ.Value;
        }
    }
}
