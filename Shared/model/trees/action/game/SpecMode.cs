namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class SpecMode : GAIActionNode
{
    public override int EntityType => 1571;

    public sbyte Act { get; set; }
}
