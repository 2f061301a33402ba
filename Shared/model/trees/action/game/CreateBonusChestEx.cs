using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class CreateBonusChestEx : GAIActionNode
{
    public override int EntityType => 1566;

    public SharedInt Amount { get; set; }
    public sbyte Model { get; set; }
    public SharedInt Occupation { get; set; }
    public SharedInt Radius { get; set; }
    public sbyte Type { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        X = tree.getSharedVariable(X);
        Y = tree.getSharedVariable(Y);
        Amount = tree.getSharedVariable(Amount);
        Radius = tree.getSharedVariable(Radius);
        Occupation = tree.getSharedVariable(Occupation);
    }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandBonusChest
    {
        X = (short)X.Value,
        Y = (short)Y.Value,
        Type = Type,
        Model = Model,
        Amount = Amount.Value,
        Radius = (sbyte)Radius.Value,
        Occupation = (sbyte)Occupation.Value,
    };
}
