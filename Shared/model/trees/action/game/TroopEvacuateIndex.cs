namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class TroopEvacuateIndex : GAIIndexNode
{
    public override int EntityType => 1574;
}
