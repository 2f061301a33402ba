using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class PickUnits : GAIActionNode
{
    public override int EntityType => 1561;

    public sbyte Amount { get; set; }
    public sbyte Base { get; set; }
    public SharedInt H { get; set; }
    public sbyte Mode { get; set; }
    public sbyte Olds { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
    public sbyte Uid { get; set; }
    public SharedInt W { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        X = tree.getSharedVariable(X);
        Y = tree.getSharedVariable(Y);
        W = tree.getSharedVariable(W);
        H = tree.getSharedVariable(H);
    }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandPickUnits
    {
        Id = Uid,
        Type = Type,
        Subtype = Subtype,
        Amount = Amount,
        Base = Base,
        Olds = Olds,
        Mode = Mode,
        X = X.Value,
        Y = Y.Value,
        W = W.Value,
        H = H.Value,
    };
}
