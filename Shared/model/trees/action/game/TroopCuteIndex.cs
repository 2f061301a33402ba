namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class TroopCuteIndex : GAIIndexNode
{
    public override int EntityType => 1573;
}
