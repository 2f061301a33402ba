namespace com.stonecrow.vyr.entities.bt.action.game;

public partial class ActiveBonusChest : ActionNode
{
    public override int EntityType => 1572;
}
