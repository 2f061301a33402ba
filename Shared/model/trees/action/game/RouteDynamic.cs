using com.stonecrow.vyr.entities.bt.variable;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class RouteDynamic : GAIActionNode
{
    public override int EntityType => 1567;

    public sbyte Base { get; set; }
    public sbyte Corners { get; set; }
    public SharedInt Delay { get; set; }
    public SharedInt Gather { get; set; }
    public sbyte Ignore { get; set; }
    public sbyte Speed { get; set; }
    public sbyte Trooped { get; set; }
    public sbyte Type { get; set; }
    public SharedInt X { get; set; }
    public SharedInt Y { get; set; }

    public override void doInitSharedVariables(BehaviorTree tree)
    {
        X = tree.getSharedVariable(X);
        Y = tree.getSharedVariable(Y);
        Gather = tree.getSharedVariable(Gather);
        Delay = tree.getSharedVariable(Delay);
    }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandRoute
    {
        Base = Base,
        Type = Type,
        Speed = Speed,
        Trooped = Trooped,
        Ignore = Ignore,
        Corners = Corners,
        Coordinates = [new GAICoordinate { X = X.Value, Y = Y.Value, Delay = (short)Delay.Value, Gather = (sbyte)Gather.Value }],
    };
}
