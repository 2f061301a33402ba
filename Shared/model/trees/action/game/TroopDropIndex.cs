namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class TroopDropIndex : GAIIndexNode
{
    public override int EntityType => 1575;
}
