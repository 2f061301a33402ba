namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class Route : GAIIndexNode
{
    public override int EntityType => 1557;
}
