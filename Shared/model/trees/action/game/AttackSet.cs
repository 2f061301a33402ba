using com.stonecrow.vyr.entities.gai.gaicomm;

namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class AttackSet : GAIActionNode
{
    public override int EntityType => 1558;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte Type { get; set; }

    public override GAICommand createGAICommand(BlackBoard board) => new GAICommandAttackSet
    {
        Interval = Interval,
        Base = Base,
        Type = Type,
    };
}
