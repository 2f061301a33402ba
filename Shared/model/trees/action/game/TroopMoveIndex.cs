namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class TroopMoveIndex : GAIIndexNode
{
    public override int EntityType => 1576;
}
