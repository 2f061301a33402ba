namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class AttackSet : GAIActionNode
{
    public override int EntityType => 1558;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte Type { get; set; }
}
